/*
 * Holds the prize lists of the lotteries and turntables, the plans that offer them, and the table
 * rows for their chests. A list is used twice: whole as a plan's `prizes`, where the weights
 * count, and stripped by `cellsOf` or `idsOf` for the plan's `data` or for `drawTables`. Stripping
 * keeps the order, so a place means the same prize in both. All of it is built once, when the
 * module loads.
 */
import { activityShowTypeKey as group } from '../../src/defs/enums/activities';
import { FREE_DRAWS, SCORE_FOR_TICKET, STAGE_DRAWS } from '../../src/rules/activity/limits';
import { inherited } from '../tables/inherit';
import { join, type Tables } from '../tables/table';
import { chore } from './chores';
import { cellsOf, goods, idsOf, pack, partner, prize, trade } from './goods';
import { IN_TIME, inTurn, NEWCOMER_DAYS, type Plans } from './Plan';

/** The first step of each inherited piece: for four jobs, weapon, clothes, helmet, necklace, ring and bracelet. */
const FIRST_STEPS = (inherited.t_item ?? []).filter(({ id }) => id % 1000 === 1);
/**
 * Equal weights make each piece as likely as the next. The list must not be empty: `LOTTERY` reads
 * its first entry while the module loads, and would throw there.
 */
const HEIRLOOMS = FIRST_STEPS.map(({ id }) => prize(id, 1, 1));

/**
 * The weights add up to 1000, so one point is a tenth of a percent: 9 for the knight chest is
 * 0.9%. Only the first heirloom stands here, for 0.3%; the whole set is in `sure`. Raising one
 * weight lowers the chance of all the others unless another gives way.
 */
const LOTTERY = [
  prize(HEIRLOOMS[0][0], 1, 3),
  prize(partner(103), 1, 4),
  prize(partner(204), 1, 4),
  prize('knightChest', 1, 9),
  prize('inheritEssence', 5, 70),
  prize('goldenKey', 1, 80),
  prize('catFood', 1, 50),
  prize('diamond', 100, 40),
  prize('starStone', 15, 180),
  prize('plumage', 8, 160),
  prize('gemDust', 20, 180),
  prize('intensify', 40, 220),
];

/**
 * An even choice between the two, used both as the plan's `sure` and as the row behind
 * `mustGetChestId`.
 */
const RARE_CONTRACTS = [prize('angel', 1, 1), prize('devil', 1, 1)];
/**
 * These weights also add up to 1000. Either contract has 25 of them, 2.5% in a draw, or 5% for the
 * two together.
 */
const CONTRACTS = [
  prize('angel', 1, 25),
  prize('devil', 1, 25),
  prize('magicEssence', 1, 80),
  prize('devilSoulDust', 10, 140),
  prize('abyssDimensity', 3, 100),
  prize('feather', 4, 110),
  prize('fineGemDust', 4, 110),
  prize('runeDust', 20, 150),
  prize('starDust', 6, 110),
  prize('purse', 2, 150),
];

/**
 * Again 1000 in all, with 0.8% for either partner. Its plan names no `sure`, so ten wishes at once
 * are cheaper, 720 instead of 800, but promise nothing more.
 */
const WARDROBE = [
  prize('present', 8, 330),
  prize('artifactShard', 2, 150),
  prize(partner(104), 1, 8),
  prize(partner(404), 1, 8),
  prize('pledgeRing', 1, 24),
  prize('lottery', 1, 160),
  prize('bigExp', 1, 320),
];

/**
 * Here the weights add up to 100, so they read as percentages. Diamonds fill two cells, 200 at 3%
 * and 20 at 10%, so an item id alone does not tell which cell was hit.
 */
const DAILY_WHEEL = [
  prize('diamond', 200, 3),
  prize('intensify', 50, 24),
  prize('lottery', 1, 8),
  prize('purse', 1, 20),
  prize('goldenKey', 1, 7),
  prize('starStone', 10, 16),
  prize('diamond', 20, 10),
  prize('candy', 10, 12),
];

