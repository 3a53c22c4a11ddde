/*
 * Writes one line of the winners' list: who won, in which activity, and the prize in its own
 * colour.
 */
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { Winner } from '../../../model/activity/draws';
import { escapeMarkup } from '../../../platform/text/markup';
import { itemColour, itemName } from '../../../rules/text/cellText';
import { span } from '../../../rules/text/spans';
import { RewardHistoryItemUI } from '../../../ui/activity';
import { styleText, writeLine } from '../../../widgets/text/styleText';

const STYLE = 41;
const NAME_COLOUR = '#7ff0ec';

export type WinnerRow = Winner & { activityName: string };

/** Somebody's prize in the list of the latest ones. */
export class RewardHistoryItem extends RewardHistoryItemUI {
  declare dataSource: WinnerRow;

  /**
   * The style is set once here; dataChanged then replaces the text alone whenever the row gets
   * another winner.
   */
  override onAwake(): void {
    styleText(STYLE, this.m_div_History);
  }

  dataChanged(): void {
    const { userName, activityName, itemCfg } = this.dataSource;
    const prize = span(itemName(itemCfg), itemColour(itemCfg));
    // The line is written as markup, so the activity name, which gets no span, is escaped to
    // appear literally.
    writeLine(
      this.m_div_History,
      getLang(Lang.drawWinner, span(userName, NAME_COLOUR), escapeMarkup(activityName), prize),
    );
  }
}
