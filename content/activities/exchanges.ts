/*
 * Builds the plans in which players give one thing for another: fish, dragon materials, diamonds,
 * gold or `dScore`. Small builders turn short terms into rows, and the plans gather these under
 * `exchange`. Both markets share `MARKET_CLOSES`, in their `when` as well as in their help, so the
 * text follows the hour. The second market stands outside `exchanges`, which has room for just one
 * plan of a kind. `DRAGON_DROPS` supplies the three materials that the trades of
 * `dropItemExchange` take, so the amounts of both belong together.
 */
import { activityShowTypeKey as group } from '../../src/defs/enums/activities';
import { activityTaskTypeKey as task } from '../../src/defs/enums/tasks';
import type { GiftPack, Good, Goods, Trade } from '../../src/rules/activity/forms';
import { range } from '../tables/table';
import { clockTime, HOURS } from '../hours';
import { fishItem, type FishName } from './fishing';
import { goods, pack, trade, type Name } from './goods';
import { inTurn, NEWCOMER_DAYS, type Plan, type Plans } from './Plan';

/**
 * Fish have no short name in `goods`, so `pack` and `trade` cannot take them and they need a
 * builder of their own. The id comes from the fish's place in its list: `fish('比目鱼', 1)` gives
 * `[681, 1]`, as the list starts at 680 and this one is second.
 */
const fish = (name: FishName, count: number): Good => [fishItem(name), count];
/**
 * The costs come last because their number varies, which puts `num` before them, unlike in
 * `trade`. The row for 鱼汤 gives 80 `intensify` for `[680, 2]` and `[681, 1]`, ten times at most.
 * What comes back is a plain object, so a caller can spread it and add to it, as the row with
 * `limitLvl` does to keep its trade to levels 40 and up.
 */
const forFish = (title: string, items: Goods, num: number, ...costItems: Good[]) => ({
  title,
  items,
  costItems,
  num,
});

/** Shown from one level, and sold from another for some days. */
const gift = (idx: number, sold: number, price: number, items: Goods): GiftPack => ({
  idx,
  open: [sold - 10, sold],
  items,
  costItems: pack({ dScore: price }),
  oldCostItems: pack({ dScore: price * 5 }),
  imgBg: `offer_growth_${sold}`,
});

/** One of them may be a Sunday, on which these gifts rest. */
export const GIFT_DAYS = 4;

/**
 * The rate counts hundredths of a percent, so 10,000 is certain. It is no weight like that of a
 * `Prize`: it does not depend on the other items of its box.
 */
type Chance = readonly [item: number, count: number, rate: number];
/**
 * Takes a percentage and stores it a hundred times larger, so that halves stay whole numbers: 12.5
 * becomes 1250 and 100 becomes 10,000. The percentages of a box need not add up to 100, since each
 * item is rolled by itself; those of the first box come to 278.5. In both boxes the first item
 * stands at 100, so that neither can turn out empty.
 */
const chance = (name: Name, count: number, percent: number): Chance => [goods[name], count, percent * 100];

/**
 * `idx` also picks the picture, so box 1 shows `offer_lucky_1`, and a new box needs a new number
 * and a picture to match. The old price is reckoned as three times the real one: 60 is shown
 * beside 180, and 300 beside 900. The limit of 3 is written out in the plan's help as well, and
 * the two must change together.
 */
const luckyBox = (idx: number, price: number, showText: string, ...items: Chance[]): GiftPack => ({
  idx,
  items,
  num: 3,
  showText,
  costItems: pack({ dScore: price }),
  oldCostItems: pack({ dScore: price * 3 }),
  imgBg: `offer_lucky_${idx}`,
});

/** What the bosses of the dragon hunt drop, by the kind of fight. */
export const DRAGON_DROPS: Readonly<Record<number, Goods | undefined>> = {
  [task.enterQMBossNum]: pack({ dragonScale: 2 }),
  [task.enterZLBossNum]: pack({ dragonScale: 3, dragonClaw: 1 }),
  [task.enterWorldBossNum]: pack({ dragonClaw: 3, dragonHeart: 1 }),
};

/** On Sundays the world boss needs the room of its icon, beside the other events. */
const MARKET_CLOSES = HOURS.worldBoss[0] - 0.5;

/**
 * The terms go on to `trade` in its order: what the player gets, what the player pays, how often.
 * `swap('宝石重磨', { gemDust: 20 }, { runeDust: 60 }, 5)` thus takes 60 rune dust for 20 gem dust, up
 * to five times. Both sides have the same type, so the compiler does not notice when they are
 * mixed up.
 */
const swap = (title: string, ...terms: Parameters<typeof trade>): Trade => ({ ...trade(...terms), title });

