/*
 * Writes one line of the hall's news: which player's mercenary has brought home which item. The
 * quality row gives the mercenary's name, and the item row gives the find's name and colour.
 */
import { escapeMarkup } from '../../platform/text/markup';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { t_employ_name, t_employ_name_para } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { FindLine } from '../../model/mercenary/hiring';
import { itemColour, itemName } from '../../rules/text/cellText';
import { EmployMsgItemUI } from '../../ui/zel';

/** What somebody's mercenary has brought home. */
export class EmployMsgItem extends EmployMsgItemUI {
  declare dataSource: FindLine;

  dataChanged(): void {
    const { msgData, cfg_t_employ: quality, cfg_t_item: found } = this.dataSource;
    const mercenary = getLang(quality[t_employ_name] ?? 0, quality[t_employ_name_para]);
    // The player's name is free text going into innerHTML, so it is escaped, or characters in it
    // would be read as markup.
    const who = [escapeMarkup(msgData.userName), color[msgData.id2], mercenary] as const;
    this.m_div_Msg.innerHTML = getLang(Lang.mercenaryBrought, ...who, itemColour(found), itemName(found));
  }
}
