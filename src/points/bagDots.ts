/*
 * Derives the bag's dots from the red cells at the head of each tab, from the free room for gear,
 * and from what can be done with a single item.
 */
import { Game } from '../core/app/Game';
import { CommonState } from '../defs/consts/states';
import { bagTypeKey, type BagType } from '../defs/enums/items';
import { LEAST_ROOM } from '../defs/consts/bag';
import { any, type DotTable } from './dots';

const bag = () => Game.getEntity('bagEntity');

/** Things that wait to be used stand first in their tab. */
function countRed(type: BagType): number {
  const cells = bag().getBagList(type);
  // With cells red, red, plain the index of the first plain one is 2, which is the count. No plain
  // cell gives -1, and then the whole tab is red.
  const end = cells.findIndex(({ redState }) => redState !== CommonState.item_red_show);
  return end < 0 ? cells.length : end;
}

/** What the player carries. */
export const bagDots = {
  rd_bagGroup1: {
    tells: {
      rd_bagEquip: any('rd_bagEquipSmelt'),
      rd_bagItem: () => countRed(bagTypeKey.item) > 0,
      rd_bagBox: () => countRed(bagTypeKey.chest) > 0,
    },
  },
  rd_bagEquipSmelt: () => Game.getEntity('equipEntity').getEquipBagSurplusGrid() < LEAST_ROOM,
  // A count of 0 becomes undefined, so there is no number to show.
  rd_bagRedNum: ({ type }: { type: BagType }) => countRed(type) || undefined,

  rd_itemDetailGroup1: {
    tells: {
      rd_itemDetailCompose: ({ itemId }: { itemId: number }) => bag().isItemCanCompose(itemId),
      rd_itemDetailWear: ({ itemId }: { itemId: number }) => bag().getItemNum(itemId) > 0,
    },
  },
} satisfies DotTable;