/** Beside the fish market, for what players have too much of. */
export const swapMeet: Plan<'itemExchange'> = {
  title: '旧货摊',
  icon: 'goddrop2',
  banner: 'activity_flea',
  group: group.exchangeUIType,
  sort: 0,
  when: { weeklyAfter: NEWCOMER_DAYS, sundayUntil: MARKET_CLOSES, weekOfFour: 2 },
  level: 32,
  help: [
    '用不上的材料，可以拿来换别的。',
    `每四周摆一次摊，周日${clockTime(MARKET_CLOSES)}收摊。`,
    '只有关注的兑换才会亮红点。',
  ],
  data: {
    exchange: [
      swap('宝石重磨', { gemDust: 20 }, { runeDust: 60 }, 5),
      swap('星尘过筛', { starStone: 5 }, { starDust: 20 }, 5),
      swap('糖果换眼泪', { plumage: 5 }, { candy: 30 }, 5),
      swap('礼物转送', { artifactShard: 1 }, { present: 20 }, 3),
    ],
  },
};

/** Everything that is bought with the game's own money, or swapped. */
export const exchanges = {
  itemExchange: {
    title: '鱼市',
    icon: 'goddrop2',
    banner: 'activity_exchange',
    group: group.exchangeUIType,
    sort: 1,
    when: { weeklyAfter: 2, sundayUntil: MARKET_CLOSES },
    level: 32,
    help: [
      '每周日钓到的鱼，可以拿来换东西。',
      `来到余烬城的第3天起开市，周日${clockTime(MARKET_CLOSES)}收摊，周一0点再开。`,
      '兑换次数每周一0点恢复。',
      '只有关注的兑换才会亮红点。',
    ],
    data: {
      exchange: [
        forFish('鱼汤', pack({ intensify: 80 }), 10, fish('小丑鱼', 2), fish('比目鱼', 1)),
        forFish('辣味烤鱼', pack({ starStone: 20 }), 10, fish('熔岩鳉', 2), fish('双尾锦鲤', 1)),
        forFish('清蒸红钳', pack({ candy: 20 }), 10, fish('红钳王', 2)),
        forFish('深海灯笼', pack({ goldenKey: 2 }), 3, fish('灯笼鱼', 1), fish('紫晶水母', 1)),
        { ...forFish('章鱼烧', pack({ lottery: 2 }), 3, fish('八腕先生', 1)), limitLvl: [40, 999] },
        forFish(
          '全鱼宴',
          pack({ knightChest: 1 }),
          1,
          fish('海之幼龙', 1),
          fish('呼呼鲸', 1),
          fish('八腕先生', 1),
        ),
      ],
    },
  },
  dropItemExchange: {
    title: '屠龙远征',
    icon: 'collect',
    banner: 'activity_dragon',
    group: group.mainUIType,
    sort: 102,
    when: inTurn(6),
    level: 60,
    help: ['活动期间挑战全民BOSS、中立BOSS和世界BOSS，会额外得到龙的材料。', '没用完的材料可以留到下一期。'],
    data: {
      showText: [
        '挑战BOSS',
        '材料市场',
        goods.dragonScale,
        goods.dragonClaw,
        goods.dragonHeart,
        '全民BOSS',
        '中立BOSS',
        '世界BOSS',
      ],
      exchange: [
        { title: '龙鳞磨粉', ...trade({ gemDust: 30 }, { dragonScale: 6 }, 10) },
        { title: '龙爪淬火', ...trade({ starStone: 50 }, { dragonScale: 5, dragonClaw: 2 }, 6) },
        { title: '龙的记忆', ...trade({ inheritEssence: 20 }, { dragonClaw: 5, dragonHeart: 1 }, 3) },
        {
          title: '屠龙者的证明',
          ...trade({ generalChest: 1 }, { dragonScale: 20, dragonClaw: 10, dragonHeart: 3 }, 1),
        },
      ],
    },
  },
  weekLimitShop: {
    title: '每周限购',
    icon: 'weekShop',
    banner: 'activity_weekshop',
    group: group.limitUIType,
    sort: 80,
    when: 'weekly',
    level: 20,
    help: ['每件商品每周限量，周一0点补货。'],
    data: {
      exchange: [
        { ...trade({ lottery: 1 }, { diamond: 60 }, 20), discount: 60 },
        { ...trade({ goldenKey: 1 }, { diamond: 25 }, 5), discount: 50 },
        { ...trade({ intensify: 100 }, { gold: 30_000 }, 10), discount: 80 },
        { ...trade({ starStone: 20 }, { diamond: 40 }, 10), discount: 40 },
        { ...trade({ normalFishBait: 5 }, { gold: 20_000 }, 4), discount: 50 },
        { ...trade({ goldFishBait: 1 }, { diamond: 20 }, 5), discount: 50 },
        { ...trade({ catFood: 1 }, { dScore: 30 }, 5), discount: 30 },
        { ...trade({ pledgeRing: 1 }, { dScore: 300 }, 1), discount: 60 },
      ],
    },
  },
  exchangeLimit: {
    title: '成长礼包',
    icon: 'rechargeGift',
    banner: 'activity_gift',
    group: group.mainUIType,
    sort: 4,
    when: 'always',
    level: 30,
    help: [
      `领取首充豪礼后，每达到一份礼包要求的等级，它就开售${GIFT_DAYS}天，周日休息。`,
      '每份只能购买一次。',
    ],
    data: {
      exchange: [
        gift(0, 30, 60, pack({ diamond: 120, intensify: 300, purse: 3 })),
        gift(1, 60, 180, pack({ diamond: 360, starStone: 100, goldenKey: 3 })),
        gift(2, 100, 300, pack({ diamond: 600, catFood: 5, plumage: 60, lottery: 5 })),
        gift(3, 150, 680, pack({ diamond: 1360, knightChest: 1, inheritEssence: 50, lottery: 8 })),
        gift(4, 200, 1280, pack({ diamond: 2560, generalChest: 1, magicReel: 30, lottery: 12 })),
      ],
    },
  },
  twoExchangeLimit: {
    title: '幸运礼盒',
    icon: 'luckyBox',
    banner: 'activity_lucky',
    group: group.mainUIType,
    sort: 102,
    when: inTurn(10),
    level: 50,
    help: ['礼盒里的每样东西，都按标出的概率单独开出。', '每种礼盒每期限购三次。'],
    data: {
      exchange: [
        luckyBox(
          0,
          60,
          '摇一摇，里面叮当响',
          chance('starStone', 30, 100),
          chance('lottery', 1, 50),
          chance('goldenKey', 1, 25),
          chance('catFood', 1, 12.5),
          chance('knightChest', 1, 1),
          chance('gemDust', 20, 30),
          chance('candy', 20, 30),
          chance('purse', 1, 30),
        ),
        luckyBox(
          1,
          300,
          '沉甸甸的，说不定有宝箱',
          chance('diamond', 300, 100),
          chance('lottery', 3, 50),
          chance('inheritEssence', 15, 40),
          chance('fineGemDust', 15, 40),
          chance('generalChest', 1, 5),
          chance('knightChest', 1, 15),
          chance('pledgeRing', 1, 10),
        ),
      ],
    },
  },
  exchangeRebate: {
    title: '等价交换',
    icon: 'rebate',
    banner: 'activity_alchemy',
    group: group.mainUIType,
    sort: 101,
    when: inTurn(0),
    level: 40,
    help: ['炼金术士只是借用一下：花掉多少，几天后就通过邮件还回多少。', '每份礼包每期只能购买一次。'],
    data: {
      exchange: [
        { title: '学徒的坩埚', rebateDay: 1, ...trade({ intensify: 200, purse: 2 }, { diamond: 300 }, 1) },
        {
          title: '术士的烧瓶',
          rebateDay: 3,
          ...trade({ starStone: 60, goldenKey: 2, lottery: 2 }, { diamond: 1500 }, 1),
        },
        {
          title: '贤者的天平',
          rebateDay: 5,
          ...trade({ catFood: 3, inheritEssence: 20, lottery: 4 }, { dScore: 980 }, 1),
        },
      ].map((row, place) => ({ ...row, imgBg: `offer_alchemy_${place}` })),
    },
  },
  exchangeBank: {
    title: '莱斯银行',
    icon: 'bank',
    banner: 'activity_bank',
    group: group.limitUIType,
    sort: 75,
    when: { week: 2 },
    level: 40,
    help: ['买下债券，活动的每一天都有分红，结束前都能补领。', '全服买的人越多，解锁的返利商品就越多。'],
    data: {
      price: 680,
      costItemId: goods.dScore,
      title: '第%s天分红',
      items: range(1, 7).map((day) => pack({ diamond: 150 + 25 * day, lottery: 1, purse: day })),
      exchange: [
        { buyLimit: 10, tips: '2折', ...trade({ goldenKey: 5, starStone: 50 }, { diamond: 100 }, 1) },
        { buyLimit: 40, tips: '2折', ...trade({ catFood: 5, candy: 60 }, { diamond: 140 }, 1) },
        { buyLimit: 90, tips: '1折', ...trade({ partner: 402, present: 30 }, { diamond: 300 }, 1) },
      ].map((row) => ({ ...row, title: '全服购买%s份债券' })),
    },
  },
} satisfies Plans;
