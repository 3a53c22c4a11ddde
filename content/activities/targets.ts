/*
 * Describes activities that hand out goods once a counter reaches a threshold. The reward lists
 * come about in three ways: written out by position for the seven logins, keyed by threshold
 * through `steps`, or computed by `forCopies` for runs of neighbouring copies. What `steps`
 * returns is spread into `data` beside the title, and `showItems` is typed separately, so a
 * preview doesn't follow a changed reward. In `dropRate` the week runs from 1 for Monday to 6,
 * with 0 for Sunday; its help text names the bonuses in that order and must change with them.
 */
import { activityShowTypeKey as group } from '../../src/defs/enums/activities';
import { copyTypeKey } from '../../src/defs/enums/fights';
import type { Goods, Targets } from '../../src/rules/activity/forms';
import { range } from '../tables/table';
import { chore } from './chores';
import { pack, steps } from './goods';
import { IN_TIME, inTurn, type Plans } from './Plan';

/**
 * The thresholds of the paying activities below are therefore in diamonds, not in money: the step
 * at 300 is reached with 30 yuan, the one at 6480 with 648. This is only a text for players, and
 * changing it converts nothing. The 300 diamonds that make a day count are likewise typed into the
 * help texts; in `dayRechargeAndDays` they must agree with `minWorthDiamond`. The keys given to
 * `steps` are whole numbers, which JavaScript enumerates in ascending order however they are
 * written.
 */
const WORTH = '每充值1元，计10钻石。';

/** The first copies of the abyss and of the gold trial, that of the story left out: it cannot be fought again. */
const FIRST = { abyss: 20_049, goldTrial: 2001 };

/**
 * Pairs copy ids with rewards by index; taking one off the upper end keeps both ranges `count`
 * long. The ids must follow each other without a gap, since they are counted up from `first`.
 * `reward` gets the place in the run, starting at 1, and not the id: for the abyss with 6 copies
 * the ids go from 20049 to 20054, and the second one gives 40 * 2 = 80 diamonds and 5 * 2 = 10
 * abyssDimensity. The tenth gold trial, 2010, gives 300 diamonds and 500,000 gold. Raising `first`
 * thus moves the whole reward scale along with it.
 */
const forCopies = (first: number, count: number, reward: (n: number) => Goods): Targets => ({
  paras: range(first, first + count - 1),
  itemsArr: range(1, count).map(reward),
  title: '通关%s',
});

