import { calBaseCombat } from '../src/defs/formulas';
import { heroEquipIndexKey } from '../src/defs/enums/equipment';
import { heroPropKey as prop } from '../src/defs/enums/heroes';
import type { Pairs } from '../src/defs/tables/cells';
import { id_c_game } from '../src/defs/tables/rowIds';
import { generalPlace } from '../src/defs/util/equipSlots';
import { parameters, rowOf } from './data';

/** One general slot of a hero: the levels belong to the slot, the piece can be changed. */
export interface Slot {
  /** Equipment template; without a piece the levels rest. */
  piece?: number;
  /** What this very piece has beyond its template. */
  extra?: Pairs;
  strength?: number;
  refine?: number;
  star?: number;
  starBreak?: number;
  /** Row of the slot's gem. */
  gem?: number;
  enchant?: number;
}

export interface Hero {
  template: number;
  /** The player's level. */
  level: number;
  slots: Readonly<Record<number, Slot>>;
  /** Whatever else adds properties: runes, fairies, titles. */
  more?: Pairs;
}

/** A hero's properties by number; place 0 stays empty. */
export type Properties = number[];

const PROPERTIES = 61;
const RATE = 10_000;

/** The eight base properties in the order of the level table, each with its flat counterpart. */
const BASE = [
  ['maxHp', prop.maxHp],
  ['attack', prop.attack],
  ['defence', prop.defence],
  ['magicDefence', prop.magicDefence],
  ['hit', prop.hit],
  ['dodge', prop.dodge],
  ['critical', prop.critical],
  ['disCritical', prop.disCritical],
] as const;

const GEM_SOCKETS = [1, 2, 3, 4] as const;

/** Slots whose enchantments help to attack; the others protect. */
const WEAPONS: ReadonlySet<number> = new Set([
  heroEquipIndexKey.weapon,
  heroEquipIndexKey.bracelet1,
  heroEquipIndexKey.bracelet2,
  heroEquipIndexKey.necklace,
]);

/** What a slot adds: the piece with its stars, strengthening, broken stars, the gem and the enchantment. */
export function slotProperties(slot: number, at: Slot): Pairs {
  const template = at.piece === undefined ? undefined : rowOf('t_itemEquip', at.piece);
  if (!template) return [];
  const starBonus = 1 + (rowOf('c_lvl', at.star ?? 0)?.upStarPropAdd ?? 0) / RATE;
  const own = [...(template.propertys ?? []), ...(template.fixProp ?? []), ...(at.extra ?? [])];
  const refined = 1 + (rowOf('t_strengthRefine', at.refine ?? 0)?.strAddition ?? 0) / RATE;
  const strength = Math.trunc((template.propValue ?? 0) * (at.strength ?? 0) * refined);
  const broken = rowOf('c_lvl', at.starBreak ?? 0)?.propertys?.[generalPlace(slot)];
  const enchanted = rowOf('t_itemEquipEnchant', at.enchant ?? 0);
  const gem = at.gem ? rowOf('c_gem', at.gem) : undefined;
  return [
    ...own.map(([id, value]) => [id, Math.floor(value * starBonus)]),
    [template.slotStrengthProperty ?? 0, strength],
    ...(broken ? [broken] : []),
    ...(gem ? GEM_SOCKETS.map((n) => [gem[`effectType${n}`] ?? 0, gem[`effectPro${n}`] ?? 0]) : []),
    ...((WEAPONS.has(slot) ? enchanted?.weapon : enchanted?.clothes) ?? []),
  ];
}

/** Everything that a hero can do, from its level, its job and what it wears. */
export function propertiesOf(hero: Hero): Properties {
  const properties: Properties = Array<number>(PROPERTIES + 1).fill(0);
  const level = rowOf('c_lvl', hero.level)!;
  const template = rowOf('t_hero', hero.template)!;
  const leaning = (template.addons ?? []) as readonly number[];
  BASE.forEach(([column, id], i) => {
    properties[id] = Math.round(((level[column] ?? 0) * (leaning[i] ?? RATE)) / RATE);
  });
  properties[prop.moveSpeed] = template.moveSpeed ?? 0;
  properties[prop.attackInterval] = template.attackInterval ?? 0;
  const worn = Object.entries(hero.slots).flatMap(([slot, at]) => slotProperties(Number(slot), at));
  for (const [id, value] of [...worn, ...(hero.more ?? [])]) if (id > 0) properties[id] += value;
  return properties;
}

/** A property as it counts in a fight: base with its rate, then the flat part. */
export function fightValue(p: Properties, base: number, flat: number, rate2 = 0): number {
  const second = p[rate2] / RATE;
  return Math.floor(p[base] * (1 + p[base + 1] / RATE + second) + p[flat] * (1 + second));
}

const FIGHT = BASE.map(([column, id]) => [id, prop[`${column}Temp`], prop[`${column}Scale2`]] as const);

const ATTACK_INTERVAL = 500;

/** The figure of strength that players compare. */
export function combatOf(properties: Properties): number {
  const [maxHp, attack, defence, magicDefence, hit, dodge, critical, disCritical] = FIGHT.map((of) =>
    fightValue(properties, ...of),
  );
  const weights = parameters[id_c_game.combatMult]!;
  const weight = (place: number) => (weights[place] ?? 0) / RATE;
  return calBaseCombat(
    maxHp,
    weight(0),
    attack,
    weight(1),
    defence,
    weight(2),
    magicDefence,
    weight(3),
    critical,
    weight(6),
    disCritical,
    weight(7),
    dodge,
    weight(5),
    hit,
    weight(4),
    ATTACK_INTERVAL,
    weights[8]!,
  );
}

/** The combat power of some properties without a hero who has them. */
export function combatOfAlone(pairs: Pairs): number {
  const properties: Properties = Array<number>(PROPERTIES + 1).fill(0);
  for (const [id, value] of pairs) properties[id] += value;
  return combatOf(properties);
}
