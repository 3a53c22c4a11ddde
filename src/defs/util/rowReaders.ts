import { getItemById, type Row } from '../tables/access';
import type { Pairs } from '../tables/cells';
import {
  c_open_openRequired,
  cfg_c_bossOther,
  cfg_c_open,
  cfg_t_copy,
  cfg_t_hero,
  t_copy_bossID,
  t_copy_id,
  t_copy_type,
  t_hero_displayID,
  t_monster_attackTime,
  t_monster_damageDecrease,
} from '../tables/columns';

/** The conditions that unlock a feature, as [kind, need] pairs; none means open. */
export const getOpenConditon = (openId: number): Pairs | null =>
  getItemById(cfg_c_open, openId)?.[c_open_openRequired] ?? null;

export const getCopyType = (copyId: number): number | undefined =>
  getItemById(cfg_t_copy, copyId)?.[t_copy_type];

/** The look of a hero: the first of its display ids. */
export const getClothByTempId = (heroTempId: number): string =>
  (getItemById(cfg_t_hero, heroTempId)?.[t_hero_displayID] ?? '').split(',')[0];

export const getBossCfg = (bossId: number): Row<'c_bossOther'> | null => getItemById(cfg_c_bossOther, bossId);

/** A copy without a boss of its own ends with the monster of the same id. */
export const get_t_copy_bossID = (copy: Row<'t_copy'>): number => copy[t_copy_bossID] || copy[t_copy_id];

export const get_t_monster_attackTime = (monster: Row<'t_monster'>): number =>
  monster[t_monster_attackTime] || 100;

export const get_t_monster_damageDecrease = (monster: Row<'t_monster'>): number =>
  monster[t_monster_damageDecrease] ?? 0;
