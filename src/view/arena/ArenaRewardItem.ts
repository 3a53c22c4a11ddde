/*
 * Draws one reward bracket: the places it covers, the gold and the prestige.
 */
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import type { Bracket } from '../../model/arena/ranking';
import { formatByWan } from '../../rules/text/numbers';
import { ArenaRewardItemUI } from '../../ui/zel';

export class ArenaRewardItem extends ArenaRewardItemUI {
  declare dataSource: Bracket;

  dataChanged(): void {
    const { start, end, gold, prestige } = this.dataSource;
    // A bracket from 3 to 3 shows as 3, one from 4 to 10 as 4-10.
    this.m_txt_Rank.text = getLang(Lang.place, start === end ? start : `${start}-${end}`);
    this.m_txt_Gold.text = formatByWan(gold);
    this.m_txt_Prestige.text = prestige;
  }
}
