import { copyTypeKey } from '../../../src/defs/enums/fights';
import { openRequireTypeKey, vipRightTypeKey } from '../../../src/defs/enums/player';
import type { Pairs } from '../../../src/defs/tables/cells';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { abyssDraw } from '../abyss';
import { expOfMonster, goldOfMinute, KILLS_A_MINUTE, TOP_LEVEL } from '../curves';
import { boss, monster, person, type Monster } from '../monsters';
import { join, range, round, type Tables } from '../table';
import { say } from '../words';

type Copy = NamedRow<'t_copy'>;
type Loot = NamedRow<'t_copyLoot'>;

/** A dungeon brings its copy, its monsters and its loot. */
interface Trial {
  copy: Copy;
  monsters: Monster[];
  loot: Loot;
  /** For the last wave of a gold trial. */
  bonus?: Loot;
}

const RATE = 10_000;

const shown = (items: Pairs): Pairs => items.map(([item, count]) => [item, count]);
const levelNeed = (level: number): Pairs => [[1, level]];

/** Those who only live in one dungeon. */
const minion = (copy: number, n: number) => 600_000 + copy * 10 + n;

const CAVE = 12;
const LAKE = 15;
/** Ten floors of the tower stand in each of these places. */
const TOWER_MAPS = [41, 42, 43, 44];
const CLEARED = 500;

const GODDESS = 805;
const TRIALS = 10;
const trialLevel = (n: number) => (n === 0 ? 8 : n * 18 - 2);
const certain = (id: number, items: Pairs): Loot => ({
  id,
  exItems: items.map((item) => [...item, RATE]),
  showItems: shown(items),
});

/** The goddess in the middle, waves from all sides; the last wave is one strong guest. */
function goldTrial(n: number): Trial {
  const id = 2000 + n;
  const level = trialLevel(n);
  const waves = 3 + Math.floor(n / 2);
  const guests = [101, 131, 211, 231].map((look, i) =>
    monster({ id: minion(id, i), look, level, health: 0.35, force: 0.5 }),
  );
  const last = boss({ id: minion(id, 9), look: GUARDS[n], level, health: 10 });
  // Whoever leaves her alone sees her in danger, and a few taps save her. Later more waves come.
  const goddess = person(id, GODDESS, level, Math.min(40, 7 + 11 * n));
  const wave = (i: number) => (i < waves - 1 ? guests[i % guests.length].id : last.id);
  const ofWave = [
    [99, round(3 * goldOfMinute(level))],
    [18, 5 + n * 3],
  ];
  const ofAll = [
    [99, round(5 * goldOfMinute(level))],
    [1545, 1 + Math.floor(n / 2)],
  ];
  const before = n > 1 ? [[openRequireTypeKey.passCopy, id - 1]] : [];
  return {
    monsters: [...guests, last, { ...goddess, attack: 2 * goddess.attack! }],
    copy: {
      id,
      name: say(n ? `金币试炼 ${n}` : '女神的求助'),
      displayID: LAKE,
      type: copyTypeKey.hell,
      monsterCount: 1500,
      monsterTotal: range(1, waves).map(() => 6),
      lootDisplay: join([id, id + CLEARED]),
      cond: [...levelNeed(level + 2), ...before],
      icon: 1,
      randMonsters: range(0, waves - 1).flatMap((i) => [wave(i), wave(i), wave(i), wave(i), wave(i)]),
      monsterRow: range(0, waves - 1).map((i) => (i % 3 === 2 ? 2 : 1)),
    },
    loot: certain(id, ofWave),
    bonus: certain(id + CLEARED, ofAll),
  };
}

/** The one of the story shows what is meant by many, and whoever plays the first real one has few pieces yet. */
const SLIMES = [
  { health: 2, force: 0.3, boss: 1.2, swarm: '1,0' },
  { health: 0.6, force: 0.25, boss: 0.9, swarm: '0,-1' },
  { health: 0.6, force: 0.5, boss: 1.9, swarm: '0,-1' },
  { health: 0.6, force: 0.5, boss: 1.9, swarm: '1,0' },
] as const;

/**
 * What a victory teaches, in minutes of the field. Later trials wait for runes, so players are ahead of their level.
 */
const LESSONS = [1, 4, 7, 12, 30, 35, 40, 45, 50, 55, 60];

/** A slime that bursts into many of its kind, which burst again. */
function expTrial(n: number): Trial {
  const id = 3000 + n;
  const level = trialLevel(n);
  const { health, force, boss: ofBoss, swarm } = SLIMES[n < 4 ? Math.min(n, 2) : 3];
  const look = n % 2 ? 577 : 576;
  const small = monster({ id: minion(id, 0), look, level, health, force, more: { range: 1 } });
  const slime = boss({ id, look, level, health: 8, force: ofBoss });
  return {
    monsters: [small, { ...slime, userExp: round(LESSONS[n] * KILLS_A_MINUTE * expOfMonster(level)) }],
    copy: {
      id,
      name: say(n ? `经验试炼 ${n}` : '分裂的史莱姆'),
      displayID: CAVE,
      type: copyTypeKey.state,
      monsterCount: swarm,
      lootDisplay: id,
      cond: n > 1 ? [[openRequireTypeKey.runeLvl, n * 2 - 3]] : levelNeed(n ? level : 1),
      icon: 3,
      randMonsters: range(1, 5).map(() => small.id),
    },
    loot: certain(id, [[610, n ? 15 + n * 15 : 5]]),
  };
}

