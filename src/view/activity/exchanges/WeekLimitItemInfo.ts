/*
 * Asks how many of one weekly offer to buy, and sends the order. The row that was tapped supplies
 * everything: its first item, its first cost, and the cap less what was bought already, which
 * limits the quantity.
 */
import { exeCmd } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { capOf } from '../../../rules/activity/limits';
import { WeekLimitItemInfoUI } from '../../../ui/activity';
import { itemCell } from '../shared/items';
import { countDialog } from './countDialog';
import type { WeekGoods } from './WeekLimitShopItem';

export class WeekLimitItemInfo extends countDialog(WeekLimitItemInfoUI) {
  static url = screens.WeekLimitItemInfo.url;

  declare private m_data: WeekGoods;

  override onOpened(data: WeekGoods): void {
    this.m_data = data;
    const { exchange, buyTimes } = data;
    // With a cap of 5 and 2 bought, 3 are left to choose from.
    this.showGoods(itemCell(...exchange.items[0]), exchange.costItems[0], capOf(exchange) - buyTimes);
    this.m_txt_Info.text = getLang(Lang.weeklyOfferInfo);
  }

  onClickSure(): void {
    const { activityId, index } = this.m_data;
    // The offer's index comes before the quantity: three of offer 2 are sent as 2_3.
    exeCmd(cmdID.receive, { id: activityId, index: `${index}_${this.quantity.count}` });
    this.closeTapped();
  }
}
