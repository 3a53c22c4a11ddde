/*
 * Covers the activities in which the player trades items or money for goods: exchanges, limited
 * packs, rebates and a bond with dividends. Each class reads its configured rows and the player's
 * progress, then derives the display data and a list of flags for what can be had now. Prices are
 * checked against the player's present holdings through canAfford. Used counts are looked up by
 * row index or by an index the row names, so the order of the configured rows matters.
 */
import { localStore } from '../../../core/base/localStore';
import { newDate } from '../../../core/base/serverClock';
import { LocalKeys } from '../../../defs/consts/storage';
import { spItemIdKey as item } from '../../../defs/enums/items';
import { prop_UserEntity } from '../../../defs/models/userEntity';
import type { GiftPack, Trade } from '../../../rules/activity/forms';
import { capOf, dropCapOf, fitsLevels, usedOf } from '../../../rules/activity/limits';
import { addDays, getDateZeroTime } from '../../../rules/time/serverDays';
import { player } from '../../player';
import { ActivityBase } from '../ActivityBase';
import { canAfford, followFlags, heldCounts, isFollowed, itemRows } from '../goods';
import { onlyTrue } from './targets';

const MONEY = [item.diamond, item.dScore];

/**
 * Loads the rows for both sides of each trade, plus single ids such as a currency.
 */
const tradeRows = (rows: readonly Trade[], ...more: number[]) =>
  itemRows(more, ...rows.flatMap(({ items, costItems }) => [items, costItems]));

const heldCosts = (rows: readonly Pick<Trade, 'costItems'>[]) =>
  heldCounts(...rows.map((row) => row.costItems));

const magicLevel = (): number => player().get<number>(prop_UserEntity.magicLvl) ?? 0;

export class ItemExchange extends ActivityBase<'itemExchange'> {
  override get showData() {
    const { exchange } = this.actData;
    return {
      ...super.showData,
      itemCfg: tradeRows(exchange),
      bagData: heldCosts(exchange),
      userLvl: player().getLvl(),
      magicLvl: magicLevel(),
      exData: followFlags(this.id),
    };
  }
  /** Rows for other levels have no entry. */
  override getList(): boolean[] {
    const flags = followFlags(this.id);
    // A skipped row shifts the later results, so a position in this list is not a row index. Flags
    // and used counts are still looked up by the row's own index.
    return this.actData.exchange.flatMap((row, index) => {
      if (!fitsLevels(row, player().getLvl(), magicLevel())) return [];
      // A row without costs ignores the player's choice, and canAfford is true for an empty price,
      // so it stays open until its cap is used up.
      const isWanted = row.costItems.length === 0 || isFollowed(flags, index);
      return usedOf(this.userActivity, index) < capOf(row) && isWanted && canAfford(row.costItems);
    });
  }
  override check(): boolean {
    return this.getList().includes(true);
  }
}

export class DropItemExchange extends ActivityBase<'dropItemExchange'> {
  override get showData() {
    const { exchange = [] } = this.actData;
    return { ...super.showData, itemCfg: tradeRows(exchange), bagData: heldCosts(exchange) };
  }
  override getList(): boolean[] {
    const { exchange = [] } = this.actData;
    const used = this.userActivity?.rewards;
    // Here the whole price must be held, and usedOf also has to cope with progress that has not
    // arrived.
    return exchange.map((row, index) => usedOf(used, index) < dropCapOf(row) && canAfford(row.costItems));
  }
  override check(): boolean {
    return this.getList().includes(true);
  }
}

export class WeekLimitShop extends ActivityBase<'weekLimitShop'> {
  override get showData() {
    const itemCfg = tradeRows(this.actData.exchange);
    return {
      ...super.showData,
      itemCfg,
      bagData: heldCounts(MONEY, [item.gold]),
      weekEnd: this.endOf(this.exData.leftTime),
    };
  }
  /**
   * True until a value is stored under this key; prices and stock play no part.
   */
  override check(): boolean {
    return !localStore.get(LocalKeys.weekLimitShopRd);
  }
}

/** A pack that the player can still get. It has no end before it is on sale. */
export interface OfferedPack {
  exchange: GiftPack;
  /**
   * Undefined also means that the pack cannot expire.
   */
  endTime: number | undefined;
  userNum: number;
}

export class ExchangeLimit extends ActivityBase<'exchangeLimit' | 'twoExchangeLimit'> {
  /**
   * One purchase uses the pack up; the subclass replaces this rule.
   */
  protected isLeft({ userNum }: OfferedPack): boolean {
    return !userNum;
  }

