import { heroPropKey as prop, talismanSkillTypeKey } from '../defs/enums/heroes';
import { getItemById, type Row } from '../defs/tables/access';
import type { Pairs } from '../defs/tables/cells';
import {
  cfg_c_game,
  cfg_t_talisman,
  cfg_t_talismanLvl,
  cfg_t_talismanRes,
  cfg_t_talismanSkill,
  cfg_t_talismanStar,
  t_talisman_atEnd,
  t_talismanLvl_propertys,
  t_talismanLvl_starLimit,
  t_talismanRes_extraPro,
  t_talismanRes_resonance,
  t_talismanRes_type,
  t_talismanSkill_effect,
  t_talismanSkill_type,
  t_talismanStar_aptitude,
} from '../defs/tables/columns';
import { id_c_game } from '../defs/tables/rowIds';

/** One pet of a hero. The aptitude is in thousandths; skills stand under the star that activated them. */
export type PetEntry = [
  level: number,
  aptitude: number,
  star: number,
  capStep: number,
  skills?: Record<number, number>,
];
export type PetMap = Readonly<Record<string, Readonly<PetEntry>>>;
/** By resonance group: a flag for each of its members. */
export type ResonanceFlags = Readonly<Record<string, readonly number[]>>;

type Properties = Record<number, number>;

const PER_MILLE = 1000;
/** Only groups of this kind add properties. */
const ADDING_GROUP = 1;

/** The properties that count for the combat power. */
export const FLAT_PROPERTIES = [
  prop.maxHpTemp,
  prop.attackTemp,
  prop.defenceTemp,
  prop.magicDefenceTemp,
  prop.hitTemp,
  prop.dodgeTemp,
  prop.criticalTemp,
  prop.disCriticalTemp,
] as const;

export function trumpCfg() {
  const row = getItemById(cfg_c_game, id_c_game.trumpCfg) ?? [];
  const [feedItem = 0, feedCount = 0, topStar = 0, topLevel = 0, guardDiamond = 0] = row;
  return { feedItem, feedCount, topStar, topLevel, guardDiamond };
}

export const levelRowOf = (petId: number, level: number) => getItemById(cfg_t_talismanLvl, petId + level);
export const starRowOf = (petId: number, star: number) => getItemById(cfg_t_talismanStar, petId + star);

export const starLimitOf = (petId: number, level: number): number =>
  levelRowOf(petId, level)?.[t_talismanLvl_starLimit] ?? 0;

/** The highest aptitude that feeding can reach. */
export const getMaxZiZhi = (petId: number, capStep: number): number =>
  (getItemById(cfg_t_talisman, petId)?.[t_talisman_atEnd] ?? 0) +
  (starRowOf(petId, capStep)?.[t_talismanStar_aptitude] ?? 0);

/** The properties of one pet as its pages show them. */
export function getPropObjBy(petId: number, aptitude: number, level: number): Properties {
  const pairs = levelRowOf(petId, level)?.[t_talismanLvl_propertys] ?? [];
  return Object.fromEntries(
    pairs.map(([id, value]) => [id, Math.trunc((value * (PER_MILLE + aptitude)) / PER_MILLE)]),
  );
}

export function addProperties(properties: Properties, more: Pairs | null | undefined): Properties {
  for (const [id, value] of more ?? []) properties[id] = (properties[id] ?? 0) + value;
  return properties;
}

/** What some skills of pets or partners add; skills of other kinds add nothing. */
export const skillProperties = (skillIds: readonly number[]): Pairs =>
  skillIds.flatMap((id) => {
    const row = getItemById(cfg_t_talismanSkill, id);
    const adds = row?.[t_talismanSkill_type] === talismanSkillTypeKey.property;
    return (adds && row[t_talismanSkill_effect]) || [];
  });

function completeGroups(flags: ResonanceFlags): Row<'t_talismanRes'>[] {
  return Object.entries(flags).flatMap(([id, lit]) => {
    const row = getItemById(cfg_t_talismanRes, id);
    const members = row?.[t_talismanRes_resonance] ?? [];
    const isComplete = members.length > 0 && members.every((_, place) => lit[place]);
    return row?.[t_talismanRes_type] === ADDING_GROUP && isComplete ? [row] : [];
  });
}

/**
 * What the levels and aptitudes of some pets add up to. Fractions of single pets are kept until the end. Levels are
 * looked up by the row's id.
 */
export function sumLevels(pets: PetMap, propertiesOf: (row: number) => Pairs | null | undefined): Properties {
  const levels = Object.entries(pets).map(([petId, [level, aptitude]]) => ({
    gains: propertiesOf(Number(petId) + level) ?? [],
    factor: PER_MILLE + aptitude,
  }));
  const sumOf = (id: number): number =>
    levels.reduce(
      (sum, { gains, factor }) => sum + (gains.find(([one]) => one === id)?.[1] ?? 0) * factor,
      0,
    );
  return Object.fromEntries(FLAT_PROPERTIES.map((id) => [id, Math.floor(sumOf(id) / PER_MILLE)]));
}

/** What the pets of one hero add up to. */
export function sumPets(pets: PetMap, flags: ResonanceFlags = {}) {
  const properties = sumLevels(pets, (row) => getItemById(cfg_t_talismanLvl, row)?.[t_talismanLvl_propertys]);
  const groups = completeGroups(flags);
  for (const group of groups) addProperties(properties, group[t_talismanRes_extraPro]);
  const skillIds = Object.values(pets).flatMap((pet) => Object.values(pet[4] ?? {}));
  const withSkills = addProperties({ ...properties }, skillProperties(skillIds));
  return { properties, withSkills, skillIds, groups: groups.length };
}
