/*
 * Runs a paid turntable for one spin or several at once. showActivity stores the data from which
 * price, pool and costs are read, onSelectTen settles the number of spins, and onClickTurn asks
 * for them. A single prize is played on the wheel; several go straight to a result dialog. The
 * winners' list is held back while the wheel runs and written when the light arrives.
 */
import type { AnswerTo } from '../../../core/model/answers';
import { getEntityPoint } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { screens } from '../../../defs/screens/screens';
import type { ShowData } from '../../../model/activity/ActivityBase';
import type { Winner } from '../../../model/activity/draws';
import type { Shown } from '../../../model/activity/kinds';
import type { DataOf, Good } from '../../../rules/activity/forms';
import { TwoWeekTurnTableUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { gameMenu } from '../../hud/GameMenu';
import { mostToBuy } from '../exchanges/countDialog';
import { iconOf, showPool } from '../shared/items';
import { numbered } from '../shared/numbered';
import { diamondsIn, scoreIn } from '../shared/paying';
import { dataOf, endOf, titleOf } from '../shared/record';
import { showTimeLeft } from '../shared/timeLeft';
import { prizesOf, tellExtra } from './drawing';
import { cellOf, Wheel } from './Wheel';
import { winnersPage } from './winnersPage';

const MOST_SPINS = 10;

/** The turntable whose spins are paid for, up to ten at once. */
export class TwoWeekTurnTable extends winnersPage(TwoWeekTurnTableUI) {
  static url = screens.TwoWeekTurnTable.url;
  static info = screens.TwoWeekTurnTable.info;

  private m_actData: DataOf<'twoWeekTurnTable'> | undefined;
  /** Spins to ask for. */
  private m_num = 1;
  private winners: readonly Winner[] = [];
  private readonly wheel = new Wheel(numbered(this as TwoWeekTurnTableUI, 'm_img_Light'), this.m_img_Turn);

  override onAwake(): void {
    hangDots(this, {
      rd_twoWeekTurnTableReceive: [this.m_img_Turn, 'round'],
      rd_twoRecruitExchange: this.m_img_Recruit,
    });
  }

  override onDestroy(): void {
    // Clears the wheel's timers, so a spin cut short shows no prize and does not write the
    // winners' list.
    this.wheel.rest();
  }

  /** It has no help. */
  override showTitle(data: ShowData): void {
    // The menu title is shared, so a page that is not the current view must leave it alone.
    if (Scene.curView === this) gameMenu()?.updateTitleMenuTitle(titleOf(data));
  }

  /**
   * Before any data has come this is [0, 0]. With the ten box ticked it is the price of ten spins,
   * whatever m_num says.
   */
  private get price(): Good {
    const { costItemId = 0, price = 0 } = this.m_actData ?? {};
    return [costItemId, price * (this.m_ckb_Ten.selected ? MOST_SPINS : 1)];
  }

  showActivity(data: Shown<'twoWeekTurnTable'>): void {
    this.m_actData = dataOf(data);
    showPool(numbered(this as TwoWeekTurnTableUI, 'm_item_Item'), this.m_actData.poolData);
    this.m_img_Cost.skin = iconOf(this.price[0]);
    this.m_txt_CostNum.text = this.price[1];
    showTimeLeft(this.m_txt_Time, endOf(data));
    getEntityPoint(['rd_twoWeekTurnTable']);
  }

  override set cp_rewardHistory(winners: readonly Winner[]) {
    this.winners = winners;
    // The newest line would give away where the light comes to rest.
    if (!this.wheel.isRunning) super.cp_rewardHistory = winners;
  }

  onSelectTen(): void {
    if (!this.m_actData) return;
    const { costItemId, price } = this.m_actData;
    // mostToBuy gets ten as its limit, and the cost shown follows its answer: 4 spins at 20 show
    // 80.
    this.m_num = this.m_ckb_Ten.selected ? mostToBuy(MOST_SPINS, [costItemId, price]) : 1;
    this.m_txt_CostNum.text = price * this.m_num;
  }

  onClickTurn(): void {
    this.drawPrizes(`0_${this.m_num}`, this);
  }

  on_cmd_activity_receive(reply: AnswerTo<'cmd_activity_receive'>): void {
    if (reply.errorId !== undefined || !this.m_actData) return;
    tellExtra(reply);
    const items = prizesOf(reply);
    if (items.length === 0) return;
    // With the ten box ticked even a single prize goes to the dialog, since the wheel is kept for
    // plain single spins.
    if (!this.m_ckb_Ten.selected && items.length === 1) {
      // The wheel calls back before it rests, so isRunning is still true then. Writing through
      // super gets past the setter above, which would hold the list back once more.
      this.wheel.spinTo(cellOf(this.m_actData.poolData, items[0]), items[0], () => {
        super.cp_rewardHistory = this.winners;
      });
      return;
    }
    // The dialog offers ten more spins, so it gets the price of ten even when fewer were made.
    const price: Good = [this.m_actData.costItemId, this.m_actData.price * MOST_SPINS];
    Scene.loadDialog(screens.TwoWeekTurnTableResult.url, false, { actId: this.m_activityId, items, price });
  }

  onClickRecruit(): void {
    Scene.loadDialog(screens.TwoRecruitExchange.url, false, this.m_activityId);
  }

  getCostDiamond(): number {
    return diamondsIn(this.price);
  }
  getCostScore(): number {
    return scoreIn(this.price);
  }
}
