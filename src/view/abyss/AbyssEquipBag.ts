/*
 * Shows the abyss pieces that arrive through the followed cp_abyssBag property; every assignment
 * refills the whole list, and the empty notice is visible exactly when the array has length 0.
 */
import type { Value } from '../../core/model/inferred';
import { prop_EquipEntity } from '../../defs/models/equipEntity';
import { screens } from '../../defs/screens/screens';
import { AbyssEquipBagUI } from '../../ui/zel';

/** The abyss pieces that nobody wears. */
export class AbyssEquipBag extends AbyssEquipBagUI {
  static url = screens.AbyssEquipBag.url;

  override onAwake(): void {
    this.follow('equipEntity', prop_EquipEntity, 'cp_abyssBag');
  }

  set cp_abyssBag(pieces: Value<'equipEntity', 'cp_abyssBag'>) {
    this.m_list_Equip.array = pieces;
    this.m_txt_Empty.visible = pieces.length === 0;
  }
}
