/*
 * Describes the newcomers' page with seven daily targets and three for the whole week. `target`
 * builds a matching reward for each threshold, so `paras` and `itemsArr` have equal length and
 * belong together by index.
 */
import { activityShowTypeKey as group } from '../../src/defs/enums/activities';
import type { DayTarget } from '../../src/rules/activity/forms';
import { goods, pack, type Name } from './goods';
import { NEWCOMER_DAYS, type Plans } from './Plan';

/** Each step gives more diamonds, and more of what helps towards the next. */
const target = (
  title: string,
  paras: number[],
  help: Name,
  count: number,
  desc = `${title}达到%s`,
): DayTarget => ({
  title,
  desc,
  paras,
  jumpItems: goods[help],
  itemsArr: paras.map((_, i) => pack({ diamond: 30 * (i + 1), [help]: count * (i + 1) })),
});

/**
 * The third gem step, at 40, gives 30 * 3 = 90 diamonds and 20 * 3 = 60 gemDust. Rewards grow with
 * the position of a step, not with its threshold, so inserting one raises all that follow. The
 * squad level passes its own `desc` because its number needs a unit behind it.
 */
export const sevenTarget = {
  sevenTarget: {
    title: '七日目标',
    icon: 'sevenTarget',
    banner: 'activity_target',
    group: group.mainUIType,
    sort: 5,
    when: { firstDays: NEWCOMER_DAYS },
    level: 15,
    help: [
      '创建角色后的七天里，每天开放一个新目标，之前的也能继续完成。',
      '每天0点结算当天的排行，前20名的奖励通过邮件发放。',
      '第七天结束后就不能再领取了。',
    ],
    data: {
      sevenTarget: {
        day: [
          target('宝石等级', [4, 16, 40, 80], 'gemDust', 20),
          target('符文等级', [1, 3, 6, 12], 'runeDust', 20),
          target('精灵战力', [500, 2000, 6000, 15_000], 'plumage', 10),
          target('小队评级', [2, 3, 4, 5], 'rebirthExp', 100),
          target('宠物战力', [500, 2000, 6000, 15_000], 'candy', 15),
          target('伙伴战力', [500, 2000, 6000, 15_000], 'present', 5),
          target('深渊战力', [500, 2000, 6000, 15_000], 'abyssDimensity', 5),
        ],
        week: [
          target('装备评分', [4500, 17_000, 38_000, 83_000, 150_000], 'starStone', 15),
          target('小队等级', [20, 40, 60, 80, 100], 'intensify', 60, '小队等级达到%s级'),
          target('小队评级', [2, 4, 6], 'lottery', 2),
        ],
      },
    },
  },
} satisfies Plans;
