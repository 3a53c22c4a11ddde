/*
 * Lists the rebate packs in the order most useful to the player and asks for their dots. Each row
 * joins a pack with its activity's id and end time, which the cell needs to buy it and to count
 * down.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { ExchangeRebateUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { endOf, idOf } from '../shared/record';
import { layDots } from '../shared/rows';
import type { RebateRow } from './ExchangeRebateItem';

/** Packs whose price comes back after some days. */
export class ExchangeRebate extends activityPage(ExchangeRebateUI) {
  static url = screens.ExchangeRebate.url;
  static info = screens.ExchangeRebate.info;

  showActivity(data: Shown<'exchangeRebate'>): void {
    const rows = data.packs.map((pack): RebateRow => {
      return { ...pack, activityId: idOf(data), endTime: endOf(data), hasBuy: Boolean(pack.boughtAt) };
    });
    // Packs not yet bought come first, then those that can be bought now, then by cost item and
    // index. Each later test counts only when the earlier ones give 0.
    this.m_list_Alchemist.array = rows.sort(
      (a, b) =>
        Number(a.hasBuy) - Number(b.hasBuy) ||
        Number(b.canBuy) - Number(a.canBuy) ||
        a.costItemId - b.costItemId ||
        a.index - b.index,
    );
    getEntityPoint(['rd_exchangeRebate']);
  }

  set rd_exchangeRebateList(flags: readonly boolean[]) {
    layDots(this.m_list_Alchemist, flags);
  }
}
