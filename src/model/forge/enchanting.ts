/*
 * Describes enchanting as a track: the request to send, the view of a slot, and what stands in the
 * way of the next level. The view and the check read the same `priceOf`, so the price shown is the
 * price tested. The row of the current level holds what the next step costs and demands, while the
 * row after it only shows that there is a next level.
 */
import { spItemIdKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_itemEquipEnchant,
  t_item_level,
  t_item_magicLvl,
  t_itemEquipEnchant_avertDrop,
  t_itemEquipEnchant_equipLvlLimit,
  t_itemEquipEnchant_needGold,
  t_itemEquipEnchant_needItem,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { Cost } from '../../rules/item/costs';
import type { CheckResult } from '../equip/spirits';
import type { ForgeSlot } from './slots';
import { type Obstacle, resultOf } from '../check';
import { cannotPay, costOf, type Price, type Track } from './track';

export interface EquipEnchant {
  part: number;
  id: number;
  enchantLvl: number;
  itemCfg: Row<'t_item'>;
  curCfg: Row<'t_itemEquipEnchant'> | null;
  nextCfg: Row<'t_itemEquipEnchant'> | null;
  isMax: boolean;
  enchantState: CheckResult;
  needItems: Cost;
  /** What keeps the level when an attempt fails. */
  noFailItems: Cost;
}

const rowOf = (level: number) => getItemById(cfg_t_itemEquipEnchant, level);

/**
 * A level without a row leaves the gold and the count undefined.
 */
const priceOf = (level: number): Price => ({
  gold: rowOf(level)?.[t_itemEquipEnchant_needGold],
  item: spItemIdKey.devilSoulDust,
  count: rowOf(level)?.[t_itemEquipEnchant_needItem],
});

/**
 * The first hindrance found is the one reported: top level, then the level of the piece, then the
 * price. At level 3, row 4 must exist, but the limit and the price come from row 3.
 */
function obstacle({ enchantLvl, itemCfg }: ForgeSlot): Obstacle | undefined {
  if (!rowOf(enchantLvl + 1)) return [code.enchantMax];
  const needed = rowOf(enchantLvl)?.[t_itemEquipEnchant_equipLvlLimit] ?? 0;
  // Pieces with a magic level are beyond all others.
  if (!itemCfg[t_item_magicLvl] && needed > (itemCfg[t_item_level] ?? 0)) {
    // The needed level goes along as the parameter of the message.
    return [code.needEqLvlEnchant, needed];
  }
  return cannotPay(priceOf(enchantLvl));
}

/** Adds three properties to a slot, when it succeeds. */
export const enchanting = {
  command: cmdID.equipEnchant,
  route: 'a_hero_enchant',
  // The caller's `isProtect` is sent as `isAvertDrop`, and as 0 when it is not given.
  more: ({ isProtect = 0 }) => ({ isAvertDrop: isProtect }),
  view: (slot): EquipEnchant => {
    const { part, id, enchantLvl, itemCfg } = slot;
    const curCfg = rowOf(enchantLvl);
    const nextCfg = rowOf(enchantLvl + 1);
    return {
      part,
      id,
      enchantLvl,
      itemCfg,
      curCfg,
      nextCfg,
      isMax: !nextCfg,
      enchantState: resultOf(obstacle(slot)),
      needItems: costOf(priceOf(enchantLvl)),
      noFailItems: costOf({
        item: spItemIdKey.magicEssence,
        count: curCfg?.[t_itemEquipEnchant_avertDrop],
      }),
    };
  },
  obstacle,
} satisfies Track;
