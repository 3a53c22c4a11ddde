import { BOSSES, type Family } from '../../art/cast';
import { BossBattleType } from '../../src/defs/enums/battle';
import { bossFatigueGroupTypeKey as fatigue } from '../../src/defs/enums/bosses';
import { openRequireTypeKey as need } from '../../src/defs/enums/player';
import type { Pairs } from '../../src/defs/tables/cells';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { clockTime, HOURS, hourAndMinute, minutesOf } from '../hours';
import { HALIDOM_BOXES } from './chests';
import { contractId } from './contract';
import { expOfMonster, goldOfMinute, KILLS_A_MINUTE, TOP_LEVEL } from './curves';
import { AFFIX_BOXES, KERNEL } from './devilArms';
import { boss, monster, person, type Monster } from './monsters';
import { join, range, round, type Tables } from './table';
import { say } from './words';

type Row = NamedRow<'c_bossOther'>;

interface Den {
  row: Row;
  monster: Monster;
}

interface Lair {
  kind: keyof typeof BossBattleType;
  /** Without it each boss lives where its family does. */
  maps?: readonly number[];
  /** Looks of the bosses; the first belongs to the lowest level. */
  looks: readonly number[];
  first: number;
  /** The level from which the first may be fought, and the levels between two. */
  from: number;
  step: number;
  /** The first item always drops, the others by chance. */
  owner: (n: number, level: number) => Pairs;
  others: (n: number, level: number) => Pairs;
  /** Hit points beside a common monster's. */
  health?: number;
  /** One entry may pay for several fights against bosses of this level or a higher one. */
  severalFrom?: number;
  more?: (n: number, level: number) => Partial<Row>;
  body?: (n: number) => Partial<Monster>;
}

/** A team of its level needs about a minute and a half alone, and lives about as long under its blows. */
const SHARED = { health: 30, force: 0.8, scale: 13_500 };

/** Teams grow faster than common monsters do. */
const sturdy = (level: number) => 1 + level / 45;

const SEVERAL_FIGHTS = 5;

const HOMES: Partial<Record<Family, number>> = {
  slime: 6,
  mushroom: 11,
  flower: 11,
  wolf: 14,
  bat: 21,
  goblin: 22,
  spider: 23,
  crab: 24,
  skeleton: 25,
  golem: 26,
  imp: 26,
  ghost: 27,
  dragon: 8,
};
const homeOf = (look: number) => HOMES[BOSSES.find(({ id }) => id === look)!.family];

const gold = (minutes: number, level: number) => [99, round(minutes * goldOfMinute(level))];

const lair = ({
  kind,
  maps,
  looks,
  first,
  from,
  step,
  owner,
  others,
  health,
  severalFrom,
  more,
  body,
}: Lair): Den[] =>
  looks.map((look, n) => {
    const id = first + n;
    const level = Math.min(TOP_LEVEL, from + n * step);
    return {
      monster: boss({
        id,
        look,
        level,
        ...SHARED,
        health: (health ?? SHARED.health) * sturdy(level),
        more: body?.(n),
      }),
      row: {
        id,
        mapId: maps ? maps[n % maps.length] : homeOf(look),
        type: BossBattleType[kind],
        cond: [[need.lvl, level]],
        refreshInterval: 1800,
        // The best that the player may fight is offered first.
        sort: looks.length - n,
        showItems: owner(n, level),
        RewardOwner: owner(n, level),
        RewardPartake: others(n, level),
        copyName: say('BOSS之战'),
        multipleFightLimit: level >= (severalFrom ?? Infinity) ? SEVERAL_FIGHTS : undefined,
        ...more?.(n, level),
      },
    };
  });

const COOPERATIVE = { first: 980_001, count: 23, from: 65, step: 6 };
const COOPERATIVE_LOOKS = [408, 410, 430, 505, 547, 582, 434, 549, 551, 437, 507, 431];
const SERVANT = 900_000;
const SERVANT_LOOKS = [141, 142, 143, 144];

