/*
 * Draws one gift pack in the strip: its icon, the selection frame and a red dot. `onAwake` sets up
 * the dot once, and `dataChanged` redraws the cell from its record.
 */
import { ResType } from '../../defs/consts/resources';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { c_guildGift_icon } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { GiftPack } from '../../model/guild/gifts';
import { GuildGiftPackItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';

export class GuildGiftPackItem extends GuildGiftPackItemUI {
  declare dataSource: Marked<GiftPack> & { selected?: boolean };

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [68, 4], parent: this }]);
  }

  dataChanged(): void {
    // A record that has not been marked or selected yet counts as neither.
    const { giftCfg, selected = false, [dot.rd_default1]: isMarked = false } = this.dataSource;
    this.m_img_Select.visible = selected;
    this.m_img_Icon.skin = getResPath(ResType.rt_guildGiftIcon, giftCfg[c_guildGift_icon]!);
    // The selected pack gives up its dot, because the button of `GuildGiftPack` shows one for it.
    this.setupRedPoint(dot.rd_default1, isMarked && !selected);
  }
}
