import { escapeMarkup } from '../../platform/text/markup';
import * as Lang from '../../defs/lang';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { InviteReward } from '../../model/user/sharing';
import { itemColour, itemName } from '../../rules/text/cellText';
import { RewardHistoryItemUI } from '../../ui/activity';

const STYLE = 41;
const WIDTH = 540;

/** What an invited friend has brought. */
export class ShareHistoryItem extends RewardHistoryItemUI {
  declare dataSource: InviteReward;

  override onAwake(): void {
    Object.assign(this.m_div_History.style, getStyle(STYLE), { width: WIDTH });
  }

  dataChanged(): void {
    const { userName, itemCfg, itemNum } = this.dataSource;
    this.m_div_History.innerHTML = itemCfg
      ? getLang(Lang.friendCame, escapeMarkup(userName), itemColour(itemCfg), itemName(itemCfg), itemNum)
      : '';
  }
}
