/*
 * Lists the inherited pieces that are not worn, or a text when there are none, and marks rows with
 * red dots. The pieces arrive first, and each new list asks for its dots anew.
 */
import { getEntityPoint } from '../../core/model/commands';
import { prop_EquipEntity } from '../../defs/models/equipEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import type { InheritPiece } from '../../model/equip/bags';
import { InheritEquipBagUI } from '../../ui/zel';
import { markRows } from '../../widgets/controls/rows';

/** The inherited pieces that nobody wears. */
export class InheritEquipBag extends InheritEquipBagUI {
  static url = screens.InheritEquipBag.url;

  override onAwake(): void {
    this.watch('pointEntity', dot);
    this.follow('equipEntity', prop_EquipEntity, 'cp_inheritBag');
  }

  set cp_inheritBag(pieces: InheritPiece[]) {
    this.m_list_Equip.array = pieces;
    this.m_txt_Empty.visible = pieces.length === 0;
    // Asked for after the list is filled, since the dots are laid over its rows.
    getEntityPoint(['rd_inheritBagList', 'rd_inheritBag']);
  }

  set rd_inheritBagList(dots: readonly object[]) {
    markRows(this.m_list_Equip, dots);
  }
}
