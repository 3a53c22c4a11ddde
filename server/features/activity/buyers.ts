/*
 * Adds the sales counted on this server to invented totals that grow by the day. A purchase goes
 * through countBuyer, which raises the stored count and then pushes all totals anew; reading and
 * counting share one key, so they always meet in the same record.
 */
import { fakeDataTypeKey } from '../../../src/defs/enums/shop';
import { cmdID } from '../../../src/defs/models/activityEntity';
import type { ById } from '../../players/records';
import { daysLater, startOfDay } from '../../services/serverDay';
import type { Call } from '../Feature';
import { shared } from '../shared';
import { Run } from './Run';

const kind = fakeDataTypeKey;

/** Who has bought something beyond this server is invented, and grows with each day. */
const ELSEWHERE = {
  [kind.payUserNum]: { first: 1280, daily: 37 },
  [kind.payDSGiftNum]: { first: 640, daily: 21 },
  [kind.payTmFundNum]: { first: 320, daily: 9 },
};
/** Bonds are counted apart, since their buyers start from none in each round. */
const BONDS = { first: 12, daily: 14 };

type Counted = keyof typeof ELSEWHERE | typeof kind.payLaisBankNum;

const sales = shared('buyers', () => ({ count: 0 }));
/**
 * A bond key carries its round's start, so a new round finds no earlier sales; the other keys
 * never change.
 */
const keyOf = (call: Call, what: Counted): string =>
  what === kind.payLaisBankNum ? `${what}-${Run.of(call, 'exchangeBank')?.round.start ?? 0}` : `${what}`;
const soldHere = (call: Call, what: Counted): number => sales.find(call.game, keyOf(call, what))?.count ?? 0;

export const bondsSold = ({ call, day }: Run<'exchangeBank'>): number =>
  BONDS.first + BONDS.daily * day + soldHere(call, kind.payLaisBankNum);

export function buyerCounts(call: Call): ById<number> {
  // Counts from midnight to midnight and never below zero: three days after opening, payUserNum
  // gives 1280 + 37 * 3 = 1391 plus local sales.
  const days = Math.max(0, Math.floor((startOfDay(call.now) - startOfDay(call.openedAt)) / daysLater(0, 1)));
  const counts = Object.entries(ELSEWHERE).map(([what, { first, daily }]) => [
    what,
    first + daily * days + soldHere(call, Number(what) as Counted),
  ]);
  const bank = Run.of(call, 'exchangeBank');
  // Without a bank round bonds show 0, not their invented first buyers.
  return { ...Object.fromEntries(counts), [kind.payLaisBankNum]: bank ? bondsSold(bank) : 0 } as ById<number>;
}

export function countBuyer(call: Call, what: Counted): void {
  sales.change(call, keyOf(call, what)).count++;
  call.push(cmdID.updateFakeData, buyerCounts(call));
}
