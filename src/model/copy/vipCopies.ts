/*
 * Builds one entrance row for each kind in KINDS, whether it is open or not. A closed kind shows
 * its initial copy with zero counts, while an open one takes its copy, state, free entries and
 * price from the progress and counters of the CopyEntity. Both paths end in lootOf, which turns
 * the copy's loot row into display cells and a least-to-most number of items.
 */
import { CommonState } from '../../defs/consts/states';
import { copyTypeKey as kind, type CopyType } from '../../defs/enums/fights';
import { Scale_Num } from '../../defs/consts/scale';
import * as Lang from '../../defs/lang';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  cfg_t_copy,
  cfg_t_copyLoot,
  cfg_t_copyLootChild,
  t_copy_lootDisplay,
  t_copyLoot_exItems,
  t_copyLoot_lootChildIds,
  t_copyLoot_randCounts,
  t_copyLoot_showItems,
  t_copyLootChild_items,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getItemData, type ItemData } from '../../rules/item/ItemData';
import { getInitCopyId } from '../../rules/copies';
import type { CopyEntity } from './CopyEntity';

export interface ShownLoot {
  data: ItemData;
  num: number;
}

type Range = [least: number, most: number];

export interface VipCopyRow {
  type: CopyType;
  open: boolean;
  name: string;
  /** Why it is closed. */
  cond: string;
  /**
   * copy_normal while closed, otherwise copy_sweep or copy_fight, depending on whether the current
   * copy can be swept.
   */
  state: number;
  /** The one that is fought or swept. */
  copyId: number;
  freeNum: number;
  /** Entries that can be bought, and their price, once no free one is left. */
  buyNum: number;
  cost: number;
  loot: ShownLoot[];
  lootArea: Range;
}

/** With the text of their names. */
const KINDS = [
  [kind.vip7, Lang.fairyCopy],
  [kind.vip10, Lang.metalCopy],
  [kind.vip19, Lang.candyCopy],
  [kind.vip14, Lang.gemCopy],
  [kind.vip17, Lang.honourCopy],
  [kind.vip21, Lang.monthCardCopy],
] as const;

/** Cells of what may be won. */
export const shownLoot = (items: Pairs | undefined): ShownLoot[] =>
  (items ?? []).flatMap(([id, num]) => {
    // Ids without item data are left out, so there may be fewer cells than pairs.
    const data = getItemData(id);
    return data ? [{ data, num }] : [];
  });

/**
 * Needs at least one value: an empty list would give Infinity and -Infinity, which is why both
 * callers test the length first.
 */
const rangeOf = (values: readonly number[]): Range => [Math.min(...values), Math.max(...values)];

/** How many items a loot brings; only what is certain counts for the least. */
export function lootRange(loot: Row<'t_copyLoot'>): Range {
  const total: Range = [0, 0];
  // An entry without a rate counts as certain. One below Scale_Num may bring nothing, so it raises
  // only the upper end.
  const add = (least: number, most: number, rate = Scale_Num): void => {
    if (rate >= Scale_Num) total[0] += least;
    total[1] += most;
  };
  for (const [, count, rate] of loot[t_copyLoot_exItems] ?? []) add(count, count, rate);
  const draws = loot[t_copyLoot_randCounts] ?? [];
  // Without draw counts the children are drawn once. Counts of 2 and 4 give fewest 2 and mostDraws
  // 4.
  const [fewest, mostDraws] = draws.length > 0 ? rangeOf(draws.map(([count]) => count)) : [1, 1];
  for (const [childId, rate] of loot[t_copyLoot_lootChildIds] ?? []) {
    const items = getItemById(cfg_t_copyLootChild, childId)?.[t_copyLootChild_items];
    if (!items?.length) continue;
    const [least, most] = rangeOf(items.map(([, count]) => count));
    // With 2 to 4 draws and item counts from 1 to 3, a certain child adds 2 to the least and 12 to
    // the most; an uncertain one adds 0 and 12.
    add(fewest * least, mostDraws * most, rate);
  }
  return total;
}

function lootOf(copyId: number): Pick<VipCopyRow, 'loot' | 'lootArea'> {
  const loot = getItemById(cfg_t_copyLoot, getItemById(cfg_t_copy, copyId)?.[t_copy_lootDisplay] ?? 0);
  if (!loot) return { loot: [], lootArea: [0, 0] };
  return { loot: shownLoot(loot[t_copyLoot_showItems]), lootArea: lootRange(loot) };
}

/** Copies that are fought and swept directly from the entrance. */
export class VipCopies {
  getNormalCopyList(this: CopyEntity): VipCopyRow[] {
    return KINDS.map(([type, name]) => {
      const { isOpen, tips } = this.checkCopyOpen(type);
      const progress = this.getCopyProgress(type);
      // Open requires both the opening condition and a progress record, since everything below is
      // read from that record.
      const row = { type, name: getLang(name), cond: tips, open: isOpen && progress !== undefined };
      if (!row.open || !progress) {
        const copyId = getInitCopyId(type);
        return {
          ...row,
          state: CommonState.copy_normal,
          copyId,
          freeNum: 0,
          buyNum: 0,
          cost: 0,
          ...lootOf(copyId),
        };
      }
      const { curCopyId } = progress;
      const isSwept = progress.canSweep(curCopyId);
      // A sweep goes to the first copy of getVipCopyList, falling back to the current one if the
      // list is empty.
      const copyId = isSwept ? (this.getVipCopyList(type)[0] ?? curCopyId) : curCopyId;
      const freeNum = this.getVipCopyReTimes(type);
      // Can be negative if more was bought than the limit now allows, for example 2 - 3; buyNum
      // then shows 0.
      const left = this.getBuyCopyCountLimitByType(type) - this.getBuyCopyCountByType(type);
      return {
        ...row,
        state: isSwept ? CommonState.copy_sweep : CommonState.copy_fight,
        copyId,
        freeNum,
        buyNum: freeNum > 0 ? 0 : Math.max(0, left),
        cost: freeNum > 0 ? 0 : this.getBuyCopyCountPrice(type),
        ...lootOf(copyId),
      };
    });
  }
}
