/*
 * Builds the page that two player cards share, from a layout, a card id and an activity kind. The
 * subclass follows its own card property and passes each value to `showCard`, which switches
 * between the held and the unheld look and keeps the price. Buying sends only the card id; the
 * kept price serves `getCostScore`.
 */
import { exeCmd } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { cmdID as userCmd } from '../../../defs/models/userEntity';
import { getLang } from '../../../defs/util/lang';
import { markSeenToday } from '../../../model/activity/seenToday';
import { MonthCardUI } from '../../../ui/activity';
import type { ClassOf } from '../shared/ClassOf';
import { inWords } from '../shared/timeLeft';

interface Card {
  price: number | undefined;
  dayReturn: number | undefined;
  leftTime: number;
}

/** The page of the month card or the week card. */
export function cardPage<B extends ClassOf<MonthCardUI>>(Base: B, cardId: 0 | 1, kind: number) {
  abstract class CardPage extends Base {
    m_price = 0;

    /** A hub hands over the activity's id, but the card is the player's. */
    override onOpened(_activityId?: number): void {}

    showCard(isHeld: boolean, { price = 0, dayReturn = 0, leftTime }: Card): void {
      for (const node of [this.m_grp_Day, this.m_img_Name, this.m_grp_Hook, this.m_txt_Send])
        node.visible = isHeld;
      this.m_img_Active.visible = this.m_grp_Info.visible = !isHeld;
      this.m_txt_Return.text = `x${dayReturn}`;
      // A card that comes without a price counts as 0, both on the label and in `getCostScore`.
      this.m_txt_Price.text = this.m_price = price;
      this.m_btn_Buy.label = getLang(isHeld ? Lang.renewCard : Lang.buyCard);
      if (isHeld) this.m_txt_Day.text = inWords(leftTime);
      markSeenToday(kind);
    }

    onClickBuy(): void {
      exeCmd(userCmd.buyCard, { cardId });
    }

    getCostDiamond(): number {
      return 0;
    }
    /**
     * The price counts as score, which is why the diamond cost above stays 0.
     */
    getCostScore(): number {
      return this.m_price;
    }
  }
  return CardPage;
}
