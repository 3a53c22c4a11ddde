/*
 * Builds the tables of the dark equipment of the abyss, and of the badge and codex that are fed
 * beside it. One list, rows, holds each combination of job, part and step, and the item,
 * equipment, sale, upgrade and loot tables are all derived from it, so their ids agree. The levels
 * of badge and codex, the resonances and the settings in c_game are made separately and refer to
 * the same ids and steps.
 */
import { equipTypeKey } from '../../src/defs/enums/equipment';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { might } from './curves';
import { gradeOf, saleOf } from './equip';
import { itemRow, thing } from './item';
import { range, type Tables } from './table';
import { through } from './ways';
import { say } from './words';

const STONE = 950;
const JOBS = [1, 2, 3, 4] as const;
const STEPS = 15;
const FIRST_PRICE = 20;
const DARK = 8;
const LIGHT = 'syue_13_000';

/**
 * The place in this list counts: it becomes the icon number in t_holyEquip, 1 for the sword and 6
 * for the belt. Worth is the share of the base value that fixed gives the part.
 */
const PARTS = [
  { type: 'sword', name: '深渊佩剑', property: 34, worth: 0.2 },
  { type: 'shield', name: '深渊之盾', property: 33, worth: 0.2 },
  { type: 'cape', name: '深渊披风', property: 33, worth: 0.16 },
  { type: 'tshirt', name: '深渊衬衣', property: 33, worth: 0.16 },
  { type: 'shoe', name: '深渊之靴', property: 34, worth: 0.12 },
  { type: 'belt', name: '深渊腰带', property: 34, worth: 0.12 },
] as const;

type Part = (typeof PARTS)[number];

/**
 * Steps of one part have adjoining ids, which nextId relies on when it adds 1. Parts lie 1000
 * apart and jobs 10,000, so a type key of 10 or more would run into the ids of the next job.
 */
const darkId = (job: number, part: Part, step: number) =>
  700_000 + job * 10_000 + (equipTypeKey[part.type] + 1) * 1000 + step;

/** All jobs wear the same cut; the pictures of the last job have it. */
const lookOf = (part: Part) => 140_000 + (equipTypeKey[part.type] + 1) * 1000 + 16;

const rows = JOBS.flatMap((job) =>
  PARTS.flatMap((part, n) =>
    range(1, STEPS).map((step) => ({
      id: darkId(job, part, step),
      job,
      part,
      n,
      step,
      level: 50 + step * 10,
    })),
  ),
);

/**
 * What it costs to leave a step for the next one: 18 at step 1, 26 at step 2.
 */
const priceOfStep = (step: number): number => 10 + step * 8;

/**
 * Property 33 starts from 1200 and the other from 100, so a shield gets 240 times the might of its
 * level and a sword 20 times. The job makes no difference.
 */
const fixed = ({ property, worth }: Part, level: number) => [
  [property, Math.round((property === 33 ? 1200 : 100) * might(level) * worth)],
];

/** The draw of the loot from an abyss, counted from 0: a spare piece, which is the better the deeper it lies. */
export const abyssDraw = (depth: number): number => 9001 + depth;
/**
 * Two depths share a step: depths 0 and 1 draw pieces of step 1, 2 and 3 of step 2, 4 and 5 of
 * step 3. Each draw holds all six parts for all four jobs at equal weight.
 */
const DEPTHS = 6;

const TOP_HOLY = 30;

/** Badge and codex: the first strengthens the attack, the second the defence. */
const holy = (lvl: number): NamedRow<'t_holyStrength'> => ({
  id: lvl,
  lvl,
  attackTemp: lvl * 300,
  attack: lvl * 50,
  defence: lvl * 50,
  critical: lvl * 40,
  hit: lvl * 40,
  maxHpTemp: lvl * 3600,
  maxHp: lvl * 50,
  magicDefence: lvl * 50,
  disCritical: lvl * 40,
  dodge: lvl * 40,
  badgeExp: 100 + lvl * 60,
  codeExp: 100 + lvl * 60,
  hzSmallIcon: 961,
  hzBigIcon: 9,
  fdSmallIcon: 962,
  fdBigIcon: 10,
  hzEffect: LIGHT,
  fdEffect: LIGHT,
});

const first = (job: number) => PARTS.map((part) => `${darkId(job, part, 1)}:${FIRST_PRICE}`).join(',');

/**
 * The small and the large food give the same experience for their price, 20 for 3 and 100 for 15.
 * The ids are repeated by hand in the two strings below, so change them together.
 */
const FOOD = [
  thing(963, '暗月碎片', 3, '徽章吃下它，会亮上一整夜。', { icon: 519, price: 3, ways: ['abyss', 'shop'] }),
  thing(964, '暗月精华', 5, '一整轮月亮熬成的一滴。', { icon: 961, price: 15, ways: ['abyss', 'trader'] }),
  thing(965, '法典残页', 3, '被深渊的风撕下来的一页。', { icon: 532, price: 3, ways: ['abyss', 'shop'] }),
  thing(966, '法典篇章', 5, '完整的一章，读完会做梦。', { icon: 962, price: 15, ways: ['abyss', 'trader'] }),
];
/** With the experience that one of them gives. */
const BADGE_FOOD = '963:20,964:100';
const CODEX_FOOD = '965:20,966:100';

/**
 * In t_holyEquip the last step has nextId 0, which ends the chain. The costValue adds up all that
 * was spent to reach a step: at step 3 it is 20 + 18 + 26 = 64.
 */
export const abyss: Tables = {
  t_item: [
    ...FOOD.map((food) => itemRow({ ...food, waitsFor: 'roleAbyss' })),
    ...rows.map(({ id, part, step, level }) => ({
      id,
      name: say(`${part.name}%s阶`),
      name_para: [step],
      iconId: lookOf(part),
      // The resonance counts item levels, one for each of its own.
      itemLvl: step,
      level,
      color: DARK,
      type: 1,
      bagTag: 1,
      count: 1,
      dropId: through(['abyss']),
      isRare: 1,
    })),
  ],
  t_itemEquip: rows.map(({ id, job, part, level }) => ({
    id,
    job,
    type: equipTypeKey[part.type],
    propertys: fixed(part, level),
    isSacred: 1,
    gradeBase: gradeOf(fixed(part, level)),
    isLocked: 1,
  })),
  t_sellItem: rows.map(({ id, level }) => saleOf(id, level)),
  t_holyEquip: rows.map(({ id, step, n }) => ({
    id,
    nextId: step < STEPS ? id + 1 : 0,
    num: priceOfStep(step),
    effect: LIGHT,
    isInit: step === 1 ? 1 : undefined,
    icon: n + 1,
    costValue: range(1, step - 1).reduce((sum, earlier) => sum + priceOfStep(earlier), FIRST_PRICE),
  })),
  t_copyLootChild: range(0, DEPTHS - 1).map((depth) => ({
    id: abyssDraw(depth),
    items: rows.filter(({ step }) => step === 1 + Math.floor(depth / 2)).map(({ id }) => [id, 1, 1]),
  })),
  t_holyStrength: range(0, TOP_HOLY).map(holy),
  t_holyResonance: range(1, STEPS).map((id) => ({
    id,
    name: say('深渊共鸣'),
    resonance2: [[34, 200 * id]],
    resonance4: [[33, 4000 * id]],
    resonance6: [
      [34, 300 * id],
      [58, 200 * id],
    ],
  })),
  c_game: { 134: [STONE, first(1), first(2), first(3), first(4), BADGE_FOOD, CODEX_FOOD] },
};
