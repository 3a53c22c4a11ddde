import { Game } from '../../core/app/Game';
import type { ModelOf } from '../../core/model/Models';
import type { Row } from '../../defs/tables/access';
import type { OpenTest } from '../../core/app/Game';

/** A boss that the player may go to. */
export interface BossRecord {
  npcId: number;
  /** As in `BossBattleType`. */
  type: number;
  bossCfg: Row<'c_bossOther'>;
  monsterCfg: Row<'t_monster'>;
  checkCond: OpenTest & { openType?: number; extStr?: string };
  /** Players who are in already. */
  userIdList?: readonly number[];
  mapLogicId: number;
  mapId: number;
  /** How many fights one entry buys. */
  fightNum?: number;
}

export interface BetterEquip {
  heroId: number;
  part: number;
  equip: { equipId: string; itemCfg: Row<'t_item'>; equipCfg: Row<'t_itemEquip'> };
}

interface BossModel {
  canQuickEnterBoss(bossId: number): BossRecord | false;
  getTmBossFollowList(): readonly number[];
}

/** What the scheduler reads of models that may still be to come. */
interface Partners {
  activityEntity: { get_cp_main_topList(): void };
  battleEntity: BossModel;
  csBattleEntity: BossModel;
  heroManagerEntity: { getBetterEquip(): BetterEquip | undefined };
  nobleEntity: { needShowUp(): boolean };
  taskEntity: { getCurUrgentEntrustId(): number };
}

export const partner = <N extends keyof Partners>(name: N): ModelOf<N> & Partial<Partners[N]> =>
  Game.getEntity(name) as ModelOf<N> & Partial<Partners[N]>;