/**
 * Eight cells for the eight online tasks of its plan, which give one spin each. As the help says a
 * cell is hit only once, a full day of spins empties the wheel, and the weights then decide the
 * order more than the outcome. Keep both counts equal when adding a cell or a task.
 */
const ONLINE_WHEEL = [
  prize('diamond', 50, 2),
  prize('intensify', 40, 20),
  prize('silverKey', 1, 12),
  prize('purse', 1, 20),
  prize('lottery', 1, 3),
  prize('gemDust', 10, 14),
  prize('copperKey', 2, 14),
  prize('normalFishBait', 2, 15),
];

/**
 * Percentages again, adding up to 100. A spin costs 60 diamonds and brings a summons besides the
 * cell, so the dearest trades, at 120 summons, take 120 spins.
 */
const PAID_WHEEL = [
  prize('knightChest', 1, 1),
  prize('starStone', 15, 20),
  prize('catFood', 1, 8),
  prize('present', 5, 18),
  prize('inheritEssence', 4, 10),
  prize('plumage', 8, 18),
  prize('goldenKey', 1, 10),
  prize('bigPurse', 1, 15),
];

/** Draws after which the lottery's chests open. They stand on its bar that far apart, each 60 wide. */
const CHEST_DRAWS = [10, 50, 90, 130, 180, 240, 300];
/** Rows of what chests and pools hold. */
const ROWS = { firstChest: 47_001, contracts: 47_011, rareContracts: 47_012, onlineWheel: 47_013 };
/**
 * The first chest is row 47001 with 1 key and 50 diamonds, the seventh is row 47007 with 7 keys
 * and 350 diamonds. The ids run on from `firstChest`, so an eleventh chest would collide with the
 * row of `contracts`.
 */
const CHESTS = CHEST_DRAWS.map((_, i) => ({
  id: ROWS.firstChest + i,
  create: pack({ goldenKey: 1 + i, diamond: 50 * (i + 1) }),
}));

export const WHEEL_CHESTS = { daily: 1, online: ROWS.onlineWheel };

/**
 * The two joined lists under 120 match place by place: the draws a chest needs, and the row of
 * what it holds. Both come from `CHEST_DRAWS`, so a change there moves them together.
 */
export const drawTables: Tables = {
  t_itemLogic: [
    ...CHESTS,
    { id: ROWS.contracts, create: cellsOf(CONTRACTS) },
    { id: ROWS.rareContracts, create: cellsOf(RARE_CONTRACTS) },
    { id: ROWS.onlineWheel, create: cellsOf(ONLINE_WHEEL) },
  ],
  c_game: { 120: [join(CHEST_DRAWS), join(CHESTS.map(({ id }) => id))] },
};

