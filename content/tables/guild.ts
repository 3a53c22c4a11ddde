import { LinkMainId as to } from '../../src/defs/screens/links';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { boss } from './monsters';
import { join, range, round, type Tables } from './table';
import { reward } from './task';
import { say } from './words';

const CONTRIBUTION = 2005;
const TOP = 15;
const PEERAGE = 12;

/** Places of each rank that a guild of a level can give away. */
const places = (level: number) =>
  range(1, PEERAGE).map((rank) => [rank, rank === 1 ? 999 : Math.max(0, level + 8 - rank * 2)]);

const CHAPTERS = [
  ['哥布林大营', [505, 601, 431]],
  ['幽灵舞会', [506, 527, 569]],
  ['巨像之眠', [437, 552, 510]],
  ['龙之晚餐', [508, 553, 555]],
  ['魔王的起居室', [572, 507, 528]],
] as const;

const BOSSES_A_CHAPTER = 3;
const FIRST_BOSS = 700_001;
const FIRST_COPY = 20_001;
const bossId = (chapter: number, n: number) => FIRST_BOSS + chapter * 10 + n;

const lords = CHAPTERS.flatMap(([name, looks], chapter) =>
  looks.map((look, n) => ({
    name,
    look,
    chapter,
    n,
    id: bossId(chapter, n),
    level: 30 + chapter * 35 + n * 8,
  })),
);

const TASKS: readonly (readonly [text: string, count: number, points: number, icon: number, link: number])[] =
  [
    ['熔炼装备', 20, 10, 13, to.EquipSmelt],
    ['竞技场战斗', 5, 10, 5, to.ArenaMain],
    ['挑战行会副本', 2, 20, 3, to.GuildCopy],
    ['攀登探险塔', 3, 15, 10, to.TowerMain],
    ['挑战全民首领', 2, 20, 4, to.BossWar],
    ['为行会捐献', 1, 25, 7, to.GuildDonate],
  ];

const DONATIONS = [
  { name: '捐一袋金币', type: 1, gold: 50_000, cost: 50_000, act: 20 },
  { name: '捐一把钻石', type: 2, gold: 0, cost: 50, act: 60 },
  { name: '捐一箱钻石', type: 3, gold: 0, cost: 300, act: 400 },
];

const GIFTS = [
  ['新人礼包', '加入行会就能领取', 1, 500],
  ['活跃礼包', '行会贡献达到%s', 500, 1000],
  ['骨干礼包', '行会贡献达到%s', 3000, 3000],
  ['元老礼包', '行会贡献达到%s', 10_000, 8000],
] as const;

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

const day = chests(43_001, [100, 300, 600, 1000, 1500]);
const week = chests(43_101, [3000, 6000, 10_000]);
const welfare = chests(43_201, [500, 1500, 3000]);

const items = (...pairs: (readonly [item: number, count: number])[]) =>
  pairs.map((pair) => pair.join(':')).join(',');

export const guild: Tables = {
  c_guildLvl: range(1, TOP).map((id) => ({
    id,
    name: say('%s级行会'),
    props: [
      [33, 800 * id],
      [34, 70 * id],
    ],
    ennobleCount: places(id),
    guildExp: id < TOP ? round(5000 * 1.7 ** id) : 0,
    guildMan: 20 + id * 2,
  })),
  c_guildEnnoble: range(1, PEERAGE).map((id) => ({
    id,
    ennobleGuildLvlCfg: Math.max(1, id - 2),
    ennobleLvlCfg: id * 2 - 1,
    props: (id - 1) * 100,
  })),
  c_guildAct: DONATIONS.map(({ name, type, gold, cost, act }, i) => ({
    id: i + 1,
    name: say(name),
    type,
    act,
    num: 5,
    gold,
    icon: i + 1,
    fuli: act,
    seniority: i + 1,
    cost,
  })),
  c_guildGrown: TASKS.map(([name, num, hyd, icon, link], i) => ({
    id: i + 1,
    name: say(name),
    type: i + 1,
    hyd,
    num,
    icon,
    uiLink: [link, 0, 0],
    seniority: i + 1,
    openlv: 1 + Math.floor(i / 2),
  })),
  c_guildGift: GIFTS.map(([name, target, value, worth], i) => ({
    id: i + 1,
    name: say(name),
    type: i ? 2 : 1,
    targetValue: value,
    desc: say('和大家在一起的日子，值得庆祝。'),
    targetDesc: say(target),
    targetDesc_para: i ? [value] : undefined,
    worth,
    rewardId: GIFT_REWARD + i,
    seniority: i + 1,
    icon: i + 1,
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
    openLvl: 1 + chapter * 2,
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
    award: [[CONTRIBUTION, 10 * (chapter + 1)]],
    lastShotAward: [[CONTRIBUTION, 100 * (chapter + 1)]],
  })),
  t_copy: CHAPTERS.map(([name], chapter) => ({
    id: FIRST_COPY + chapter,
    name: say(name),
    displayID: chapter % 2 ? 12 : 11,
    type: 9,
    bossID: bossId(chapter, 0),
    icon: 9,
  })),
  t_monster: lords.map(({ id, look, level }) => boss({ id, look, level, health: 20 })),
  c_game: {
    65: [25, 0, 0, 0, '1,30,60,90,120', 24, 0, 0, 2],
    70: [0, 0, 100, 0, 0, 0, join([18, 19, 1550]), join([19, 1551, 39]), join([39, 52, 1807])],
    98: [0, 7, 10, 3600],
    126: day.list,
    127: week.list,
    128: welfare.list,
    129: [1500, 0, 1551],
    130: ['5101,50;5201,150;5301,500'],
    144: [
      items([200, 500], [39, 50]),
      [items([CONTRIBUTION, 800]), items([CONTRIBUTION, 500]), items([CONTRIBUTION, 300])].join(';'),
      [items([200, 300]), items([200, 200]), items([200, 100])].join(';'),
      '100,5101,1;300,5201,1;800,5301,1',
      '',
      '',
      '200:50',
      '18,100,-;19,20,-;1551,1,-;200,100,-',
    ],
  },
};
