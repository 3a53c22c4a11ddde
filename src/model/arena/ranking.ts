import type { PlainRecord } from '../../core/base/values';
import { cmdID } from '../../defs/models/arenaEntity';
import type { ArenaFeature } from './feature';

/** The best of the arena, as everybody may see them. */
export const ranking: ArenaFeature = {
  commands: {
    [cmdID.getRankList]: (arena) => arena.ask(cmdID.getRankList, 'a_arena_getRankList'),
  },
  answers: {
    [cmdID.getRankList]: (_arena, rows: readonly PlainRecord[] = []) => rows,
  },
};
