import { parameters, rowOf } from '../../../content/data';
import { rollLoot } from '../../../content/spoils';
import { type CopyType, copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { openRequireTypeKey, userRefreshCountKey as counter } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { wavesOf } from '../../../src/rules/copies';
import { hasMonthCard } from '../../players/cards';
import { takeEntries } from '../../players/copyEntries';
import { meets } from '../../players/openings';
import type { Goods, Player } from '../../players/Player';
import { copiesOf, jobsOf } from '../../players/story';
import { countToday } from '../../players/today';
import { refuse } from '../../services/refuse';
import { withBonus } from '../activity/dropBonus';
import type { Call } from '../Feature';
import type { CopyRules, Opening } from './copyFights';

const copy = dsConsts.CopyProgressEntity;
const [SUBSTITUTES = 0, SUBSTITUTIONS = 0] = parameters[67]!;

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

/** A gold trial is passed with all its waves. */
function hasPassed(player: Player, copyId: number): boolean {
  const { type, randMonsters } = rowOf('t_copy', copyId)!;
  const stars = copiesOf(player, type as CopyType)[copy.copyStar][copyId] ?? 0;
  return stars >= (type === copyTypeKey.hell ? wavesOf(randMonsters) : 1);
}

export function checkOpen(player: Player, copyId: number): void {
  for (const condition of rowOf('t_copy', copyId)!.cond ?? []) {
    const [kind, need] = condition;
    if (kind === openRequireTypeKey.passCopy) {
      if (!hasPassed(player, need)) refuse('copyNotPass');
    } else if (!meets(player, [condition])) {
      refuse(kind === openRequireTypeKey.lvl ? 'noLevelDown' : 'conditionMiss');
    }
  }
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

/** One kind of copies is a right of the month card. */
export function checkCard({ player, now }: Call, type: CopyType): void {
  if (type === copyTypeKey.vip21 && !hasMonthCard(player, now)) refuse('copyOnlyMonthlyVip');
}

/** Takes one of today's entries into an open copy, and its ticket. */
export function admit(call: Call, copyId: number): void {
  const { player, now } = call;
  const type = rowOf('t_copy', copyId)!.type as CopyType;
  checkOpen(player, copyId);
  checkCard(call, type);
  takeEntries(player, type, copyId, 1, now);
  player.pay(ticketOf(call, type));
}

/** Dungeons that can be entered some times a day. */
export const dungeons: CopyRules = {
  enter(call, copyId) {
    admit(call, copyId);
    return guardOf(call, copyId);
  },

  win(progress, copyId, stars) {
    progress[copy.copyObj][copyId] = 1;
    progress[copy.copyStar][copyId] = Math.max(stars, progress[copy.copyStar][copyId] ?? 0);
  },
};
