import { BossBattleType } from '../../src/defs/enums/battle';
import type { Pairs } from '../../src/defs/tables/cells';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { goldOfMinute, TOP_LEVEL } from './curves';
import { boss, monster, person, type Monster } from './monsters';
import { join, range, round, type Tables } from './table';
import { say } from './words';

type Row = NamedRow<'c_bossOther'>;

interface Den {
  row: Row;
  monsters: Monster[];
}

interface Lair {
  kind: keyof typeof BossBattleType;
  map: number;
  /** Looks of the bosses; the first belongs to the lowest level. */
  looks: readonly number[];
  first: number;
  from: number;
  step: number;
  owner: (n: number) => Pairs;
  others: (n: number) => Pairs;
  /** Seconds until it comes back. */
  back?: number;
  more?: (n: number) => Partial<Row>;
}

/** Bosses that many players fight together have much more to lose. */
const SHARED_HEALTH = 220;

const lair = ({ kind, map, looks, first, from, step, owner, others, back = 1800, more }: Lair): Den[] =>
  looks.map((look, n) => {
    const id = first + n;
    const level = Math.min(TOP_LEVEL, from + n * step);
    const money = [99, round(20 * goldOfMinute(level))];
    return {
      monsters: [boss({ id, look, level, health: SHARED_HEALTH, force: 2.4 })],
      row: {
        id,
        mapId: map,
        type: BossBattleType[kind],
        cond: [[1, Math.max(1, level - 10)]],
        refreshInterval: back,
        sort: n + 1,
        showItems: [...owner(n), money],
        RewardOwner: [...owner(n), money],
        RewardPartake: others(n),
        copyName: say('首领之战'),
        ...more?.(n),
      },
    };
  });

const HELPER = 980_001;
const COOPERATIVE = 23;
const COOPERATIVE_LOOKS = [408, 410, 430, 505, 547, 582, 434, 549, 551, 437, 507, 431];

const lairs: readonly Lair[] = [
  {
    kind: 'tianMing',
    map: 2,
    looks: [564, 506, 434, 507, 530, 527, 569, 572],
    first: 210_005,
    from: 45,
    step: 20,
    owner: (n) => [
      [86, 200 + n * 100],
      [39, 5 + n * 3],
    ],
    others: (n) => [[86, 50 + n * 30]],
  },
  {
    kind: 'zhongLi',
    map: 104,
    looks: [505, 410, 551, 430, 536, 432, 434, 437],
    first: 220_001,
    from: 26,
    step: 20,
    owner: (n) => [
      [3, 3 + n * 2],
      [4, 3 + n * 2],
      [5, 3 + n * 2],
      [6, 3 + n * 2],
    ],
    others: (n) => [[18, 30 + n * 20]],
  },
  {
    kind: 'huanjingBoss',
    map: 5,
    looks: [510, 552, 533, 437],
    first: 230_001,
    from: 70,
    step: 30,
    owner: (n) => [
      [1551, 2 + n],
      [100_222, 20 + n * 10],
    ],
    others: (n) => [[100_222, 5 + n * 3]],
    more: () => ({ groupId: 1, score: 1000 }),
  },
  {
    kind: 'devilBoss',
    map: 3,
    looks: [572, 507, 601, 527],
    first: 240_001,
    from: 130,
    step: 15,
    owner: (n) => [
      [100_500, 5 + n * 2],
      [100_240, 5 + n],
    ],
    others: (n) => [[100_500, 1 + n]],
  },
  {
    kind: 'quanMing',
    map: 104,
    looks: [408, 505, 551, 430, 434, 508, 553, 546, 579, 605],
    first: 300_001,
    from: 28,
    step: 18,
    owner: (n) => [
      [19, 15 + n * 8],
      [1550, 2 + n],
      [71_001, 1 + n],
    ],
    others: (n) => [[19, 5 + n * 3]],
    back: 600,
  },
  {
    kind: 'csGuildBoss',
    map: 4,
    looks: [601, 527, 572, 528],
    first: 995_001,
    from: 140,
    step: 15,
    owner: (n) => [
      [2005, 300 + n * 100],
      [39, 20 + n * 10],
    ],
    others: (n) => [[2005, 100 + n * 30]],
    more: () => ({ startTime: [[21, 20]], fightTime: 600 }),
  },
  {
    kind: 'cooperate',
    map: 8,
    looks: range(0, COOPERATIVE - 1).map((n) => COOPERATIVE_LOOKS[n % COOPERATIVE_LOOKS.length]),
    first: HELPER,
    from: 65,
    step: 6,
    owner: (n) => [
      [620, 3 + n],
      [200, 30 + n * 5],
    ],
    others: (n) => [[620, 1 + n]],
    more: (n) => ({
      littleMonster: 900_000 + n,
      copyName: say(`同行之路 ${n + 1}`),
      synopsis: say('路上有一块写着「请勿独行」的牌子，字迹很新。'),
      synopsisPart2: say('牌子背面写着：「谢谢你们一起来。」'),
      nextCopy: n < COOPERATIVE - 1 ? HELPER + n + 1 : undefined,
    }),
  },
];

