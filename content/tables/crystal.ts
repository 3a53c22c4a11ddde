/*
 * Crosses each crystal kind with levels 1 to 15 once, then derives the item, break and compound
 * tables from those 60 rows, so one id means the same crystal in all three. The `c_game` entry
 * lists just the first level of each kind.
 */
import { range, type Tables } from './table';
import { say } from './words';

/**
 * Order matters: the place in this list gives `position`, 4 for the first kind and 7 for the last.
 * `as const` keeps each `property` literal, so that it can index the notes below.
 */
const CRYSTALS = [
  { first: 40_100, icon: 40_001, name: '地之结晶', shard: 3, property: 25 },
  { first: 40_200, icon: 40_002, name: '水之结晶', shard: 4, property: 30 },
  { first: 40_300, icon: 40_003, name: '风之结晶', shard: 5, property: 31 },
  { first: 40_400, icon: 40_004, name: '火之结晶', shard: 6, property: 58 },
] as const;

const CRYSTAL_NOTE = {
  25: '攻击时有%s%的几率麻痹敌人，\n怪物多半能抵抗。',
  30: '倒下时有%s%的几率重新站起来。',
  31: '获得相当于生命%s%的护盾。',
  58: '暴击伤害提高%s%。',
};

const TOP_CRYSTAL = 15;
/** The level at which the shop opens, which sells shards. */
const FIRST_SHARDS = 12;
/**
 * Turns `worth` into the percentage that the note shows: level 1 has 320, shown as 3.2, and level
 * 15 has 2000, shown as 20.
 */
const RATE = 100;

/**
 * Ids are `first` plus the level, 40_101 to 40_115 for the first kind; the kinds lie 100 apart, so
 * more than 100 levels would run into the next one.
 */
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
      [34, level * 400],
      [33, level * 4800],
      ...(kind.property === 25 ? [[28, 60 + level * 4]] : []),
      ...(kind.property === 30 ? [[29, 1]] : []),
    ],
    combat: level * 2500,
    desc: say(CRYSTAL_NOTE[kind.property]),
    desc_para: [worth / RATE],
  })),
  c_compound: crystalRows.map(({ id, kind, level }) => ({
    id,
    // Red dots do not look at levels, so whoever has enough shards must have passed this one.
    needLvl: FIRST_SHARDS,
    reqItems1: kind.shard,
    reqCount1: 10 + level * 15,
  })),
  c_game: { 47: CRYSTALS.map(({ first }) => first + 1) },
};
