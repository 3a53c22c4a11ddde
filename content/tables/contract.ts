/*
 * Lays out the two contracts as items, one for each kind, star and level, so growing means
 * changing one item for another. `rows` lists all these combinations once, and three tables are
 * mapped from it under the same ids. The steps to the next level or star are plain sums on the id,
 * so they hold only while `contractId` keeps its layout.
 */
import { heroPropKey as prop } from '../../src/defs/enums/heroes';
import type { Pairs } from '../../src/defs/tables/cells';
import { join, range, type Tables } from './table';
import { through } from './ways';
import { say } from './words';

const FEATHER = 52;
const LEVELS = 10;
/**
 * The highest star, counted from 0. `STAR_BONUSES` needs one entry for each star from 1 up to
 * this.
 */
const STARS = 4;

/**
 * `type` doubles as the index here and in `STAR_BONUSES`, so the order must not change. `worth`
 * counts once for every level and every star.
 */
const KINDS = [
  {
    type: 0,
    first: 1_100_001,
    name: '天使契约',
    note: '光会替你记得回家的路。',
    icon: 581,
    property: 33,
    worth: 2600,
  },
  {
    type: 1,
    first: 1_200_001,
    name: '恶魔契约',
    note: '上面的小字请仔细读一遍。',
    icon: 582,
    property: 34,
    worth: 220,
  },
] as const;

/** Each star lifts the limit of the level. */
const topLevel = (star: number): number => (star + 1) * LEVELS;
/**
 * Must not fall below the 50 levels of the last star, or ids of two stars would meet.
 */
const IDS_A_STAR = 100;

/**
 * Levels start at 1: type 1, star 2, level 7 is 1200001 + 200 + 6 = 1200207. Nothing checks the
 * limit, so a level above `topLevel` gives an id without a row.
 */
export const contractId = (type: number, star: number, lv: number): number =>
  KINDS[type].first + star * IDS_A_STAR + lv - 1;

/**
 * A higher star has all levels of the lower one as well, so raising a star at any level finds its
 * row.
 */
const rows = KINDS.flatMap((kind) =>
  range(0, STARS).flatMap((star) =>
    range(1, topLevel(star)).map((lv) => ({ id: contractId(kind.type, star, lv), kind, star, lv })),
  ),
);

/** What each star adds, in percent; angels first. */
const STAR_BONUSES = [
  [
    ['生命提高', prop.maxHpScale2, 3],
    ['物防提高', prop.defenceScale2, 6],
    ['法防提高', prop.magicDefenceScale2, 6],
    ['生命提高', prop.maxHpScale2, 9],
  ],
  [
    ['攻击提高', prop.attackScale2, 3],
    ['命中提高', prop.hitScale2, 6],
    ['暴击提高', prop.criticalScale2, 6],
    ['攻击提高', prop.attackScale2, 9],
  ],
] as const;

/** What all stars of a contract add together. */
export const starProperties = (type: number, star: number): Pairs =>
  STAR_BONUSES[type].slice(0, star).map(([, property, percent]) => [property, percent * 100]);

const bonus = (type: 0 | 1) => join(STAR_BONUSES[type].map(([text, , percent]) => `${say(text)}:${percent}`));

export const contracts: Tables = {
  t_item: rows.map(({ id, kind, star, lv }) => ({
    id,
    name: say(`${kind.name}%s级`),
    name_para: [lv],
    note: say(kind.note),
    iconId: kind.icon,
    itemLvl: lv,
    // Whoever can buy one may sign it.
    level: 1,
    // Their page writes the names of all of them in this colour.
    color: 6,
    type: 24,
    bagTag: 2,
    count: 1,
    dropId: star === 0 && lv === 1 ? through(['shop', 'trader', 'worldBoss']) : undefined,
  })),
  t_itemAngelDemon: rows.map(({ id, kind, star, lv }) => ({
    id,
    type: kind.type,
    star,
    lv,
    propertys: [
      [kind.property, kind.worth * (lv + star)],
      [kind.type ? 39 : 35, 4 * (lv + star)],
    ],
  })),
  t_angelDemonEquip: rows.map(({ id, star, lv }) => ({
    id,
    nextId: lv < topLevel(star) ? id + 1 : 0,
    needItems: [[FEATHER, 3 + lv]],
    nextStarId: star < STARS ? id + IDS_A_STAR : 0,
    starNeedItems: [[FEATHER, 50 * (star + 1)]],
  })),
  c_game: { 167: [bonus(0), bonus(1)] },
};