/** Rewards at thresholds of paying, spending, playing and passing. */
export const targets = {
  sevenLogin: {
    title: '七日登录',
    icon: 'sevenLogin',
    banner: 'activity_login',
    group: group.limitUIType,
    sort: 99,
    when: { firstDays: 14 },
    level: 12,
    help: ['创建角色后的14天里，每登录一天就能领一份礼物，一共七份。', '不需要连续登录。'],
    data: {
      itemsArr: [
        pack({ diamond: 100, intensify: 60, purse: 1 }),
        pack({ partner: 303, present: 10, lottery: 1 }),
        pack({ diamond: 150, starStone: 30, goldenKey: 1 }),
        pack({ catFood: 2, candy: 30, lottery: 2 }),
        pack({ diamond: 200, plumage: 20, normalFishBait: 10 }),
        pack({ inheritEssence: 15, gemDust: 40, lottery: 3 }),
        pack({ knightChest: 1, diamond: 500, goldFishBait: 3 }),
      ],
    },
  },
  everydayRecharge: {
    title: '每日充值',
    icon: 'everyday',
    banner: 'activity_recharge',
    group: group.youXuanUIType,
    sort: 95,
    when: 'daily',
    help: [WORTH, '每天0点重新计算，记得当天领取。'],
    data: {
      title: '今日充值%s钻石',
      showItems: pack({ lottery: 1, goldenKey: 1, catFood: 1, knightChest: 1 }),
      ...steps({
        60: { lottery: 1, intensify: 100, purse: 1 },
        300: { lottery: 2, goldenKey: 2, starStone: 40 },
        980: { lottery: 3, catFood: 3, plumage: 40 },
        3280: { knightChest: 1, lottery: 5, inheritEssence: 30 },
        6480: { generalChest: 1, lottery: 10, fineGemDust: 40 },
        20_000: { kingChest: 1, lottery: 20, pledgeRing: 2 },
        50_000: { royalChest: 1, lottery: 30, artifactShard: 60 },
        100_000: { royalChest: 3, lottery: 50, magicExtraPoint: 10 },
      }),
    },
  },
  rechargeDays: {
    title: '天天有礼',
    icon: 'rechargeGift',
    banner: 'activity_days',
    group: group.youXuanUIType,
    sort: 60,
    when: { week: 0, weeks: 2 },
    help: ['当天充值满300钻石，就算一天，不需要连续。', IN_TIME],
    data: {
      title: '累计充值%s天',
      showItems: pack({ generalChest: 1, knightChest: 1, catFood: 3, lottery: 3 }),
      ...steps({
        1: { diamond: 60, intensify: 150 },
        2: { lottery: 3, starStone: 50 },
        4: { catFood: 3, plumage: 40 },
        7: { knightChest: 1, diamond: 300 },
        10: { generalChest: 1, diamond: 600 },
      }),
    },
  },
  dayRechargeAndDays: {
    title: '神宠羁绊',
    icon: 'feeding',
    banner: 'activity_pets',
    group: group.limitUIType,
    sort: 70,
    when: { week: 1 },
    level: 40,
    help: [WORTH, '当天充值满300钻石，就点亮一天的宝箱。', '每日奖励0点重置。', IN_TIME],
    data: {
      minWorthDiamond: 300,
      day: {
        title: '今日充值%s钻石',
        ...steps({
          60: { candy: 40, weakChickenCake: 10 },
          300: { catFood: 2, candy: 80 },
          1280: { catFood: 5, weakChickenCake: 60 },
        }),
      },
      days: steps({
        1: { candy: 100 },
        2: { weakChickenCake: 80 },
        3: { catFood: 5 },
        4: { rareEgg: 2 },
        5: { catFood: 15, rareEgg: 3 },
      }),
    },
  },
  rechargeTotal: {
    title: '累计充值',
    icon: 'rechargeGift',
    banner: 'activity_total',
    group: group.limitUIType,
    sort: 60,
    when: { week: 0 },
    level: 30,
    help: [WORTH, IN_TIME],
    data: {
      title: '累计充值%s钻石',
      ...steps({
        300: { goldenKey: 3, starStone: 60, purse: 3 },
        1280: { lottery: 8, inheritEssence: 20, plumage: 40 },
        3280: { knightChest: 1, catFood: 6, fineGemDust: 30 },
        6480: { partner: 304, generalChest: 1, pledgeRing: 1 },
        12_800: { kingChest: 1, artifactShard: 50, lottery: 20 },
      }),
    },
  },
  twoRechargeTotal: {
    title: '今日累充',
    icon: 'everyday',
    banner: 'activity_today',
    group: group.limitUIType,
    sort: 61,
    when: { week: 3, every: 10, isDaily: true },
    level: 30,
    help: [WORTH, '每天0点重新计算，记得当天领取。'],
    data: {
      title: '今日充值%s钻石',
      ...steps({
        60: { summons: 5, intensify: 120 },
        680: { summons: 20, goldenKey: 3, gemDust: 60 },
        1980: { summons: 60, lottery: 8, inheritEssence: 25 },
      }),
    },
  },
  weekDiamondCost: {
    title: '钻石消耗',
    icon: 'pool',
    banner: 'activity_spending',
    group: group.youXuanUIType,
    sort: 65,
    when: 'weekly',
    help: ['无论在哪里花掉的钻石都算数。', '每周一0点重新计算。'],
    data: {
      title: '本周消耗%s钻石',
      ...steps({
        300: { intensify: 100, purse: 1 },
        1000: { starStone: 50, lottery: 1, silverKey: 3 },
        3000: { goldenKey: 3, lottery: 3, plumage: 30 },
        8000: { catFood: 5, lottery: 5, inheritEssence: 25 },
        20_000: { generalChest: 1, lottery: 10, pledgeRing: 1 },
      }),
    },
  },
  weekDScoreCost: {
    title: '积分消耗',
    icon: 'rebate',
    banner: 'activity_score',
    group: group.youXuanUIType,
    sort: 64,
    when: { week: 1, every: 2 },
    help: ['无论在哪里花掉的积分都算数。', IN_TIME],
    data: {
      title: '本周消耗%s积分',
      ...steps({
        100: { diamond: 30, gemDust: 30 },
        500: { diamond: 100, lottery: 2 },
        2000: { diamond: 300, catFood: 3, feather: 20 },
        5000: { diamond: 800, knightChest: 1, artifactShard: 20 },
      }),
    },
  },
  abyssPass: {
    title: '深渊讨伐令',
    icon: 'abyssPass',
    banner: 'activity_abyss',
    group: group.youXuanUIType,
    sort: 50,
    when: { week: 0, weeks: 4 },
    help: ['在深渊派对通关过的深渊，每一期都可以领一次奖励。', '每四周开始新的一期。'],
    data: forCopies(FIRST.abyss, 6, (n) =>
      pack({ diamond: 40 * n, abyssDimensity: 5 * n, shenyuanTessera: 1 }),
    ),
  },
  goldPass: {
    title: '守护女神令',
    icon: 'goldPass',
    banner: 'activity_goddess',
    group: group.youXuanUIType,
    sort: 49,
    when: 'always',
    help: ['守住一个金币试炼的全部波数，就可以领取它的奖励，每份只能领一次。'],
    data: forCopies(FIRST.goldTrial, 10, (n) => pack({ diamond: 30 * n, gold: 50_000 * n, bossTessera: 1 })),
  },
  fitPlan: {
    title: '健身计划',
    icon: 'fitPlan',
    banner: 'activity_fit',
    group: group.mainUIType,
    sort: 102,
    when: inTurn(9),
    level: 100,
    help: ['完成任务得到健身值，攒够了就能打开礼物。', IN_TIME],
    data: {
      ...steps({
        20: { intensify: 150, purse: 2 },
        100: { diamond: 100, starStone: 40 },
        200: { lottery: 3, plumage: 30 },
        320: { catFood: 3, goldenKey: 3 },
        450: { diamond: 400, inheritEssence: 25 },
        600: { knightChest: 1, lottery: 8 },
      }),
      task: [
        { ...chore('login', 7), value: 20 },
        { ...chore('arena', 30), value: 4 },
        { ...chore('expTrial', 14), value: 6 },
        { ...chore('goldTrial', 14), value: 6 },
        { ...chore('teamBoss', 20), value: 5 },
        { ...chore('fieldPk', 20), value: 3 },
        { ...chore('abyss', 10), value: 15 },
      ],
    },
  },
  dropRate: {
    title: '好运加成',
    icon: 'dropRate',
    banner: 'activity_rate',
    group: group.mainUIType,
    sort: 102,
    when: inTurn(8),
    level: 40,
    help: [
      '每天有一样东西格外走运，0点更换。',
      '周一到周日依次是：金币试炼、守护精灵培养、精灵副本、宠物升星、异界BOSS、深渊派对、金币试炼。',
    ],
    data: {
      loots: {
        week: {
          1: { copyRate: { [copyTypeKey.hell]: 2 } },
          2: { wingStrength: 10, wingStrengthCrit: 2 },
          3: { copyRate: { [copyTypeKey.vip7]: 2 } },
          4: { petUpStar: 2 },
          5: { yijieItemsRate: 2 },
          6: { copyRate: { [copyTypeKey.abyss]: 2 } },
          0: { copyRate: { [copyTypeKey.hell]: 2 } },
        },
      },
    },
  },
} satisfies Plans;