const allPeoplesShare = (n: number, level: number): Pairs => [
  [19, 8 + n * 4],
  gold(10, level),
  [1550, 1 + Math.floor(n / 2)],
  [71_001, 1 + Math.floor(n / 2)],
];

/** The starts of a day, so many minutes apart. */
const every = (minutes: number): Pairs =>
  range(0, (24 * 60) / minutes - 1).map((n) => [Math.floor((n * minutes) / 60), (n * minutes) % 60]);

/** The devils of the last two realms also ask for the energy of some affixes. */
const FIRST_PROUD_DEVIL = 4;
const DEVILS_ENERGY = 25;

/** The level from which the first boss of destiny may be fought. */
export const DESTINY_FROM = 45;

const lairs: readonly Lair[] = [
  {
    kind: 'tianMing',
    maps: [2],
    looks: [564, 506, 434, 507, 530, 527, 569, 572],
    first: 210_005,
    from: DESTINY_FROM,
    step: 20,
    owner: (n, level) => [[86, 200 + n * 100], [39, 5 + n * 3], gold(20, level)],
    others: (n) => [
      [86, 50 + n * 30],
      [39, 2 + n],
    ],
    // Below 0 it names the magic level from which the boss is too weak to be fought.
    body: (n) => ({ magicLvl: -(10 + n * 20) }),
  },
  {
    kind: 'csTianMingBoss',
    maps: [27],
    looks: [533, 553, 555, 579, 605],
    first: 215_001,
    from: 120,
    step: 20,
    owner: (n, level) => [[86, 800 + n * 150], [39, 20 + n * 5], gold(30, level)],
    others: (n) => [
      [86, 200 + n * 40],
      [39, 6 + n * 2],
    ],
  },
  {
    kind: 'zhongLi',
    looks: [505, 410, 551, 430, 536, 432, 434, 437, 506, 508],
    first: 220_012,
    from: 26,
    step: 20,
    severalFrom: 46,
    owner: (n, level) => [...[3, 4, 5, 6].map((id) => [id, 10 + n * 6]), gold(20, level)],
    others: (n) => [
      [18, 30 + n * 20],
      [3, 10 + n * 6],
      [4, 10 + n * 6],
    ],
  },
  {
    kind: 'huanjingBoss',
    maps: [7],
    looks: [510, 552, 533, 569, 546],
    first: 230_001,
    from: 70,
    step: 30,
    owner: (n, level) => [[1551, 2 + n], [100_222, 20 + n * 10], gold(20, level)],
    others: (n) => [[100_222, 5 + n * 3]],
    more: (n, level) => ({
      groupId: fatigue.hjSMBZ,
      score: 1000,
      refreshInterval: 300,
      chest: [100_222],
      award: [[100_222, 3 + n * 2], gold(3, level), [100_235, 1]],
    }),
    body: (n) => ({ magicLvl: 1 + n }),
  },
  {
    kind: 'devilBoss',
    maps: [3, 4, 5, 5, 8, 8, 14, 14],
    looks: [572, 601, 510, 551, 533, 569, 579, 553],
    first: 240_001,
    from: 130,
    step: 8,
    owner: (n, level) => [
      [100_500, 20 + n * 8],
      [AFFIX_BOXES[Math.floor((n * 2) / 3)].id, 1],
      [KERNEL, 1],
      [100_240, 5 + n],
      gold(20, level),
    ],
    others: (n) => [
      [100_500, 5 + n * 2],
      [AFFIX_BOXES[Math.floor(n / 4)].id, 1],
      [100_273, 1],
    ],
    more: (n, level) => ({
      cond: [[need.lvl, level], ...(n < FIRST_PROUD_DEVIL ? [] : [[need.magicKingPoint, DEVILS_ENERGY]])],
      groupId: fatigue.devil,
      startTime: every(n % 2 ? 30 : 15),
      fightTime: n % 2 ? 1200 : 600,
    }),
    body: (n) => ({ magicLvl: 1 + n }),
  },
  {
    kind: 'bigSecret',
    looks: [582],
    first: 250_001,
    from: 110,
    step: 0,
    owner: (_n, level) => [[39, 20], gold(30, level)],
    others: () => [[39, 5]],
  },
  {
    kind: 'quanMing',
    looks: [408, 505, 551, 430, 434, 508, 553, 546, 579, 605],
    first: 300_001,
    from: 28,
    step: 18,
    severalFrom: 130,
    health: 60,
    owner: (n, level) => allPeoplesShare(n, level).map(([id, count]) => [id, 2 * count]),
    others: allPeoplesShare,
    more: (_n, level) => ({
      refreshInterval: 600,
      expAward: round(5 * KILLS_A_MINUTE * expOfMonster(level)),
    }),
  },
  {
    kind: 'cooperate',
    looks: range(0, COOPERATIVE.count - 1).map((n) => COOPERATIVE_LOOKS[n % COOPERATIVE_LOOKS.length]),
    first: COOPERATIVE.first,
    from: COOPERATIVE.from,
    step: COOPERATIVE.step,
    health: 45,
    owner: (n, level) => [[620, 3 + n], [200, 30 + n * 5], gold(20, level)],
    others: () => [],
    more: (n) => ({
      cond: [[need.lvl, COOPERATIVE.from]],
      littleMonster: SERVANT + n,
      cooperateCopyTime: 300,
      copyName: say(`同行之路 ${n + 1}`),
      synopsis: say('路上有一块写着“请勿独行”的牌子，字迹很新。'),
      synopsisPart2: say('牌子背面写着：“谢谢你们一起来。”'),
      nextCopy: n < COOPERATIVE.count - 1 ? COOPERATIVE.first + n + 1 : undefined,
    }),
    body: () => ({ danger: [2], strategy: say('它会不断叫来帮手。大家一起打它，五分钟之内打倒就算通关。') }),
  },
];

