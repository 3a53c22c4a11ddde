/*
 * Runs a screen with two pages: a pack to buy and a reward for reaching a payment target on one, a
 * lottery on the other. showActivity stores the activity's table and hands the data to one method
 * for each part. The player's record is read by position: 0 for the pack, 1 for the target and 3
 * for the draws. Clicks test the stored prices and the draws left before sending anything, and the
 * prefix of the index they send tells the parts apart: 0, 1 or 2.
 */
import type { AnswerTo } from '../../../core/model/answers';
import { getEntityPoint } from '../../../core/model/commands';
import type { DotName } from '../../../core/model/dots';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { t_itemAngelDemon_propertys } from '../../../defs/tables/columns';
import { getStyle } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import type { DataOf, Good } from '../../../rules/activity/forms';
import { stringFormat } from '../../../rules/text/parameters';
import { getPropHtmlString } from '../../../rules/text/properties';
import { AngelAndDevilUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { iconOf, itemCells, showPool } from '../shared/items';
import { numbered } from '../shared/numbered';
import { canPay, diamondsIn, goToStore, scoreIn } from '../shared/paying';
import { bannerOf, dataOf, endOf } from '../shared/record';
import { showTimeLeft } from '../shared/timeLeft';
import { drawsLeft, isWithinCap, priceOf, prizesOf, showDrawsLeft, type Times } from './drawing';
import { winnersPage } from './winnersPage';

const STYLES = { angel: 36, devil: 38 };
/**
 * In the order of the tabs, as the test in onAwake looks them up by selectedIndex.
 */
const TAB_DOTS: readonly DotName[] = ['rd_shopRechargeLotteryTab1', 'rd_shopRechargeLotteryTab2'];

type Data = Shown<'shopRechargeLottery'>;

/** Contracts three ways: a pack and a reward for paying on one page, a lottery on the other. */
export class AngelAndDevil extends winnersPage(AngelAndDevilUI) {
  static url = screens.AngelAndDevil.url;
  static info = screens.AngelAndDevil.info;

  readonly m_checkName = 'AngelAndDevil';
  /**
   * Kept for clicks and cost getters, which run outside showActivity and must cope with its
   * absence before the first data.
   */
  private m_actData: DataOf<'shopRechargeLottery'> | undefined;
  /**
   * Draws still allowed, set by showDraws and tested by drawTimes.
   */
  private m_lotteryNum = Infinity;

  override onAwake(): void {
    const dots = {
      rd_shopRechargeLotteryTab1: this.m_txt_Tab1,
      rd_shopRechargeLotteryTab2: this.m_txt_Tab2,
      rd_shopRechargeLotteryBtn1: this.m_btn_Buy,
      rd_shopRechargeLotteryBtn2: this.m_btn_Get,
      rd_shopRechargeLotteryOne: this.m_btn_Lottery1,
      rd_shopRechargeLotteryTen: this.m_btn_Lottery10,
    };
    // False just for the chosen tab's own dot. The four button dots are never in TAB_DOTS, so they
    // always pass.
    hangDots(this, dots, (name) => name !== TAB_DOTS[this.m_tab_Angle.selectedIndex]);
    Object.assign(this.m_div_AngleProp.style, getStyle(STYLES.angel));
    Object.assign(this.m_div_DevilProp.style, getStyle(STYLES.devil));
  }

  showActivity(data: Data): void {
    this.m_actData = dataOf(data);
    const { groupTabNames = [] } = this.m_actData;
    this.m_img_Bg.skin = bannerOf(data);
    // Without names the labels stay as they are. A list of names has to hold both, since the two
    // labels are assigned together.
    if (groupTabNames.length > 0) [this.m_txt_Tab1.label, this.m_txt_Tab2.label] = groupTabNames;
    this.showPack(data);
    this.showContracts(data);
    this.showTarget(data);
    this.showDraws(data);
    showTimeLeft(this.m_txt_EndTime, endOf(data), Lang.activityTimeLeft);
    // Selects the same tab again, so a refresh leaves the player's page in place while its dots
    // are asked for anew.
    this.onSelectAngle(this.m_tab_Angle.selectedIndex);
  }

  private showPack(data: Data): void {
    const {
      title,
      tips,
      items,
      costItems: [[costId, price]],
    } = dataOf(data).exchange;
    const isBought = Boolean(data.userActivity?.[0]);
    this.m_txt_Desc1.text = title;
    this.m_txt_Tips1.text = tips;
    this.m_list_Rewards1.array = itemCells(items);
    this.m_img_CostIcon.skin = iconOf(costId);
    this.m_txt_CostNum.text = price;
    this.m_btn_Buy.label = getLang(isBought ? Lang.bought : Lang.buy);
    this.m_btn_Buy.disabled = isBought;
  }

  private showContracts(data: Data): void {
    const { showItems } = dataOf(data);
    // Set before the early return, so that the group is also hidden when a refresh brings no
    // contracts.
    this.m_grp_ShowItem.visible = showItems !== undefined;
    if (!showItems) return;
    // The order matters: the first id is the angel's and the second the devil's. An id missing
    // from the table yields undefined here instead of throwing.
    const [angel, devil] = showItems.map((id) => data.itemAngelDemonCfg[id]?.[t_itemAngelDemon_propertys]);
    this.m_div_AngleProp.innerHTML = getPropHtmlString(angel, false, 357, 357);
    this.m_div_DevilProp.innerHTML = getPropHtmlString(devil, false, 1, 111);
    showPool([this.m_item_Angel, this.m_item_Devil], showItems);
  }

  /**
   * Exactly one of the two buttons is in view. With a para of 100, a diamondWorth of 60 shows
   * "60/100" and the way to the store, while 100 shows the claim button, which stays, disabled,
   * once claimed.
   */
  private showTarget(data: Data): void {
    const { title, tips, items, para } = dataOf(data).target;
    const { diamondWorth = 0 } = data.exActivity;
    const isClaimed = Boolean(data.userActivity?.[1]);
    this.m_txt_Desc2.text = stringFormat(title, [para]);
    this.m_txt_Tips2.text = tips;
    this.m_txt_Num.text = `${diamondWorth}/${para}`;
    this.m_list_Rewards2.array = itemCells(items);
    this.m_btn_GoTo.visible = diamondWorth < para;
    this.m_btn_Get.visible = diamondWorth >= para;
    this.m_btn_Get.label = getLang(isClaimed ? Lang.claimed : Lang.claim);
    this.m_btn_Get.disabled = isClaimed;
  }

  private showDraws(data: Data): void {
    const { lottery } = dataOf(data);
    showPool(numbered(this as AngelAndDevilUI, 'm_item_Item'), lottery.showItems);
    this.m_img_CostIcon1.skin = this.m_img_CostIcon10.skin = iconOf(lottery.costItemId);
    this.m_txt_CostNum1.text = lottery.price;
    this.m_txt_CostNum10.text = lottery.price10;
    // Stored as well as shown, because drawTimes checks it before each draw.
    this.m_lotteryNum = drawsLeft(lottery, data.userActivity?.[3]);
    showDrawsLeft(this.m_img_MaxNum, this.m_txt_MaxNum, this.m_lotteryNum);
  }

  /**
   * Called by the tab and by showActivity. Only index 1 asks for the second group of dots; any
   * other value asks for the first.
   */
  onSelectAngle(index: number): void {
    this.m_stk_Angle.selectedIndex = index;
    getEntityPoint([index === 1 ? 'rd_shopRechargeLotteryGroup2' : 'rd_shopRechargeLotteryGroup1']);
  }

  /**
   * Undefined until data has come. The purchase is then skipped.
   */
  private get packPrice(): Good | undefined {
    return this.m_actData?.exchange.costItems[0];
  }

  onClickBuy(): void {
    if (this.packPrice && canPay(this.packPrice)) this.claim('0_0');
  }
  onClickGet(): void {
    this.claim('1_0');
  }
  onClickGoTo(): void {
    goToStore();
  }

  /**
   * The tests run in this order, so the price is only checked when the cap allows the draws. One
   * draw is sent as "2_1" and ten as "2_10".
   */
  private drawTimes(times: Times): void {
    const lottery = this.m_actData?.lottery;
    if (lottery && isWithinCap(this.m_lotteryNum, times) && canPay(priceOf(lottery, times)))
      this.drawPrizes(`2_${times}`, this);
  }

  onClickLottery1(): void {
    this.drawTimes(1);
  }
  onClickLottery10(): void {
    this.drawTimes(10);
  }
  on_cmd_activity_receive(reply: AnswerTo<'cmd_activity_receive'>): void {
    // An answer without prizes opens no result, and neither does a failed one.
    if (reply.errorId === undefined && prizesOf(reply).length > 0) this.openResult(reply);
  }

  getCostDiamond(): Record<number, number> {
    return { 20: diamondsIn(this.packPrice) };
  }
  getCostScore(): Record<number, number> | number {
    const { price = 0, price10 = 0 } = this.m_actData?.lottery ?? {};
    // A pack with a score price returns that plain number. When it is 0, the record with the two
    // lottery prices is returned instead, and these are 0 before any data.
    return scoreIn(this.packPrice) || { 20: 0, 21: price10, 22: price };
  }
}
