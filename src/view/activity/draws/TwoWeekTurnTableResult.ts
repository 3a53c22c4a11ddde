/*
 * Uncovers the prizes of several spins and offers ten more. The first prizes come with onOpened,
 * later ones with the reply to onClickAgain, and both go through showPrizes. The cost is set on
 * opening and stays, because the button asks for ten spins each time.
 */
import type { AnswerTo } from '../../../core/model/answers';
import { exeCmd } from '../../../core/model/commands';
import { cmdID } from '../../../defs/models/activityEntity';
import { screens } from '../../../defs/screens/screens';
import { dialogs } from '../../../platform/screen/dialogs';
import type { Good, Goods } from '../../../rules/activity/forms';
import { TwoWeekTurnTableResultUI } from '../../../ui/activity';
import { iconOf, itemCells, tipItems } from '../shared/items';
import { numbered } from '../shared/numbered';
import { diamondsIn, scoreIn } from '../shared/paying';
import { prizesOf, tellExtra } from './drawing';
import { Reveal } from './Reveal';

const SPINS = 10;

interface Params {
  actId: number;
  items: Goods;
  /** Of ten more spins. */
  price: Good;
}

/** The prizes of several spins. */
export class TwoWeekTurnTableResult extends TwoWeekTurnTableResultUI {
  static url = screens.TwoWeekTurnTableResult.url;

  /**
   * Set by onOpened; the cost getters and onClickAgain read it without a check, so they need an
   * opened dialog.
   */
  declare private m_data: Params;
  private readonly reveal = new Reveal(
    numbered(this as TwoWeekTurnTableResultUI, 'm_item_Pet'),
    numbered(this as TwoWeekTurnTableResultUI, 'm_ani_Light'),
  );

  override onAwake(): void {
    this.isShowEffect = false;
    tipItems(this);
  }

  override onOpened(data: Params): void {
    this.m_data = data;
    const [costId, price] = data.price;
    this.m_img_CostIcon.skin = iconOf(costId);
    this.m_txt_CostNum.text = price;
    this.showPrizes(data.items);
  }

  override onDestroy(): void {
    this.reveal.stop();
    super.onDestroy();
  }

  private showPrizes(prizes: Goods): void {
    // Locked while prizes are being uncovered, so a second draw cannot be asked for midway.
    this.m_btn_Again.disabled = true;
    this.reveal.start(itemCells(prizes), () => {
      // Fewer than ten prizes keep the button disabled: after 7 it stays locked, after 10 it
      // opens.
      this.m_btn_Again.disabled = prizes.length < SPINS;
      // Whoever taps on while they are uncovered has not asked for ten more.
      dialogs.coverUntilRest();
    });
  }

  onClickAgain(): void {
    exeCmd(cmdID.receive, { id: this.m_data.actId, index: `0_${SPINS}`, isDraw: true }, this);
  }

  on_cmd_activity_receive(reply: AnswerTo<'cmd_activity_receive'>): void {
    if (reply.errorId !== undefined) return;
    const prizes = prizesOf(reply);
    // Reveal does not call back for an empty list, which would leave the button locked, so the
    // dialog closes instead.
    if (prizes.length === 0) return this.close();
    tellExtra(reply);
    this.showPrizes(prizes);
  }

  getCostDiamond(): number {
    return diamondsIn(this.m_data.price);
  }
  getCostScore(): number {
    return scoreIn(this.m_data.price);
  }
}
