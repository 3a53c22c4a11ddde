/*
 * Looks up a model and types the methods in Partners as possibly absent, so callers must allow for
 * each being undefined. The cast acts on types alone; at run time this is plain Game.getEntity.
 */
import { Game, type OpenTest } from '../../core/app/Game';
import type { ModelOf } from '../../core/model/Models';

interface Activity {
  id: number;
  canOpen(): boolean;
}

/** What links ask of models that may still be to come. */
interface Partners {
  activityEntity: {
    getActivityByType(type: number): Activity | null;
    getActivityListByGroup(group: number): readonly unknown[];
  };
  copyEntity: { getExpCopyInfo(copyId: number): { openData: OpenTest } };
  equipEntity: { getEquipBagSurplusGrid(): number };
  taskEntity: { getCurUrgentEntrustId(): number; get_cp_urgentTaskList(): void };
}

export const partner = <N extends keyof Partners>(name: N): ModelOf<N> & Partial<Partners[N]> =>
  Game.getEntity(name) as ModelOf<N> & Partial<Partners[N]>;
