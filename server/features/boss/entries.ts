/*
 * Keeps the books on what a player may still spend on boss fights: free fights and tickets, daily
 * fatigue and chests, and the pause between entries. The first two live in the player's exData and
 * are brought up to date when they are read or spent, so no timer has to refill or reset them. The
 * pause is kept apart from the save, in a map for the game. Since everything rests on stored
 * times, bringEntriesBack must repair those in exData after the clock has been set back.
 */
import { parameters, rowOf } from '../../../content/data';
import { BossBattleType } from '../../../src/defs/enums/battle';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { entryWait, type WaitingKind } from '../../../src/rules/bossEntries';
import { SECOND } from '../../../src/rules/time/serverDays';
import { bringBack } from '../../players/bringBack';
import { meets } from '../../players/openings';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import type { GameService } from '../../services/GameService';
import { refuse } from '../../services/refuse';
import { isSameDay, isWaiting } from '../../services/serverDay';
import type { Call } from '../Feature';
import { lasting } from '../shared';

const { exData } = dsConsts.UserEntity;

export const settings = parameters[id_c_game.worldBossCfg]!;

export function checkUnlocked(player: Player, { cond }: NamedRow<'c_bossOther'>): void {
  if (!meets(player, cond)) refuse('noLvlchallengeBoss');
}

// ---- free fights and tickets

type FreeFights = [count: number, last: number, most: number, next: number];

/**
 * Intervals are multiplied by SECOND so that they can be compared with now. Both payFights and
 * bringEntriesBack work from this table, so a kind added here is handled by both.
 */
const TICKETS = {
  [BossBattleType.quanMing]: {
    entry: extra.teamBossNum,
    ticket: item.teamBossTessera,
    most: settings[11]!,
    interval: settings[12]! * SECOND,
  },
  [BossBattleType.zhongLi]: {
    entry: extra.ZLBossNum,
    ticket: item.zhongLiTessera,
    most: settings[13]!,
    interval: settings[14]! * SECOND,
  },
};

export type TicketKind = keyof typeof TICKETS;

/** Strong bosses can be fought several times at once. */
export const mostFights = (bossId: number): number => rowOf('c_bossOther', bossId)!.multipleFightLimit ?? 1;

/** Takes free fights first, which come back with time, and tickets for the rest. */
export function payFights({ player, now }: Call, type: TicketKind, fights: number): void {
  const { entry, ticket, most, interval } = TICKETS[type];
  // A player without a record starts with the full number of free fights.
  const [held = most, last = now] = (player.user[exData][entry] as FreeFights | undefined) ?? [];
  // Only whole intervals count, and a stored time later than now gives 0 instead of taking fights
  // away.
  const regained = Math.max(0, Math.floor((now - last) / interval));
  const free = Math.min(most, held + regained);
  // A full stock restarts the clock, so no time is saved up while nothing can be regained.
  // Otherwise the remainder is kept: with most 5, held 2, an interval of 10 minutes and 25 minutes
  // gone, free becomes 4 and since lies 5 minutes back.
  const since = free === most ? now : last + regained * interval;
  const used = Math.min(free, fights);
  // Paying comes before the record is written, so a payment that throws leaves the free fights
  // untouched. In the example above, 5 fights use 4 free ones and 1 ticket.
  player.pay([[ticket, fights - used]]);
  player.user[exData][entry] = [free - used, since, most, since + interval] satisfies FreeFights;
}

// ---- fatigue

export const MOST_FATIGUE = settings[16] ?? 3;

/** A player's day with a group of bosses: his fatigue, and the chests that he has picked. */
interface GroupDay {
  /**
   * Set by the first change of a day and kept by later ones; it decides whether the counts still
   * hold.
   */
  tm: number;
  num: number;
  cnum: number;
}

/**
 * A stale or missing day reads as zeros, but nothing is stored until addToGroupDay writes.
 */
export function groupDay({ user }: Player, group: number, now: number): Readonly<GroupDay> {
  const day = (user[exData][extra.HJBossData] as ById<GroupDay | undefined> | undefined)?.[group];
  return day && isSameDay(day.tm, now) ? day : { tm: now, num: 0, cnum: 0 };
}

export function addToGroupDay(
  { player, now }: Call,
  group: number,
  what: 'num' | 'cnum',
  more: number,
): void {
  // Reading through groupDay makes the new day start from zero: yesterday's 3 plus 1 gives 1, not
  // 4. No range is checked, so a caller who subtracts must compare first.
  const day = groupDay(player, group, now);
  const days = (player.user[exData][extra.HJBossData] ??= {}) as ById<GroupDay>;
  days[group] = { ...day, [what]: day[what] + more };
}

export function bringEntriesBack({ player: { user }, now }: Call): void {
  for (const { entry, interval } of Object.values(TICKETS)) {
    const fights = user[exData][entry] as FreeFights | undefined;
    // The count and the maximum stay; only the two times are replaced. Left in the future, the old
    // time would hold back every free fight until the clock caught up with it.
    if (fights && fights[1] > now) fights.splice(1, 3, now, fights[2], now + interval);
  }
  for (const day of Object.values((user[exData][extra.HJBossData] ?? {}) as object))
    bringBack(day as object, now, 'tm');
}

// ---- the wait between two entries

/** Clients count from before they load the map, so their wait ends earlier. */
const LOADING = 15;

const lastEntries = lasting(() => new Map<string, number>());

export function waitBetweenEntries(game: GameService, player: Player, kind: WaitingKind): void {
  const key = `${kind}-${player.id}`;
  const now = game.world.now();
  // A wait of 45 seconds is thus enforced as 30. The key includes the kind, so entries of
  // different kinds don't delay each other, and someone with no entry yet counts from time 0.
  if (isWaiting(lastEntries(game).get(key) ?? 0, (entryWait(kind) - LOADING) * SECOND, now))
    refuse('challengeBossCd');
  // Reached only by an accepted entry, so trying too early doesn't lengthen the wait.
  lastEntries(game).set(key, now);
}