/** Lotteries and turntables. */
export const draws = {
  lottery: {
    title: '每日乐透',
    icon: 'lottery',
    banner: 'activity_lottery',
    group: group.mainUIType,
    sort: 10,
    when: 'always',
    level: 20,
    help: [
      `每${FREE_DRAWS.hours}小时恢复一次免费抽奖，最多存${FREE_DRAWS.most}次。`,
      `十连抽必得一件传承装备。抽到的传承装备部位随机，${FIRST_STEPS[0].level}级起总有队员能穿。`,
      `抽完后再抽十次，缺的乐透券每张用${SCORE_FOR_TICKET}积分代替。`,
      `每抽满${STAGE_DRAWS}次并领完宝箱，宝箱就会重新装满。`,
    ],
    prizes: LOTTERY,
    sure: HEIRLOOMS,
    data: { lottery: { showItems: idsOf(LOTTERY), costItemId: goods.lottery, price: 1, price10: 10 } },
  },
  shopRechargeLottery: {
    title: '限时契约',
    icon: 'contract',
    banner: 'activity_contract',
    group: group.mainUIType,
    sort: 101,
    when: inTurn(5),
    level: 60,
    help: ['礼包和充值奖励每期各一次。', '探宝十连必得一份契约，每期最多探宝50次。', IN_TIME],
    prizes: CONTRACTS,
    sure: RARE_CONTRACTS,
    data: {
      showItems: [goods.angel, goods.devil],
      exchange: {
        title: '天使的邀请',
        tips: '限购一次，立即获得',
        ...trade({ angel: 1, feather: 10 }, { diamond: 680 }, 1),
      },
      target: {
        para: 980,
        title: '累计充值%s钻石',
        tips: '恶魔不收钻石，只看诚意',
        items: pack({ devil: 1, devilSoulDust: 40 }),
      },
      lottery: {
        showItems: idsOf(CONTRACTS),
        costItemId: goods.dScore,
        price: 50,
        price10: 450,
        num: 50,
        chestId: ROWS.contracts,
        mustGetChestId: ROWS.rareContracts,
      },
    },
  },
  poolLottery: {
    title: '星愿衣橱',
    icon: 'pool',
    banner: 'magister_bg',
    group: group.mainUIType,
    sort: 101,
    when: inTurn(7),
    level: 50,
    help: ['十连祈愿九折，每期最多祈愿100次。'],
    prizes: WARDROBE,
    data: {
      lottery: {
        showItems: idsOf(WARDROBE),
        costItemId: goods.diamond,
        price: 80,
        price10: 720,
        num: 100,
        title: '祈愿%s次',
        strImgArr: 'tenth_off',
      },
    },
  },
  turnTable: {
    title: '占星转盘',
    icon: 'turntable',
    banner: 'activity_turntable',
    group: group.mainUIType,
    sort: 11,
    when: inTurn(4),
    level: 25,
    help: ['完成任务得到抽奖次数，任务每天0点重置。', '没用完的次数保留到活动结束。'],
    prizes: DAILY_WHEEL,
    data: {
      chestIds: { [WHEEL_CHESTS.daily]: cellsOf(DAILY_WHEEL) },
      task: [
        { ...chore('login', 1), title: '每日登录%s次', num: 1 },
        { ...chore('online', 30), num: 1 },
        { ...chore('expTrial', 2), num: 1 },
        { ...chore('arena', 3), num: 1 },
        { ...chore('teamBoss', 2), num: 1 },
        { ...chore('worth', 60), num: 2 },
      ],
    },
  },
  specialTurnTable: {
    title: '在线抽奖',
    icon: 'online',
    banner: 'activity_turntable',
    group: group.mainUIType,
    sort: 11,
    when: { week: 1, every: 16, isDaily: true, afterDays: NEWCOMER_DAYS },
    level: 15,
    help: ['在线越久，抽奖次数越多。', '每个格子只会抽中一次，0点重新摆满。'],
    prizes: ONLINE_WHEEL,
    data: {
      task: [1, 5, 10, 20, 30, 45, 60, 90].map((minutes) => ({ ...chore('online', minutes), num: 1 })),
    },
  },
  twoWeekTurnTable: {
    title: '招募转盘',
    icon: 'recruit',
    banner: 'activity_turntable',
    group: group.mainUIType,
    sort: 101,
    when: inTurn(3),
    level: 50,
    help: ['每转一次，额外得到一枚招募令。', '招募令可以在招募兑换里换伙伴和道具，没用完的可以留到下一期。'],
    prizes: PAID_WHEEL,
    data: {
      poolData: cellsOf(PAID_WHEEL),
      mustGetItems: pack({ summons: 1 }),
      costItemId: goods.diamond,
      price: 60,
      exchangeTitle: '招募兑换',
      exchange: [
        trade({ partner: 304 }, { summons: 120 }, 1),
        trade({ partner: 404 }, { summons: 120 }, 1),
        trade({ pledgeRing: 1 }, { summons: 30 }, 2),
        trade({ artifactShard: 1 }, { summons: 3 }, 20),
        trade({ lottery: 1 }, { summons: 4 }, 10),
        trade({ present: 1 }, { summons: 1 }, 50),
      ],
    },
  },
} satisfies Plans;
