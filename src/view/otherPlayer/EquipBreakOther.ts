/*
 * Shows the crystal of one slot, or an empty notice if nothing is worn there. Opening the page
 * fixes the slot and follows its value; when the looked-at hero changes, the same slot is asked
 * for again, and each answer redraws the page.
 */
import { getEntityInfo } from '../../core/model/commands';
import { prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { CrystalBreak } from '../../model/crystal/crystals';
import { EquipBreakOtherUI } from '../../ui/otherPlayer';
import { showCrystal } from '../crystal/showCrystal';
import { isWorn } from '../hero/portrait';

/** The crystal that another player's hero wears in one slot. */
export class EquipBreakOther extends EquipBreakOtherUI {
  static url = screens.EquipBreakOther.url;
  static info = screens.EquipBreakOther.info;

  private m_part = 0;

  override onOpened(part: number): void {
    // Kept because cp_heroChange brings a hero's index but not the slot, which the new request
    // needs.
    this.m_part = part;
    this.follow('enemyManagerEntity', prop_EnemyManagerEntity, ['cp_crystalBreakInfo', { part }]);
  }

  set cp_heroChange(_index: number) {
    getEntityInfo('enemyManagerEntity', 'cp_crystalBreakInfo', { part: this.m_part });
  }

  set cp_crystalBreakInfo(crystal: CrystalBreak) {
    this.m_grp_Info.visible = isWorn(crystal);
    this.m_txt_Empty.visible = !isWorn(crystal);
    if (isWorn(crystal)) showCrystal(this, crystal, this.m_item_Rune);
  }
}
