import { Game } from '../../core/app/Game';
import type { ModelOf } from '../../core/model/Models';

/** One activity as the player sees it. */
export interface Activity {
  id: number;
  type: number;
  /** What the player has done in it. */
  userActivity?: { recv?: readonly unknown[] } | null;
  showData: { activityCfg: Readonly<Record<number, unknown>> };
}

/** What the player's model reads of models that may still be to come. */
interface Partners {
  activityEntity: {
    get_cp_main_topList(): void;
    getActivityByType(type: number): Activity | null | undefined;
  };
  copyEntity: { isTwerPassed(copyId: number): boolean; getTowerIndex(copyId: number): number };
  heroManagerEntity: { getMaxReamlLvl(): number; getTopMagicKingPoint(): number };
}

export const partner = <N extends keyof Partners>(name: N): ModelOf<N> & Partial<Partners[N]> =>
  Game.getEntity(name) as ModelOf<N> & Partial<Partners[N]>;
