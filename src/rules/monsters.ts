/*
 * Reads monster columns with a fallback for cells that a row leaves out, and turns a monster keyed
 * by column names into a row keyed by column letters. The converted row suits the same readers, so
 * what the server omits gets the usual value too. Readers with ?? keep a stored 0, while those
 * with || replace it.
 */
import { Scale_Num } from '../defs/consts/scale';
import type { Row } from '../defs/tables/access';
import type { Numbers } from '../defs/tables/cells';
import {
  t_junxian_defenceTemp,
  t_junxian_magicDefenceTemp,
  t_monster_attackType,
  t_monster_defense,
  t_monster_disBenyumbPro,
  t_monster_level,
  t_monster_magicDefence,
  t_monster_moveSpeed,
  t_monster_scale,
  t_monster_seeDistance,
  t_monster_skillIds,
  t_monster_userExp,
} from '../defs/tables/columns';
import type { NamedRow } from '../defs/tables/namedRows';
import { schema } from '../defs/tables/schema';

/* Monster rows leave out the columns that have their usual value, so these are always read here. */

type Monster = Row<'t_monster'>;

/**
 * A stored 0 stays 0; only a missing cell takes the plain defence, so a row with just a defence of
 * 30 gives 30.
 */
export const get_t_monster_magicDefence = (monster: Monster): number =>
  monster[t_monster_magicDefence] ?? monster[t_monster_defense] ?? 0;
export const get_t_monster_disBenyumbPro = (monster: Monster): number =>
  monster[t_monster_disBenyumbPro] ?? 6500;
export const get_t_monster_moveSpeed = (monster: Monster): number => monster[t_monster_moveSpeed] ?? 300;
export const get_t_monster_userExp = (monster: Monster): number => monster[t_monster_userExp] ?? 455528;
/** In ten-thousandths. */
export const get_t_monster_scale = (monster: Monster): number =>
  (monster[t_monster_scale] ?? 14300) || Scale_Num;
export const get_t_monster_seeDistance = (monster: Monster): number => monster[t_monster_seeDistance] ?? 10;
export const get_t_monster_level = (monster: Monster): number => monster[t_monster_level] ?? 0;
/**
 * A stored 0 also becomes 1 here, unlike in the level above.
 */
export const get_t_monster_attackType = (monster: Monster): number => monster[t_monster_attackType] || 1;
export const get_t_monster_skillIds = (monster: Monster): Numbers => monster[t_monster_skillIds] || [1];

export const get_t_junxian_magicDefenceTemp = (grade: Row<'t_junxian'>): number =>
  grade[t_junxian_magicDefenceTemp] ?? grade[t_junxian_defenceTemp] ?? 0;

/** The row of a monster that the server describes by names. */
export function change_t_monster(monster: Partial<NamedRow<'t_monster'>>): Monster {
  const row: Record<string, unknown> = {};
  for (const [name, letter] of Object.entries(schema.t_monster)) {
    const value = monster[name as keyof typeof monster];
    // A column left undefined gets no key, while 0 is copied, because most readers tell the two
    // apart.
    if (value !== undefined) row[letter] = value;
  }
  return row as unknown as Monster;
}
