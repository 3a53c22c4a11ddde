import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { getLang } from '../../defs/util/lang';
import type { Branch } from '../../model/starSign/composing';
import { itemName } from '../../rules/text/cellText';
import { StarSoulCompItemUI } from '../../ui/zel';

/** The names of the kinds follow each other from here. */
const FIRST_KIND = Lang.firstSoulKind;

/** A row of the tree of souls: a kind, or one of its levels. */
export class StarSoulCompItem extends StarSoulCompItemUI {
  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [125, -3], scale: 0.8 }]);
  }

  dataChanged(branch: Branch): void {
    this.m_grp_Parent.visible = branch.isParent;
    this.m_grp_Child.visible = !branch.isParent;
    this.m_img_Select.visible = branch.isSelect;
    this.m_img_Arrow.rotation = branch.isSelect ? -90 : 90;
    if (branch.isParent) this.m_txt_ParentName.text = getLang(FIRST_KIND + branch.type - 1);
    else this.m_txt_ChildName.text = itemName(branch.itemCfg);
  }

  updateRed(isLit: boolean): void {
    this.setupRedPoint(dot.rd_default1, isLit);
  }
}
