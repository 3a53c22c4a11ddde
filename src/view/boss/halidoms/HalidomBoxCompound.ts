/*
 * Fills a dialog with the possible contents of one box and, on confirmation, sends a compose
 * command for that same box. The box handed over on opening is kept in a field, because the later
 * click handler takes both ids from it.
 */
import type { PointerNotice } from '../../../platform/input/PointerNotice';
import { exeCmd } from '../../../core/model/commands';
import { cmdID } from '../../../defs/models/pkOutEntity';
import { screens } from '../../../defs/screens/screens';
import { t_item_id } from '../../../defs/tables/columns';
import type { HalidomBox } from '../../../model/fieldPk/halidoms';
import { createRewardItems } from '../../../rules/item/rewards';
import { HalidomBoxCompoundUI } from '../../../ui/zel';
import { ItemDetail } from '../../../widgets/item/ItemDetail';
import { rewardCell } from '../../../widgets/controls/rewardCells';

type Box = Pick<HalidomBox, 'createItems' | 'itemCfg' | 'costCfg'>;

/** Shows what a box may hold, and asks whether it shall be made. */
export class HalidomBoxCompound extends HalidomBoxCompoundUI {
  static url = screens.HalidomBoxCompound.url;

  private box!: Box;

  override onOpened(box: Box): void {
    this.box = box;
    this.m_list_Rewards.array = createRewardItems(box.createItems).map((reward) => rewardCell(reward));
  }

  onClickRewards(notice: PointerNotice): void {
    ItemDetail.showDetail(notice);
  }

  onClickCompound(): void {
    const { costCfg, itemCfg } = this.box;
    // The two ids come from different rows: the item id from the price's row, the box id from the
    // box's own item row. The dialog closes without waiting for an answer.
    exeCmd(cmdID.halidomCompose, { itemId: costCfg[t_item_id], boxId: itemCfg[t_item_id] });
    this.close();
  }
}