const servants = range(0, COOPERATIVE.count - 1).map((n) =>
  monster({
    id: SERVANT + n,
    look: SERVANT_LOOKS[n % SERVANT_LOOKS.length],
    level: Math.min(TOP_LEVEL, COOPERATIVE.from + n * COOPERATIVE.step),
    health: 1.5,
    force: 0.3,
    more: { danger: [n % 2], strategy: say('一只不可怕，多了就麻烦。队里最好有一个人先清掉它们。') },
  }),
);

/** Four look alike in the abyss, and one of them is the dragon in disguise. */
export const ABYSS = {
  dragon: 995_001,
  phantoms: [995_002, 995_003, 995_004],
  disguise: 995_101,
  sword: 995_201,
};
/** Every hit takes the same, so its hit points are a number of hits; together they fill one bar of a million. */
const ABYSS_HIT = 500;
const ABYSS_HITS = 2000;
const ABYSS_LEVEL = 140;
const ABYSS_PRIZES: Readonly<Record<'phantom' | 'dragon', readonly Pairs[]>> = {
  phantom: range(0, 2).map((rank) => [
    [2005, 500 - rank * 150],
    [39, 30 - rank * 10],
  ]),
  dragon: range(0, 2).map((rank) => [
    [2005, 1000 - rank * 300],
    [39, 60 - rank * 15],
    [1551, 5 - rank],
  ]),
};
const loots = Object.values(ABYSS_PRIZES).map((ranks, form) =>
  ranks.map((showItems, rank) => ({ id: 331_001 + form * 1000 + rank, showItems })),
);

