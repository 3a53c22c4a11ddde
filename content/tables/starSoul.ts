/*
 * Builds the items and level rows of the souls, along with the dust that composing them uses up.
 * Kinds and levels are first crossed into one flat list, and both tables are mapped from it, so an
 * item and its level row share an id. Levels of a kind have consecutive ids, which lets a row name
 * its neighbours by adding or taking one.
 */
import { heroPropKey as prop } from '../../src/defs/enums/heroes';
import { itemRow, thing } from './item';
import { range, type Tables } from './table';

export const SOUL_DUST = 640;

/** In the order of `starSoulTypeKey`, each with the properties of its first level. */
const SOULS = [
  ['修罗', 574, [prop.attackTemp, 60], [prop.hitTemp, 12]],
  ['泰坦', 571, [prop.maxHpTemp, 800], [prop.dodgeTemp, 2]],
  ['寂灭', 573, [prop.attackTemp, 90], [prop.maxHpTemp, 900], [prop.criticalTemp, 10]],
  ['圣壁', 572, [prop.defenceTemp, 8], [prop.magicDefenceTemp, 8], [prop.disCriticalTemp, 10]],
] as const;

/** By level; red and the colour above it shine in the tray. */
const COLOURS = [3, 3, 4, 4, 5, 5, 6, 6, 8, 8];

/**
 * Types count from 1: type 2 at level 7 is 60207. A level above 99 would run into the next type.
 */
export const soulId = (type: number, level: number): number => 60_000 + type * 100 + level;

/** The lowest souls cannot be composed. */
export const FIRST_SOULS = SOULS.map((_, kind) => soulId(kind + 1, 1));

/**
 * The length of COLOURS sets how many levels there are.
 */
const souls = SOULS.flatMap(([name, icon, ...properties], kind) =>
  range(1, COLOURS.length).map((lvl) => ({
    id: soulId(kind + 1, lvl),
    type: kind + 1,
    lvl,
    name,
    icon,
    properties,
  })),
);

/**
 * Level 4 needs one soul of level 3 and 5 * 4 * 3 = 60 dust. A property worth 60 at first is then
 * 60 * 4 * 1.5 = 360.
 */
export const starSouls: Tables = {
  t_item: [
    itemRow(
      thing(SOUL_DUST, '星魂之尘', 4, '睡着的星星抖落的粉末，用来合成星魂。', {
        waitsFor: 'heartStunt1',
        price: 12,
        ways: ['shop', 'trader'],
      }),
    ),
    ...souls.map(({ id, lvl, name, icon }) => ({
      ...itemRow(
        thing(id, `${name}星魂%s级`, COLOURS[lvl - 1], '放进星盘，它会自己找到位置。', {
          icon,
          type: 'starsoul',
          stack: 99,
          waitsFor: lvl === 1 ? 'heartStunt1' : undefined,
          ways: lvl === 1 ? ['shop'] : ['starSigns'],
        }),
      ),
      name_para: [lvl],
    })),
  ],
  c_starSoul: souls.map(({ id, type, lvl, properties }) => ({
    id,
    nextId: lvl < COLOURS.length ? id + 1 : undefined,
    type,
    lvl,
    needItems:
      lvl > 1
        ? [
            [id - 1, 1],
            [SOUL_DUST, 5 * lvl * (lvl - 1)],
          ]
        : undefined,
    propertys: properties.map(([property, worth]) => [
      property,
      Math.round(worth * lvl * (1 + (lvl - 1) / 6)),
    ]),
  })),
};
