import { Scale_Num } from '../src/defs/consts/scale';
import { calEquipSubjoin } from '../src/defs/formulas';
import type { Pairs } from '../src/defs/tables/cells';
import { spiritValues } from '../src/rules/spirits';
import { rowOf } from './data';
import { gradeOf } from './tables/equip';

const RATE = 10_000;

/** A random number from 0 to below 1. */
export type Chance = () => number;

const hits = (chance: Chance, rate: number) => chance() * RATE < rate;
const between = (chance: Chance, least: number, most: number) =>
  least + Math.floor(chance() * (most - least + 1));

function pick(chance: Chance, from: Pairs): readonly number[] {
  let left = chance() * from.reduce((sum, [, , weight = 1]) => sum + weight, 0);
  return from.find(([, , weight = 1]) => (left -= weight) < 0) ?? from[0];
}

export interface Spoils {
  gold: number;
  /** Items and pieces with their counts. */
  items: [item: number, count: number][];
}

/** Pieces that nobody in the team could wear are no fun. */
function wearable(draws: Pairs, jobs: readonly number[]): Pairs {
  const fitting = draws.filter(([id]) => jobs.includes(rowOf('t_itemEquip', id)?.job ?? 0));
  return fitting.length > 0 ? fitting : draws;
}

function draw(chance: Chance, child: number, jobs: readonly number[]): [item: number, count: number] {
  const [item, count] = pick(chance, wearable(rowOf('t_copyLootChild', child)!.items!, jobs));
  return [item, count];
}

/** What a chest brings a team of these jobs this time, beyond what it always holds. */
export function rollFind(chestId: number, jobs: readonly number[], chance: Chance): [number, number][] {
  const draws = rowOf('t_itemLogic', chestId)?.create2;
  return draws ? [draw(chance, pick(chance, draws)[0], jobs)] : [];
}

/** What a row of the loot table brings this time to a team of these jobs. */
export function rollLoot(lootId: number, jobs: readonly number[], chance: Chance): Spoils {
  const row = rowOf('t_copyLoot', lootId);
  if (!row) return { gold: 0, items: [] };
  const extra = (row.exItems ?? []).filter(([, , rate = RATE]) => hits(chance, rate));
  const drawn = (row.lootChildIds ?? [])
    .filter(([, rate]) => hits(chance, rate))
    .map(([child]) => draw(chance, child, jobs));
  return {
    gold: between(chance, row.moneyMin ?? 0, row.moneyMax ?? 0),
    items: [...extra, ...drawn].map(([item, count]) => [item, count]),
  };
}

/** What a new piece has beyond its template: the better its quality, the more and the higher. */
export function rollExtra(template: number, chance: Chance): [property: number, value: number][] {
  const spirit = rowOf('t_itemEquipSpirit', template);
  if (spirit) return rollFactors(spirit.propertys ?? [], chance);
  const row = rowOf('t_itemEquip', template);
  const open = [...(row?.propertys ?? [])];
  return Array.from({ length: Math.min(row?.randomPro ?? 0, open.length) }, () => {
    const [[id, value]] = open.splice(Math.floor(chance() * open.length), 1);
    return [id, Math.max(1, calEquipSubjoin(value, row!.randomRate ?? 0))];
  });
}

const FACTOR = { least: 0.85, spread: 0.35 };

/** A spirit's properties come in runs whose weights add up to certainty: one of each run, with a factor. */
function rollFactors(weights: Pairs, chance: Chance): [property: number, factor: number][] {
  const rolled: [number, number][] = [];
  let sum = 0;
  let lot = 0;
  for (const [property, weight] of weights) {
    if (sum === 0) lot = chance() * Scale_Num;
    if (lot >= sum && lot < sum + weight) {
      rolled.push([property, Math.round((FACTOR.least + chance() * FACTOR.spread) * 100) / 100]);
    }
    sum = (sum + weight) % Scale_Num;
  }
  return rolled;
}

/** The score that tells which of two pieces is better. */
export const scoreOf = (template: number, extra: Pairs = []): number =>
  (rowOf('t_itemEquip', template)?.gradeBase ?? 0) +
  gradeOf(rowOf('t_itemEquipSpirit', template) ? spiritProperties(template, extra) : extra);

export const spiritProperties = (template: number, factors: Pairs): Pairs =>
  spiritValues(rowOf('t_itemEquipSpirit', template)?.propertysValue, factors).map(({ id, value }) => [
    id,
    value,
  ]);

const STRENGTH_STONE = 18;

/** What smelting a piece gives. */
export function smeltOf(template: number): [item: number, count: number][] {
  const { color = 1, level = 1 } = rowOf('t_item', template) ?? {};
  return [[STRENGTH_STONE, Math.ceil(color * (1 + level / 20))]];
}