const abyss = [ABYSS.dragon, ...ABYSS.phantoms, ABYSS.disguise].map((id): Den => {
  const isDragon = id === ABYSS.dragon;
  const [look, name] = isDragon ? [546, '深渊魔龙'] : [527, '深渊奥瑞斯'];
  const more = { maxHp: ABYSS_HIT * ABYSS_HITS, magicLvl: 1 };
  return {
    monster: boss({ id, look, name, level: ABYSS_LEVEL, ...SHARED, more }),
    row: {
      id,
      mapId: 4,
      type: BossBattleType.csGuildBoss,
      cond: [[need.lvl, ABYSS_LEVEL]],
      showItems: ABYSS_PRIZES.dragon[0],
      startTime: [hourAndMinute(HOURS.guildBoss[0])],
      fightTime: minutesOf(HOURS.guildBoss) * 60,
    },
  };
});

/** The first fights against great bosses are told as a story, and two bosses stand in for them. */
const stories: Monster[] = [
  boss({ id: 219_999, look: 505, level: 26, health: 20, scale: SHARED.scale }),
  // He loses two million hit points every second and a half, and must last until all helpers have come.
  boss({ id: 300_000, look: 528, level: 28, scale: SHARED.scale, more: { maxHp: 28_000_000 } }),
];

const dens = [...lairs.flatMap(lair), ...abyss];
/** A story's row has no kind, so that no list shows it, and no experience: what the story pays is paid once. */
const storyRows = [
  [219_999, 220_012],
  [300_000, 300_001],
].map(([id, like]): Row => ({
  ...dens.find(({ row }) => row.id === like)!.row,
  id,
  type: undefined,
  expAward: undefined,
}));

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
const CHAMPIONS_BOXES = [1422, 1421, 1840];

const worldRank = (rank: number): Pairs => [
  [39, 60 - rank * 5],
  [52, 40 - rank * 3],
  [200, 500 - rank * 40],
  ...(rank <= CHAMPIONS_BOXES.length ? [[CHAMPIONS_BOXES[rank - 1], 1]] : []),
];

/** Halidoms are keys. They are guarded and robbed, and more of them open a better box. */
const HALIDOMS = ['晨曦神圣钥匙', '夜歌神圣钥匙', '青藤神圣钥匙'];
const HALIDOM = 670;

const DAMAGE = [1, 5, 20, 80, 200].map((millions) => millions * 1_000_000);

export const bosses: Tables = {
  t_monster: [
    ...dens.map(({ monster }) => monster),
    ...servants,
    ...stories,
    boss({
      id: WORLD_BOSS,
      look: 528,
      level: TOP_LEVEL,
      health: 2500,
      force: 1,
      scale: 15_000,
      more: { dodge: 0 },
    }),
    { id: ABYSS.sword, name: say('深渊圣剑'), displayID: 559, maxHp: 1, level: ABYSS_LEVEL, scale: 10_000 },
    ...CITY.map(([id, look]) => person(id, look)),
  ],
  c_bossOther: [...dens.map(({ row }) => row), ...storyRows],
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
      luckyAward: [5000, 6001, 1_400_003, contractId(0, 0, 1), contractId(1, 0, 1)].map((id) => [id, 1]),
      rechargeId: [8007, 8008, 8009],
      guildAward1st: [[2005, 500]],
      guildAward2nd: [[2005, 300]],
      guildAward3rd: [[2005, 200]],
      startTime: hourAndMinute(HOURS.worldBoss[0]),
      endTime: hourAndMinute(HOURS.worldBoss[1]),
    },
  ],
  t_copyLoot: loots.flat(),
  t_item: HALIDOMS.map((name, n) => ({
    id: HALIDOM + n,
    name: say(name),
    note: say('很多人都想要它。请好好看着。'),
    iconId: HALIDOM + n,
    color: 5,
    type: 0,
    bagTag: 2,
    count: 99,
  })),
  t_treasure: HALIDOMS.map((_, n) => ({
    id: HALIDOM + n,
    items: HALIDOM_BOXES.map(({ id, keys }) => [keys, id]),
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
      ABYSS.dragon,
      ...loots.map((ranks) => join(ranks.map(({ id }) => id))),
      0,
      0,
      ABYSS_HIT,
      0,
      0,
      0,
      clockTime(HOURS.guildBoss[0]),
    ],
  },
};
