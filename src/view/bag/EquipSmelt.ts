/*
 * Shows the nine places of the furnace and smelts what lies in them. `onAwake` binds the places
 * and asks for the smelt list; its setter keeps the cells and draws each as a piece or as an empty
 * place. A tap on a place changes the selection by command or opens the choice, and melting sends
 * the ids of the kept cells. The checkbox goes along with each request for the list and each
 * melting.
 */
import { Game } from '../../core/app/Game';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { cmdID, prop_EquipEntity } from '../../defs/models/equipEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import type { SmeltCell } from '../../model/equip/smelting';
import { EquipSmeltUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { tellReady } from '../../widgets/controls/tellReady';
import { ItemData } from '../../rules/item/ItemData';
import { pieceCell } from '../../widgets/item/pieceCell';

const HELP = 4;
const WHITE = 1;

/** A place that waits for a piece. */
function emptyCell(cell: SmeltCell): ItemData {
  // There is no item to describe, so the configuration is null and the border and the plus sign
  // are set by hand.
  const data = new ItemData(null, cell);
  data.m_bg = getResPath(ResType.rt_itemBorder, WHITE);
  data.m_showAdd = true;
  return data;
}

/** The furnace: nine pieces at a time become materials. */
export class EquipSmelt extends EquipSmeltUI {
  static url = screens.EquipSmelt.url;

  private m_cells: readonly SmeltCell[] = [];

  /**
   * Icon, flame and cell belong together by index, so this order must match that of `flames` and
   * of the smelt list.
   */
  private get icons() {
    return [
      this.m_item_Equip0,
      this.m_item_Equip1,
      this.m_item_Equip2,
      this.m_item_Equip3,
      this.m_item_Equip4,
      this.m_item_Equip5,
      this.m_item_Equip6,
      this.m_item_Equip7,
      this.m_item_Equip8,
    ];
  }

  private get flames() {
    return [
      this.m_ani_Smelt0,
      this.m_ani_Smelt1,
      this.m_ani_Smelt2,
      this.m_ani_Smelt3,
      this.m_ani_Smelt4,
      this.m_ani_Smelt5,
      this.m_ani_Smelt6,
      this.m_ani_Smelt7,
      this.m_ani_Smelt8,
    ];
  }

  private get retain(): boolean {
    return this.m_ckb_Retain.selected;
  }

  override onAwake(): void {
    // The index is bound to each icon, and `onClickCell` uses it to find the cell.
    this.icons.forEach((icon, i) => bindClickEvent(icon, this, this.onClickCell, i));
    this.watch('equipEntity', prop_EquipEntity);
    this.onSelectRetain();
  }

  override onEnable(): void {
    tellReady(this);
  }

  onSelectRetain(): void {
    getEntityInfo('equipEntity', 'cp_smeltList', { retain: this.retain });
  }

  set cp_smeltList(cells: readonly SmeltCell[]) {
    this.m_cells = cells;
    this.icons.forEach((icon, i) => {
      // The list must hold an entry for each of the nine places, empty ones included, because the
      // cell is read without a check.
      const cell = cells[i];
      // The icons stand on the dialog itself and not in a list, so they are told of their data
      // directly.
      icon.dataChanged(i, cell.itemCfg ? pieceCell(cell) : emptyCell(cell));
    });
  }

  /** Takes a piece out, or lets the player choose. */
  private onClickCell(index: number): void {
    // A place that is empty, or not loaded yet, leads to the choice; only a selected one is
    // cleared.
    if (this.m_cells[index]?.state !== CommonState.smelt_selected) {
      Scene.loadDialog(screens.SmeltChoose.url);
      return;
    }
    // `with` returns a copy with that one place emptied, so the kept cells stay as they are until
    // a new list arrives.
    const equipList = this.m_cells.with(index, { state: CommonState.smelt_normal });
    exeCmd(cmdID.resetSmeltList, { equipList });
  }

  onClickMelting(): void {
    // Returning an empty array for a missing id makes `flatMap` leave it out: 11, none and 12
    // become 11 and 12.
    const equipIds = this.m_cells.flatMap(({ equipId }) => equipId ?? []);
    // Colour 0 stands for hand-picked pieces here, whereas the batch dialog sends 1 to 5.
    exeCmd(cmdID.smelt, { equipIds, color: 0, retain: this.retain });
    this.flames.forEach((flame, i) => {
      // Flames play only where a piece lay; they start right after the command is given, from the
      // cells as they were sent.
      if (this.m_cells[i]?.equipId !== undefined) playAniAndHide(flame);
    });
  }

  onClickBatch(): void {
    Scene.loadDialog(screens.EquipBatchSmelt.url);
  }
  onClickHelp(): void {
    Game.instance.showHelp(HELP);
  }
}
