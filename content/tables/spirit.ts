import { gearPicture, SPIRIT_LOOK } from '../../art/interface/iconPictures';
import { equipTypeKey } from '../../src/defs/enums/equipment';
import { thing, thingTables } from './item';
import { join, type Tables } from './table';
import { through } from './ways';
import { say } from './words';

const CORE = 696;
const CORES_A_DRAW = 10;
const COLORS = [2, 3, 4, 5, 6, 8] as const;
const CERTAIN = 10_000;

/** A piece has the property of its kind, and one of two others. */
const KINDS = [
  { name: '路法西', property: 34, others: [37, 33] },
  { name: '迦楼罗', property: 33, others: [38, 34] },
  { name: '凯撒', property: 34, others: [39, 35] },
  { name: '摩羯', property: 33, others: [36, 40] },
] as const;

/** For each grade of colour. */
const WORTH = { 33: 2400, 34: 200, 35: 6, 36: 6, 37: 40, 38: 6, 39: 10, 40: 30 };

/** By the place of the colour: the weight of all its pieces in a draw, and the cores that one gives back. */
const WEIGHTS = [3600, 2200, 1000, 350, 80, 20];
const CORES = [1, 2, 4, 10, 30, 80];

/** Each kind is shaped like the gear of a job, and has a weapon of its own. */
const PARTS = [
  ['weapon', '之刃', '之杖', '之弓', '之戟'],
  ['clothes', '之衣'],
  ['helmet', '之盔'],
  ['necklace', '之坠'],
  ['ring', '之戒'],
  ['bracelet', '护腕'],
] as const;

export const spiritId = (kind: number, type: number, color: number) =>
  1_710_000 + (kind + 1) * 1000 + type * 10 + color;

/** Suits have fixed ids: the third digit from the right is a colour of its own count, the last the kind. */
export const suitId = (kind: number, color: number) =>
  1_700_000 + (COLORS.indexOf(color as 2) + 2) * 100 + kind + 1;

const rows = KINDS.flatMap((kind, k) =>
  PARTS.flatMap(([key, ...names]) =>
    COLORS.map((color) => ({
      id: spiritId(k, equipTypeKey[key], color),
      name: kind.name + (names[k] ?? names[0]),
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

/** The treasury also holds what raises ordinary equipment. */
const MATERIALS = [
  [18, 30, 1000],
  [19, 10, 800],
  [100_222, 10, 750],
  [100_240, 1, 200],
] as const;

/** What a draw can bring. */
export const TREASURY: readonly (readonly [item: number, count: number, weight: number])[] = [
  ...rows.map(
    ({ id, color }) => [id, 1, WEIGHTS[COLORS.indexOf(color)] / (KINDS.length * PARTS.length)] as const,
  ),
  ...MATERIALS,
];

/** What the treasury shows in its window: the best of each kind, then the materials. */
const SHOWN = [
  ...KINDS.map((_, k) => spiritId(k, equipTypeKey[PARTS[k][0]], 8)),
  ...KINDS.map((_, k) => spiritId(k, equipTypeKey[PARTS[(k + 4) % PARTS.length][0]], 6)),
  ...MATERIALS.map(([id]) => id),
];

export const spirits: Tables = {
  t_item: [
    ...thingTables([
      thing(CORE, '器灵核心', 5, '器灵宝库的门，只为它打开。', {
        waitsFor: 'spiritOpen',
        icon: 527,
        price: 8,
        ways: ['shop', 'trader'],
      }),
    ]).t_item!,
    ...rows.map(({ id, name, k, type, color }) => ({
      id,
      name: say(name),
      note: say('装备睡着以后，灵还醒着。'),
      iconId: gearPicture(k + 1, type, SPIRIT_LOOK),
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
    propertys: [[kind.property, CERTAIN], ...kind.others.map((other) => [other, CERTAIN / 2])],
    propertysValue: [kind.property, ...kind.others].map((property, i) => [
      property,
      (WORTH[property] * color) / (i === 0 ? 1 : 2),
    ]),
    items: [[CORE, CORES[COLORS.indexOf(color)]]],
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
  c_game: { 163: [CORE, CORES_A_DRAW, 10 * CORES_A_DRAW, 0, 0, join(SHOWN)] },
};
