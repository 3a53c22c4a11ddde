import { Game } from '../core/app/Game';
import type { OpenTest } from '../core/app/Game';
import type { Model } from '../core/model/Model';
import type { Models } from '../core/model/Models';
import type { Pairs } from '../defs/tables/cells';

/** What other features ask of the player. */
interface Player {
  isAutoFight(): boolean;
  isInForceGuide(): boolean;
  isBeforeLastForceGuide(): boolean;
  isMonthUser(): boolean;
  checkOpen(conditions: Pairs | null | undefined, params?: unknown): OpenTest;
  getExpcRate(): number;
  getUserBuffAddExpRate(): number;
  getUserBuffAddGoldRate(): number;
  getSkillRateAdd(): [exp: number, gold: number];
  getSyCopyData(): unknown[];
  getExHJbossData(groupType: number): unknown;
}

/** Until the player's model is written it offers nothing of this. */
type PlayerModel = Models extends { userEntity: infer M } ? M : Model & Partial<Player>;

export const player = (): PlayerModel => Game.getEntity('userEntity') as PlayerModel;
