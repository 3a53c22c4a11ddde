/*
 * Draws one chapter row of the guild's dungeon from its record. `onAwake` fixes the place of the
 * red dot once, and `dataChanged` then sets the picture, name, progress, selection frame and dot
 * from the current `dataSource`.
 */
import { callHook } from '../../core/bridge/platform';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { t_guildCopy_name, t_guildCopy_openLvl } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { GuildChapter } from '../../model/copy/guildCopies';
import { cellText } from '../../rules/text/cellText';
import { GuildCopyItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';
import { guildPicture } from './words';

/** A chapter of the guild's dungeon. */
export class GuildCopyItem extends GuildCopyItemUI {
  declare dataSource: Marked<GuildChapter> & { selected?: boolean };

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [195, 12], parent: this }]);
  }

  dataChanged(index: number): void {
    // Both flags default to false, so a record without them clears a frame or dot left by the one
    // drawn before.
    const {
      chapterId,
      copyCfg,
      isOpen,
      completeNum,
      copyLen,
      selected = false,
      [dot.rd_default1]: isMarked = false,
    } = this.dataSource;
    const name = cellText(copyCfg[t_guildCopy_name]);
    // The picture follows the row's position, while the title below shows the chapter's own id.
    this.m_img_Bg.skin = guildPicture(`gu_copy_${index}`);
    this.m_txt_Name.text = `${getLang(Lang.abyss)}${chapterId}:${name}`;
    callHook('fixed_HideName', this.m_txt_Name, name);
    // An open chapter shows bosses beaten out of the total, a closed one the guild level it needs;
    // the colour follows the same flag.
    this.m_txt_Progress.text = isOpen
      ? getLang(Lang.guildCopyProgress, completeNum, copyLen)
      : getLang(Lang.guildOpensAt, copyCfg[t_guildCopy_openLvl]);
    this.m_txt_Progress.color = color[isOpen ? 106 : 202];
    this.m_img_Select.visible = selected;
    this.setupRedPoint(dot.rd_default1, isMarked);
  }
}
