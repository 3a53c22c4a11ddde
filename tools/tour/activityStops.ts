import { plans } from '../../content/activities/calendar';
import { NEWCOMER_DAYS } from '../../content/activities/Plan';
import { range } from '../../content/tables/table';
import { roundOf } from '../../server/features/activity/rounds';
import { payments } from '../../server/features/recharge/payments';
import { daysLater, serverTime, timeText } from '../../server/services/serverDay';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Kind } from '../../src/rules/activity/forms';
import { master, type Stop } from './Stop';

const { createTime } = dsConsts.UserEntity;
const FIRST_MONDAY = serverTime('2027-01-04T10:00');

/** Some activities begin after a player's first days. */
export const pastFirstDays = (stop: Stop): Stop =>
  stop.with(({ user }) => (user[createTime] = daysLater(user[createTime], -NEWCOMER_DAYS)));

/** The master on Monday of one of the weeks in which activities take turns. */
export const inWeek = (week: number, stop = master): Stop =>
  pastFirstDays(stop.at(timeText(daysLater(FIRST_MONDAY, 7 * week)) as `${number}-${string}`));

/** The weeks after the first that bring something new. */
export const OTHER_WEEKS = range(1, 11);

/** The same in the first week in which an activity runs. */
export function during(kind: Kind, stop = master): Stop {
  const runs = (week: number): boolean => {
    const monday = daysLater(FIRST_MONDAY, 7 * week);
    return roundOf(plans[kind].when, monday, daysLater(monday, -NEWCOMER_DAYS)) !== undefined;
  };
  return inWeek(range(0, 11).find(runs)!, stop);
}

/** Has bought the diamond pack for so much money today. */
export const havingPaid = (stop: Stop, money: number): Stop =>
  stop.with((player, { services }) =>
    services.game.actFor(player, () => {
      player.did(payments.moneyPaid, money);
      player.did(payments.diamondsBought, money * 10);
    }),
  );
