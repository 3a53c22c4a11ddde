/*
 * Redeems four spellings in order for one player: the last is refused because the third, once
 * trimmed and put in capitals, was already recorded as used.
 */
import { expect, test } from 'vitest';
import { serverTime } from '../../services/serverDay';
import { Playground } from '../../testing/Playground';
import { refusalOf } from '../../testing/refusalOf';

test('a code counts once, however it is spelt', () => {
  const anna = new Playground(serverTime('2027-01-04T10:00')).join();
  const use = (code: string) => refusalOf(() => anna.ask('a_coupon_use', { code }));
  expect([' ', 'NONE', ' ember2026 ', 'EMBER2026'].map(use)).toEqual([
    'cdKeyNull',
    'noCdKey',
    undefined,
    'cdKeyRedeemed',
  ]);
});
