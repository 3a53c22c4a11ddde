import { activityId } from '../../../content/activities/calendar';
import { newActivityTypeKey as type } from '../../../src/defs/enums/activities';
import { userExDataKey } from '../../../src/defs/enums/player';
import { fakeDataTypeKey } from '../../../src/defs/enums/shop';
import { cmdID } from '../../../src/defs/models/activityEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Kind } from '../../../src/rules/activity/forms';
import { countDeeds, timesDone } from '../../players/countDeeds';
import type { ById } from '../../players/records';
import { keys } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Call, Feature } from '../Feature';
import { payments } from '../recharge/payments';
import { lasting } from '../shared';
import { buyerCounts, countBuyer } from './buyers';
import { placeIn } from './claiming';
import { countTimeOnline, doings, doneIn } from './doings';
import { sendOwed } from './owed';
import { openLotteryChest } from './rules/lotteries';
import { pickDayPack } from './rules/offers';
import { targetRankings } from './rules/sevenTarget';
import { Run } from './Run';
import {
  bringCalendarBack,
  dataOf,
  exActivity,
  hasIcon,
  hasCalendar,
  listed,
  rulesOf,
  running,
  turnCalendar,
  withId,
} from './running';

const user = dsConsts.UserEntity;

/** After a payment clients fetch most activities that count it by themselves, but not these. */
const TOLD_OF_PAYMENTS: readonly Kind[] = [
  'feeding',
  'tmFund',
  'dayLimitRecharge',
  'twoHeroGiftRecharge',
  'twoRechargeTotal',
];

/** By player id: which activities ran when he was last told of them, and the data that is his own. */
const known = lasting(() => new Map<number, string>());

/** The running activity that a request names, if the player may take part. */
function entered<K extends Kind = Kind>(call: Call, id: unknown, ...kinds: K[]): Run<K> {
  turnCalendar(call);
  const run = withId(running(call), id) ?? refuse('activitiesEnd');
  if (kinds.length > 0 && !kinds.includes(run.kind as K)) refuse('paramsError');
  return run.isOpen ? (run as Run<K>) : refuse('noLvlActivity');
}

/** Some activities begin or end during the day, and some change with what the player does. */
function tellChanges(call: Call, runs: readonly Run[]): void {
  const told = known(call.game);
  const now = JSON.stringify(
    runs.map((run) => {
      const { data, hasIcon: isIconOwn } = rulesOf(run);
      return data || isIconOwn ? [run.id, hasIcon(run), dataOf(run)] : run.id;
    }),
  );
  if ((told.get(call.player.id) ?? now) !== now) call.push(cmdID.refreshActivityData);
  told.set(call.player.id, now);
}

const tellBuyers = (call: Call): void => call.push(cmdID.updateFakeData, buyerCounts(call));

/** The calendar of activities. What each kind does stands in `rules/`, and what it offers in `content/activities/`. */
export const activities: Feature = {
  deeds: doings,
  follow: countTimeOnline,

  /** Whoever has come far took the level's gift long ago. */
  career(player, { isRich }) {
    if (isRich) player.user[user.activity][activityId('lvGift')] = 1;
  },

  clockBack(call) {
    if (hasCalendar(call.player)) bringCalendarBack(call);
  },

  newDay(call) {
    turnCalendar(call);
    call.push(cmdID.refreshActivityData);
    known(call.game).delete(call.player.id);
    tellBuyers(call);
  },

  entered(call) {
    turnCalendar(call);
    // Today's login has to be in the list.
    countDeeds(call);
    call.push(cmdID.getList, listed(call).map(exActivity));
    tellBuyers(call);
  },

  counted(call, steps) {
    // Neighbours never enter, and take no part.
    if (!hasCalendar(call.player)) return;
    turnCalendar(call);
    const done = doneIn(steps);
    const runs = running(call);
    for (const run of runs) rulesOf(run).follow?.(run, done);
    tellChanges(call, runs);
    sendOwed(call);
  },

  sells(call, { id }) {
    turnCalendar(call);
    return running(call).some((run) => run.isOpen && rulesOf(run).sells?.(run, id));
  },

  paid(call, offer) {
    turnCalendar(call);
    countDeeds(call);
    const runs = running(call);
    for (const run of runs) rulesOf(run).paid?.(run, offer);
    if (timesDone(call.player, payments.ordersPaid) === 1) countBuyer(call, fakeDataTypeKey.payUserNum);
    call.push(
      cmdID.getListByTypeArr,
      runs.filter(({ kind }) => TOLD_OF_PAYMENTS.includes(kind)).map(exActivity),
    );
  },

  answers: {
    a_activity_getList: (call) => listed(call).map(exActivity),

    /** An activity that has ended is no fault: its screen may still be open. */
    a_activity_getInfo(call, { activityId }) {
      const run = withId(listed(call), activityId);
      return run && exActivity(run);
    },

    a_activity_getListByTypeArr(call, { typeArr }) {
      const wanted = keys(typeArr);
      return running(call)
        .filter(({ kind }) => wanted.includes(type[kind]))
        .map(exActivity);
    },

    a_activity_receive(call, { activityId, index }) {
      const run = entered(call, activityId);
      const rules = rulesOf(run);
      return rules.claim ? (rules.claim(run, index) ?? {}) : refuse('paramsError');
    },

    a_activity_getLotteryChest: (call, { activityId, index }) =>
      openLotteryChest(entered(call, activityId, 'lottery'), index),

    a_activity_refreshDayShop(call, { activityId }) {
      const run = entered(call, activityId, 'dayLimitRecharge');
      run.progress[1]++;
      run.progress[2] = pickDayPack(run, run.progress[2]);
    },

    a_fiveDaysTarget_getInfo2: (call) =>
      targetRankings(entered(call, activityId('sevenTarget'), 'sevenTarget')),

    /** Follows an exchange, or does not any more. Whoever has chosen nothing yet follows all. */
    a_user_followActivity(call, { activityId, index }) {
      const { id, data } = entered(call, activityId, 'itemExchange', 'twoWeekTurnTable');
      const row = placeIn(data.exchange, index);
      const followed = (call.player.user[user.exData][userExDataKey.followActivity] ??= {}) as ById<number[]>;
      followed[id] = data.exchange.map((_, place) => {
        const flag = followed[id]?.[place] ?? 1;
        return place === row ? 1 - flag : flag;
      });
    },
  },
};
