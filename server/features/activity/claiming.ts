import { cmdID as bagCmd } from '../../../src/defs/models/bagEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { ByRow, Goods, Targets, Trade } from '../../../src/rules/activity/forms';
import { capOf, usedOf } from '../../../src/rules/activity/limits';
import { countsOf } from '../../players/goods';
import { key, text, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { Run } from './Run';

/** The place of a row, which clients send as a number or as its text. */
export const placeIn = (rows: readonly unknown[], index: unknown): number =>
  whole(key(index), 0, rows.length - 1);

/** The parts of an index such as "day_3_2". */
export const partsOf = (index: unknown): string[] => text(index, 20).split('_');

/** Gives what a screen has shown; the client shows it once more as it arrives. */
export function award({ player, call }: Run, items: Goods): void {
  call.quiet();
  player.give(items);
  call.push(bagCmd.itemRewardsShow, { [dsConsts.BagItemChange.bagItems]: countsOf(items) });
}

/** Gives a row's reward once, when its threshold is reached. */
export function claimTarget(
  run: Run,
  { paras, itemsArr }: Omit<Targets, 'title'>,
  index: unknown,
  reached: number,
  claimed: number[],
): void {
  const row = placeIn(paras, index);
  if (claimed.includes(row)) refuse('hasReceivedReward');
  if (reached < paras[row]) refuse('goalNotGet');
  claimed.push(row);
  award(run, itemsArr[row]);
}

/** Sets a flag that must not be set yet. */
export function markOnce(flags: ByRow, place: number): void {
  if (flags[place]) refuse('hasReceivedReward');
  flags[place] = 1;
}

/** Sells a row some times, within its limit. */
export function buy(
  run: Run,
  rows: readonly Trade[],
  index: unknown,
  bought: ByRow,
  times = 1,
  cap = capOf,
): void {
  const place = placeIn(rows, index);
  const row = rows[place];
  const all = (goods: Goods): Goods => goods.map(([id, count]) => [id, count * times]);
  bought[place] = usedOf(bought, place) + times;
  if (bought[place] > cap(row)) refuse('overBuyTimes');
  run.player.pay(all(row.costItems));
  award(run, all(row.items));
}

/** The count of a purchase. */
export const countOf = (sent: unknown, most = 9999): number => whole(key(sent), 1, most);
