/*
 * Shows what a worn crystal becomes when it is broken through, and what that costs. Opening asks
 * for the crystal of the given slot; the setter keeps it, draws the next stage and the first item
 * needed, and asks for the button's dot. The cost and break buttons work from the kept crystal,
 * and a successful break plays the animation.
 */
import type { Answer } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { c_compound_reqItems1 } from '../../defs/tables/columns';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import type { CrystalBreak } from '../../model/crystal/crystals';
import { EquipBreakCompUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { hangDots } from '../../widgets/controls/redDots';
import { needCell } from '../../widgets/item/needCell';
import { showCrystal } from './showCrystal';

/** Breaks a worn crystal through to the next one, which it shows. */
export class EquipBreakComp extends EquipBreakCompUI {
  static url = screens.EquipBreakComp.url;

  /**
   * The crystal last received. Until then it is undefined, and both buttons do nothing.
   */
  private m_data: CrystalBreak | undefined;

  override onAwake(): void {
    hangDots(this, { rd_crystalComposeBreak: this.m_btn_Break });
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
  }

  override onOpened(part: number): void {
    getEntityInfo('heroManagerEntity', 'cp_crystalBreakInfo', { part });
  }

  set cp_crystalBreakInfo(crystal: CrystalBreak) {
    const { part, isMax, nextItemCfg = null, nextBreakCfg = null, needItems } = crystal;
    this.m_data = crystal;
    // At the highest stage there is no next one, so the crystal itself is shown. Otherwise the
    // next configurations are used, with null for one that is absent.
    const shown = isMax ? crystal : { itemCfg: nextItemCfg, breakCfg: nextBreakCfg };
    showCrystal(this, shown, this.m_item_Rune, this.m_ani_Rune);
    // Takes the first needed item alone. With none, need is undefined and the cost cell is left as
    // it was; at the highest stage the group around it is hidden anyway.
    const need = Object.values(needItems?.items ?? {}).at(0);
    if (need) this.m_item_Cost.dataChanged(null, needCell(need));
    this.m_grp_Cost.visible = !isMax;
    this.m_txt_Max.visible = this.m_btn_Break.disabled = isMax;
    getEntityPoint(['rd_crystalComposeBreak'], [{ part }]);
  }

  onClickCost(): void {
    // The item comes from the compound's configuration; if any link on the way is absent, the tap
    // does nothing.
    const shard = this.m_data?.compoundCfg?.[c_compound_reqItems1];
    if (shard) raiseGainWay(shard);
  }

  onClickBreak(): void {
    const { part, itemId } = this.m_data ?? {};
    // Sends the slot together with the item id of the crystal as last shown, and nothing if either
    // is missing.
    if (part && itemId) exeCmd(cmdID.crystalBreak, { part, itemId }, this);
  }

  on_cmd_heroManager_crystalBreak({ errorId }: Answer): void {
    // A failed break has an errorId and plays no animation.
    if (!errorId) showUpAni(1, [320, 860], 510);
  }
}
