import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { parameters } from '../../../content/data';
import { signGift } from '../../../content/tables/sign';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import type { Call, Feature } from '../Feature';
import { countsOf } from '../../players/goods';
import { refuse } from '../../services/refuse';
import { dateOf, daysLater, isSameDay } from '../../services/serverDay';

const { sign } = dsConsts.UserEntity;

/** Clients keep the calendar for as long as they run. */
const DAYS_AHEAD = 300;

function calendar(now: number): object {
  const first = daysLater(now, 1 - dateOf(now).day);
  const days = Array.from({ length: DAYS_AHEAD }, (_, i) => dateOf(daysLater(first, i)));
  return Object.fromEntries(days.map(({ month, day }) => [month * 100 + day, countsOf([signGift(day)])]));
}

const isSignedToday = ({ player, now }: Call): boolean => isSameDay(player.user[sign][1], now);

/** Days are signed in their order, whatever the date is. */
function signNextDay({ player, now }: Call): object {
  const [days, last] = player.user[sign];
  const [today, then] = [dateOf(now), dateOf(last)];
  const next = today.year === then.year && today.month === then.month ? days + 1 : 1;
  if (next > today.day) refuse('todayHasSigned');
  player.user[sign] = [next, now];
  player.give([signGift(next)]);
  return { [sign]: player.user[sign] };
}

/** A gift for each day of the month. */
export const signing: Feature = {
  /** The days of this month up to today may have been signed already. */
  clockBack({ player, now }) {
    if (player.user[sign][1] > now) player.user[sign] = [dateOf(now).day, now];
  },

  answers: {
    a_recharge_getFake: ({ now }) => ({ [dsConsts.GameCommonEntity.signData]: calendar(now) }),

    a_user_signReward: (call) => (isSignedToday(call) ? refuse('todayHasSigned') : signNextDay(call)),

    a_user_patchSign(call) {
      if (!isSignedToday(call)) refuse('cannotSign');
      call.player.pay([[item.diamond, parameters[id_c_game.patchSignCon]![0]!]]);
      return signNextDay(call);
    },
  },
};
