/*
 * Derives the guild's share of the game data from short lists and a few formulas, worked out once
 * when the module loads. A row's id mostly comes from its place in its list, so inserting an entry
 * in the middle renumbers those behind it. CHAPTERS and LINE_UP are crossed into `lords`, which
 * feeds boss rows and monster rows under the same ids. Each set of chests is also used twice, as
 * item rows and as a list in `c_game`, and both have to reach `guild`.
 */
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { type CTaskType, cTaskTypeKey as deed } from '../../src/defs/enums/tasks';
import { LinkMainId as to } from '../../src/defs/screens/links';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { RUIN_GUARD } from '../../src/rules/guild';
import { ENVELOPES } from './chests';
import { boss, monster } from './monsters';
import { join, range, round, type Tables } from './table';
import { reward } from './task';
import { say } from './words';

const CONTRIBUTION = item.guildAct;
const TOP = 31;
/**
 * Title 13 opens at level (13 - 3) * 3 = 30, just below TOP. A fourteenth would open at 33, which
 * no guild level reaches.
 */
const PEERAGE = 13;
/**
 * More than the highest `guildMan`, 20 + 31 * 2 = 82, so title 1 cannot run out of places.
 */
const EVERYBODY = 99;

/** The guild level that opens a title. */
const opening = (title: number): number => Math.max(1, (title - 3) * 3);

/** The open titles with their places. Screens drop title 3 from the second place, so 2 stands there. */
const places = (level: number) =>
  range(1, PEERAGE)
    .filter((title) => opening(title) <= level)
    .map((title) => [title, title === 1 ? EVERYBODY : Math.min(15 - title, 3 + level - opening(title))]);

/** Two kinds of guards, two captains and the lord. */
const CHAPTERS = [
  ['哥布林大营', [505, 601, 506, 527, 431]],
  ['幽灵舞会', [506, 527, 601, 437, 569]],
  ['巨像之眠', [437, 552, 431, 569, 510]],
  ['龙之晚餐', [508, 553, 552, 510, 555]],
  ['魔王的起居室', [572, 507, 553, 555, 528]],
] as const;
/** Who of them waits in each stage. */
const LINE_UP = [0, 2, 1, 0, 3, 1, 0, 4];

const BOSSES_A_CHAPTER = LINE_UP.length;
const FIRST_BOSS = 700_001;
const FIRST_COPY = 20_001;
/**
 * Both arguments count from 0: chapter 2, n 3 gives 700001 + 20 + 3 = 700024. A chapter has ten
 * numbers, so a line-up longer than that would run into the ids of the next one.
 */
const bossId = (chapter: number, n: number) => FIRST_BOSS + chapter * 10 + n;

/** The first ones are for newcomers to the guild. */
const levelOfLord = (chapter: number, n: number): number =>
  chapter === 0 ? 20 + n * 5 : 28 + chapter * 35 + n * 4;

/**
 * One entry for each chapter and stage, in the order of their ids. For chapter 1, n 7, LINE_UP
 * gives 4, so the look is 569, the id 700018 and the level 28 + 35 + 28 = 91.
 */
const lords = CHAPTERS.flatMap(([name, looks], chapter) =>
  LINE_UP.map((who, n) => ({
    name,
    look: looks[who],
    chapter,
    n,
    id: bossId(chapter, n),
    level: levelOfLord(chapter, n),
  })),
);

/**
 * `c_guildGrown` takes these apart by position; points become `hyd` and level becomes `openlv`.
 * The five numbers at the end share one type, so the compiler does not notice when two of them are
 * swapped.
 */
type Task = readonly [
  text: string,
  CTaskType,
  count: number,
  points: number,
  icon: number,
  link: number,
  level: number,
];

/** The counts are those of the whole guild in a day. */
const TASKS: readonly Task[] = [
  ['为行会捐献', deed.guildPersonAct, 30, 40, 7, to.GuildDonate, 1],
  ['挑战行会副本', deed.guildCopy, 20, 40, 3, to.GuildCopy, 1],
  ['熔炼装备', deed.equipSmelt, 120, 5, 13, to.EquipSmelt, 1],
  ['竞技场战斗', deed.rankFighting, 30, 20, 5, to.ArenaMain, 1],
  ['挑战探险', deed.passPataNum, 20, 20, 10, to.TowerMain, 2],
  ['挑战全民BOSS', deed.teamBossNum, 20, 40, 4, to.BossWar, 3],
];

/** The type of a donation is the item in which it is paid. */
const DONATIONS = [
  { name: '捐献%s金币', type: item.gold, cost: 50_000, act: 20 },
  { name: '捐献%s钻石', type: item.diamond, cost: 50, act: 60 },
  { name: '捐献%s钻石', type: item.diamond, cost: 300, act: 400 },
];

