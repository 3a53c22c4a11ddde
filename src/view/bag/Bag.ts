/*
 * Shows the player's belongings in one list that five tabs share. Choosing a tab lays out the list
 * and asks the entity for that tab's content; the answer arrives later in a `cp_` setter, which
 * turns it into cells and hands them to `show`. That method drops cells for a tab that is no
 * longer open. Some setters then ask for red dots, and the count that comes back marks the first
 * cells. After a change to the bag `onRefresh` asks for the open tab again.
 */
import type { ProgressBar } from '../../platform/controls/ProgressBar';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { DotName } from '../../core/model/dots';
import { Scene } from '../../core/screen/Scene';
import { CommonState } from '../../defs/consts/states';
import { bagTypeKey, spItemIdKey } from '../../defs/enums/items';
import { prop_BagEntity } from '../../defs/models/bagEntity';
import { prop_EquipEntity } from '../../defs/models/equipEntity';
import { screens } from '../../defs/screens/screens';
import type { BagCell } from '../../model/bag/tabs';
import type { BagPiece } from '../../model/equip/bags';
import { BagUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { hangDots } from '../../widgets/controls/redDots';
import { ItemData } from '../../rules/item/ItemData';
import { pieceCell, pieceLevel } from '../../widgets/item/pieceCell';
import { itemName } from '../../rules/text/cellText';
import { gameMenu } from '../hud/GameMenu';

/**
 * These numbers are positions: the tab buttons, `TABS` and `TAB_DOTS` all follow this order, so a
 * new tab has to be added to each in the same place.
 */
const Tab = { pieces: 0, items: 1, runes: 2, boxes: 3, spirits: 4 } as const;

/** By tab: the list's height above the buttons of the tab, and how its content is asked for. */
const TABS = [
  { height: 680, ask: () => getEntityInfo('equipEntity', 'cp_equipBag') },
  { height: 830, ask: () => getEntityInfo('bagEntity', 'cp_itemBag') },
  { height: 830, ask: () => getEntityInfo('bagEntity', 'cp_runeBag') },
  { height: 830, ask: () => getEntityInfo('bagEntity', 'cp_boxBag') },
  { height: 730, ask: () => getEntityInfo('equipEntity', 'cp_spiritBag') },
] as const;

/** Where links lead to. */
const Link = { boxes: 1, smelting: 2 };

/**
 * The runes have no dot, and the spirits lie past the end, which gives `undefined` as well.
 */
const TAB_DOTS: readonly (DotName | undefined)[] = ['rd_bagEquip', 'rd_bagItem', undefined, 'rd_bagBox'];

/** All that the player carries, in tabs. */
export class Bag extends BagUI {
  static url = screens.Bag.url;
  static info = screens.Bag.info;

  override onAwake(): void {
    const tabs = this.m_tab_Oper.children;
    const dots = {
      rd_bagEquip: tabs[Tab.pieces],
      rd_bagItem: tabs[Tab.items],
      rd_bagBox: tabs[Tab.boxes],
      rd_bagEquipSmelt: this.m_btn_Smelt,
    };
    // The test is false for the dot of the open tab. It reads the tab whenever it is called, so it
    // follows the player's choice.
    hangDots(this, dots, (name) => name !== TAB_DOTS[this.tab]);
    this.watch('bagEntity', prop_BagEntity);
    this.watch('equipEntity', prop_EquipEntity);
  }

  override onOpened(params?: { subId?: number }): void {
    const subId = params?.subId;
    const index = subId === Link.boxes ? Tab.boxes : Tab.pieces;
    // The link to the furnace opens its dialog while the pieces tab is chosen beneath it.
    if (subId === Link.smelting) this.onClickSmelt();
    // If the wanted tab is already selected, its index does not change, so the handler is called
    // directly to lay out the list and ask for its content.
    if (this.tab === index) this.onSelectOper(index);
    else this.m_tab_Oper.selectedIndex = index;
  }

  /** After something was used, sold or smelted. */
  override onRefresh(): void {
    // While no tab is selected the index matches no entry, and nothing is asked for.
    TABS[this.tab]?.ask();
    getEntityPoint(['rd_bagGroup1']);
  }

  private get tab(): number {
    return this.m_tab_Oper.selectedIndex;
  }

  onSelectOper(index: number): void {
    this.m_grp_EquipInfo.visible = index === Tab.pieces;
    this.m_btn_Decompose.visible = index === Tab.spirits;
    this.m_list_Bag.height = TABS[index].height;
    // The tabs share one list, so it would otherwise keep the scroll position of the tab before.
    this.m_list_Bag.scrollTo(0);
    TABS[index].ask();
    getEntityPoint(['rd_bagGroup1']);
  }

  // ---- lists. A list that comes late may belong to a tab that the player has left

  private show(tab: number, cells: ItemData[]): void {
    if (tab !== this.tab) return;
    // The cells are prepared before the list receives them, so that it draws them with these
    // settings.
    for (const cell of cells) {
      cell.m_showEffect = false;
      cell.m_operType = CommonState.item_oper_bag;
    }
    this.m_list_Bag.array = cells;
    noteWhenEmpty(this.m_list_Bag, cells.length === 0);
  }

  private showPieces(tab: number, pieces: readonly BagPiece[]): void {
    // Pieces and spirits share this path; the id and the lock go along on the cell, because the
    // detail dialog receives nothing but the cell.
    this.show(
      tab,
      pieces.map((piece) =>
        Object.assign(pieceCell(piece), {
          m_des2: pieceLevel(piece.itemCfg),
          m_des3: itemName(piece.itemCfg),
          m_equipId: piece.equipId,
          m_equipLock: piece.isLock,
        }),
      ),
    );
  }

  private showItems(tab: number, items: readonly BagCell[], leastCount = 1): void {
    this.show(
      tab,
      items.map((item) => {
        const cell = new ItemData(item.itemCfg, item);
        cell.setPetCfg(item.talismaCfg);
        // With `leastCount` 1 a single item shows its 1. Boxes pass 2, so a single box shows no
        // number and two boxes show 2.
        cell.m_des2 = item.num >= leastCount ? item.num : null;
        cell.m_des3 = itemName(item.itemCfg);
        return cell;
      }),
    );
  }

  set cp_equipBag({ equip, volum }: { equip: readonly BagPiece[]; volum: readonly number[] }) {
    this.showPieces(Tab.pieces, equip);
    // `volum` holds the pieces carried and then the room: 45 and 60 give the text 45/60 and a bar
    // at 0.75. Both are updated even if `show` dropped the cells because another tab is open.
    this.m_txt_Capacity.text = volum.join('/');
    (this.m_grp_EquipInfo.childNamed('capacity') as ProgressBar).value = volum[0] / volum[1];
    getEntityPoint(['rd_bagEquipSmelt']);
    gameMenu()?.updateMainMenuRed();
  }

  set cp_itemBag(items: readonly BagCell[]) {
    this.showItems(Tab.items, items);
    // Asked for after the cells are set, since the count that comes back marks cells already in
    // the list.
    this.askForRed(bagTypeKey.item);
  }

  set cp_runeBag(items: readonly BagCell[]) {
    this.showItems(Tab.runes, items);
  }

  set cp_boxBag(items: readonly BagCell[]) {
    this.showItems(Tab.boxes, items, 2);
    this.askForRed(bagTypeKey.chest);
  }

  set cp_spiritBag(pieces: readonly BagPiece[]) {
    this.showPieces(Tab.spirits, pieces);
  }

  // ---- red dots

  private askForRed(type: number): void {
    // The type tells which bag to count, as items and boxes share the one answer `rd_bagRedNum`.
    getEntityPoint(['rd_bagRedNum'], [{ type }]);
    gameMenu()?.updateMainMenuRed();
  }

  /** Cells with something to do stand first. */
  set rd_bagRedNum(count: number) {
    const { m_list_Bag: list } = this;
    // The count is capped by the list: 5 with only 3 cells marks those 3.
    for (let i = 0; i < Math.min(count, list.length); i++) {
      list.setRecord(i, Object.assign(list.recordAt(i) as ItemData, { m_red0: true }));
    }
  }

  // ---- taps

  onSelectBag(index: number): void {
    // The cell is fetched before the selection is cleared. An index without a record opens no
    // dialog.
    const cell = this.m_list_Bag.recordAt(index) as ItemData | undefined;
    // The same cell may be tapped again.
    this.m_list_Bag.selectedIndex = -1;
    // This one item has a dialog of its own; any other cell is handed whole to the detail dialog.
    if (cell?.itemId === spItemIdKey.magicExtraPoint) Scene.loadDialog(screens.MagicStone.url);
    else if (cell) Scene.loadDialog(screens.ItemDetail.url, false, cell);
  }

  onClickSale(): void {
    Scene.loadDialog(screens.EquipSale.url);
  }
  onClickSmelt(): void {
    Scene.loadDialog(screens.EquipSmelt.url);
  }
  onClickDecompose(): void {
    Scene.loadDialog(screens.SpiritDecompose.url);
  }
  onClickAdd(): void {
    Scene.loadView(screens.WeekCard.url, screens.WeekCard.info);
  }
}
