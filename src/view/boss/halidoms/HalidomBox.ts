/*
 * Lists the boxes, explains the chosen one and leads on to making it or to getting what is
 * missing. Opening asks for the data of one item, and the cp_halidomBox setter turns the answer
 * into rows, picks a box and asks for the marks of the list. Those come separately through
 * rd_halidomBoxList. The texts and the row marks both follow from changeBox, so the choice should
 * only be moved through it.
 */
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { color } from '../../../defs/consts/colors';
import * as Lang from '../../../defs/lang';
import { prop_PkOutEntity } from '../../../defs/models/pkOutEntity';
import { prop_PointEntity } from '../../../defs/models/pointEntity';
import { screens } from '../../../defs/screens/screens';
import { t_item_id } from '../../../defs/tables/columns';
import { getStyle } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import type { HalidomBoxes } from '../../../model/fieldPk/halidoms';
import { raiseGainWay } from '../../../rules/item/raiseGainWay';
import { HalidomBoxUI } from '../../../ui/zel';
import { markCells, showMarked } from '../world/markCells';
import type { BoxRow } from './HalidomBoxItem';
import { tinted } from './tinted';

const COLOUR = { unlocked: color[102], guarded: color[204] };
const STYLE = 19;
const WIDTH = 480;

/** The boxes that unlocked halidoms can be made into. */
export class HalidomBox extends HalidomBoxUI {
  static url = screens.HalidomBox.url;

  private m_data!: HalidomBoxes;
  private rows: BoxRow[] = [];
  private m_index = 0;

  override onAwake(): void {
    Object.assign(this.m_div_Info.style, getStyle(STYLE), { width: WIDTH });
    this.watch('pkOutEntity', prop_PkOutEntity);
    this.watch('pointEntity', prop_PointEntity);
  }

  override onOpened(itemId: number): void {
    getEntityInfo('pkOutEntity', 'cp_halidomBox', { itemId });
  }

  /** The chosen box stays chosen while it can be made, or while none can. */
  set cp_halidomBox(boxes: HalidomBoxes) {
    const { boxList, costCfg } = boxes;
    // This is -1 when no box can be made, which line by line below means that the present choice
    // stays.
    const first = boxList.findIndex(({ isCompose }) => isCompose);
    this.m_data = boxes;
    // The rows are copies with a choose function added. A box's index must equal its place in the
    // list, since it is used to look the row up again.
    this.rows = boxList.map((box) => ({ ...box, choose: () => this.onChosen(box.index) }));
    showMarked(this.m_list_Box, this.rows);
    // If box 2 is chosen and only box 0 can be made, the choice moves to 0.
    this.changeBox(first < 0 || boxList[this.m_index]?.isCompose ? this.m_index : first);
    getEntityPoint(['rd_halidomBoxList'], [{ itemId: costCfg[t_item_id] }]);
  }

  set rd_halidomBoxList(flags: readonly boolean[]) {
    markCells(this.m_list_Box, flags);
  }

  private changeBox(index: number): void {
    const { unlockCount, lockCount, costCfg } = this.m_data;
    const { itemCfg, needCount } = this.rows[index];
    // The parts of the cost are spread into the texts several times, so their number and order
    // must fit the placeholders.
    const cost = tinted(costCfg);
    this.m_index = index;
    for (const row of this.rows) row.selected = row.index === index;
    this.m_list_Box.refresh();
    this.m_div_Info.innerHTML =
      getLang(
        Lang.treasureGuarded,
        ...cost,
        ...cost,
        COLOUR.unlocked,
        unlockCount,
        COLOUR.guarded,
        lockCount,
      ) + getLang(Lang.treasureNeedsKeys, ...tinted(itemCfg), ...cost, needCount);
    // Shown when, say, 5 are needed and 3 are unlocked.
    this.m_txt_Empty.visible = needCount > unlockCount;
  }

  private onChosen(index: number): void {
    const box = this.rows[index];
    // With 5 needed and 3 unlocked, the player is shown the way to 2 more. At zero or below the
    // dialog for making the box opens.
    const missing = box.needCount - box.unlockCount;
    // The choice moves in either case, even if the box cannot be made yet.
    this.changeBox(index);
    if (missing > 0) raiseGainWay(box.costCfg[t_item_id], missing);
    else Scene.loadDialog(screens.HalidomBoxCompound.url, false, box);
  }
}
