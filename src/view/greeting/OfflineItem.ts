/*
 * Fills one cell of the list of found items with the icon, fitted to a square of 40, and a line of
 * name and count in the colour of the item's grade.
 */
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { OfflineGains } from '../../model/user/offline';
import { OfflineItemUI } from '../../ui/zel';
import { cellText } from '../../rules/text/cellText';
import { resetImgScale } from '../../widgets/text/pictures';

const SIZE = 40;

/** One kind of found items. */
export class OfflineItem extends OfflineItemUI {
  declare dataSource: OfflineGains['offlineItems'][number];

  dataChanged(): void {
    const { iconId = 0, name, num, color: grade = 1 } = this.dataSource;
    resetImgScale(this.m_img_Icon, getResPath(ResType.rt_itemIcon, iconId), SIZE, SIZE);
    this.m_txt_ItemInfo.text = getLang(Lang.nameAndCount, cellText(name), num);
    // A missing grade counts as 1, and a grade without an entry in the table also takes colour 1.
    this.m_txt_ItemInfo.color = color[grade] ?? color[1];
  }
}
