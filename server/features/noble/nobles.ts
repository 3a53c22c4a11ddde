/*
 * Keeps a player's noble rank, which he joins for a price and raises by spending score, and hands
 * out the gifts of its levels. One record per player holds points, spent score and claims, and
 * nobleLevel derives the rank from it on demand, so no stored rank can fall behind. Daily gifts
 * are limited by day and by the level at the start of the day, discounts to one purchase for each
 * level.
 */
import { parameters, rowOf } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { GiftKind, giftsOfLevel, joinPriceOf, noblePlace as place } from '../../../src/rules/nobles';
import { nobleLevelOf } from '../../../src/rules/player';
import { readNumbers } from '../../../src/rules/text/parameters';
import { bringBack } from '../../players/bringBack';
import { goodsOfReward } from '../../players/goods';
import type { Player } from '../../players/Player';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { isSameDay } from '../../services/serverDay';
import { spending } from '../bag/spending';
import type { Feature } from '../Feature';

const { noble } = dsConsts.UserEntity;

const POINTS = readNumbers(parameters[id_c_game.vip]?.[3]);
/** Ready-made players are nobles from this level on, with a point for every few levels beyond it. */
const CAREER = { from: 60, levelsForPoint: 6 };

export const nobleLevel = ({ user }: Player): number => nobleLevelOf({ ...user[noble] }, POINTS);

function join({ user }: Player): void {
  // Joining brings the points of the first threshold along. Callers make sure that it happens
  // once, since a second call would add them again.
  user[noble][place.joined] = 1;
  user[noble][place.points] += POINTS[0];
}

/** The rank grows with the score that is spent, also before the player has joined. */
export const nobles: Feature = {
  deeds: { noble: { task: task.nobleLvl, reached: nobleLevel } },

  counted({ player }, steps) {
    player.user[noble][place.spent] += steps.get(spending.scoreSpent) ?? 0;
  },

  /** The daily gifts of levels that he has left behind can be had until the day ends. */
  newDay({ player }) {
    // The level is held fixed for the day. Who starts at 1 and rises to 3 can take the daily gifts
    // of 1, 2 and 3 today; from tomorrow those below 3 are refused.
    player.user[noble][place.loginLevel] = nobleLevel(player);
  },

  clockBack: ({ player, now }) => bringBack(player.user[noble][place.claims], now),

  career(player, { level }) {
    if (level < CAREER.from) return;
    join(player);
    // A player of level 75 gets 2 points on top of joining. Lower levels have returned above, so
    // the number cannot be negative.
    player.user[noble][place.points] += Math.floor((level - CAREER.from) / CAREER.levelsForPoint);
  },

  answers: {
    a_user_activeNoble({ player }) {
      if (player.user[noble][place.joined]) refuse('hasReceivedReward');
      // Paid before joining, so a refused payment leaves the record as it was.
      player.pay([[item.dScore, joinPriceOf(parameters[id_c_game.vip])]]);
      join(player);
      return {};
    },

    a_user_nobleReceive({ player, now }, args) {
      const kind = whole(args.type, GiftKind.daily, GiftKind.discount);
      // Levels count from 1, and there are as many as thresholds.
      const level = whole(args.nobleLevel, 1, POINTS.length);
      const record = player.user[noble];
      if (!record[place.joined]) refuse('needNoble');
      if (level > nobleLevel(player)) refuse('nobleLvlUnenough');
      const { daily, discount, price } = giftsOfLevel(parameters[id_c_game.vip], level);
      if (kind === GiftKind.discount) {
        if (record[place.bought].includes(level)) refuse('buyLimitNow');
        player.pay([[item.diamond, price]]);
        // Bought levels are kept in a list without dates, so a new day does not open them again.
        record[place.bought].push(level);
      } else {
        if (level < record[place.loginLevel]) refuse('noRewardGift');
        // A level not yet claimed counts as claimed at time 0, which is not today. As the times
        // are kept by level, a rise during the day brings one more gift the same day.
        if (isSameDay(record[place.claims][level] ?? 0, now)) refuse('hasReceivedReward');
        record[place.claims][level] = now;
      }
      // Reached only when the checks of the chosen kind have passed and the claim or purchase is
      // noted.
      player.give(goodsOfReward(rowOf('c_reward', kind === GiftKind.discount ? discount : daily)!));
      return {};
    },
  },
};
