/*
 * Draws one bag cell from its dataSource and sends the decompose command for that piece's equipId;
 * the click changes nothing locally.
 */
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { cmdID as equipCmd } from '../../defs/models/equipEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { t_holyEquip_costValue } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { AbyssEquipBagItemUI } from '../../ui/zel';

/** A spare abyss piece, which can be turned back into stones. */
export class AbyssEquipBagItem extends AbyssEquipBagItemUI {
  /**
   * Narrows the type only: declare emits no field, so construction cannot overwrite a value held
   * by the base class.
   */
  declare dataSource: Value<'equipEntity', 'cp_abyssBag'>[number];

  override onAwake(): void {
    const { m_btn_Decompose: parent } = this;
    // Placed from the button's own width: at width 100 the dot sits at x 78, slightly above the
    // top edge.
    this.setupRedMap([{ key: dot.rd_default1, pos: [parent.width - 22, -6], parent }]);
    this.setupRedPoint(dot.rd_default1, true);
  }

  dataChanged(): void {
    const { itemCfg, equipCfg, holyEquipCfg } = this.dataSource;
    const cell = new ItemData(itemCfg);
    cell.setEquipCfg(equipCfg);
    this.m_item_Icon.dataChanged(null, cell);
    // A missing row or cost reads as 0.
    this.m_txt_Info.text = getLang(Lang.abyssStonesBack, holyEquipCfg?.[t_holyEquip_costValue] ?? 0);
  }

  onClickDecompose(): void {
    exeCmd(equipCmd.abyssEquipDecompose, { equipId: this.dataSource.equipId });
  }
}
