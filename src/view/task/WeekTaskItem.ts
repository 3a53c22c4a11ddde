/*
 * A row of the weekly list, redrawn in full from its dataSource by dataChanged. The reward state
 * decides whether the row shows the done mark, the claim button or the button that leads to the
 * task. Going there emits a link event, while claiming sends the task's id as a command.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { Game } from '../../core/app/Game';
import { exeCmd } from '../../core/model/commands';
import { CommonState } from '../../defs/consts/states';
import { GameEvent } from '../../defs/enums/app';
import { cTaskTypeKey } from '../../defs/enums/tasks';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { cmdID } from '../../defs/models/taskEntity';
import { c_task_name, c_task_note, c_task_uiLink } from '../../defs/tables/columns';
import type { TaskOpt } from '../../model/task/records';
import { ItemData } from '../../rules/item/ItemData';
import { cellText } from '../../rules/text/cellText';
import { WeekTaskItemUI } from '../../ui/activity';
import { ItemDetail } from '../../widgets/item/ItemDetail';

/** The server sets the targets of these, so their notes leave a place for it. */
const OPEN_TARGETS: ReadonlySet<number> = new Set([5_000_007, 5_000_008, 5_000_009]);

/** One task of the week. */
export class WeekTaskItem extends WeekTaskItemUI {
  declare dataSource: TaskOpt;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [105, -5], parent: this.m_btn_Achieve }]);
  }

  dataChanged(): void {
    const { taskId, taskInfo, subType, value, targetValue, rewardState, rewardArr } = this.dataSource;
    // Open means that the reward cannot be claimed yet; it drives both the progress text and the
    // go button.
    const isOpen = rewardState === CommonState.reward_cannot;
    const isDoneOrNot = subType === cTaskTypeKey.employerSNum;
    this.m_txt_Title.text = cellText(taskInfo[c_task_name]);
    this.m_txt_Desc.text = cellText(
      taskInfo[c_task_note],
      OPEN_TARGETS.has(taskId) ? [targetValue] : undefined,
    );
    // Tasks of the employerSNum kind ignore value and targetValue and show 0/1 while open, then
    // 1/1. Others show the plain numbers, such as 2 of 5 as 2/5.
    this.m_txt_Num.text = isDoneOrNot ? `${isOpen ? 0 : 1}/1` : `${value}/${targetValue}`;
    this.m_img_Done.visible = rewardState === CommonState.reward_already;
    this.m_btn_Achieve.visible = rewardState === CommonState.reward_can;
    this.m_btn_BtnGo.visible = isOpen;
    this.m_list_Rewards.array = rewardArr.map(({ itemCfg, num }) =>
      Object.assign(new ItemData(itemCfg), { m_des2: num }),
    );
    // An absent flag clears the dot, so a row given another task does not keep the old one.
    this.setupRedPoint(dot.rd_default1, this.dataSource[dot.rd_default1] ?? false);
  }

  onClickRewards(notice: PointerNotice): void {
    ItemDetail.showDetail(notice);
  }

  onClickBtnGo(): void {
    // A task without a link yields an empty array, which leaves both ids undefined.
    const [mainId, subId] = this.dataSource.taskInfo[c_task_uiLink] ?? [];
    // A missing or zero main id emits nothing, so the tap has no effect.
    if (mainId) Game.instance.emit(GameEvent.evt_linkTo, mainId, subId);
  }

  onClickAchieve(): void {
    exeCmd(cmdID.taskAward, { taskId: this.dataSource.taskId });
  }
}