interface Grove {
  type: number;
  first: number;
  name: string;
  opens: number;
  look: number;
  map: number;
  item: number;
  least: number;
}

/** Small dungeons for one material each. One run a day brings a good part of what the heroes need. */
const GROVES: readonly Grove[] = [
  {
    type: copyTypeKey.vip7,
    first: 6501,
    name: '精灵花园',
    opens: 38,
    look: 582,
    map: 31,
    item: 30,
    least: 30,
  },
  {
    type: copyTypeKey.vip10,
    first: 6101,
    name: '熔岩锻炉',
    opens: 42,
    look: 437,
    map: 32,
    item: 19,
    least: 25,
  },
  {
    type: copyTypeKey.vip14,
    first: 6201,
    name: '宝石矿洞',
    opens: 46,
    look: 510,
    map: 33,
    item: 600,
    least: 150,
  },
  {
    type: copyTypeKey.vip17,
    first: 6301,
    name: '荣誉大厅',
    opens: 52,
    look: 434,
    map: 34,
    item: 52,
    least: 15,
  },
  {
    type: copyTypeKey.vip19,
    first: 6401,
    name: '女仆厨房',
    opens: 44,
    look: 547,
    map: 35,
    item: 56,
    least: 60,
  },
  {
    type: copyTypeKey.vip21,
    first: 6601,
    name: '伙伴小径',
    opens: 70,
    look: 430,
    map: 36,
    item: 622,
    least: 100,
  },
];

const GROVE_COPIES = 10;

const grove = ({ type, first, name, opens, look, map, item, least }: Grove): Trial[] =>
  range(0, GROVE_COPIES - 1).map((n) => {
    const id = first + n;
    const level = Math.min(TOP_LEVEL, opens + n * 15);
    const count = Math.round(least * (1 + n / 2));
    return {
      monsters: [boss({ id, look, level, health: 14 })],
      copy: {
        id,
        name: say(`${name} ${n + 1}`),
        displayID: map,
        type,
        lootDisplay: id,
        cond: levelNeed(level),
        icon: type,
      },
      loot: certain(id, [[item, count]]),
    };
  });

const FIRST_FLOOR = 8001;
const FLOORS = 200;
/** Large by birth: common monsters would be blurred at this size. */
const CLIMBERS = [576, 548, 536, 432, 507, 552, 582, 445, 431, 527];
const GUARDS = [
  408, 430, 410, 551, 505, 434, 437, 506, 508, 546, 572, 533, 564, 579, 553, 569, 577, 601, 605, 528,
];

/** Every floor is a little harder; every tenth has a guard and a treasury that is talked about. */
function floor(n: number): Trial {
  const id = FIRST_FLOOR + n - 1;
  const level = Math.min(TOP_LEVEL, 16 + Math.round(n * 0.95));
  const isGuarded = n % 10 === 0;
  const look = isGuarded ? GUARDS[(n / 10 - 1) % GUARDS.length] : CLIMBERS[n % CLIMBERS.length];
  const items = [
    [99, round(4 * goldOfMinute(level))],
    [18, 10 + Math.floor(n / 2)],
    ...(isGuarded
      ? [
          [19, 10 + Math.floor(n / 4)],
          [951, 1],
        ]
      : []),
  ];
  const guard = boss({ id, look, level, health: isGuarded ? 22 : 14 });
  return {
    monsters: [{ ...guard, userExp: round(KILLS_A_MINUTE * expOfMonster(level)) }],
    copy: {
      id,
      name: say(`探险 第${n}层`),
      displayID: TOWER_MAPS[Math.floor((n - 1) / 10) % TOWER_MAPS.length],
      type: copyTypeKey.paTa,
      lootDisplay: id,
      // Every other floor wants the one below it.
      cond: n === 1 ? [] : undefined,
      icon: 8,
      power: 6,
    },
    loot: { id, exItems: items, showItems: items },
  };
}

const FIRST_ABYSS = 20_049;
/** Name, the lord's two shapes, his servants, and the map. */
const ABYSS = [
  ['暮色深渊', 506, 527, 171, 51],
  ['炽骨深渊', 507, 564, 161, 52],
  ['寒霜深渊', 530, 579, 164, 53],
  ['毒沼深渊', 432, 551, 153, 54],
  ['魔王深渊', 601, 572, 143, 55],
  ['余烬深渊', 437, 528, 184, 56],
] as const;

const strengthOf = ({ maxHp = 0, attack = 0 }: Monster): number => round(maxHp / 25 + attack * 5);

