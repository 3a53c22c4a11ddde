import { faults, guard } from '../../platform/clock/guard';
import { equal, type PlainRecord } from '../../core/base/values';
import { doCmd } from '../../core/model/commands';
import type { Feature, Later } from '../../core/model/Feature';
import { newActivityTypeKey as type, type NewActivityType } from '../../defs/enums/activities';
import { cmdID, prop_ActivityEntity as key } from '../../defs/models/activityEntity';
import { cmdID as battleCommand } from '../../defs/models/battleEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { ActivityRecord, DropBonus } from '../../rules/activity/forms';
import { player } from '../player';
import type { ActivityBase, ShowData } from './ActivityBase';
import type { ActivityEntity } from './ActivityEntity';
import { activityClasses } from './kinds';

const field = dsConsts.ActivityEntity;
const { activity: recordKey, extData } = dsConsts.ExActivity;

export interface ExActivity {
  [recordKey]: ActivityRecord;
  [extData]?: object | null;
}

/** How many players have bought something, by `fakeDataTypeKey`. */
export type BuyerCounts = Readonly<Record<number, number | undefined>>;

/** What has to be fetched again after diamonds were spent, score was spent, or a payment has arrived. */
const CHANGED_BY: readonly (readonly number[])[] = [
  [type.weekDiamondCost],
  [type.weekDScoreCost],
  [
    type.everydayRecharge,
    type.rechargeDays,
    type.exchangeBank,
    type.shopRechargeLottery,
    type.firstRecharge,
    type.dayRechargeAndDays,
    type.rechargeTotal,
  ],
];

type ActivityClass = new (record: ActivityRecord, extra?: object) => ActivityBase;

/** Asks all that lists, dots and screens ask. It throws when the activity cannot be read. */
const tryOut = (activity: ActivityBase): unknown[] => [
  activity.getBasicData(),
  activity.showData,
  activity.isFinish(),
  activity.canOpen(),
  activity.getList(),
  activity.check(),
];

/** Their data is written by hand, anew each week: one that cannot be read must not take the others along. */
function createActivity(one: ExActivity): ActivityBase | undefined {
  try {
    const { [recordKey]: record, [extData]: extra } = one;
    const Activity = activityClasses[record[field.type] as NewActivityType] as ActivityClass | undefined;
    const activity = Activity && new Activity(record, extra ?? undefined);
    if (activity) tryOut(activity);
    return activity;
  } catch (error) {
    faults.report(error);
    return undefined;
  }
}

/** What cannot be read leaves the activity as it was. */
function renew(model: ActivityEntity, { [recordKey]: record, [extData]: extra }: ExActivity): void {
  const activity = model.getActivity(record[field.id]);
  if (!activity) return;
  if (createActivity({ [recordKey]: { ...activity.allData, ...record }, [extData]: extra }))
    activity.setActivityData(record, extra ?? undefined);
  model.tellActivity(activity.id);
}

/** Progress also comes while nobody claims anything: time online counts, and payments. */
function takeProgress(model: ActivityEntity, fields: PlainRecord = {}): void {
  const before = model.userActivity;
  const finished = model.activities.filter((activity) => activity.isFinish());
  model.set(fields);
  for (const { id } of model.activities)
    if (!equal(model.userActivity[id], before[id])) model.tellActivity(id);
  if (model.activities.some((activity) => activity.isFinish() !== finished.includes(activity)))
    model.tellLists();
}

/** Keeps the activities as the server has them. */
export const mirror = {
  values: {
    cp_activityInfo: (model: ActivityEntity, { actId }: { actId: number }): Later<ShowData> => {
      model.tellActivity(actId);
      model.reqActivityInfo(actId);
    },
    cp_fakeData: (model: ActivityEntity): BuyerCounts | undefined => model.get<BuyerCounts>(key.cp_fakeData),
    cp_dropBuff: (model: ActivityEntity): DropBonus =>
      model.getActivityByType(type.dropRate)?.todayBuff ?? {},
  },

  commands: {
    [cmdID.getList]: (model: ActivityEntity): void => model.reqActivityList(),
    [cmdID.getInfoByType]: (model: ActivityEntity, { type: cause }: { type: number }): void => {
      if (cause in CHANGED_BY) model.getListByTypeArr(CHANGED_BY[cause]);
    },
  },

  answers: {
    [cmdID.getList]: (model: ActivityEntity, list: readonly ExActivity[] = []): void => {
      const isRenewal = model.activities.length > 0;
      const activities = list.flatMap((one) => createActivity(one) ?? []);
      model.m_activityMap = Object.fromEntries(activities.map((activity) => [activity.id, activity]));
      model.publish('cp_dropBuff');
      model.tellLists();
      // Now it is known whether the player follows the bosses of the destiny fund.
      doCmd(battleCommand.persistFollowList);
      // A new day brings the daily offer back.
      if (isRenewal) player().publish('cp_fightRightMenu');
    },
    [cmdID.getInfo]: (model: ActivityEntity, one?: ExActivity): void => {
      if (one?.[recordKey]) renew(model, one);
    },
    [cmdID.getListByTypeArr]: (model: ActivityEntity, list?: readonly ExActivity[]): void => {
      if (!list) return;
      for (const one of list) guard(model, () => renew(model, one));
      model.tellLists();
    },
    [cmdID.update]: takeProgress,
    [cmdID.updateFakeData]: (model: ActivityEntity, counts: BuyerCounts = {}): void =>
      model.tell('cp_fakeData', counts),
    [cmdID.refreshActivityData]: (model: ActivityEntity): void => model.reqActivityList(),
  },
} satisfies Feature<'activityEntity'>;

export class Mirror {
  reqActivityList(this: ActivityEntity): void {
    this.ask(cmdID.getList, 'a_activity_getList', {});
  }
  reqActivityInfo(this: ActivityEntity, activityId: number): void {
    this.ask(cmdID.getInfo, 'a_activity_getInfo', { activityId });
  }
  getListByTypeArr(this: ActivityEntity, typeArr: readonly number[]): void {
    this.ask(cmdID.getListByTypeArr, 'a_activity_getListByTypeArr', { typeArr });
  }

  /** Sends what is held of an activity to the screens. All activities share one key. */
  tellActivity(this: ActivityEntity, id: number | undefined): void {
    const activity = id === undefined ? undefined : this.getActivity(id);
    if (activity) guard(this, () => this.tell('cp_activityInfo', activity.showData));
  }
}
