/*
 * Applies the server's pushes to the counts in the bag and tells the player what he got. A change
 * may add and remove items at once; what is added is booked first, and both ways go through the
 * same function, which also tells the listeners. Pushes that merely show rewards leave the counts
 * alone and open a dialog, whose answer decides whether new partners are greeted.
 */
import { itemTypeKey, spItemIdKey } from '../../defs/enums/items';
import { cmdID as activity } from '../../defs/models/activityEntity';
import { cmdID } from '../../defs/models/bagEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { Counts, Pairs } from '../../defs/tables/cells';
import { t_item_type } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getItemCfg } from '../../defs/util/items';
import { doCmd } from '../../core/model/commands';
import type { Feature } from '../../core/model/Feature';
import { PARTNER_ITEMS } from '../../rules/partner';
import type { BagEntity } from './BagEntity';

const { bagItems, delBagItems } = dsConsts.BagItemChange;

interface Change {
  [bagItems]?: Counts;
  [delBagItems]?: Counts;
}

/** The activity that rewards spending. */
const SPENDING = 1;
const SURE = new Set(['sure', 'yes']);

/**
 * Keeps the rule that the map holds no entry of zero or less. Taking 5 from 3 gives -2, so the
 * entry is deleted and no debt is kept.
 */
export function changeItems(bag: BagEntity, items: Counts, sign: 1 | -1): void {
  const held = bag.bag;
  for (const [id, count] of Object.entries(items)) {
    const left = (held[id] ?? 0) + sign * count;
    if (left > 0) held[id] = left;
    else delete held[id];
  }
  // The map was changed in place and is still the same object, so this call is what makes the
  // change known.
  bag.tell('bag', held);
}

function addItems(bag: BagEntity, items: Counts | undefined, noShow = false): void {
  if (!items) return;
  changeItems(bag, items, 1);
  if (noShow) return;
  for (const [id, count] of Object.entries(items)) bag.error(id_c_msgCode.getItem, [Number(id), count]);
}

function delItems(bag: BagEntity, items: Counts | undefined): void {
  if (!items) return;
  // Must be asked before the items are taken, because taking the last of them deletes the entry.
  const isSpending = spItemIdKey.dScore in items && bag.existItem(spItemIdKey.dScore);
  changeItems(bag, items, -1);
  if (isSpending) doCmd(activity.getInfoByType, { type: SPENDING });
}

const isOfType = (id: string, type: number): boolean => getItemCfg(id)[t_item_type] === type;

/** Announces the partners among the rewards whom the player has just met. */
function greetPartners({ heroes }: BagEntity, rewards: Counts): void {
  for (const id of Object.keys(rewards)) {
    // A partner's item id is his hero id plus a fixed offset, which is taken off here.
    const heroId = Number(id) - PARTNER_ITEMS;
    if (isOfType(id, itemTypeKey.heroSkin) && !heroes.getSkinById(heroId))
      heroes.tell('cp_unlockPartner', heroId);
  }
}

/** Shows rewards in a dialog, and after it the new partners among them. */
export function showRewards(bag: BagEntity, rewards: Counts): void {
  bag.error(id_c_msgCode.showRewards, [rewards], (kind: string) => {
    // Any other answer closes the matter without a greeting.
    if (SURE.has(kind)) greetPartners(bag, rewards);
  });
}

/** The server's pushes that change the bag. */
export const updates = {
  answers: {
    [cmdID.bagItemChange]: (bag: BagEntity, news: Change = {}) => {
      addItems(bag, news[bagItems]);
      delItems(bag, news[delBagItems]);
    },

    /** Only brings items. */
    [cmdID.bagItemChangeNoShow]: (bag: BagEntity, news: Change = {}) => addItems(bag, news[bagItems], true),

    [cmdID.itemRewardsShow]: (
      bag: BagEntity,
      { [bagItems]: items = {} }: { [bagItems]?: Counts | Pairs } = {},
    ) => {
      // The items come either as a map or as a list of pairs; both become a map here, so the
      // filter below needs one form only.
      const counts = (Array.isArray(items) ? Object.fromEntries(items as Pairs as never) : items) as Counts;
      const shown = Object.entries(counts).filter(([id]) => !isOfType(id, itemTypeKey.rebirthExp));
      // If the filter has left nothing, no empty dialog opens.
      if (shown.length > 0) showRewards(bag, Object.fromEntries(shown));
    },
  },
} satisfies Feature<'bagEntity'>;