  private get offered(): OfferedPack[] {
    return this.actData.exchange
      .map((exchange, index): OfferedPack => {
        // An end time of 0 counts as not set, and a pack without an entry counts as never bought.
        const [endTime, userNum] = this.userActivity?.[index] ?? [];
        return { exchange, endTime: endTime || undefined, userNum: userNum ?? 0 };
      })
      .filter((pack) => {
        const isExpired = pack.endTime !== undefined && newDate() > newDate(pack.endTime);
        // The level itself is enough: a pack open from 30 is offered at 30 but not at 29. Without
        // a limit the bound is 0.
        const isLocked = (pack.exchange.open?.[0] ?? 0) > player().getLvl();
        return !isExpired && !isLocked && this.isLeft(pack);
      });
  }

  override get showData() {
    const { exchange } = this.actData;
    return {
      ...super.showData,
      itemCfg: itemRows(...exchange.flatMap((row) => [row.items, row.costItems, row.oldCostItems])),
      bagData: heldCosts(exchange),
      userLvl: player().getLvl(),
      offered: this.offered,
    };
  }
  override isFinish(): boolean {
    // Missing progress must not read as finished. In TwoExchangeLimit each pack then lacks an end
    // time, so the offer is empty although nothing has been sold or expired.
    return this.userActivity !== undefined && this.offered.length === 0;
  }
  override getList(): boolean[] {
    // The flags follow the filtered offer, so they cannot be matched to configured rows by
    // position.
    return onlyTrue(this.offered.map(({ exchange }) => canAfford(exchange.costItems.slice(0, 1))));
  }
}

export class TwoExchangeLimit extends ExchangeLimit {
  protected override isLeft({ exchange, endTime, userNum }: OfferedPack): boolean {
    // A pack must have been put on sale, and may be bought up to its cap: with a cap of 3 it is
    // offered after two purchases but not after three.
    return endTime !== undefined && userNum < capOf(exchange);
  }
}

export class ExchangeRebate extends ActivityBase<'exchangeRebate'> {
  private get packs() {
    return this.actData.exchange.map((row, place) => {
      // Purchases are recorded under the row's own index if it has one, which keeps them right
      // when the rows are displayed in another order.
      const index = row.index ?? place;
      // The first cost is the price that counts for canBuy, so a row needs at least one cost.
      const [price] = row.costItems;
      const boughtAt = this.userActivity?.[0]?.[index] ?? undefined;
      return { ...row, index, costItemId: price[0], canBuy: canAfford([price]), boughtAt };
    });
  }

  override get showData() {
    const { packs } = this;
    return { ...super.showData, itemCfg: tradeRows(packs), bagData: heldCounts(MONEY), packs };
  }
  override isFinish(): boolean {
    // Passing the end is not enough; the player's progress must be there as well.
    return this.userActivity !== undefined && newDate() > this.endTime;
  }
  override getList(): boolean[] {
    const { packs } = this;
    const open = packs.filter(({ canBuy, boughtAt }) => canBuy && !boughtAt).length;
    // The list tells how many packs can be bought, not which. If just packs 1 and 3 of four are
    // open, it is true, true, false, false.
    return packs.map((_, place) => place < open);
  }
}

export class ExchangeBank extends ActivityBase<'exchangeBank'> {
  /** For each day, whether the player's bond has earned its dividend by now. */
  private get dueDays(): boolean[] {
    // The third entry of the progress is the time of purchase; without it no day is due.
    const isBought = Boolean(this.userActivity?.[2]);
    const first = getDateZeroTime(this.startTime);
    // Dividends fall due at the start of a day, not a full day after the purchase. With a start on
    // Monday at 10:00, entry 0 counts from Monday's day start and entry 1 from Tuesday's.
    return this.actData.items.map((_, day) => isBought && addDays(first, day) < newDate());
  }

  override get showData() {
    const { items, exchange, costItemId } = this.actData;
    return {
      ...super.showData,
      itemCfg: { ...itemRows(...items), ...tradeRows(exchange, costItemId) },
      loginDays: player().get<number>(prop_UserEntity.loginDays) ?? 0,
      bagData: heldCounts(MONEY),
      dueDays: this.dueDays,
    };
  }

  override getList(): [bond: boolean, dividends: boolean[], rebates: boolean[]] {
    const { exchange, costItemId, price } = this.actData;
    // The order is fixed by the progress record: dividends taken, rebates used, time of purchase.
    const [dividends, rebates, boughtAt] = this.userActivity ?? [];
    // The default of -1 keeps even rows with a buyLimit of 0 closed while the count is absent.
    const { payLaisBankNum: bonds = -1 } = this.exData;
    const isOpen = (row: (typeof exchange)[number], index: number): boolean =>
      bonds >= row.buyLimit && canAfford(row.costItems.slice(0, 1)) && !usedOf(rebates, index);
    // The bond can be bought once, a due dividend taken once, and a rebate used once; each part
    // reads its own entry of the progress.
    return [
      !boughtAt && canAfford([[costItemId, price]]),
      onlyTrue(this.dueDays.map((isDue, day) => isDue && !usedOf(dividends, day))),
      onlyTrue(exchange.map(isOpen)),
    ];
  }
}
