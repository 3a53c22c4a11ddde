/*
 * Checks how the days of the sign-in calendar are opened, closed or offered for diamonds, given
 * the number of days signed and the time of the last signing. Each case fixes the clock, loads the
 * stored sign data, pushes the list of rewards and reads the states as one string.
 */
import { expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { setStandard } from '../../core/base/serverClock';
import { cmdID, prop_SignEntity as key } from '../../defs/models/signEntity';
import { useTables } from '../../rules/testing/useTables';
import { setServerDate } from '../../rules/time/serverDays';
import { useGame } from '../testing/useGame';

/**
 * Reads the text as UTC+8, so the results do not depend on the zone of the machine.
 */
const time = (text: string): number => Date.parse(`${text}+08:00`);

/** The states of the first six days: 0 closed, 1 signed, 2 free, 3 for diamonds. */
test.each([
  ['yesterday', 3, '2027-03-04T23:59', '111200'],
  ['today', 3, '2027-03-05T00:00', '111300'],
  ['today, with nothing missed', 5, '2027-03-05T00:00', '111110'],
  ['last month', 28, '2027-02-28T23:59', '200000'],
  ['a year ago', 3, '2026-03-04T12:00', '200000'],
])('on 5 March, last signed %s', (_when, days, last, states) => {
  // On the fifth, three days signed by yesterday leave day 4 free; signed today, day 4 costs
  // diamonds. With five signed nothing is left to catch up, and a signing from an earlier month no
  // longer counts.
  const today = time('2027-03-05T00:00');
  clock.now = time('2027-03-05T07:00');
  setStandard(clock.now, -480);
  setServerDate(today, today, time('2027-03-01T00:00'));
  useTables({ t_item: { 18: {} } });
  const game = useGame();
  const model = Game.getEntity('signEntity');
  model.init({ [key.sign]: [days, time(last)] });
  game.push(cmdID.list, { 4: Object.fromEntries([1, 2, 3, 4, 5, 6].map((day) => [300 + day, { 18: 1 }])) });
  expect(
    model
      .getSignItems()
      .map(({ state }) => state)
      .join(''),
  ).toBe(states);
});
