import { payments } from '../../server/features/recharge/payments';
import { master, type Stop } from './Stop';

const MONDAYS = ['2027-01-04', '2027-01-11', '2027-01-18', '2027-01-25'];

/** The master on Monday of one of the four weeks in which activities take turns. */
export const inWeek = (week: 0 | 1 | 2 | 3, stop = master): Stop =>
  stop.at(`${MONDAYS[week]}T10:00` as `${number}-${string}`);

/** Has bought the diamond pack for so much money today. */
export const havingPaid = (stop: Stop, money: number): Stop =>
  stop.with((player, { services }) =>
    services.game.actFor(player, () => {
      player.did(payments.moneyPaid, money);
      player.did(payments.diamondsBought, money * 10);
    }),
  );
