/*
 * Supplies the wheels with their goods and tells whether a spin is possible. Two of them take
 * chest and remaining spins from the player's record. The third is paid with an item and has an
 * exchange shop beside it, whose list of goods serves both the screen and the flags of getList.
 * That list is built anew on each call from the record, the follow marks and the goods held.
 */
import { spItemIdKey as item } from '../../../defs/enums/items';
import { getItemCfg } from '../../../defs/util/items';
import { capOf, usedOf } from '../../../rules/activity/limits';
import { ActivityBase } from '../ActivityBase';
import { chestGoods, followFlags, held, heldCounts, isFollowed, itemRows } from '../goods';

export class SpecialTurnTable extends ActivityBase<'specialTurnTable'> {
  override get showData() {
    const items = chestGoods(this.userActivity?.chestId ?? 0);
    return { ...super.showData, items, itemCfg: itemRows(items) };
  }
  override check(): boolean {
    return (this.userActivity?.num ?? 0) > 0;
  }
}

export class TurnTable extends ActivityBase<'turnTable'> {
  override get showData() {
    const chestId = this.userActivity?.chestId ?? 0;
    // Goods given in the activity's own data come first; the chest tables are asked only when it
    // has none for this chest.
    const items = this.actData.chestIds[chestId] ?? chestGoods(chestId);
    return { ...super.showData, items, itemCfg: itemRows(items) };
  }
  override check(): boolean {
    return (this.userActivity?.num ?? 0) > 0;
  }
}

/**
 * Derived from getGoodList, so a change to the fields built there reaches the users of this type
 * by itself.
 */
export type RecruitGoods = ReturnType<TwoWeekTurnTable['getGoodList']>[number];

export class TwoWeekTurnTable extends ActivityBase<'twoWeekTurnTable'> {
  override get showData() {
    const { poolData, mustGetItems, costItemId } = this.actData;
    return {
      ...super.showData,
      itemCfg: itemRows(poolData, mustGetItems, [costItemId]),
      bagData: heldCounts([costItemId, item.diamond]),
      goodList: this.getGoodList(),
    };
  }

  /** What is sold out comes last. */
  getGoodList() {
    const flags = followFlags(this.id);
    // The index is taken before sorting and goes along in each entry, because purchases and follow
    // marks are kept by the original place in exchange.
    const goods = this.actData.exchange.map((row, index) => {
      const buyNum = usedOf(this.userActivity?.exchange, index);
      return {
        index,
        actId: this.id,
        itemId: row.items[0][0],
        itemCfg: getItemCfg(row.items[0][0]),
        costCfg: row.costItems.map(([itemId, needNum]) => {
          return { itemId, itemCfg: getItemCfg(itemId), needNum, hasNum: held(itemId) };
        }),
        isMax: buyNum >= capOf(row),
        buyNum,
        limitNum: capOf(row),
        isFollowed: isFollowed(flags, index),
      };
    });
    // The sort is stable, so goods keep their given order within both halves. It changes only the
    // new array that map made.
    return goods.sort((a, b) => Number(a.isMax) - Number(b.isMax));
  }

  override getList(): boolean[] {
    // A flag is true only for goods that are followed, not sold out, and affordable in every one
    // of their costs. Flags follow the sorted order, not the order of exchange.
    return this.getGoodList().map(
      (goods) =>
        goods.isFollowed && !goods.isMax && goods.costCfg.every((cost) => cost.hasNum >= cost.needNum),
    );
  }
  override check(): boolean {
    return held(this.actData.costItemId) >= this.actData.price;
  }
}
