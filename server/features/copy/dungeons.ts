import { rowOf } from '../../../content/data';
import { rollLoot } from '../../../content/spoils';
import type { CopyType } from '../../../src/defs/enums/fights';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { openRequireTypeKey } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { takeEntries } from '../../players/copyEntries';
import type { Player } from '../../players/Player';
import { jobsOf } from '../../players/story';
import { refuse } from '../../services/refuse';
import type { CopyRules, Opening } from './copyFights';
import type { Call } from '../Feature';

const user = dsConsts.UserEntity;
const copy = dsConsts.CopyProgressEntity;

/** The boss of a copy, and what he has with him this time. */
export function guardOf({ player, random }: Call, copyId: number): Opening {
  const row = rowOf('t_copy', copyId)!;
  const { gold, items } = rollLoot(Number(row.lootDisplay), jobsOf(player), () => random.next());
  return {
    boss: rowOf('t_monster', row.bossID || copyId)!,
    loot: gold > 0 ? [[item.gold, gold], ...items] : items,
  };
}

export function checkLevel({ user: player }: Player, copyId: number): void {
  const isShut = rowOf('t_copy', copyId)!.cond?.some(
    ([kind, need]) => kind === openRequireTypeKey.lvl && player[user.lvl] < need,
  );
  if (isShut) refuse('noLevelDown');
}

/** Takes entries of today, and a ticket for each where the kind has one. */
export function payEntries({ player, now }: Call, type: CopyType, copyId: number, many: number): void {
  takeEntries(player, type, copyId, many, now);
  if (type === copyTypeKey.state) player.pay([[item.realmTessera, many]]);
}

/** Dungeons that can be entered some times a day. */
export const dungeons: CopyRules = {
  enter(call, copyId) {
    checkLevel(call.player, copyId);
    payEntries(call, rowOf('t_copy', copyId)!.type as CopyType, copyId, 1);
    return guardOf(call, copyId);
  },

  win(progress, copyId, stars) {
    progress[copy.copyObj][copyId] = 1;
    progress[copy.copyStar][copyId] = Math.max(stars, progress[copy.copyStar][copyId] ?? 0);
  },
};