/** What the goal of a gift pack is measured in. */
export const GiftGoal = { member: 1, contribution: 2, guildLevel: 3 } as const;
const GOAL_TEXTS = { 1: '加入一个行会', 2: '个人贡献达到%s', 3: '行会达到%s级' };

/**
 * The place i in this list also sets the worth, the reward and the icon. Icons are 1 + floor(i * 5
 * / 8), which spreads five of them over eight gifts: 1, 1, 2, 2, 3, 4, 4, 5.
 */
const GIFTS = [
  ['新人礼包', GiftGoal.member, 1, '欢迎回家，先喝碗热汤。'],
  ['活跃礼包', GiftGoal.contribution, 500, '大家已经记住你的名字了。'],
  ['同心礼包', GiftGoal.guildLevel, 3, '大厅里的椅子快不够坐了。'],
  ['骨干礼包', GiftGoal.contribution, 3000, '有你在，会长睡得很踏实。'],
  ['兴旺礼包', GiftGoal.guildLevel, 8, '隔着三条街，也能看见我们的旗帜。'],
  ['元老礼包', GiftGoal.contribution, 10_000, '壁炉边最好的位子是你的。'],
  ['名门礼包', GiftGoal.guildLevel, 15, '吟游诗人开始唱我们的故事了。'],
  ['传奇礼包', GiftGoal.contribution, 50_000, '和大家在一起的日子，值得庆祝。'],
] as const;

/**
 * The weights of the three pools in TREASURES sum to 98, 100 and 103, so they cannot be read as
 * percentages.
 */
export type Treasure = readonly [item: number, count: number, weight: number];

/** What each level of the treasury has beside the usual things. */
const RARITIES: readonly (readonly Treasure[])[] = [
  [
    [1550, 1, 12],
    [1551, 1, 2],
    [1807, 1, 1],
  ],
  [
    [600, 10, 12],
    [1551, 1, 3],
    [1807, 1, 2],
  ],
  [
    [85, 20, 12],
    [696, 10, 4],
    [1807, 1, 4],
  ],
];

/** What a draw can bring at each level of the treasury. */
export const TREASURES: readonly (readonly Treasure[])[] = RARITIES.map((rarities, level) => {
  // The index counts from 0, and without the 1 the usual things of the first pool would have a
  // count of 0. The tier scales counts but not weights: tier 3 has 90000 gold at the same weight
  // of 24.
  const tier = level + 1;
  return [
    [item.gold, 30_000 * tier, 24],
    [18, 20 * tier, 20],
    [19, 5 * tier, 18],
    [item.diamond, 15 * tier, 10],
    [39, tier, 6],
    [52, tier, 5],
    ...rarities,
  ];
});

/**
 * A gift and its `c_reward` row meet at this number plus the gift's index, so both must be built
 * from GIFTS in the same order.
 */
const GIFT_REWARD = 42_001;

/** Chests of the guild: thresholds and their contents, for a day, a week and the welfare. */
const chests = (first: number, points: readonly number[]) => ({
  list: [...points, ...points.map((_, i) => first + i)],
  rows: points.map((_, i): NamedRow<'t_itemLogic'> => ({
    id: first + i,
    create: [
      [CONTRIBUTION, 50 * (i + 1)],
      [18, 30 * (i + 1)],
      [200, 20 * (i + 1)],
    ],
  })),
});

/**
 * The list holds the five thresholds and then the chest ids 43001 to 43005, so each threshold
 * belongs to the id five places further on.
 */
const day = chests(43_001, [400, 1000, 1600, 2300, 3000]);
/**
 * Contents depend on the place alone: the first weekly chest at 4000 gives the same 50, 30 and 20
 * as the first daily one at 400.
 */
const week = chests(43_101, [4000, 9000, 15_000]);
const welfare = chests(43_201, [500, 1500, 3000]);

/**
 * Writes `[200, 500], [39, 50]` as `200:500,39:50`. Where several such groups are needed, the
 * caller joins them with semicolons.
 */
const items = (...pairs: (readonly [item: number, count: number])[]) =>
  pairs.map((pair) => pair.join(':')).join(',');

/**
 * Some short lists are matched by index and must grow together: the three icons in `c_guildAct` go
 * with DONATIONS, and 50, 150 and 500 in entry 130 go with ENVELOPES. In entry 70 the pools pass
 * on only their item ids, in the order of TREASURES.
 */