/** The lord of an abyss changes its shape when it is nearly beaten. */
function abyss([name, look, evolved, servant, map]: (typeof ABYSS)[number], n: number): Trial {
  const id = FIRST_ABYSS + n;
  const level = 55 + n * 25;
  const lord = boss({ id, look, level, health: 18 });
  const servants = monster({ id: minion(id, 2), look: servant, level, health: 0.8 });
  const items = [
    [950, 5 + n * 4],
    // Food for badge and codex; the deeper abysses hold the richer kind.
    ...(n < 2 ? [963, 965].map((food) => [food, 4 + n * 3]) : [964, 966].map((food) => [food, n])),
    [100_222, 10 + n * 6],
  ];
  return {
    monsters: [
      { ...lord, combat: strengthOf(lord) },
      boss({ id: minion(id, 1), look: evolved, level, health: 10, force: 2.3 }),
      servants,
    ],
    copy: {
      id,
      name: say(name),
      displayID: map,
      type: copyTypeKey.abyss,
      lootDisplay: id,
      cond: levelNeed(level),
      icon: n + 1,
      randMonsters: [minion(id, 1), ...range(1, 4 + n).map(() => servants.id)],
    },
    loot: {
      id,
      exItems: items.map((item) => [...item, RATE]),
      lootChildIds: [[abyssDraw(n), RATE / 5]],
      showItems: items,
    },
  };
}

const all: Trial[] = [
  ...range(0, TRIALS).map(goldTrial),
  ...range(0, TRIALS).map(expTrial),
  ...GROVES.flatMap(grove),
  ...range(1, FLOORS).map(floor),
  ...ABYSS.map(abyss),
];

/** Each tenth floor opens a better treasury, which stays open on the floors above. */
const treasury = (n: number): NamedRow<'t_paTaTreasury'> => {
  const copyId = FIRST_FLOOR + n - 1;
  const opened = Math.floor(n / 10);
  return {
    copyId,
    displayId: all.find(({ copy }) => copy.id === copyId)!.monsters[0].displayID,
    preview: n % 10 === 0 ? 1 : undefined,
    treasury: [
      [opened ? 1551 : 1550, 1 + Math.floor(n / 50)],
      opened ? [640, 9 + opened] : [18, 20 + n],
      [19, 5 + Math.floor(n / 5)],
      [610, 10 + Math.floor(n / 2)],
    ],
  };
};

/** Free and further entries a day; the second row holds while a week card runs. */
const right = (id: number): NamedRow<'c_vip'> => ({
  id,
  equipCount: 2 + id,
  buyEquipCount: 2 + id,
  // Trials are swept as often as one likes at once; each run of the dungeons takes a tap of its own.
  bossCount: 2 + id * 2,
  buyBossCount: 2 + id,
  realmCount: 2 + id * 2,
  buyRealmCount: 2 + id,
  // A boss has five waves, so one member can fell him alone.
  guildFbCount: 5 + id,
  buyLingyunCount: 10 + id * 5,
  copyCountV7: 1 + id,
  buyCopyCountV7: 2 + id,
  copyCountV10: 1 + id,
  buyCopyCountV10: 2 + id,
  copyCountV14: 1 + id,
  buyCopyCountV14: 2 + id,
  copyCountV17: 1 + id,
  buyCopyCountV17: 2 + id,
  copyCountV19: 1 + id,
  buyCopyCountV19: 2 + id,
  copyCountV21: 1 + id,
  buyCopyCountV21: 2 + id,
  addEquipBag: id === vipRightTypeKey.week ? 600 : 0,
  openingCount: 5,
  paTaTreasuryCount: 3 + id,
  buyPaTaTreasuryCount: 5 + id * 5,
  power_buy: 5 + id * 2,
});

export const trials: Tables = {
  t_copy: all.map(({ copy }) => copy),
  t_monster: all.flatMap(({ monsters }) => monsters),
  t_copyLoot: all.flatMap(({ loot, bonus }) => (bonus ? [loot, bonus] : [loot])),
  t_paTaTreasury: range(1, FLOORS).map(treasury),
  c_vip: [0, 1, 2].map(right),
  c_vipCopy: GROVES.map(({ type, first, name }) => ({
    vipLvl: type,
    copyIds: [first, first + GROVE_COPIES - 1],
    name: say(name),
  })),
  c_game: {
    26: ['7,1', '2,1', '8,1'],
    29: ['', join([2001, 2000 + TRIALS]), '', join([3001, 3000 + TRIALS])],
    67: [3, 2],
    100: [join([FIRST_FLOOR, FIRST_FLOOR + FLOORS - 1])],
    133: [50, 50, 50, 60, 60, 60, 60, 60, 90],
    135: [
      ABYSS.map((_, n) => `${FIRST_ABYSS + n}:${1 + Math.floor(n / 2)}`).join(','),
      0,
      0,
      0,
      100,
      '0,20,50,80,120,160',
    ],
    147: [0, 120, 6, 10, 30, 50, 60],
  },
};
