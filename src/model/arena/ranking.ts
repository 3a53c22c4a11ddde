import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/arenaEntity';
import type { ArenaEntity } from './ArenaEntity';

/** The best of the arena, as everybody may see them. */
export const ranking = {
  commands: {
    [cmdID.getRankList]: (arena: ArenaEntity) => arena.ask(cmdID.getRankList, 'a_arena_getRankList'),
  },
  answers: {
    [cmdID.getRankList]: (_arena: ArenaEntity, rows: readonly PlainRecord[] | undefined) => rows ?? [],
  },
} satisfies Feature<'arenaEntity'>;
