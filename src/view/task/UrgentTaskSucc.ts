/*
 * Presents the reward of a finished entrust and claims it when the player confirms. The id given
 * on opening selects the banner and the reward cells, and is kept for the command that onClickOK
 * sends after closing.
 */
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/taskEntity';
import { screens } from '../../defs/screens/screens';
import { getItemById } from '../../defs/tables/access';
import { c_entrust_rewardId, cfg_c_entrust, cfg_c_reward } from '../../defs/tables/columns';
import { getItemData, type ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import { getRewardItems } from '../../rules/item/rewards';
import { UrgentTaskSuccUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { showItems } from '../../widgets/controls/itemStrip';
import { bannerOf } from './banner';

/**
 * Goes from the entrust's row to its reward id, and from there to the reward's items and counts. A
 * missing row leads to reward id 0, and an item id without item data adds no cell instead of a
 * gap.
 */
function rewardCells(entrustId: number): ItemData[] {
  const rewardId = getItemById(cfg_c_entrust, entrustId)?.[c_entrust_rewardId] ?? 0;
  return Object.entries(getRewardItems(getItemById(cfg_c_reward, rewardId))).flatMap(([id, count]) => {
    const cell = getItemData(id);
    return cell ? [countedItem(cell, count)] : [];
  });
}

/** All tasks of an entrust are done: here is its own reward. */
export class UrgentTaskSucc extends UrgentTaskSuccUI {
  static url = screens.UrgentTaskSucc.url;

  private m_entrustId = 0;

  override onOpened({ id }: { id: number }): void {
    this.m_entrustId = id;
    this.m_img_Banner.skin = bannerOf(id);
    showItems(this.childNamed('reward')!, rewardCells(id));
    playAniAndHide(this.m_ani_Complate);
  }

  onClickOK(): void {
    this.close();
    exeCmd(cmdID.getUrgentEntrustReward, { id: this.m_entrustId });
  }
}