export const guild: Tables = {
  c_guildLvl: range(1, TOP).map((id) => ({
    id,
    name: say('%s级行会'),
    props: [
      [33, 800 * id],
      [34, 70 * id],
      [35, 30 * id],
      [36, 30 * id],
    ],
    ennobleCount: places(id),
    guildExp: id < TOP ? round(1500 * id ** 1.4) : 0,
    guildMan: 20 + id * 2,
  })),
  c_guildEnnoble: range(1, PEERAGE).map((id) => ({
    id,
    ennobleGuildLvlCfg: opening(id),
    ennobleLvlCfg: id - 1,
    props: (id - 1) * 500,
  })),
  c_guildAct: DONATIONS.map(({ name, type, cost, act }, i) => ({
    id: i + 1,
    name: say(name),
    type,
    act,
    num: 5,
    icon: [6, 7, 15][i],
    fuli: act,
    seniority: i + 1,
    cost,
  })),
  c_guildGrown: TASKS.map(([name, type, num, hyd, icon, link, openlv], i) => ({
    id: i + 1,
    name: say(name),
    type,
    hyd,
    num,
    icon,
    uiLink: [link, 0, 0],
    seniority: i + 1,
    openlv,
  })),
  c_guildGift: GIFTS.map(([name, type, value, words], i) => ({
    id: i + 1,
    name: say(name),
    type,
    targetValue: value,
    desc: say(words),
    targetDesc: say(GOAL_TEXTS[type]),
    targetDesc_para: type === GiftGoal.member ? undefined : [value],
    worth: 300 * (i + 1),
    rewardId: GIFT_REWARD + i,
    seniority: i + 1,
    icon: 1 + Math.floor((i * 5) / GIFTS.length),
  })),
  c_reward: GIFTS.map((_, i) =>
    reward(GIFT_REWARD + i, {
      diamond: 50 * (i + 1),
      items: { [CONTRIBUTION]: 100 * (i + 1), 19: 20 * (i + 1) },
    }),
  ),
  t_itemLogic: [...day.rows, ...week.rows, ...welfare.rows],
  t_guildCopy: CHAPTERS.map(([name], chapter) => ({
    id: chapter + 1,
    name: say(name),
    openLvl: 1 + chapter * 3,
    award: [
      [CONTRIBUTION, 200 * (chapter + 1)],
      [200, 50 * (chapter + 1)],
    ],
    section: [bossId(chapter, 0), bossId(chapter, BOSSES_A_CHAPTER - 1)],
    title_icon: chapter + 1,
    bg: chapter + 1,
    sub_title_icon: chapter + 1,
  })),
  t_guildCopyBoss: lords.map(({ id, chapter }) => ({
    bossId: id,
    copyId: FIRST_COPY + chapter,
    award: [[CONTRIBUTION, 20 * (chapter + 1)]],
    lastShotAward: [
      [CONTRIBUTION, 100 * (chapter + 1)],
      [18, 40 * (chapter + 1)],
    ],
  })),
  t_copy: CHAPTERS.map(([name], chapter) => ({
    id: FIRST_COPY + chapter,
    name: say(name),
    displayID: chapter % 2 ? 37 : 11,
    type: 9,
    bossID: bossId(chapter, 0),
    icon: 9,
  })),
  t_monster: [
    ...lords.map(({ id, look, level }) => boss({ id, look, level, health: 20 })),
    monster({ id: RUIN_GUARD, look: 181, level: 30 }),
  ],
  c_game: {
    65: [25, 0, 0, 0, '1,30,60,90,120', 24, 0, 0, 5],
    70: [0, 0, 100, 0, 0, 0, ...TREASURES.map((pool) => join(pool.map(([id]) => id)))],
    98: [0, 7, 5, 3600],
    126: day.list,
    127: week.list,
    128: welfare.list,
    129: [3000, 0, 1551],
    130: [ENVELOPES.map((id, i) => join([id, [50, 150, 500][i]])).join(';')],
    144: [
      items([200, 500], [39, 50]),
      [8, 6, 5, 4, 3, 3, 2, 2].map((n) => items([CONTRIBUTION, 100 * n], [19, 10 * n])).join(';'),
      [12, 9, 7, 5, 4, 3, 3, 2, 2, 2].map((n) => items([200, 25 * n], [18, 20 * n])).join(';'),
      `100,18,100;300,${CONTRIBUTION},200;600,19,50;1000,200,150;1500,1551,2`,
      '',
      '',
      `${CONTRIBUTION}:50`,
      '18,100,-;19,20,-;1551,1,-;200,100,-;99,200000,-;39,3,-;52,3,-;1807,1,-',
    ],
  },
};
