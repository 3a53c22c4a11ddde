/*
 * Smelts a whole colour of pieces with one tap. The checkbox decides which groups are asked for,
 * the setter keeps them and shows their sizes, and a button sends the ids of its group. The groups
 * are asked for at the start and again whenever the checkbox changes.
 */
import { Game } from '../../core/app/Game';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { cmdID, prop_EquipEntity } from '../../defs/models/equipEntity';
import { screens } from '../../defs/screens/screens';
import type { ColourGroups } from '../../model/equip/pieces';
import { EquipBatchSmeltUI } from '../../ui/zel';

const HELP = 4;

/** Smelts all pieces of a colour that no hero needs. */
export class EquipBatchSmelt extends EquipBatchSmeltUI {
  static url = screens.EquipBatchSmelt.url;

  private m_groups: ColourGroups | undefined;

  /** By colour, from white on. */
  private get rows() {
    return [
      { count: this.m_txt_Num1, button: this.m_btn_Smelt1 },
      { count: this.m_txt_Num2, button: this.m_btn_Smelt2 },
      { count: this.m_txt_Num3, button: this.m_btn_Smelt3 },
      { count: this.m_txt_Num4, button: this.m_btn_Smelt4 },
      { count: this.m_txt_Num5, button: this.m_btn_Smelt5 },
    ];
  }

  override onAwake(): void {
    // Colours count from 1 while the rows count from 0, so the third button smelts colour 3.
    this.rows.forEach(({ button }, i) => bindClickEvent(button, this, this.smelt, i + 1));
    this.watch('equipEntity', prop_EquipEntity);
    // Comes after `watch`, so that the answer to this first request finds its setter connected.
    this.onSelectRetain();
  }

  onSelectRetain(): void {
    getEntityInfo('equipEntity', 'cp_smeltBatchList', { retain: this.m_ckb_Retain.selected });
  }

  set cp_smeltBatchList(groups: ColourGroups) {
    this.m_groups = groups;
    this.rows.forEach(({ count }, i) => (count.text = `X${groups[i + 1].length}`));
  }

  private smelt(color: number): void {
    // Before the first answer there are no groups, and a tap does nothing.
    const equipIds = this.m_groups?.[color];
    // The checkbox goes along with the ids, as it did when the groups were asked for.
    if (equipIds) exeCmd(cmdID.smelt, { equipIds, color, retain: this.m_ckb_Retain.selected });
  }

  onClickHelp(): void {
    Game.instance.showHelp(HELP);
  }
}
