import * as Lang from '../../../defs/lang';
import { getStyle } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import type { Winner } from '../../../model/activity/draws';
import { escapeMarkup } from '../../../platform/text/markup';
import { itemColour, itemName } from '../../../rules/text/cellText';
import { span } from '../../../rules/text/spans';
import { RewardHistoryItemUI } from '../../../ui/activity';

const STYLE = { id: 41, width: 540 };
const NAME_COLOUR = '#7ff0ec';

export type WinnerRow = Winner & { activityName: string };

/** Somebody's prize in the list of the latest ones. */
export class RewardHistoryItem extends RewardHistoryItemUI {
  declare dataSource: WinnerRow;

  override onAwake(): void {
    Object.assign(this.m_div_History.style, getStyle(STYLE.id), { width: STYLE.width });
  }

  dataChanged(): void {
    const { userName, activityName, itemCfg } = this.dataSource;
    const prize = span(itemName(itemCfg), itemColour(itemCfg));
    this.m_div_History.innerHTML = getLang(
      Lang.drawWinner,
      span(userName, NAME_COLOUR),
      escapeMarkup(activityName),
      prize,
    );
  }
}
