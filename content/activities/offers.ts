/*
 * Defines the packs sold for money and the activity pages that present them, from one set of rows.
 * The pack lists feed `packTables`, while `offers` takes the ids for its feeding, fund and partner
 * pages from the same constants, so a renumbered pack keeps its page and its purchase row
 * together. Titles, help texts and conditions are plain data, and `satisfies Plans` checks their
 * shape without widening the literal keys of `offers`. Prices, levels and amounts that the help
 * texts mention are mostly typed out again, so they have to be changed along with the data.
 */
import { OFFERED, packNameOf } from '../../art/offered';
import { activityShowTypeKey as group } from '../../src/defs/enums/activities';
import { rechargeGoodsTypeKey } from '../../src/defs/enums/shop';
import type { Goods } from '../../src/rules/activity/forms';
import { DESTINY_FROM } from '../tables/boss';
import { offerTables, type Offer } from '../tables/recharge';
import { goods, pack } from './goods';
import { inTurn, type Plans } from './Plan';

const kind = rechargeGoodsTypeKey;

/** A pack for money, which is said to be worth `times` its price. */
const offer = (id: number, type: number, name: string, cost: number, times: number, items: Goods): Offer => ({
  id,
  type,
  name,
  cost,
  oldPrice: cost * times,
  displayId: items[0][0],
  items,
});

/** Each is offered up to its level. */
export const FEEDING_PACKS = [
  { maxLvl: 60, cost: 6, items: pack({ partner: 201, diamond: 60, intensify: 300, candy: 30 }) },
  { maxLvl: 90, cost: 12, items: pack({ partner: 202, diamond: 120, starStone: 80, plumage: 30 }) },
  { maxLvl: 120, cost: 30, items: pack({ partner: 301, diamond: 300, goldenKey: 5, fineGemDust: 30 }) },
  { maxLvl: 150, cost: 68, items: pack({ partner: 302, diamond: 680, catFood: 8, inheritEssence: 40 }) },
  { maxLvl: 180, cost: 98, items: pack({ partner: 401, diamond: 980, generalChest: 1, artifactShard: 20 }) },
  {
    maxLvl: 999,
    cost: 128,
    items: pack({ kingChest: 1, diamond: 1280, magicKingMoral: 60, magicExtraPoint: 2 }),
  },
].map((row, i) => ({ ...row, rechargeId: 41 + i }));

/**
 * The struck-out price is worked out by `offer`: the first pack costs 6 and is worth 5 times that,
 * so its oldPrice is 30, and the last one shows 180 for 30. The picture comes from the first pair
 * in `items`, so a pack must hold at least one thing; an empty list would throw while this module
 * loads.
 */
export const DAY_PACKS = [
  offer(
    51,
    kind.dailyPreferential,
    '锻造礼包',
    6,
    5,
    pack({ intensify: 400, starStone: 40, gemDust: 40, purse: 2 }),
  ),
  offer(
    52,
    kind.dailyPreferential,
    '萌宠礼包',
    12,
    5,
    pack({ catFood: 3, candy: 60, weakChickenCake: 30, purse: 2 }),
  ),
  offer(
    53,
    kind.dailyPreferential,
    '寻宝礼包',
    12,
    6,
    pack({ lottery: 6, goldenKey: 4, silverKey: 8, diamond: 60 }),
  ),
  offer(
    54,
    kind.dailyPreferential,
    '传承礼包',
    30,
    6,
    pack({ inheritEssence: 50, plumage: 50, feather: 20, diamond: 150 }),
  ),
];

/** Each brings a partner. */
const HERO_PACKS = (
  [
    [30, 6, { present: 30, diamond: 300, bigExp: 2, intensify: 100, starStone: 20, gemDust: 20, purse: 2 }],
    [68, 6, { present: 60, pledgeRing: 1, diamond: 680, lottery: 5, bigExp: 4, starStone: 40, purse: 4 }],
    [
      128,
      8,
      { pledgeRing: 2, artifactShard: 30, diamond: 1280, lottery: 10, bigExp: 8, starStone: 80, bigPurse: 2 },
    ],
  ] as const
).map(([cost, times, others], i) => {
  // Rows and partners are matched by position, so `OFFERED.packs` needs an entry for each row
  // here, in the same order from cheap to dear. The first row becomes id 61 at 30 with an oldPrice
  // of 180, the third id 63 at 128 with 1024. Reordering rows therefore changes which id sells
  // what. A row must not have a `partner` of its own, as the later spread would replace this one.
  const partner = OFFERED.packs[i];
  return offer(61 + i, kind.heroGift, packNameOf(partner), cost, times, pack({ partner, ...others }));
});

/**
 * Written out by hand because `offer` needs items to find a picture and this one has none: it
 * brings points, so displayId names the good directly and there is no oldPrice. The 4000 is
 * repeated as text in the help of `tmFund`.
 */
