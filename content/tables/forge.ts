/*
 * Builds the tables for three ways to improve equipment: gems, refining and enchanting, along with
 * the materials they use up. Each table runs from level 0, the untouched state that adds nothing,
 * to its top level. The level limits and material thresholds are shared constants, so the costs,
 * the rows and the time when a material first appears move together.
 */
import type { Pairs } from '../../src/defs/tables/cells';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { levelForGem } from '../../src/rules/gems';
import { goldOfMinute, worthOfLevel, TOP_LEVEL } from './curves';
import { thing, thingTables } from './item';
import { range, round, type Tables } from './table';
import { say } from './words';

/** Gems by picture; each slot's line begins with one of them. */
const GEMS = ['红莲石', '海蓝石', '翠叶石', '紫晶石', '琥珀石', '余烬石'];
/**
 * Feeds gems up to level 29; from `HIGH_GEM` on the finer dust takes over.
 */
const DUST = 600;
const RICH_DUST = 601;
const ESSENCE = 100_240;
/**
 * Counted beside the empty level 0, so each line has 61 rows.
 */
const GEM_LEVELS = 60;
/** From this level on gems take the finer dust. */
const HIGH_GEM = 30;
/** Each with the player level from which gems may grow so far. */
const GEM_LIMITS = ['10,50', '20,80', '30,110', '40,140', '50,170'];
/**
 * Each entry of `GEM_LINES` must hold exactly this many sockets, since `gem` writes out four sets
 * of columns.
 */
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
      worth: Math.round(1.6 * value * lit * (1 + lit / 2)),
      picture,
      name: say(`%s级${GEMS[picture - 1]}`),
      lit,
    };
  });
  // The `gemId` columns count from 0 while the others count from 1, so `gemId0` belongs with
  // `items1`.
  const [a, b, c, d] = sockets;
  // The count starts afresh with the finer dust: level 29 takes 91 of the plain one, level 30 only
  // 5 of the other.
  const isHigh = level >= HIGH_GEM;
  return {
    id: firstGem(line) + level,
    itemID: isHigh ? RICH_DUST : DUST,
    index: line,
    count: isHigh ? 5 + (level - HIGH_GEM) * 2 : 4 + level * 3,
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

/**
 * Success stops falling before this: from step 35 on the floor of 2500 holds.
 */
const TOP_REFINE = 40;

/** Refining asks for strengthening first: four levels of it for each step. */
const refine = (lvl: number): NamedRow<'t_strengthRefine'> => ({
  lvl,
  needStrLvl: 20 + lvl * 4,
  consumeStr: 30 + lvl * 20,
  consumeGold: round(0.6 * worthOfLevel(20 + lvl * 4) * goldOfMinute(20 + lvl * 4)),
  strAddition: lvl * 600,
  succeedPro: Math.max(2500, 10_000 - lvl * 220),
  demotePro: lvl < 10 ? 0 : 1500,
  critPro: 500,
});

/**
 * The success rate comes down to its floor of 2000 exactly here, at 10000 - 20 * 400.
 */
const TOP_ENCHANT = 20;
/** The level of a piece that can be enchanted beyond this. */
const levelToEnchant = (lvl: number): number => Math.min(TOP_LEVEL, 90 + lvl * 5);

/** Up to this level failures cost none. */
const SAFE_ENCHANT = 5;

/**
 * Up to `SAFE_ENCHANT` a failure leaves the level as it is and `avertDrop` is 0. Beyond it a
 * failure costs one level: row 6 falls to 5 and has an `avertDrop` of 3.
 */
const enchant = (lvl: number): NamedRow<'t_itemEquipEnchant'> => {
  // Grows a little faster than the level: a value of 120 gives 120 * 10 * 9 = 10800 at level 10.
  const worth = (value: number) => Math.round(value * lvl * (8 + lvl / 10));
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
  // Sets both the limit for the piece and the price in gold, so the price follows what a player of
  // that level earns.
  const level = levelToEnchant(lvl);
  return {
    lvl,
    weapon,
    clothes,
    needGold: round(0.3 * worthOfLevel(level) * goldOfMinute(level)),
    needItem: 5 + lvl * 3,
    successRate: Math.max(2000, 10_000 - lvl * 400),
    failLvl: lvl <= SAFE_ENCHANT ? lvl : lvl - 1,
    avertDrop: lvl <= SAFE_ENCHANT ? 0 : lvl - 3,
    equipLvlLimit: level,
    safeLvl: SAFE_ENCHANT,
  };
};

/**
 * The waits are computed from the same limits as the tables. The essence waits for the first
 * enchantment at which a failure costs a level.
 */
const materials = [
  thing(DUST, '宝石粉末', 3, '亮晶晶的粉末，可以让宝石慢慢长大。', {
    icon: 511,
    price: 3,
    ways: ['materials', 'field', 'shop'],
  }),
  thing(RICH_DUST, '纯净宝石粉', 5, '没有一粒杂质，连灰尘都羡慕。', {
    waitsFor: levelForGem(GEM_LIMITS, HIGH_GEM),
    icon: 512,
    price: 15,
    ways: ['field', 'trader'],
  }),
  thing(ESSENCE, '魔力精华', 5, '附魔时保护等级不掉落。', {
    waitsFor: levelToEnchant(SAFE_ENCHANT + 1),
    price: 30,
    ways: ['shop', 'devils'],
  }),
];

/**
 * The spread comes first, so a table named again below it would replace the one from
 * `thingTables`, not add to it.
 */
export const forge: Tables = {
  ...thingTables(materials),
  c_gem: GEM_LINES.flatMap((_, line) => range(0, GEM_LEVELS).map((level) => gem(line, level))),
  t_strengthRefine: range(0, TOP_REFINE).map(refine),
  t_itemEquipEnchant: range(0, TOP_ENCHANT).map(enchant),
  c_game: {
    22: GEM_LINES.map((_, line) => firstGem(line)),
    66: GEM_LIMITS,
  },
};
