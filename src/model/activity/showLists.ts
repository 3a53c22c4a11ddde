/*
 * Decides which activities and hub icons the main icon grid and the hubs list. Each list asks the
 * model for one show group, which leaves out activities that are held back, finished or not open,
 * and sorts the rest by weight. The grid joins its own group with the hub icons and those of the
 * time entity. The lists are worked out when read, so after a change tellLists has to publish them
 * again.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { activityShowTypeKey as group, newActivityTypeKey as type } from '../../defs/enums/activities';
import { LinkMainId as to } from '../../defs/screens/links';
import { player } from '../player';
import type { TopIcon } from '../time/menuIcons';
import type { ActivityBase, BasicData } from './ActivityBase';
import type { ActivityEntity } from './ActivityEntity';

/** Levels from which the paid offers and the hub of selected offers show. */
const FROM = { offers: 30, youXuan: 50 };

/**
 * The red dot starts off and is set later on this same object.
 */
const hubIcon = (link: number, icon: string, sort: number, isPersistIcon = false): TopIcon => ({
  linkArr: [link],
  icon,
  isPersistIcon,
  sort,
  isShowRed: false,
});

function isHeldBack(model: ActivityEntity, activity: ActivityBase): boolean {
  // These two depend on the player's level alone, so the rule below is not reached for them.
  if (activity.type === type.firstRecharge || activity.type === type.feeding)
    return player().getLvl() < FROM.offers;
  // The comparison with false matters: if there is no first recharge activity the result is
  // undefined, and the exchange is not held back.
  return (
    activity.type === type.exchangeLimit && model.getActivityByType(type.firstRecharge)?.isFinish() === false
  );
}

function hubIcons(model: ActivityEntity): TopIcon[] {
  // A hub needs just one activity of its group that can open. Below level 50 the hub of selected
  // offers is taken out again, even if it has some.
  const open = new Set(model.activities.filter((one) => one.canOpen()).map((one) => one.showGroup));
  if (player().getLvl() < FROM.youXuan) open.delete(group.youXuanUIType);
  // The stored icon objects are handed out themselves, not copies, so a red dot written into one
  // is still there the next time.
  return [...model.m_actGroupCfg].flatMap(([hub, icon]) => (open.has(hub) ? icon : []));
}

/**
 * The group is fixed when the table below is built; the model is passed in at each reading.
 */
const listOf =
  (showGroup: number) =>
  (model: ActivityEntity): BasicData[] =>
    model.getActivityListByGroup(showGroup);

/** What the icon grid and the three hubs list. */
export const showLists = {
  values: {
    cp_main_showList: listOf(group.mainUIType),
    cp_youxuan_showList: listOf(group.youXuanUIType),
    cp_limit_showList: listOf(group.limitUIType),
    cp_exchange_showList: listOf(group.exchangeUIType),
    cp_main_topList: (model: ActivityEntity): TopIcon[] => [
      ...model.getActivityListByGroup(group.mainUIType),
      ...hubIcons(model),
      ...Game.getEntity('timeEntity').getTopIconArr(),
    ],
  },
} satisfies Feature<'activityEntity'>;

export class ShowLists {
  /** The icons of the hubs. The grid writes their red dots into them. */
  readonly m_actGroupCfg: ReadonlyMap<number, TopIcon> = new Map([
    [group.youXuanUIType, hubIcon(to.OptimizationActivity, 'mainAct', 97)],
    [group.limitUIType, hubIcon(to.TimeLimitActivity, 'limitAct', 96, true)],
    [group.exchangeUIType, hubIcon(to.CollectExchange, 'goddrop2', 98)],
  ]);

  /** Sorted by weight, descending. */
  getActivityListByGroup(this: ActivityEntity, showGroup: number): BasicData[] {
    // Filtering comes first because the basic data is built only for what is listed. The sort
    // works on the new array and leaves the order of activities alone.
    return this.activities
      .filter(
        (one) => one.showGroup === showGroup && !isHeldBack(this, one) && !one.isFinish() && one.canOpen(),
      )
      .map((one) => one.getBasicData())
      .sort((a, b) => b.sort - a.sort);
  }

  /**
   * Needed whenever activities are replaced or one becomes finished, as the lists do not notice
   * this themselves.
   */
  tellLists(this: ActivityEntity): void {
    this.publish('cp_main_topList');
    this.publish('cp_youxuan_showList');
    this.publish('cp_limit_showList');
  }
}
