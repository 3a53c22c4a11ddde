/*
 * Supplies the refining track: the data a screen shows for a slot and the reason why a step is
 * refused. The table row of the current level holds the price and the strengthening needed for the
 * next step, while the mere existence of the following row tells whether there is a next step.
 * View and check share `priceOf`, so the cost shown is the cost tested.
 */
import { spItemIdKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_strengthRefine,
  t_strengthRefine_consumeGold,
  t_strengthRefine_consumeStr,
  t_strengthRefine_needStrLvl,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { Cost } from '../../rules/item/costs';
import { cannotPay, costOf, type Price, type Track } from './track';

export interface EquipRefine {
  part: number;
  id: number;
  strengthLvl: number;
  refineLvl: number;
  itemCfg: Row<'t_item'>;
  equipCfg: Row<'t_itemEquip'> | null;
  curCfg: Row<'t_strengthRefine'> | null;
  nextCfg: Row<'t_strengthRefine'> | null;
  isMax: boolean;
  needItems: Cost;
}

const rowOf = (level: number) => getItemById(cfg_t_strengthRefine, level);

const priceOf = (level: number): Price => ({
  gold: rowOf(level)?.[t_strengthRefine_consumeGold],
  item: spItemIdKey.intensify,
  count: rowOf(level)?.[t_strengthRefine_consumeStr],
});

/** Makes the strengthening of a slot worth more. */
export const refining = {
  command: cmdID.equipRefine,
  route: 'a_hero_equipRefine',
  view: ({ part, id, strengthLvl, refineLvl, itemCfg, itemEquipCfg }): EquipRefine => {
    const nextCfg = rowOf(refineLvl + 1);
    return {
      part,
      id,
      strengthLvl,
      refineLvl,
      itemCfg,
      equipCfg: itemEquipCfg,
      curCfg: rowOf(refineLvl),
      nextCfg,
      isMax: !nextCfg,
      needItems: costOf(priceOf(refineLvl)),
    };
  },
  // The order decides which reason is reported: top level, then strengthening, then price. If the
  // row needs 20, a slot at 19 is refused with 20 as message data, and one at 20 goes on to the
  // price.
  obstacle({ refineLvl, strengthLvl }) {
    if (!rowOf(refineLvl + 1)) return [code.refineMax];
    const needed = rowOf(refineLvl)?.[t_strengthRefine_needStrLvl] ?? 0;
    return needed > strengthLvl ? [code.reinforceRequire, needed] : cannotPay(priceOf(refineLvl));
  },
} satisfies Track;
