import { Scene } from '../../core/screen/Scene';
import { screens } from '../../defs/screens/screens';
import { FairySkillItemUI } from '../../ui/zel';
import type { Picture } from '../../platform/controls/Picture';
import type { SkillCell } from './skillCell';

declare module '../../ui/Parts' {
  interface Parts {
    FairySkillItem: FairySkillItem;
  }
}

/** A skill that is grey until it opens. */
export class FairySkillItem extends FairySkillItemUI {
  declare dataSource: SkillCell;

  /** Outside a list it shows before it has a record, and takes no taps until then. */
  constructor() {
    super();
    this.m_grp_Skill.mouseEnabled = false;
  }

  /** A list sets the cell's record before it calls this; other callers pass `cell`. */
  dataChanged(_index?: number | null, cell = this.dataSource): void {
    this.dataSource = cell;
    (this.m_grp_Skill.children[0] as Picture).skin = cell.bg;
    this.m_img_Skill.skin = cell.icon;
    this.m_grp_Skill.gray = !cell.open;
    this.m_grp_Skill.mouseEnabled = cell.touch;
    this.m_ani_Skill.visible = cell.open;
  }

  onClickSkill(): void {
    Scene.loadDialog(screens.FairySkillInfo.url, false, this.dataSource);
  }
}
