/*
 * Writes one line of invitation history: the friend's name, then the item in its colour with its
 * number. The text is markup, so the name is escaped before it goes in.
 */
import { escapeMarkup } from '../../platform/text/markup';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import type { InviteReward } from '../../model/user/sharing';
import { itemColour, itemName } from '../../rules/text/cellText';
import { RewardHistoryItemUI } from '../../ui/activity';
import { styleText, writeLine } from '../../widgets/text/styleText';

const STYLE = 41;

/** What an invited friend has brought. */
export class ShareHistoryItem extends RewardHistoryItemUI {
  declare dataSource: InviteReward;

  override onAwake(): void {
    styleText(STYLE, this.m_div_History);
  }

  dataChanged(): void {
    const { userName, itemCfg, itemNum } = this.dataSource;
    // Without an item the whole line is empty, name included, so a reused cell loses its former
    // text.
    const news = itemCfg
      ? getLang(Lang.friendCame, escapeMarkup(userName), itemColour(itemCfg), itemName(itemCfg), itemNum)
      : '';
    writeLine(this.m_div_History, news);
  }
}
