/*
 * Turns the bag's map of counts into the sorted lists that its tabs show. An item passes the tab's
 * filter, gets its red dot from a test made once for the whole tab, and is then split into cells
 * by stack size. For boxes the dot depends on keys, on the player's levels and, within a chain, on
 * being the best box that can be opened. Star souls take a path of their own, with neither stacks
 * nor dots.
 */
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { bagTypeKey, type BagType, itemTypeKey } from '../../defs/enums/items';
import { openRequireTypeKey } from '../../defs/enums/player';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_starSoul_lvl,
  c_starSoul_type,
  cfg_c_starSoul,
  cfg_t_item,
  cfg_t_itemLogic,
  cfg_t_talisman,
  t_item_count,
  t_item_devilEnergy,
  t_item_id,
  t_item_level,
  t_item_magicLvl,
  t_item_type,
  t_itemLogic_needItems,
} from '../../defs/tables/columns';
import { filterByBagTag } from '../../defs/util/items';
import type { BagEntity } from './BagEntity';

/** What fits into one cell of the bag. */
export interface BagCell {
  itemId: number;
  itemCfg: Row<'t_item'>;
  talismaCfg: Row<'t_talisman'> | null;
  num: number;
  redState: number;
}

export interface StarSoul {
  itemId: number;
  itemCfg: Row<'t_item'>;
  starSoulCfg: Row<'c_starSoul'> | null;
  num: number;
}

/** Usable items that get a red dot in the bag. */
const RED_ITEMS: ReadonlySet<number> = new Set([31, 32, 33, 34, 35, 53, 54, 55]);

/** The first box of each chain; a later one is better. */
const CHAINS = [5101, 5201, 5301];
/**
 * A chain covers 20 ids in a row: the one from 5101 ends with 5120, and 5121 is no longer part of
 * it.
 */
const CHAIN_LENGTH = 20;

const isInChain = (id: number): boolean => CHAINS.some((first) => id >= first && id < first + CHAIN_LENGTH);

/**
 * Both 0 and a missing size become 1. getBagList relies on this, since a step of 0 would keep its
 * loop from ending.
 */
export const stackOf = (itemCfg: Row<'t_item'>): number => itemCfg[t_item_count] || 1;

/**
 * Has three answers: undefined means that the box names no key, false that there are too few.
 * getCanUseBox takes just true, while canOpen refuses just false, so the difference matters.
 */
function hasKeys(bag: BagEntity, boxId: number): boolean | undefined {
  const [key, count] = getItemById(cfg_t_itemLogic, boxId)?.[t_itemLogic_needItems] ?? [];
  return key === undefined ? undefined : bag.getItemNum(key) >= count;
}

/** The best box of each chain that can be opened. */
export function getCanUseBox(bag: BagEntity): Set<number> {
  const best = CHAINS.map((first) => {
    // Runs down from the highest id, so the first hit is the best: with 5103 and 5107 held and
    // keys for both, 5107 is returned.
    for (let id = first + CHAIN_LENGTH - 1; id >= first; id--) {
      if (bag.existItem(id) && hasKeys(bag, id)) return id;
    }
    return undefined;
  });
  return new Set(best.filter((id) => id !== undefined));
}

export const hasDevilEnergy = ({ user }: BagEntity, itemCfg: Row<'t_item'>): boolean => {
  const energy = itemCfg[t_item_devilEnergy];
  return !energy || user.checkOpen([[openRequireTypeKey.magicKingPoint, energy]]).isOpen;
};

function canOpen(bag: BagEntity, itemCfg: Row<'t_item'>): boolean {
  const id = itemCfg[t_item_id];
  // A missing magic level counts as 0 and a missing level as 1, so rows without these limits are
  // not held back by them.
  return (
    getItemById(cfg_t_itemLogic, id) !== null &&
    (itemCfg[t_item_magicLvl] ?? 0) <= bag.user.getMagisterLvl() &&
    (itemCfg[t_item_level] ?? 1) <= bag.user.getLvl() &&
    hasDevilEnergy(bag, itemCfg) &&
    hasKeys(bag, id) !== false
  );
}

