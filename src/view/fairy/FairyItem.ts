/*
 * Draws one fairy of the list with her icon, her name, the frame of a selected row and a red dot.
 * The dot gets its place once in onAwake and is switched with each change of data; a selected row
 * hides it even when it is lit.
 */
import { ResType } from '../../defs/consts/resources';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { t_elfWaking_name } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { GreatFairy } from '../../model/fairy/awakening';
import { cellText } from '../../rules/text/cellText';
import { FairyItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';

/** A great fairy in the list. */
export class FairyItem extends FairyItemUI {
  declare dataSource: Marked<GreatFairy> & { selected?: boolean };

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [145, 0] }]);
  }

  dataChanged(): void {
    // Either flag may be absent from the record and then counts as false.
    const { id, cfg, selected = false, [dot.rd_default1]: isLit = false } = this.dataSource;
    this.m_Img_Icon.skin = getResPath(ResType.rt_fairyAwaken, id);
    this.m_txt_Name.text = cellText(cfg[t_elfWaking_name]);
    this.m_Img_Select.visible = selected;
    this.setupRedPoint(dot.rd_default1, isLit && !selected);
  }
}
