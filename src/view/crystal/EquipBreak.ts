/*
 * Shows the crystal in one slot of the selected hero and opens the dialog that breaks it through.
 * Opening stores the slot and asks for cp_crystalBreakInfo; the setter switches between the
 * crystal and the text for an empty slot. The hero page it is built on has askForHero as its hook
 * for loading, which is overridden here to ask for the slot's crystal.
 */
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { c_compound_needLvl } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { CrystalBreak } from '../../model/crystal/crystals';
import { EquipBreakUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { heroPage } from '../hero/heroPage';
import { isWorn } from '../hero/portrait';
import { gameMenu } from '../hud/GameMenu';
import { showCrystal } from './showCrystal';

/** The crystal that the selected hero wears in one slot. */
export class EquipBreak extends heroPage(EquipBreakUI, { values: [], dots: 'rd_heroCrystal' }) {
  static url = screens.EquipBreak.url;
  static info = screens.EquipBreak.info;

  /**
   * The slot on show, undefined until onOpened has stored it.
   */
  private m_part: number | undefined;

  override onAwake(): void {
    super.onAwake();
    hangDots(this, { rd_crystalBreak: this.m_btn_Break });
  }

  override onOpened(params: { part: number; retainHero?: boolean }): void {
    super.onOpened(params);
    this.m_part = params.part;
    // Asked for here because the slot is not stored until after super.onOpened has run.
    this.askForHero();
  }

  /**
   * Without a stored slot there is nothing to ask for, so an early call does nothing. The check is
   * against undefined, so a slot numbered 0 would still be asked for.
   */
  protected override askForHero(): void {
    if (this.m_part !== undefined)
      getEntityInfo('heroManagerEntity', 'cp_crystalBreakInfo', { part: this.m_part });
  }

  set cp_crystalBreakInfo(crystal: CrystalBreak) {
    const { part, isMax, compoundCfg } = crystal;
    this.m_grp_Info.visible = isWorn(crystal);
    this.m_txt_Empty.visible = !isWorn(crystal);
    // At the highest stage the button is disabled, and the note about it replaces the level
    // needed.
    this.m_txt_Max.visible = this.m_btn_Break.disabled = isMax;
    this.m_txt_NeedLv.visible = !isMax;
    // An empty slot has no crystal to draw, so the picture, the level needed and the button's dot
    // are skipped.
    if (isWorn(crystal)) {
      showCrystal(this, crystal, this.m_item_Crystal, this.m_ani_Crystal);
      this.m_txt_NeedLv.text = compoundCfg
        ? getLang(Lang.breakNeedsLevel, compoundCfg[c_compound_needLvl] ?? 0)
        : '';
      getEntityPoint(['rd_crystalBreak'], [{ part }]);
    }
    // Stands outside the check above, so the menu's dot for this slot is brought up to date for an
    // empty slot too. Without a menu the call is skipped.
    gameMenu()?.updateHeroMenuRed(dot.rd_heroCrystal, part);
  }

  onClickBreak(): void {
    Scene.loadDialog(screens.EquipBreakComp.url, false, this.m_part!);
  }
}
