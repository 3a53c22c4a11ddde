/*
 * Turns a record of a player's deed into a line of markup with its time below. newsText picks the
 * template by the record's type and fills it with pairs of colour and name; the row then applies
 * style and width, sets the markup, and measures the result to find its own height.
 */
import { escapeMarkup } from '../../../platform/text/markup';
import { getServerTime, newDate } from '../../../core/base/serverClock';
import { color } from '../../../defs/consts/colors';
import { treasureRecordTypeKey as kind } from '../../../defs/enums/bosses';
import * as Lang from '../../../defs/lang';
import { getStyle } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import type { HalidomNews } from '../../../model/fieldPk/halidoms';
import { toFormat } from '../../../rules/time/formatDate';
import { HalidomUseItemUI } from '../../../ui/zel';
import { tinted } from './tinted';

const STYLE = 19;
const WIDTH = 580;
/** Room for the time under the text. */
const FOOT = 25;

export function newsText({ type, userName, reward, itemCfg }: HalidomNews): string {
  // A record without an item row gives an empty text, as does an unknown type further down.
  if (!itemCfg) return '';
  const halidom = tinted(itemCfg);
  // The name becomes part of innerHTML, so its markup characters are escaped to appear as plain
  // text.
  const who = [color[151], escapeMarkup(userName)] as const;
  if (type === kind.getTreasure) return getLang(Lang.treasureFound, ...halidom, ...who);
  if (type === kind.pkTreasure) return getLang(Lang.treasureRobbed, ...halidom, ...who);
  // This template takes the player before the halidom, the others the halidom first; the order of
  // the spreads must match the text.
  if (type === kind.compose) return getLang(Lang.treasureComposed, ...who, ...halidom);
  if (type !== kind.openTreasure) return '';
  const gains = reward.map((item) => getLang(Lang.treasureReward, ...tinted(item.itemCfg), `x${item.num}`));
  return getLang(Lang.treasureOpened, ...halidom, ...who, gains.join('、'));
}

/** One line of what players have done with halidoms. */
export class HalidomUseItem extends HalidomUseItemUI {
  dataChanged(news: HalidomNews): void {
    Object.assign(this.m_div_Msg.style, getStyle(STYLE), { width: WIDTH });
    this.m_div_Msg.innerHTML = newsText(news);
    // Measured after the markup is set. A text 60 high asks for 85, but a row that is already
    // taller keeps its height.
    this.height = Math.max(this.height, this.m_div_Msg.contentHeight + FOOT);
    this.m_txt_Time.text = toFormat(getServerTime(newDate(news.time)), 'YYYY-MM-DD HH24:MI:SS');
  }
}
