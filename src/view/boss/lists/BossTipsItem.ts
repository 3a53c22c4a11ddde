/*
 * Shows one boss in the reminder list and hands a change of his checkbox on to setFollowed. A
 * locked boss shows a text in place of the checkbox, so a reminder can be switched for open bosses
 * only.
 */
import type { CheckBox } from '../../../platform/controls/CheckBox';
import { openRequireTypeKey as gate } from '../../../defs/enums/player';
import { c_bossOther_cond } from '../../../defs/tables/columns';
import type { ListedBoss } from '../../../model/boss/ListedBoss';
import { BossTipsItemUI } from '../../../ui/zel';
import { gradeText, nameOf } from '../bossTexts';
import { setFollowed } from '../entering';

/** A boss with the switch of his reminder. */
export class BossTipsItem extends BossTipsItemUI {
  declare dataSource: ListedBoss;

  dataChanged(): void {
    const { checkCond, bossCfg, monsterCfg, isFollowed } = this.dataSource;
    // The first entry of a condition is its type; a boss without conditions counts as not rated.
    const isRated = (bossCfg[c_bossOther_cond] ?? []).some(([kind]) => kind === gate.rebirthLvl);
    this.m_txt_Not.visible = !checkCond.isOpen;
    this.m_ckb_Setting.visible = checkCond.isOpen;
    this.m_ckb_Setting.selected = isFollowed;
    this.m_txt_Lvl.text = gradeText(this.dataSource, isRated);
    this.m_txt_Name.text = nameOf(monsterCfg);
  }

  onSelectSetting({ selected }: CheckBox): void {
    setFollowed(this, selected);
  }
}
