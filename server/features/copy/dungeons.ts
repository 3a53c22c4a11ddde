import { parameters, rowOf } from '../../../content/data';
import { rollLoot } from '../../../content/spoils';
import { type CopyType, copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userRefreshCountKey as counter } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { addEntries, takeEntries } from '../../players/copyEntries';
import { mustMeet } from '../../players/openings';
import type { Goods } from '../../players/Player';
import { jobsOf } from '../../players/story';
import { countToday } from '../../players/today';
import { isSameDay } from '../../services/serverDay';
import { withBonus } from '../activity/dropBonus';
import type { Call } from '../Feature';
import type { CopyRules, Opening } from './copyFights';

const copy = dsConsts.CopyProgressEntity;
const [SUBSTITUTES = 0, SUBSTITUTIONS = 0] = parameters[id_c_game.bossTesseraReplace]!;

/** What a row of the loot table brings this time, with today's bonus for a kind of copies. */
export function lootOf(call: Call, type: CopyType, lootId: number): Goods {
  const { player, random } = call;
  const { gold, items } = rollLoot(lootId, jobsOf(player), () => random.next());
  return withBonus(call, type, gold > 0 ? [[item.gold, gold], ...items] : items);
}

/** The boss of a copy, and what he has with him this time. */
export function guardOf(call: Call, copyId: number): Opening {
  const row = rowOf('t_copy', copyId)!;
  return {
    boss: rowOf('t_monster', row.bossID || copyId)!,
    loot: lootOf(call, row.type as CopyType, Number(row.lootDisplay)),
  };
}

/** The ticket of one entry. Some times a day old tickets take the place of that for a gold trial. */
function ticketOf({ player, now }: Call, type: CopyType): Goods {
  if (type === copyTypeKey.state) return [[item.realmTessera, 1]];
  if (type !== copyTypeKey.hell) return [];
  const substitutes =
    player.count(item.bossTessera) < 1 &&
    player.count(item.bossTesseraReplace) >= SUBSTITUTES &&
    countToday(player, counter.bossTesseraReplace, now) <= SUBSTITUTIONS;
  return [substitutes ? [item.bossTesseraReplace, SUBSTITUTES] : [item.bossTessera, 1]];
}

/** Takes one of today's entries into an open copy, and its ticket. The result is what was paid. */
export function admit(call: Call, copyId: number): Goods {
  const { player, now } = call;
  const type = rowOf('t_copy', copyId)!.type as CopyType;
  mustMeet(player, rowOf('t_copy', copyId)!.cond);
  takeEntries(player, type, copyId, 1, now);
  const ticket = ticketOf(call, type);
  player.pay(ticket);
  return ticket;
}

/** Gives back what `admit` has taken at some time. The entries of a day that is over are worth nothing. */
export function readmit({ player, now }: Call, copyId: number, ticket: Goods, at: number): void {
  player.give(ticket);
  if (!isSameDay(at, now)) return;
  addEntries(player, rowOf('t_copy', copyId)!.type as CopyType, copyId, 1, now);
  if (ticket.some(([id]) => id === item.bossTesseraReplace))
    countToday(player, counter.bossTesseraReplace, now, -1);
}

/** Dungeons that can be entered some times a day. */
export const dungeons: CopyRules = {
  enter(call, copyId) {
    const ticket = admit(call, copyId);
    return { ...guardOf(call, copyId), ticket };
  },

  win(progress, copyId, stars) {
    progress[copy.copyObj][copyId] = 1;
    progress[copy.copyStar][copyId] = Math.max(stars, progress[copy.copyStar][copyId] ?? 0);
  },
};
