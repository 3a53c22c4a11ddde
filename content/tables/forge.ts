import type { Pairs } from '../../src/defs/tables/cells';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { goldOfMinute, might, minutesOfLevel, TOP_LEVEL } from './curves';
import { thing, thingTables } from './item';
import { range, round, type Tables } from './table';
import { say } from './words';

/** Gems by picture; each slot's line begins with one of them. */
const GEMS = ['红莲石', '海蓝石', '翠叶石', '紫晶石', '琥珀石', '余烬石'];
const DUST = 600;
const RICH_DUST = 601;
const GEM_LEVELS = 60;
const SOCKETS = 4;

/** The general slots in their order, with what their four sockets add to a level. */
const GEM_LINES: readonly (readonly (readonly [property: number, value: number, gem: number])[])[] = [
  [
    [34, 16, 1],
    [39, 3, 4],
    [37, 12, 6],
    [34, 12, 1],
  ],
  [
    [33, 190, 2],
    [35, 3, 3],
    [36, 3, 5],
    [33, 150, 2],
  ],
  [
    [34, 12, 1],
    [37, 14, 6],
    [39, 3, 4],
    [34, 10, 1],
  ],
  [
    [33, 150, 2],
    [38, 3, 3],
    [40, 10, 5],
    [33, 120, 2],
  ],
  [
    [33, 150, 2],
    [38, 3, 3],
    [40, 10, 5],
    [33, 120, 2],
  ],
  [
    [34, 12, 1],
    [37, 14, 6],
    [39, 3, 4],
    [34, 10, 1],
  ],
  [
    [33, 170, 2],
    [40, 12, 5],
    [36, 3, 3],
    [33, 130, 2],
  ],
  [
    [34, 14, 1],
    [39, 4, 4],
    [37, 12, 6],
    [34, 11, 1],
  ],
];

const firstGem = (line: number) => 1000 * (line + 1);

/** Every fourth level lights the next socket. */
const levelOfSocket = (level: number, socket: number) =>
  Math.max(0, Math.floor((level + SOCKETS - 1 - socket) / SOCKETS));

function gem(line: number, level: number): NamedRow<'c_gem'> {
  const sockets = GEM_LINES[line].map(([property, value, picture], socket) => {
    const lit = levelOfSocket(level, socket);
    return {
      property,
      worth: Math.round(value * lit * (1 + lit / 6)),
      picture,
      name: say(`%s级${GEMS[picture - 1]}`),
      lit,
    };
  });
  const [a, b, c, d] = sockets;
  const isHigh = level >= 30;
  return {
    id: firstGem(line) + level,
    itemID: isHigh ? RICH_DUST : DUST,
    index: line,
    count: isHigh ? 5 + (level - 30) * 2 : 4 + level * 3,
    gemLvl: level,
    items1: a.name,
    items1_para: [a.lit],
    gemId0: a.picture,
    effectType1: a.property,
    effectPro1: a.worth,
    items2: b.name,
    items2_para: [b.lit],
    gemId1: b.picture,
    effectType2: b.property,
    effectPro2: b.worth,
    items3: c.name,
    items3_para: [c.lit],
    gemId2: c.picture,
    effectType3: c.property,
    effectPro3: c.worth,
    items4: d.name,
    items4_para: [d.lit],
    gemId3: d.picture,
    effectType4: d.property,
    effectPro4: d.worth,
  };
}

const TOP_REFINE = 40;

/** Refining asks for strengthening first: four levels of it for each step. */
const refine = (lvl: number): NamedRow<'t_strengthRefine'> => ({
  lvl,
  needStrLvl: 20 + lvl * 4,
  consumeStr: 30 + lvl * 20,
  consumeGold: round(0.6 * minutesOfLevel(20 + lvl * 4) * goldOfMinute(20 + lvl * 4)),
  strAddition: lvl * 400,
  succeedPro: Math.max(2500, 10_000 - lvl * 220),
  demotePro: lvl < 10 ? 0 : 1500,
  critPro: 500,
});

const TOP_ENCHANT = 20;

const enchant = (lvl: number): NamedRow<'t_itemEquipEnchant'> => {
  const worth = (value: number) => Math.round(value * lvl * (1 + lvl / 5));
  const weapon: Pairs = [
    [34, worth(120)],
    [37, worth(60)],
    [39, worth(12)],
  ];
  const clothes: Pairs = [
    [33, worth(1500)],
    [38, worth(10)],
    [40, worth(50)],
  ];
  const level = Math.min(TOP_LEVEL, 90 + lvl * 5);
  return {
    lvl,
    weapon,
    clothes,
    needGold: round(0.5 * minutesOfLevel(level) * goldOfMinute(level)),
    needItem: 5 + lvl * 3,
    successRate: Math.max(2000, 10_000 - lvl * 400),
    failLvl: Math.max(0, lvl < 5 ? lvl : lvl - 1),
    avertDrop: lvl < 5 ? 0 : lvl - 3,
    equipLvlLimit: level,
    safeLvl: 5,
  };
};

const dusts = [
  thing(DUST, '宝石粉末', 3, '亮晶晶的粉末，可以让宝石慢慢长大。', {
    icon: 511,
    price: 3,
    ways: ['materials', 'shop'],
  }),
  thing(RICH_DUST, '纯净宝石粉', 5, '没有一粒杂质，连灰尘都羡慕。', {
    icon: 512,
    price: 15,
    ways: ['materials', 'trader'],
  }),
];