/** Computes which cells of a tab get a red dot. */
function redTest(bag: BagEntity, tag: BagType): (itemCfg: Row<'t_item'>) => boolean {
  if (tag === bagTypeKey.item) {
    return (row) => RED_ITEMS.has(row[t_item_id]) && bag.user.getLvl() >= (row[t_item_level] || 1);
  }
  if (tag === bagTypeKey.chest) {
    // Worked out once for the whole tab, as it searches all the chains; the test below then just
    // looks up the result.
    const usable = getCanUseBox(bag);
    return (row) => (isInChain(row[t_item_id]) ? usable.has(row[t_item_id]) : canOpen(bag, row));
  }
  return () => false;
}

/** The boxes of the chains stand together at the place of the first one, the best of them first. */
const order = (id: number): readonly [place: number, within: number] =>
  isInChain(id) ? [CHAINS[0], -id] : [id, 0];

function byNeed(a: BagCell, b: BagCell): number {
  const [placeA, withinA] = order(a.itemId);
  const [placeB, withinB] = order(b.itemId);
  // The subtraction puts red cells first as long as item_red_show is the greater number. Among
  // equals, 5307 comes before 5101: both have the place 5101, and -5307 is less than -5101. An
  // ordinary item 5150 follows them, having its own id as its place.
  return b.redState - a.redState || placeA - placeB || withinA - withinB;
}

/** The cells of a tab; those with a red dot come first. */
export function getBagList(bag: BagEntity, tag: BagType): BagCell[] {
  const isRed = redTest(bag, tag);
  const cells: BagCell[] = [];
  for (const [id, count] of Object.entries(bag.bag)) {
    const itemCfg = getItemById(cfg_t_item, id);
    if (!itemCfg || !filterByBagTag(itemCfg, tag)) continue;
    const cell = {
      itemId: Number(id),
      itemCfg,
      talismaCfg: itemCfg[t_item_type] === itemTypeKey.gift ? getItemById(cfg_t_talisman, id) : null,
      redState: isRed(itemCfg) ? CommonState.item_red_show : CommonState.item_red_normal,
    };
    const stack = stackOf(itemCfg);
    // A count of 250 with a stack of 99 gives cells of 99, 99 and 52. The cells share their row
    // and differ in num.
    for (let left = count; left > 0; left -= stack) cells.push({ ...cell, num: Math.min(left, stack) });
  }
  return cells.sort(byNeed);
}

/** The highest levels first. */
export function getStarSoulList(bag: BagEntity): StarSoul[] {
  // A soul without a row counts as level 0 and kind 0, so it sorts instead of failing.
  const level = ({ starSoulCfg }: StarSoul): number => starSoulCfg?.[c_starSoul_lvl] ?? 0;
  const kind = ({ starSoulCfg }: StarSoul): number => starSoulCfg?.[c_starSoul_type] ?? 0;
  return bag
    .getItemListByType(itemTypeKey.starsoul)
    .map((itemId) => ({
      itemId,
      itemCfg: getItemById(cfg_t_item, itemId)!,
      starSoulCfg: getItemById(cfg_c_starSoul, itemId),
      num: bag.getItemNum(itemId),
    }))
    .sort((a, b) => level(b) - level(a) || kind(b) - kind(a));
}

/** What lies in the bag, by tabs. */
export const tabs = {
  values: {
    cp_itemBag: (bag: BagEntity) => bag.getBagList(bagTypeKey.item),
    cp_runeBag: (bag: BagEntity) => bag.getBagList(bagTypeKey.rebirth),
    cp_boxBag: (bag: BagEntity) => bag.getBagList(bagTypeKey.chest),
    cp_medalBag: (bag: BagEntity) => bag.getBagList(bagTypeKey.medal),
  },
} satisfies Feature<'bagEntity'>;
