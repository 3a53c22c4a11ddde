/*
 * Shows the goods to be had for tokens, the amount held, and the period of the activity. Each
 * showing fills the list and asks for the red dots, which a setter lays on the rows.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { TwoRecruitExchangeUI } from '../../../ui/activity';
import { aboutActivity } from '../shared/activityPage';
import { iconOf } from '../shared/items';
import { dataOf, periodOf } from '../shared/record';
import { layDots } from '../shared/rows';

/** Where the tokens of the paid turntable are spent. */
export class TwoRecruitExchange extends aboutActivity(TwoRecruitExchangeUI) {
  static url = screens.TwoRecruitExchange.url;

  showActivity(data: Shown<'twoWeekTurnTable'>): void {
    this.m_txt_Title.text = dataOf(data).exchangeTitle;
    // The first cost of the last good that has one decides the currency shown. Without such a
    // good, the amount and icon keep their former state.
    const money = data.goodList.flatMap(({ costCfg }) => costCfg.slice(0, 1)).at(-1);
    if (money) {
      this.m_txt_Num.text = money.hasNum;
      this.m_img_Cost.skin = iconOf(money.itemId);
    }
    this.m_list_goods.array = data.goodList;
    this.m_txt_Time.text = periodOf(data);
    getEntityPoint(['rd_twoRecruitExchange']);
  }

  set rd_twoRecruitExchangeList(flags: readonly boolean[]) {
    layDots(this.m_list_goods, flags);
  }
}
