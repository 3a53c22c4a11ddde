/*
 * A row of the entrust list: it shows the text, progress, rewards and state of one task, and
 * offers a button to go there or to claim. The list hands over a task as dataSource and calls
 * dataChanged, which redraws the whole row from it. The click handlers read the same dataSource
 * again, so they act on the task that the row holds at that moment.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { exeCmd } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { CommonState } from '../../defs/consts/states';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { cmdID } from '../../defs/models/taskEntity';
import { c_task_note, c_task_note_para } from '../../defs/tables/columns';
import type { TaskOpt } from '../../model/task/records';
import { UrgentTaskItemUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';
import { ItemDetail } from '../../widgets/item/ItemDetail';
import { ItemData } from '../../rules/item/ItemData';
import type { RewardItem } from '../../rules/item/rewards';
import { cellText } from '../../rules/text/cellText';
import { entrustProgress } from './entrustProgress';
import { goToTask } from './goToTask';

const MOST_REWARDS = 4;
const REWARD_SCALE = 0.7;
const BUTTON_DOT = [90, -5] as const;

function cellOf({ itemCfg, num, spiritCfg }: RewardItem): ItemData {
  const cell = new ItemData(itemCfg);
  cell.setSpiritCfg(spiritCfg);
  // A number is given only above 1: 3 stays 3, while 1, 0 or a missing number become null.
  cell.m_des2 = (num ?? 0) > 1 ? num : null;
  return cell;
}

/** A task of an entrust. Only the first of the list can be worked on. */
export class UrgentTaskItem extends UrgentTaskItemUI {
  declare dataSource: TaskOpt;

  override onAwake(): void {
    this.setupRedMap([
      { key: dot.rd_default1, pos: BUTTON_DOT, parent: this.m_btn_Get },
      { key: dot.rd_default2, pos: BUTTON_DOT, parent: this.m_btn_Go },
    ]);
    bindClickEvent(this.m_grp_Reward, this, (notice: PointerNotice) => ItemDetail.showDetail(notice));
  }

  dataChanged(index: number): void {
    const { taskInfo, rewardState, rewardArr } = this.dataSource;
    this.m_txt_Des.text = cellText(taskInfo[c_task_note], taskInfo[c_task_note_para]);
    this.m_txt_Value.text = entrustProgress(this.dataSource);
    // Rewards beyond the fourth are left out, and the cells are shrunk to 0.7.
    showItems(this.m_grp_Reward, rewardArr.slice(0, MOST_REWARDS).map(cellOf), REWARD_SCALE);
    // The mark and the two buttons each depend on one reward state, so the next three lines must
    // be kept in step.
    this.m_img_Down.visible = rewardState === CommonState.reward_already;
    this.m_btn_Get.visible = rewardState === CommonState.reward_can;
    this.m_btn_Go.visible = rewardState === CommonState.reward_cannot;
    // UrgentTaskList puts the current task at index 0; rows after it still show their button, but
    // disabled.
    this.m_btn_Get.disabled = this.m_btn_Go.disabled = index > 0;
    for (const key of [dot.rd_default1, dot.rd_default2] as const) {
      // A missing flag is passed as false, so that a dot from the row's previous task is cleared.
      this.setupRedPoint(key, this.dataSource[key] ?? false);
    }
  }

  onClickGo(): void {
    goToTask(this.dataSource);
  }
  onClickGet(): void {
    exeCmd(cmdID.taskAward, { taskId: this.dataSource.taskId });
  }
}