const FUND: Offer = {
  id: 31,
  type: kind.tmFund,
  name: '天命基金',
  cost: 98,
  displayId: goods.dScore,
  dscore: 4000,
};

/**
 * The feeding rows become offers only here, at ten times their price: the one up to level 60 has
 * id 41, costs 6 and shows 60. Their maxLvl is not passed on, so whoever needs it reads
 * `FEEDING_PACKS`. Ids have to stay distinct across the four sources, which now use 31, 41 to 46,
 * 51 to 54 and 61 to 63; an eleventh feeding row would run into 51.
 */
export const packTables = offerTables([
  FUND,
  ...FEEDING_PACKS.map(({ rechargeId, cost, items }) =>
    offer(rechargeId, kind.feeding, '投喂礼包', cost, 10, items),
  ),
  ...DAY_PACKS,
  ...HERO_PACKS,
]);

/**
 * The month card and the week card share this very array, so a change of wording reaches both
 * pages.
 */
const CARD_HELP = ['每天早上5点，钻石通过邮件送到。', '续期会接在剩余时间之后。'];

/** Gifts, packs for money, and the pages of other features that the hub lists. */
export const offers = {
  firstRecharge: {
    title: '首充豪礼',
    icon: 'firstRecharge',
    banner: 'activity_recharge',
    group: group.mainUIType,
    sort: 1,
    when: 'always',
    isProminent: true,
    help: ['第一次购买任意数量的钻石后，就可以领取。'],
    data: { items: pack({ partner: OFFERED.firstRecharge, knightChest: 1, lottery: 5, bigPurse: 1 }) },
  },
  feeding: {
    title: '隐蔽的洞穴',
    icon: 'feeding',
    banner: 'activity_gift',
    group: group.mainUIType,
    sort: 2,
    when: 'always',
    help: [
      '每个等级段有一份礼包，只能购买一次。',
      '超过这个等级段，就会换成下一份。',
      '周日和成长礼包上架的时候，战场上方的入口会收起来。',
    ],
    data: { rechargeId: FEEDING_PACKS[0].rechargeId },
  },
  lvGift: {
    title: '等级礼包',
    icon: 'lvGift',
    banner: 'activity_level',
    group: group.mainUIType,
    sort: 3,
    when: 'always',
    level: 10,
    isProminent: true,
    help: ['达到10级就可以免费领取一次。'],
    data: { items: pack({ diamond: 200, gold: 50_000, intensify: 150 }) },
  },
  tmFund: {
    title: '天命基金',
    icon: 'fund',
    banner: 'activity_fund',
    group: group.youXuanUIType,
    sort: 70,
    when: 'always',
    help: [
      '购买后立即获得4000积分。',
      `${DESTINY_FROM}级起，可以在天命CLUB挑战天命BOSS，不限次数，它们每2小时刷新。`,
    ],
    data: { recharegeId: FUND.id, showItems: pack({ rebirthExp: 1, inheritEssence: 1, gold: 1 }) },
  },
  dayLimitRecharge: {
    title: '每日特惠',
    icon: 'dayLimit',
    banner: 'activity_shop',
    group: group.youXuanUIType,
    sort: 90,
    when: 'daily',
    help: ['每天可以购买两次，0点重置。', '不喜欢这一份，可以免费换一份。'],
    data: { num: 2 },
  },
  twoHeroGiftRecharge: {
    title: '伙伴礼包',
    icon: 'heroGift',
    banner: 'activity_partner1,activity_partner2,activity_partner3',
    group: group.mainUIType,
    sort: 102,
    when: inTurn(2),
    level: 50,
    help: ['每份礼包在活动期间只能购买一次。'],
    data: { rechargeIds: HERO_PACKS.map(({ id }) => id) },
  },
  monthCard: {
    title: '月卡',
    icon: 'monthCard',
    banner: 'activity_card',
    group: group.youXuanUIType,
    sort: 80,
    when: 'always',
    help: CARD_HELP,
    data: {},
  },
  weekCard: {
    title: '周卡',
    icon: 'weekCard',
    banner: 'activity_weekcard',
    group: group.youXuanUIType,
    sort: 79,
    when: 'always',
    help: CARD_HELP,
    data: {},
  },
  dayLimitShop: {
    title: '每日秒杀',
    icon: 'seckill',
    banner: 'activity_shop',
    group: group.youXuanUIType,
    sort: 78,
    when: 'always',
    help: ['持有月卡才能购买，每天换一批。'],
    data: {},
  },
  weekTask: {
    title: '佣兵福利',
    icon: 'weekTask',
    banner: 'activity_gift',
    group: group.youXuanUIType,
    sort: 75,
    when: 'always',
    help: ['任务每周一0点刷新。'],
    data: {},
  },
} satisfies Plans;
