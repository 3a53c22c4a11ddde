/*
 * Works out what devil arms are worth: slots, damage, energy and properties. A record holds the
 * level at place 0, the worn affixes at 2 and the kernels at 3, and the functions join these with
 * the tables without changing the record. devilArm leads from an arms id to its record, and
 * devilArmInfo gathers the results for one of the arms.
 */
import { CommonState } from '../../defs/consts/states';
import { getItemById, iterItems, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  cfg_c_game,
  cfg_t_affix,
  cfg_t_affixRes,
  cfg_t_magicKing,
  cfg_t_magicKingLvl,
  cfg_t_skill,
  cfg_t_talismanSkill,
  t_affix_energy,
  t_affix_propertys,
  t_affixRes_needAffixes,
  t_affixRes_skill2,
  t_affixRes_skill5,
  t_affixRes_skill8,
  t_magicKing_job,
  t_magicKing_skills,
  t_magicKingLvl_damage,
  t_magicKingLvl_limit,
  t_talismanSkill_effect,
  t_talismanSkill_type,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { type Extension, extensionOf, FIRST_AFFIX_SLOTS } from '../../rules/devilArms';
import { FIGHTS } from '../../rules/suits';
import { readNumbers } from '../../rules/text/parameters';
import { HeroEntity } from '../hero/record/HeroEntity';
import type { ArmRecord } from '../hero/record/records';

/* The devil arms of heroes, the player's own ones and others. There is one for each job. */

export interface DevilArm {
  id: string;
  armCfg: Row<'t_magicKing'>;
  armsData: ArmRecord | undefined;
  state: number;
}

/**
 * The one method needed here, so anything that finds a hero by job will do.
 */
type ByJob = { getHeroByJob(job: number): HeroEntity | undefined };

/** Skills of a set by the number of its affixes. */
export const SET_SKILLS: Readonly<
  Record<number, typeof t_affixRes_skill2 | typeof t_affixRes_skill5 | typeof t_affixRes_skill8>
> = { 2: t_affixRes_skill2, 5: t_affixRes_skill5, 8: t_affixRes_skill8 };
const ADDS = 1;

/** The arms' parameters: food, food for a feeding, costs of slots (4), sizes of sets (5), kernel (6). */
export const armsParameter = (place: number) => getItemById(cfg_c_game, id_c_game.magicKingCfg)?.[place];

export const armsExtension = ([, , , kernels = 0]: ArmRecord): Extension =>
  extensionOf(kernels, readNumbers(armsParameter(4)));

/**
 * A level without a row or without a limit falls back to FIRST_AFFIX_SLOTS, while a limit of 0
 * stays 0. Kernel steps are added on top: a limit of 3 and 2 steps make 5 slots.
 */
export const affixSlots = (arms: ArmRecord): number =>
  (getItemById(cfg_t_magicKingLvl, arms[0] ?? 0)?.[t_magicKingLvl_limit] ?? FIRST_AFFIX_SLOTS) +
  armsExtension(arms).steps;

/** In percent of the attack. */
export const armsDamage = (armsId: number, level: Row<'t_magicKingLvl'> | null): number =>
  Math.abs(Math.round((level?.[t_magicKingLvl_damage]?.[armsId - 1]?.[1] ?? 0) / 100));

export const energyOf = (affixes: readonly number[] = []): number =>
  affixes.reduce((sum, id) => sum + (getItemById(cfg_t_affix, id)?.[t_affix_energy] ?? 0), 0);

export function devilArm(heroes: ByJob, armsId: number): ArmRecord | undefined {
  // An unknown arms id, a job nobody fills and a hero without these arms all end in undefined, so
  // callers need a single test.
  const row = getItemById(cfg_t_magicKing, armsId);
  return row ? heroes.getHeroByJob(row[t_magicKing_job] ?? 0)?.magicKingData?.[armsId] : undefined;
}

export function devilArms(heroes: ByJob): DevilArm[] {
  const arms: DevilArm[] = [];
  // Arms without a record are listed as well, with a state that says so.
  iterItems(cfg_t_magicKing, (armCfg, id) => {
    const armsData = devilArm(heroes, Number(id));
    const state = armsData ? CommonState.devil_arms_have : CommonState.devil_arms_not;
    arms.push({ id, armCfg, armsData, state });
  });
  return arms;
}

function setProperties(affixes: readonly number[]): Pairs[] {
  const sizes = readNumbers(armsParameter(5));
  const properties: Pairs[] = [];
  iterItems(cfg_t_affixRes, (set) => {
    // Counting over the set's own list means that a duplicate among the worn ids counts once.
    const worn = (set[t_affixRes_needAffixes] ?? []).filter((id) => affixes.includes(id)).length;
    for (const size of sizes) {
      // Smaller sizes keep counting: with sizes 2, 5 and 8, six worn affixes bring the skills for
      // 2 and 5. A size not reached, or without a skill, yields an empty array and is skipped.
      const [skillId, kind] = (worn >= size && set[SET_SKILLS[size]]) || [];
      if (!skillId || kind === FIGHTS) continue;
      const row = getItemById(cfg_t_talismanSkill, skillId);
      if (row?.[t_talismanSkill_type] === ADDS) properties.push(row[t_talismanSkill_effect] ?? []);
    }
  });
  return properties;
}

/** What affixes and their sets add, by ascending property. */
export function getAffixProp(affixes: readonly number[]): [property: number, value: number][] {
  const own = affixes.map((id) => getItemById(cfg_t_affix, id)?.[t_affix_propertys] ?? []);
  const total: Record<number, number> = {};
  // Equal properties are summed: 1 with 10, then 1 with 5 and 2 with 3 give 15 for property 1 and
  // 3 for property 2. The ids become integer keys, which is what puts the result in ascending
  // order.
  for (const [id, value] of [...own, ...setProperties(affixes)].flat()) total[id] = (total[id] ?? 0) + value;
  return Object.entries(total).map(([id, value]) => [Number(id), value]);
}

export type ArmsInfo = ReturnType<typeof devilArmInfo>;

/** One of the arms in detail; nothing about what the next step costs. */
export function devilArmInfo(armsId: number, armsData: ArmRecord) {
  const armsCfg = getItemById(cfg_t_magicKing, armsId);
  // At level 0 both level rows below are null. A null nextArmsLvlCfg thus means either level 0 or
  // the highest level, and armsLvlCfg tells which.
  const [level = 0, , affixes = []] = armsData;
  return {
    id: armsId,
    affixMax: affixSlots(armsData),
    armsData,
    armsCfg,
    armsLvlCfg: level > 0 ? getItemById(cfg_t_magicKingLvl, level) : null,
    nextArmsLvlCfg: level > 0 ? getItemById(cfg_t_magicKingLvl, level + 1) : null,
    skillCfg: getItemById(cfg_t_skill, armsCfg?.[t_magicKing_skills] ?? 0),
    affixlist: affixes.map((id) => getItemById(cfg_t_affix, id)!),
    affixProplist: getAffixProp(affixes),
    gameCfg: getItemById(cfg_c_game, id_c_game.magicKingCfg),
  };
}
