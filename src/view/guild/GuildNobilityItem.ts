/*
 * Draws one title of the list: its needed level and taken seats when it is open, its bonus and
 * opening level when it is not.
 */
import { callHook } from '../../core/bridge/platform';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import type { Title } from '../../model/guild/titles';
import { GuildNobilityItemUI } from '../../ui/zel';
import { memberLevelText, titleName } from './words';

/** A title, with what it asks for. */
export class GuildNobilityItem extends GuildNobilityItemUI {
  /**
   * GuildNobility adds userMemLvl when it builds the rows. A row without selected counts as not
   * selected.
   */
  declare dataSource: Title & { userMemLvl: number; selected?: boolean };

  dataChanged(index: number): void {
    const title = this.dataSource;
    // The index starts at 0, so the first row reads No.1, and the hook gets the same number.
    this.m_txt_Num.text = `No.${index + 1}`;
    callHook('fixed_HideRank', this.m_txt_Num, index + 1);
    this.m_txt_Title.text = titleName(title.ennobleId);
    this.m_img_Select.visible = title.selected === true;
    // Both groups of labels are switched on each call, so a reused row changes fully from one form
    // to the other.
    for (const label of [
      this.m_txt_LvlRequir,
      this.m_txt_NeedLv,
      this.m_txt_NumRequir,
      this.m_txt_LimitCount,
    ])
      label.visible = title.isOpen;
    for (const label of [this.m_txt_FlagAdd, this.m_txt_Add, this.m_txt_Open]) label.visible = !title.isOpen;
    if (title.isOpen) {
      this.m_txt_NeedLv.text = memberLevelText(title.needMemLvl);
      // Colour 203 marks a level that is too low; a member at exactly the needed level already
      // gets 152.
      this.m_txt_NeedLv.color = color[title.userMemLvl < title.needMemLvl ? 203 : 152];
      this.m_txt_LimitCount.text = `${title.ennobleNum}/${title.limitNum}`;
    } else {
      // Fractions are cut off, not rounded: 1250 gives 12.5 and reads 12%.
      this.m_txt_Add.text = `${Math.trunc(title.addScale / 100)}%`;
      this.m_txt_Open.text = getLang(Lang.guildOpensAt, title.needGuildLvl);
    }
  }
}
