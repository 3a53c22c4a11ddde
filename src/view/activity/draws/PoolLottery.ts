/*
 * Shows a lottery page, sends draws of one or ten, and hands the reply to the result window.
 * showActivity keeps the lottery and the draws left, which drawTimes checks before it asks for
 * anything. A reply with several prizes first slides parts of the page out, and onRefresh brings
 * them home again. The home positions are read once, when the page is built, so they do not depend
 * on a slide under way.
 */
import type { AnswerTo } from '../../../core/model/answers';
import { getEntityPoint } from '../../../core/model/commands';
import { spItemIdKey as item } from '../../../defs/enums/items';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { clock } from '../../../platform/clock/Clock';
import { stopTweens, tween } from '../../../platform/clock/Tween';
import { stage } from '../../../platform/stage/Stage';
import type { Draws } from '../../../rules/activity/forms';
import { stringFormat } from '../../../rules/text/parameters';
import { PoolLotteryUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { iconOf, showPool } from '../shared/items';
import { numbered } from '../shared/numbered';
import { canPay } from '../shared/paying';
import { activityPicture, bannerOf, dataOf, endOf } from '../shared/record';
import { showTimeLeft } from '../shared/timeLeft';
import { drawsLeft, isWithinCap, priceOf, prizesOf, showDrawsLeft, type Times } from './drawing';
import { winnersPage } from './winnersPage';

const SLIDE = { ms: 300, resultAfter: 400 };

/** A lottery with seven prizes and perhaps a cap. Its page makes way for the result of ten draws. */
export class PoolLottery extends winnersPage(PoolLotteryUI) {
  static url = screens.PoolLottery.url;
  static info = screens.PoolLottery.info;

  readonly m_checkName = 'PoolLottery';
  private m_lottery: Draws | undefined;
  private m_lotteryNum = Infinity;
  /** What slides away, and where it stands. */
  private readonly sliding = new Map(
    [this.m_grp_Buttons, this.m_grp_EndTime, this.m_grp_Items, this.m_list_History].map((node) => [
      node,
      node.y,
    ]),
  );

  override onAwake(): void {
    hangDots(this, { rd_poolLotteryOne: this.m_btn_Lottery1, rd_poolLotteryTen: this.m_btn_Lottery10 });
  }

  override onDestroy(): void {
    for (const node of this.sliding.keys()) stopTweens(node);
  }

  /**
   * Runs the slide home even if nothing was moved; the tween then ends where it began.
   */
  override onRefresh(): void {
    super.onRefresh();
    this.slide(false);
  }

  showActivity(data: Shown<'poolLottery'>): void {
    const { lottery } = dataOf(data);
    this.m_lottery = lottery;
    this.m_img_Bg.skin = bannerOf(data);
    showPool(numbered(this as PoolLotteryUI, 'm_item_Item'), lottery.showItems);
    this.m_btn_Lottery1.label = stringFormat(lottery.title, [1]);
    this.m_btn_Lottery10.label = stringFormat(lottery.title, [10]);
    this.m_img_CostIcon1.skin = this.m_img_CostIcon10.skin = iconOf(lottery.costItemId);
    this.m_txt_CostNum1.text = lottery.price;
    this.m_txt_CostNum10.text = lottery.price10;
    this.m_img_Lottery10.skin = activityPicture(lottery.strImgArr);
    showTimeLeft(this.m_txt_Time, endOf(data));
    // Entry 4 holds the draws made, the same place that RULES in LotteryResult names for this
    // lottery.
    this.m_lotteryNum = drawsLeft(lottery, data.userActivity?.[4]);
    showDrawsLeft(this.m_img_MaxNum, this.m_txt_MaxNum, this.m_lotteryNum);
    getEntityPoint(['rd_poolLottery']);
  }

  private drawTimes(times: Times): void {
    const { m_lottery: lottery } = this;
    // The order matters: canPay comes last, so it is not asked when the cap already rules the draw
    // out.
    if (lottery && isWithinCap(this.m_lotteryNum, times) && canPay(priceOf(lottery, times)))
      this.drawPrizes(times, this);
  }

  onClickLottery1(): void {
    this.drawTimes(1);
  }
  onClickLottery10(): void {
    this.drawTimes(10);
  }

  on_cmd_activity_receive(reply: AnswerTo<'cmd_activity_receive'>): void {
    if (reply.errorId !== undefined) return;
    const { length } = prizesOf(reply);
    // One prize opens the result at once, and a reply without prizes opens nothing.
    if (length === 1) this.openResult(reply);
    if (length <= 1) return;
    this.slide(true);
    // The slide takes 300 ms and the result opens at 400, so the page has cleared 100 ms earlier.
    clock.timers.once(SLIDE.resultAfter, this, this.openResult, reply);
  }

  private slide(isOut: boolean): void {
    this.m_grp_Buttons.mouseEnabled = isOut ? false : undefined;
    for (const [node, home] of this.sliding) {
      // A slide home may start while the slide out still runs; without this stop two tweens would
      // pull at the same y.
      stopTweens(node);
      // A stage 1136 high sends the nodes to 1300, one 1500 high to 1500, so they end at or below
      // its lower edge.
      tween(node, { y: isOut ? Math.max(1300, stage.height) : home }, { ms: SLIDE.ms });
    }
  }

  /**
   * Gives 0 when the lottery costs something else, and also before showActivity has stored one.
   */
  private costsIn(money: number): Record<number, number> | 0 {
    const { m_lottery: lottery } = this;
    return lottery?.costItemId === money ? { 27: lottery.price, 28: lottery.price10 } : 0;
  }
  getCostDiamond(): Record<number, number> | 0 {
    return this.costsIn(item.diamond);
  }
  getCostScore(): Record<number, number> | 0 {
    return this.costsIn(item.dScore);
  }
}
