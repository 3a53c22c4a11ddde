/*
 * Turns a short list of signs into rows for five tables: a buff, two skills, the sign itself, its
 * levels, and one game parameter. A sign's place in the list ties its rows together, since buff
 * and skill ids are both counted from it. Level rows hang on the sign's own id instead, with the
 * number of lit stars added.
 */
import { heroPropKey as prop } from '../../src/defs/enums/heroes';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { lentSkill } from './lentSkills';
import { range, round, type Tables } from './table';
import { say } from './words';

const POINTS = 10;
const LAYERS = 10;
/** From this layer on a sign lends its greater skill. */
const GREATER_FROM = 6;
/**
 * Skills and buffs both start at 2601 without clashing, because they are rows of different tables.
 */
const FIRST_SKILL = 2601;
const FIRST_BUFF = 2601;

/** What the first star of each property is worth. */
const WORTH: Readonly<Record<number, number>> = {
  [prop.maxHpTemp]: 600,
  [prop.attackTemp]: 50,
  [prop.defenceTemp]: 3,
  [prop.magicDefenceTemp]: 3,
  [prop.hitTemp]: 12,
  [prop.dodgeTemp]: 2,
  [prop.criticalTemp]: 3,
  [prop.disCriticalTemp]: 8,
};

/**
 * `stars` are the properties of a layer's stars, over and over; `worth` is the buff's at the first layer and its rise.
 */
const SIGNS = [
  {
    id: 1000,
    name: '金牛座',
    story: '慢吞吞，但谁也推不动它。',
    summary: '受伤时减伤',
    skill: { when: 'hurt', does: '所受伤害减少%s%' },
    buff: { property: prop.damageDecrease, worth: [1000, 200], effect: 242 },
    stars: [prop.maxHpTemp, prop.defenceTemp, prop.attackTemp, prop.magicDefenceTemp, prop.disCriticalTemp],
  },
  {
    id: 2000,
    name: '狮子座',
    story: '打个哈欠，夜空都会抖。',
    summary: '提高攻击',
    skill: { when: 'attack', does: '攻击提高%s%' },
    buff: { property: prop.attackScale2, worth: [1000, 300], effect: 243 },
    stars: [prop.attackTemp, prop.maxHpTemp, prop.hitTemp, prop.attackTemp, prop.defenceTemp],
  },
  {
    id: 3000,
    name: '室女座',
    story: '一粒灰尘也逃不过她。',
    summary: '提高暴击',
    skill: { when: 'attack', does: '暴击提高%s%' },
    buff: { property: prop.criticalScale2, worth: [3000, 600], effect: 243 },
    stars: [prop.criticalTemp, prop.attackTemp, prop.dodgeTemp, prop.maxHpTemp, prop.magicDefenceTemp],
  },
] as const;

/**
 * `sign` is the place in SIGNS, not its id, and `grade` is 0 or 1. The third sign's greater skill
 * is 2601 + 2 * 2 + 1 = 2606. A sign put in before others shifts their ids.
 */
const skillId = (sign: number, grade: number): number => FIRST_SKILL + sign * 2 + grade;

/**
 * `lit` runs from 0 to 100, and 0 is the row before any star, so it adds no property. With 37 lit,
 * the first sign gets 9000 - 2100 - 600 = 6300 for `succeedPro`, and its second property, 3 * (1 +
 * 37 / 8), rounded to 17.
 */
function level({ id, stars }: (typeof SIGNS)[number], lit: number): NamedRow<'c_heartStuntLvl'> {
  const property = stars.at((lit - 1) % stars.length)!;
  return {
    lvl: id + lit,
    succeedPro: 9000 - (lit % POINTS) * 300 - Math.floor(lit / POINTS) * 200,
    cosGenqi: 20 + lit * 12,
    cosGold: round(3000 * 1.06 ** lit),
    addProperty: lit > 0 ? [property, Math.round(WORTH[property] * (1 + lit / 8))] : undefined,
  };
}

/**
 * Each sign has 101 level rows, which stay below the next sign's ids because those lie 1000 apart.
 */
export const starSigns: Tables = {
  t_buff: SIGNS.map(({ name, summary, buff: { property, worth, effect } }, i) => ({
    id: FIRST_BUFF + i,
    name: say(`${name}的加护`),
    note: say(summary),
    liftTime: 600,
    propertyID: property,
    baseValue1: worth[0],
    linerScale: worth[1],
    overlap: 0,
    effectRes: effect,
  })),
  t_skill: SIGNS.flatMap(({ name, skill }, i) =>
    ['之光', '之辉'].map((word, grade) =>
      lentSkill(skillId(i, grade), {
        ...skill,
        name: name + word,
        icon: 43,
        chance: 10 + grade * 10,
        buff: FIRST_BUFF + i,
        cooldown: '%s',
      }),
    ),
  ),
  c_heartStunt: SIGNS.map(({ id, name, story, summary }, i) => ({
    id,
    name: say(name),
    skillId: skillId(i, 0),
    skillId2: skillId(i, 1),
    series: POINTS,
    layer: LAYERS,
    desc: say(story),
    skillDesc: say(summary),
  })),
  c_heartStuntLvl: SIGNS.flatMap((sign) => range(0, POINTS * LAYERS).map((lit) => level(sign, lit))),
  c_game: { 92: [0, GREATER_FROM] },
};
