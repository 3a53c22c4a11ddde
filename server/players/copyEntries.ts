import { rowOf } from '../../content/data';
import type { CopyType } from '../../src/defs/enums/fights';
import { otherBuffIdKey as buff, vipRightTypeKey as right } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { DAILY_ENTRIES, entryCounter } from '../../src/rules/copies';
import { refuse } from '../services/refuse';
import { isSameDay } from '../services/serverDay';
import type { Player } from './Player';
import type { ById, CopyRecord } from './records';
import { copiesOf } from './story';

const user = dsConsts.UserEntity;
const copy = dsConsts.CopyProgressEntity;

const rightOf = ({ user: player }: Player, now: number): number =>
  (player[user.buff][buff.week]?.[1] ?? 0) > now ? right.week : right.normal;

function allowed(type: CopyType, what: 'free' | 'more', card: number): number {
  const column = DAILY_ENTRIES[type]?.[what];
  return column ? (rowOf('c_vip', card)?.[column] ?? 0) : 0;
}

/** How often the player may do something today, with or without a card. */
export const allowedToday = (player: Player, what: keyof NamedRow<'c_vip'>, now: number): number =>
  rowOf('c_vip', rightOf(player, now))?.[what] ?? 0;

function leftToday(progress: CopyRecord, now: number): ById<number> {
  if (!isSameDay(progress[copy.refreshTime], now)) progress[copy.timesPerDay] = {};
  progress[copy.refreshTime] = now;
  return progress[copy.timesPerDay];
}

/** Clients add the share of a card by themselves, so the count of a holder may fall below 0. */
export function entriesLeft(player: Player, type: CopyType, copyId: number, now: number): number {
  const base = allowed(type, 'free', right.normal);
  const left = leftToday(copiesOf(player, type), now)[entryCounter(type, copyId)] ?? base;
  return left + allowed(type, 'free', rightOf(player, now)) - base;
}

export function takeEntries(player: Player, type: CopyType, copyId: number, many: number, now: number): void {
  if (entriesLeft(player, type, copyId, now) < many) refuse('noCopyTimes1');
  addEntries(player, type, copyId, -many, now);
}

/** Changes how many entries are left today. */
export function addEntries(player: Player, type: CopyType, copyId: number, more: number, now: number): void {
  const left = leftToday(copiesOf(player, type), now);
  const counter = entryCounter(type, copyId);
  left[counter] = (left[counter] ?? allowed(type, 'free', right.normal)) + more;
}

/** Counts a purchase, and tells the how manyth one of today it is. */
export function countPurchase(progress: CopyRecord, counter: number, now: number): number {
  if (!isSameDay(progress[copy.resetTime], now)) progress[copy.resetCounts] = {};
  progress[copy.resetTime] = now;
  const bought = progress[copy.resetCounts];
  return (bought[counter] = (bought[counter] ?? 0) + 1);
}

/** Buys one entry beyond the free ones of the day. */
export function buyEntry(player: Player, type: CopyType, copyId: number, now: number): void {
  const bought = countPurchase(copiesOf(player, type), entryCounter(type, copyId), now);
  if (bought > allowed(type, 'more', rightOf(player, now))) refuse('noCopyTimes1');
  // Whoever has used the entries of a card that has ended has less than none left.
  const missing = Math.max(0, -entriesLeft(player, type, copyId, now));
  addEntries(player, type, copyId, missing + 1, now);
}
