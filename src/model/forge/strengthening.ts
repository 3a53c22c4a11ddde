/*
 * Provides the strengthening track for single slots, along with the limit and the price that the
 * one-tap planner also uses. Both callers look up the price by the current level, so the row of
 * level 7 pays for the step to 8. The view and the obstacle use the same two helpers, which keeps
 * display and check in step.
 */
import { spItemIdKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_lvl_equipStrengthGold,
  c_lvl_equipStrengthNum,
  cfg_c_game,
  cfg_c_lvl,
  cfg_t_strengthRefine,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { Cost } from '../../rules/item/costs';
import type { ForgeSlot } from './slots';
import { shortOf } from '../check';
import { costOf, type Price, type Track } from './track';

const { gold: GOLD, intensify: STONE } = spItemIdKey;
const HIGHEST = 200;

export interface EquipStrength {
  part: number;
  id: number;
  strengthLvl: number;
  refineLvl: number;
  isMax: boolean;
  itemCfg: Row<'t_item'>;
  equipCfg: Row<'t_itemEquip'> | null;
  refineCfg: Row<'t_strengthRefine'> | null;
  /** From this level on the slot can be refined. */
  refineLimit: number;
  needItems: Cost;
}

/**
 * The fallback applies only when the row or its entry is missing; a configured 0 would stand.
 */
export const strengthLimit = (): number => getItemById(cfg_c_game, id_c_game.initCfg)?.[2] ?? HIGHEST;

/**
 * Absent rows or columns give 0, never `undefined`, so the planner can subtract directly. A
 * missing price therefore means a free step, and callers have to test the limit themselves.
 */
export function strengthPrice(level: number): Required<Price> {
  const row = getItemById(cfg_c_lvl, level);
  return {
    gold: row?.[c_lvl_equipStrengthGold] ?? 0,
    item: STONE,
    count: row?.[c_lvl_equipStrengthNum] ?? 0,
  };
}

const view = ({ part, id, strengthLvl, refineLvl, itemCfg, itemEquipCfg }: ForgeSlot): EquipStrength => ({
  part,
  id,
  strengthLvl,
  refineLvl,
  isMax: strengthLvl >= strengthLimit(),
  itemCfg,
  equipCfg: itemEquipCfg,
  refineCfg: getItemById(cfg_t_strengthRefine, refineLvl),
  refineLimit: getItemById(cfg_c_game, id_c_game.equipRefineCfg)?.[0] ?? 0,
  needItems: costOf(strengthPrice(strengthLvl)),
});

/** Adds to the main property of whatever piece is worn. */
export const strengthening = {
  command: cmdID.equipStrenght,
  route: 'a_hero_strength',
  view,
  obstacle({ strengthLvl }) {
    if (strengthLvl >= strengthLimit()) return [code.strengthMax];
    const { gold, item, count } = strengthPrice(strengthLvl);
    // Gold is tested first, and stones are looked at only when gold suffices, so one shortage is
    // reported at a time.
    return shortOf(GOLD, gold) ?? shortOf(item, count);
  },
} satisfies Track;