export const forge: Tables = {
  ...thingTables(dusts),
  c_gem: GEM_LINES.flatMap((_, line) => range(0, GEM_LEVELS).map((level) => gem(line, level))),
  t_strengthRefine: range(0, TOP_REFINE).map(refine),
  t_itemEquipEnchant: range(0, TOP_ENCHANT).map(enchant),
  c_game: {
    22: GEM_LINES.map((_, line) => firstGem(line)),
    66: ['10,50', '20,80', '30,110', '40,140', '50,170'],
  },
};

const CRYSTALS = [
  { first: 40_100, icon: 40_001, name: '地之结晶', shard: 3, skill: 2401, property: 25 },
  { first: 40_200, icon: 40_002, name: '水之结晶', shard: 4, skill: 2402, property: 30 },
  { first: 40_300, icon: 40_003, name: '风之结晶', shard: 5, skill: 2403, property: 31 },
  { first: 40_400, icon: 40_004, name: '火之结晶', shard: 6, skill: 2404, property: 58 },
] as const;

const CRYSTAL_NOTE = {
  25: '攻击时有%s%的几率麻痹敌人。',
  30: '倒下时有%s%的几率重新站起来。',
  31: '获得相当于生命%s%的护盾。',
  58: '暴击伤害提高%s%。',
};

const TOP_CRYSTAL = 15;
const RATE = 100;

const crystalRows = CRYSTALS.flatMap((kind) =>
  range(1, TOP_CRYSTAL).map((level) => ({ kind, level, id: kind.first + level, worth: 200 + level * 120 })),
);

export const crystals: Tables = {
  t_item: crystalRows.map(({ id, kind, level }) => ({
    id,
    name: say(`${kind.name}%s级`),
    name_para: [level],
    iconId: kind.icon,
    itemLvl: level,
    level: 1,
    color: Math.min(6, 2 + Math.floor(level / 4)),
    type: 7,
    bagTag: 2,
    count: 1,
  })),
  t_itemBreak: crystalRows.map(({ id, level, kind, worth }) => ({
    id,
    level,
    position: 4 + CRYSTALS.indexOf(kind),
    props: [
      [kind.property, worth],
      [34, level * 40],
      [33, level * 500],
      ...(kind.property === 25 ? [[28, 60 + level * 4]] : []),
      ...(kind.property === 30 ? [[29, 1]] : []),
    ],
    combat: level * 300,
    desc: say(CRYSTAL_NOTE[kind.property]),
    desc_para: [worth / RATE],
  })),
  c_compound: crystalRows.map(({ id, kind, level }) => ({
    id,
    reqItems1: kind.shard,
    reqCount1: 10 + level * 15,
  })),
  c_game: { 47: CRYSTALS.map(({ first }) => first + 1) },
};

const RUNE_SLOTS = ['锋芒', '生息', '坚壁', '灵盾', '鹰眼', '疾影'];
const RUNE_PROPERTIES = [34, 33, 35, 36, 37, 38] as const;
const RUNE_WORTH = [22, 260, 3, 3, 12, 3] as const;
const STAGES = 30;
const RUNE_DUST = 610;
const firstRune = 50_000;
const runeId = (stage: number, slot: number) => firstRune + stage * 10 + slot;
const levelOfStage = (stage: number) => Math.min(TOP_LEVEL, 30 + stage * 5);

const runeRows = range(0, STAGES - 1).flatMap((stage) =>
  RUNE_SLOTS.map((name, slot) => ({ id: runeId(stage, slot), name, slot, stage })),
);

const runeWorth = (slot: number, stage: number) => Math.round(RUNE_WORTH[slot] * might(levelOfStage(stage)));

export const runes: Tables = {
  t_item: [
    ...thingTables([
      thing(RUNE_DUST, '符文碎屑', 3, '符文石打磨时掉下的碎屑，可以重新刻成符文。', {
        icon: 513,
        price: 3,
        ways: ['expTrial', 'shop'],
      }),
    ]).t_item!,
    ...runeRows.map(({ id, name, slot, stage }) => ({
      id,
      name: say(`${name}符文%s阶`),
      name_para: [stage + 1],
      iconId: 521 + slot,
      itemLvl: levelOfStage(stage),
      level: levelOfStage(stage),
      color: Math.min(5, 2 + Math.floor(stage / 7)),
      type: 2,
      bagTag: 3,
      count: 99,
      dropId: [[66, 0]],
    })),
  ],
  t_itemRealm: runeRows.map(({ id, slot, stage }) => ({
    id,
    propertys: [[RUNE_PROPERTIES[slot], runeWorth(slot, stage)]],
    compoundId: id,
  })),
  c_compound: runeRows.map(({ id, stage }) => ({ id, reqItems1: RUNE_DUST, reqCount1: 5 + stage * 3 })),
  c_realm: range(0, STAGES - 1).map((stage) => ({
    id: stage,
    name: say('%s阶符文'),
    name_para: [stage + 1],
    reqItems: RUNE_SLOTS.map((_, slot) => runeId(stage, slot)),
    propertys: RUNE_PROPERTIES.map((property, slot) => [
      property,
      2 * runeWorth(slot, stage) * Math.min(1, stage),
    ]),
  })),
};
