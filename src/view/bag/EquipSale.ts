/*
 * Sells pieces by group. The followed sale list fills the counts and is kept; a tap on sale
 * gathers the ids of all ticked groups and sends them in one command. Nothing is removed here, so
 * the counts change only when a new list comes.
 */
import { exeCmd } from '../../core/model/commands';
import * as Lang from '../../defs/lang';
import { cmdID, prop_EquipEntity } from '../../defs/models/equipEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { SaleGroups } from '../../model/equip/selling';
import { EquipSaleUI } from '../../ui/zel';

/** Sells all pieces of the ticked groups. */
export class EquipSale extends EquipSaleUI {
  static url = screens.EquipSale.url;

  private m_groups: SaleGroups | undefined;

  /**
   * The first five groups are numbered, the last has a name; `group` is the key into `SaleGroups`
   * for the count and the sale alike.
   */
  private get rows() {
    return [
      { group: 1, box: this.m_ckb_Choose1, count: this.m_txt_Num1 },
      { group: 2, box: this.m_ckb_Choose2, count: this.m_txt_Num2 },
      { group: 3, box: this.m_ckb_Choose3, count: this.m_txt_Num3 },
      { group: 4, box: this.m_ckb_Choose4, count: this.m_txt_Num4 },
      { group: 5, box: this.m_ckb_Choose5, count: this.m_txt_Num5 },
      { group: 'low', box: this.m_ckb_Low, count: this.m_txt_NumLow },
    ] as const;
  }

  override onAwake(): void {
    this.follow('equipEntity', prop_EquipEntity, 'cp_saleList');
  }

  set cp_saleList(groups: SaleGroups) {
    this.m_groups = groups;
    for (const { group, count } of this.rows) count.text = getLang(Lang.piecesToSell, groups[group].length);
  }

  onClickSale(): void {
    const groups = this.m_groups;
    // A tap before the list has come has nothing to sell.
    if (!groups) return;
    const ticked = this.rows.filter(({ box }) => box.selected);
    // Old pieces are in the group of their colour as well.
    const equipIds = [...new Set(ticked.flatMap(({ group }) => groups[group]))];
    // If group 2 holds 7 and 9 and `low` holds 9, ticking both sends 7 and 9 once each. Nothing
    // ticked, or only empty groups, sends no command.
    if (equipIds.length > 0) exeCmd(cmdID.saleEquip, { equipIds, isBatch: true });
  }
}
