import { equipTypeKey } from '../../src/defs/enums/equipment';
import { thing, thingTables } from './item';
import { join, type Tables } from './table';
import { through } from './ways';
import { say } from './words';

const KEY = 696;
const COLORS = [2, 3, 4, 5, 6, 8] as const;

const KINDS = [
  { name: '炎灵', property: 34, worth: 400 },
  { name: '霜灵', property: 33, worth: 4800 },
  { name: '岚灵', property: 39, worth: 60 },
  { name: '岩灵', property: 35, worth: 60 },
] as const;

const PARTS = [
  ['weapon', '器灵武器'],
  ['clothes', '器灵铠'],
  ['helmet', '器灵头盔'],
  ['necklace', '器灵项链'],
  ['ring', '器灵戒指'],
  ['bracelet', '器灵手环'],
] as const;

const spiritId = (kind: number, type: number, color: number) =>
  1_710_000 + (kind + 1) * 1000 + type * 10 + color;

/** Suits have fixed ids: the third digit from the right is a colour of its own count, the last the kind. */
const suitId = (kind: number, color: number) => 1_700_000 + (COLORS.indexOf(color as 2) + 2) * 100 + kind + 1;

const rows = KINDS.flatMap((kind, k) =>
  PARTS.flatMap(([key, name]) =>
    COLORS.map((color) => ({
      id: spiritId(k, equipTypeKey[key], color),
      name: `${kind.name}${name}`,
      kind,
      k,
      type: equipTypeKey[key],
      color,
    })),
  ),
);

const SIZES = [2, 4, 6];
const suits = KINDS.flatMap((kind, k) => COLORS.map((color) => ({ id: suitId(k, color), kind, k, color })));
const skillId = (k: number, color: number, size: number) =>
  18_000 + k * 100 + COLORS.indexOf(color as 2) * 10 + size;
const suitSkills = (k: number, color: number) => ({
  skill2: [skillId(k, color, 2), 1],
  skill4: [skillId(k, color, 4), 1],
  skill6: [skillId(k, color, 6), 1],
});

/** What the treasury shows in its window: the best of each part. */
const SHOWN = PARTS.map(([key], i) => spiritId(i % KINDS.length, equipTypeKey[key], 6));

export const spirits: Tables = {
  t_item: [
    ...thingTables([
      thing(KEY, '器灵之钥', 5, '钥匙自己会找锁。', { icon: 516, price: 80, ways: ['shop', 'spirits'] }),
    ]).t_item!,
    ...rows.map(({ id, name, type, color }) => ({
      id,
      name: say(name),
      note: say('武器睡着以后，灵还醒着。'),
      iconId: 100_000 + 10_000 + (type + 1) * 1000 + 19,
      itemLvl: 120,
      level: 120,
      color,
      type: 23,
      bagTag: 7,
      count: 1,
      dropId: through(['spirits']),
    })),
  ],
  t_itemEquipSpirit: rows.map(({ id, kind, k, type, color }) => ({
    id,
    spiritType: k + 1,
    type,
    propertys: [
      [kind.property, 10_000],
      [34, 5000],
    ],
    propertysValue: [
      [kind.property, kind.worth * color],
      [34, 100 * color],
    ],
    items: [[KEY, color > 4 ? 1 : 0]].filter(([, count]) => count > 0),
  })),
  t_itemEquipSpiritRes: [
    ...rows.map(({ id, k, color }) => Object.assign(suitSkills(k, color), { id, spiritType: k + 1, color })),
    ...suits.map(({ id, k, color }) => Object.assign(suitSkills(k, color), { id, spiritType: k + 1, color })),
  ],
  t_talismanSkill: suits.flatMap(({ kind, k, color }) =>
    SIZES.map((size) => ({
      id: skillId(k, color, size),
      name: say(`${kind.name}${size}件套`),
      desc: say(kind.property === 33 ? '生命提高%s点。' : '攻击提高%s点。'),
      desc_para: [kind.property === 33 ? 1500 * size * color : 120 * size * color],
      icon: 505,
      type: 1,
      effect: [kind.property === 33 ? [33, 1500 * size * color] : [34, 120 * size * color]],
    })),
  ),
  c_game: { 163: [KEY, 1, 10, 0, 0, join(SHOWN)] },
};