const servants = range(0, COOPERATIVE - 1).map((n) =>
  monster({ id: 900_000 + n, look: 141 + (n % 4), level: 65 + n * 6, health: 4 }),
);

/** The first fights against great bosses are told as a story, and two bosses stand in for them. */
const stories: Monster[] = [
  boss({ id: 219_999, look: 505, level: 26, health: 60 }),
  boss({ id: 300_000, look: 408, level: 28, health: 60 }),
];

const dens = lairs.flatMap(lair);
const storyRow: Row = { ...dens.find(({ row }) => row.id === 300_001)!.row, id: 300_000 };
const trueForm: Row = { ...dens.find(({ row }) => row.id === 995_001)!.row, id: 995_101 };

/** Where the people of the city live in the monster table. */
const CITY = [
  [800_005, 805],
  [810_001, 808],
  [810_002, 809],
  [810_003, 807],
  [810_005, 810],
  [810_008, 806],
] as const;

const WORLD_BOSS = 140_001;
const worldRank = (rank: number): Pairs => [
  [39, 60 - rank * 5],
  [52, 40 - rank * 3],
  [200, 500 - rank * 40],
];

/** Halidoms are kept, robbed and opened; a full set opens a better box. */
const HALIDOMS = ['晨曦圣杯', '夜歌竖琴', '青藤王冠'];
const HALIDOM = 670;

const loots = [
  {
    id: 331_001,
    items: [
      [2005, 500],
      [39, 30],
    ],
  },
  {
    id: 331_002,
    items: [
      [2005, 300],
      [39, 20],
    ],
  },
  {
    id: 331_003,
    items: [
      [2005, 200],
      [39, 10],
    ],
  },
  {
    id: 332_001,
    items: [
      [39, 60],
      [1551, 5],
    ],
  },
  {
    id: 332_002,
    items: [
      [39, 40],
      [1551, 3],
    ],
  },
  {
    id: 332_003,
    items: [
      [39, 30],
      [1551, 2],
    ],
  },
];

const DAMAGE = [1, 10, 50, 200, 1000].map((millions) => millions * 1_000_000);

export const bosses: Tables = {
  t_monster: [
    ...dens.flatMap(({ monsters }) => monsters),
    ...servants,
    ...stories,
    boss({ id: WORLD_BOSS, look: 528, level: TOP_LEVEL, health: 5000, force: 2 }),
    boss({ id: 995_101, look: 601, level: 140, health: SHARED_HEALTH, force: 2.4 }),
    ...CITY.map(([id, look]) => person(id, look)),
  ],
  c_bossOther: [...dens.map(({ row }) => row), storyRow, trueForm],
  c_bossCSWorld: [
    {
      id: WORLD_BOSS,
      displayId: 528,
      mapId: 1000,
      type: BossBattleType.csWorldBoss,
      rankAward1: worldRank(1),
      rankAward2: worldRank(2),
      rankAward3: worldRank(3),
      rankAward4: worldRank(4),
      rankAward5: worldRank(5),
      rankAward6: worldRank(6),
      rankAward7: worldRank(7),
      rankAward8: worldRank(8),
      rankAward9: worldRank(9),
      rankAward10: worldRank(10),
      lastShotAward: [[5000, 3]],
      rechargeId: [8007, 8008, 8009],
      guildAward1st: [[2005, 500]],
      guildAward2nd: [[2005, 300]],
      guildAward3rd: [[2005, 200]],
      startTime: [21, 0],
      endTime: [21, 10],
    },
  ],
  t_copyLoot: loots.map(({ id, items }) => ({ id, showItems: items })),
  t_item: HALIDOMS.map((name, n) => ({
    id: HALIDOM + n,
    name: say(name),
    note: say('很多人都想要它。请好好看着。'),
    iconId: 514 + n,
    color: 5,
    type: 0,
    bagTag: 2,
    count: 99,
  })),
  t_treasure: HALIDOMS.map((_, n) => ({
    id: HALIDOM + n,
    items: [
      [1, 5101 + n * 4],
      [3, 5201 + n * 4],
    ],
    guardTime: 3600 * (n + 1),
  })),
  c_game: {
    76: [
      ...range(0, 9).map(() => 0),
      20,
      5,
      3600,
      5,
      3600,
      9,
      3,
      10,
      join(DAMAGE),
      '52:5;52:10,200:50;52:20,200:100;52:40,39:10;52:80,39:30',
    ],
    90: [0, 0, 0, WORLD_BOSS],
    103: [0, 0, 0, 0, 10, 600],
    159: [-20, 0, 20, 50],
    165: [
      995_101,
      join([331_001, 331_002, 331_003]),
      join([332_001, 332_002, 332_003]),
      0,
      0,
      100,
      0,
      0,
      0,
      '21:20',
    ],
  },
};
