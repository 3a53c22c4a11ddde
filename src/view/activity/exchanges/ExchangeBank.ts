/*
 * Runs a page with three tabs: buying the bond, claiming its daily dividends, and buying the
 * rebates. `showActivity` keeps the data and fills only the open tab, and `turnTo` calls it again
 * with the kept data when the tab changes. The number of buyers arrives separately through
 * `cp_fakeData` and is held for the rebate rows. Purchases and claims go out as an index with a
 * prefix for the kind: `1_` dividend, `2_` rebate, `3_` bond.
 */
import { Game } from '../../../core/app/Game';
import type { AnswerTo } from '../../../core/model/answers';
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import type { DotName } from '../../../core/model/dots';
import { fakeDataTypeKey } from '../../../defs/enums/shop';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import type { BuyerCounts } from '../../../model/activity/mirror';
import type { Good } from '../../../rules/activity/forms';
import { usedOf } from '../../../rules/activity/limits';
import { stringFormat } from '../../../rules/text/parameters';
import { ExchangeBankUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { activityPage } from '../shared/activityPage';
import type { ClaimRow } from '../shared/claimRow';
import { iconOf, itemCell, showItem } from '../shared/items';
import { markPage } from '../shared/markPage';
import { numbered } from '../shared/numbered';
import { canPay, diamondsIn, scoreIn } from '../shared/paying';
import { dataOf, idOf, periodOf } from '../shared/record';
import { claimedLast, layDots } from '../shared/rows';
import type { BankRebate } from './BankBuyItem';

/**
 * The values double as positions in the tab group, the view stack and `TAB_DOTS`, so all of them
 * must keep the same order.
 */
const Page = { bond: 0, dividends: 1, rebates: 2 };
const TAB_DOTS: readonly DotName[] = [
  'rd_exchangeBankGroup1',
  'rd_exchangeBankGroup2',
  'rd_exchangeBankGroup3',
];

/** A bond that pays a dividend each day, and rebates that open as more players buy one. */
export class ExchangeBank extends activityPage(ExchangeBankUI) {
  static url = screens.ExchangeBank.url;
  static info = screens.ExchangeBank.info;

  private m_page = Page.bond;
  /**
   * Undefined until the activity's data arrives; `price` is undefined for just as long.
   */
  private m_data: Shown<'exchangeBank'> | undefined;
  private m_buyNum = 0;

  override onAwake(): void {
    const [bond, dividends, rebates] = numbered(this as ExchangeBankUI, 'm_btn_Btn');
    const dots = {
      rd_exchangeBankGroup1: bond,
      rd_exchangeBankGroup2: dividends,
      rd_exchangeBankGroup3: rebates,
      rd_exchangeBankBtn: this.m_btn_Buybond,
    };
    // The dot of the open tab fails this test. The dot of the buy button is not in `TAB_DOTS`, so
    // it passes on every tab.
    hangDots(this, dots, (name) => name !== TAB_DOTS[this.m_page]);
    // Hidden until the count has come, so that no stale number shows.
    this.m_txt_BuyNum.visible = false;
    this.turnTo(Page.bond);
    getEntityInfo('activityEntity', 'cp_fakeData');
  }

  private get price(): Good | undefined {
    return this.m_data && [dataOf(this.m_data).costItemId, dataOf(this.m_data).price];
  }

  set cp_fakeData(counts: BuyerCounts) {
    this.m_txt_BuyNum.visible = true;
    // Kept as a number as well as shown, because `showRebates` copies it into each row, where it
    // is compared with `buyLimit`. A missing count reads as 0.
    this.m_txt_BuyNum.text = this.m_buyNum = counts[fakeDataTypeKey.payLaisBankNum] ?? 0;
  }

  private turnTo(page: number): void {
    // Set before `showActivity` runs, which reads it to choose what to fill. Before any data has
    // come, only the tab and the stack change.
    this.m_page = page;
    markPage(this.m_grp_RankTab, page);
    this.m_stk_Bank.selectedIndex = page;
    if (this.m_data) this.showActivity(this.m_data);
  }

  showActivity(data: Shown<'exchangeBank'>): void {
    this.m_data = data;
    // The first item of the last rebate is the one shown large; with no rebates the picture is
    // left as it is.
    const best = dataOf(data).exchange.at(-1)?.items[0];
    this.m_txt_Time.text = periodOf(data);
    if (best) showItem(this.m_item_Hero, itemCell(best[0]));
    if (this.m_page === Page.bond) this.showBond(data);
    else if (this.m_page === Page.dividends) this.showDividends(data);
    else this.showRebates(data);
    getEntityPoint(['rd_exchangeBank']);
  }

  private showBond(data: Shown<'exchangeBank'>): void {
    this.m_img_CostIcon.skin = iconOf(dataOf(data).costItemId);
    this.m_txt_CostNum.text = dataOf(data).price;
    // The player's record has three parts: 0 for dividends claimed, 1 for rebates bought and 2 for
    // the bond. Without the bond, the button stays as it was.
    if (!data.userActivity?.[2]) return;
    this.m_btn_Buybond.label = getLang(Lang.bought);
    this.m_btn_Buybond.disabled = true;
  }

  private showDividends(data: Shown<'exchangeBank'>): void {
    const { items: days, title } = dataOf(data);
    // Days count from 0 in the index and from 1 in the title: the first day sends `1_0` and is
    // titled with 1.
    const rows = days.map((items, day): ClaimRow => ({
      activityId: idOf(data),
      index: `1_${day}`,
      title: stringFormat(title, [day + 1]),
      items,
      isReached: data.dueDays[day],
      hasGet: Boolean(usedOf(data.userActivity?.[0], day)),
    }));
    // Days come in order, so what is due stands before what is not.
    this.m_list_EnterItem.array = claimedLast(rows);
  }

  private showRebates(data: Shown<'exchangeBank'>): void {
    // `index` is set before `claimedLast` reorders the rows, so a click still names the configured
    // rebate.
    const rows = dataOf(data).exchange.map((row, index): BankRebate => {
      const hasGet = Boolean(usedOf(data.userActivity?.[1], index));
      return { ...row, index, activityId: idOf(data), hasGet, buyNum: this.m_buyNum };
    });
    this.m_list_BankBuyItem.array = claimedLast(rows);
  }

  set rd_exchangeBankList1(flags: readonly boolean[]) {
    layDots(this.m_list_EnterItem, flags);
  }
  set rd_exchangeBankList2(flags: readonly boolean[]) {
    layDots(this.m_list_BankBuyItem, flags);
  }

  onClickBtn0(): void {
    this.turnTo(Page.bond);
  }
  onClickBtn1(): void {
    this.turnTo(Page.dividends);
  }
  onClickBtn2(): void {
    this.turnTo(Page.rebates);
  }

  onClickBuybond(): void {
    // Nothing is sent before the data has come or when `canPay` refuses the price.
    if (this.price && canPay(this.price)) this.claim('3_0', this);
  }
  on_cmd_activity_receive({ errorId }: AnswerTo<'cmd_activity_receive'>): void {
    // A reply without an `errorId` is a success; `error` serves here to show the thanks.
    if (errorId === undefined) Game.instance.error(getLang(Lang.boughtThanks));
  }

  getCostDiamond(): number {
    return diamondsIn(this.price);
  }
  getCostScore(): number {
    return scoreIn(this.price);
  }
}
