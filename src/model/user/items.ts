/*
 * Tells how much of an item the player holds, and changes his bag. getItemNum takes diamonds, gold
 * and prestige from the player's own getters and other items from bagEntity, while the remaining
 * bag methods work on the bag kept under the player's own key. delBag goes through addBag, so both
 * follow the same rule for used-up items.
 */
import { spItemIdKey as item } from '../../defs/enums/items';
import { prop_BagEntity } from '../../defs/models/bagEntity';
import { prop_UserEntity as key } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import { cfg_t_item, cfg_t_itemLogic, t_item_type, t_itemLogic_needItems } from '../../defs/tables/columns';
import { Game } from '../../core/app/Game';
import type { UserEntity } from './UserEntity';

/** What the player holds. */
export class Items {
  /** Every cost in the game is checked against this. */
  getItemNum(this: UserEntity, itemId: number | string): number {
    // Number makes the id match whether it comes as a number or as text.
    switch (Number(itemId)) {
      case item.diamond:
        return this.getDiamond();
      case item.gold:
        return this.getGold();
      case item.prestige:
        return this.getPrestige();
      default:
        return Game.getEntity('bagEntity').get<Counts>(prop_BagEntity.bag)?.[itemId] ?? 0;
    }
  }

  /**
   * num counts only when items is a single id; a record brings its own counts.
   */
  addBag(this: UserEntity, items: number | string | Counts, num = 0): void {
    // The change is made on a copy, so the stored bag stays untouched until setOne.
    const bag: Record<string, number> = { ...this.get<Counts>(key.bag) };
    const added = typeof items === 'object' ? items : { [items]: num };
    for (const [id, count] of Object.entries(added)) {
      bag[id] = (bag[id] ?? 0) + count;
      // No entry stays at zero or below: taking 5 from a stock of 2 removes the item and leaves no
      // debt of 3.
      if (bag[id] <= 0) delete bag[id];
    }
    this.setOne(key.bag, bag);
  }

  delBag(this: UserEntity, items: number | string | Counts, num = 0): void {
    const taken = typeof items === 'object' ? items : { [items]: num };
    this.addBag(Object.fromEntries(Object.entries(taken).map(([id, count]) => [id, -count])));
  }

  getItemByType(this: UserEntity, type: number): Counts {
    const bag = Object.entries(this.get<Counts>(key.bag) ?? {});
    // Ids without a row in the item table match no type and are left out.
    return Object.fromEntries(bag.filter(([id]) => getItemById(cfg_t_item, id)?.[t_item_type] === type));
  }

  /** How many of which item open a box. */
  getNeedItems(chestId: number | string): [count: number, itemId?: number] {
    // The table has the item first and the count second, and the result turns them round: [101, 5]
    // becomes [5, 101].
    const needs = getItemById(cfg_t_itemLogic, chestId)?.[t_itemLogic_needItems];
    return needs?.length ? [needs[1], needs[0]] : [0];
  }

  getMedalDataNum(this: UserEntity, medalId: number): number {
    // An entry in medalData counts as one more: with 2 in the bag the result is 3.
    const medals = this.get<Readonly<Record<string, unknown>>>(key.medalData);
    return (medals?.[medalId] ? 1 : 0) + this.getItemNum(medalId);
  }
}
