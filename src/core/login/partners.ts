import { Game } from '../app/Game';
import type { Model } from '../model/Model';
import type { Models } from '../model/Models';

/** What entering the game asks of the other features' models. */
interface Partners {
  userEntity: { isNew: boolean; getItemNum(itemId: number): number; initCanFollowBossMap(): void };
  nobleEntity: { vipLvl: number };
  guildEntity: { guildId: number | undefined; getName(): string; getPosition(): number | undefined };
  timeEntity: { enterDone: boolean; start(): void };
  rechargeEntity: { reqUnfinishPay(): void; reqPendingOrder(): void };
  csBattleEntity: { enterBattleServer(id: number): void };
}

/** A model that is there has to fit; one that is still to come offers nothing yet. */
type Partner<N extends keyof Partners> = N extends keyof Models ? Models[N] : Model & Partial<Partners[N]>;

export const partner = <N extends keyof Partners>(name: N): Partner<N> => Game.getEntity(name) as Partner<N>;
