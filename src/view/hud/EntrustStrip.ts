/*
 * Shows the current entrust in the fight menu, with its task, progress and the action open to the
 * player, and places the marks that guide beginners. `show` stores the entrust first, and the
 * drawing, the marks and the taps all read it from there. The boss marks also depend on
 * `bossChanged`, which can come before or after `show`. A tap claims the task's reward, leads to
 * the task or opens a list.
 */
import { clock } from '../../platform/clock/Clock';
import type { Picture } from '../../platform/controls/Picture';
import { Game } from '../../core/app/Game';
import { callHook } from '../../core/bridge/platform';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { GameEvent } from '../../defs/enums/app';
import { entrustTaskTypeKey } from '../../defs/enums/tasks';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/taskEntity';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { UrgentTaskList } from '../../defs/screens/statics';
import {
  c_entrust_title,
  c_task_id,
  c_task_note,
  c_task_note_para,
  c_task_uiLink,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { UrgentEntrust } from '../../model/task/entrusts';
import type { TaskOpt } from '../../model/task/records';
import { STAGE_BASE } from '../../rules/copies';
import type { FightBottomMenuUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { cellText } from '../../rules/text/cellText';
import { formatByWan } from '../../rules/text/numbers';
import { span } from '../../rules/text/spans';
import { AUTO_FIGHT_TASK, goToTask } from '../task/goToTask';

/**
 * Not 0, because 0 is the number of a real entrust.
 */
const NONE = -1;

const COLOUR = { white: 1, green: 101, cyan: 153, red: 203, orange: 306 };

const STYLE = 29;
const TEXT_WIDTH = 160;
const ONE_LINE = 25;
/** The second entrust lets the player find his reward alone for a while. */
const HAND_AFTER = 4000;
/** From this entrust on players know the way. */
const KNOWN_WAY = 3;

/**
 * A missing task counts as not claimable, which `pointTheWay` relies on.
 */
const isClaimable = (task: TaskOpt | undefined): boolean => task?.rewardState === CommonState.reward_can;

/** How far the task is, such as （3/5）. Some tasks are only done or not done. */
function progressOf(task: TaskOpt): string {
  const isReady = isClaimable(task);
  if (UrgentTaskList.spTaskCfg.has(task.subType)) return isReady ? '（1/1）' : '(0/1)';
  // For this kind both numbers include `STAGE_BASE`, so it is taken off each: a value of base + 3
  // and a target of base + 5 show as （3/5）.
  const first = task.subType === entrustTaskTypeKey.normalBoss ? STAGE_BASE : 0;
  return `（${formatByWan(task.value - first)}/${formatByWan(task.targetValue - first)}）`;
}

/** The entrust of the moment: its next step, and where the player has to go for it. */
export class EntrustStrip {
  private entrust: UrgentEntrust = { entrustId: NONE };
  /** The task whose medal was shown already. */
  private shownMedal = 0;
  /**
   * Set by `pointTheWay`, while `isBossReady` comes from `bossChanged`. `markBoss` needs both, so
   * each of the two methods calls it after its own change.
   */
  private toBoss = false;
  private isBossReady = false;

  constructor(private readonly menu: FightBottomMenuUI) {
    Object.assign(menu.m_div_Entrust.style, getStyle(STYLE), { width: TEXT_WIDTH });
  }

  show(entrust: UrgentEntrust): void {
    const { menu } = this;
    const { entrustId, c_entrust_row: row, hasApprove = false, isTaskDone = false, curTask } = entrust;
    // Must come before the calls below, since `pointTheWay` and `showProgress` read the field and
    // not the argument.
    this.entrust = entrust;
    menu.m_grp_ErgentTask.visible = entrustId !== NONE;
    if (entrustId === NONE) return;
    getEntityPoint(['rd_urgentMenu']);
    menu.m_img_Entrust.skin = getResPath(ResType.rt_commRes, `en_ico${entrustId}`, ResFolder.ui_left);
    this.pointTheWay();
    // Hidden first, as `showProgress` is what turns it on again, and not every path calls it.
    menu.m_grp_Pro.visible = false;
    if (hasApprove && !isTaskDone && curTask) {
      this.showTask(curTask);
    } else {
      // Reached by an entrust not yet accepted, by one whose tasks are done and by one without a
      // current task. An accepted one offers the claim here.
      const title = span(cellText(row?.[c_entrust_title]), COLOUR.white);
      menu.m_div_Entrust.innerHTML = `${span(getLang(Lang.urgentTasks), COLOUR.orange)}<br/>${title}`;
      if (hasApprove) this.showProgress();
      this.showAction(hasApprove);
    }
  }

  private showTask(task: TaskOpt): void {
    const { m_div_Entrust: text } = this.menu;
    const { [c_task_note]: note, [c_task_note_para]: args } = task.taskInfo;
    const isReady = isClaimable(task);
    const words = [cellText(note, args), progressOf(task)];
    const colours = [COLOUR.white, isReady ? COLOUR.green : COLOUR.red];
    const [what, how] = words.map((word, i) => span(word, colours[i]));
    // Set without the progress first, so that its height can be measured. Up to 25 the words fit
    // on one line and the progress goes below them; if they already wrap, it follows directly and
    // saves a third line.
    text.innerHTML = what;
    text.innerHTML = what + (text.contentHeight > ONE_LINE ? '' : '<br/>') + how;
    callHook(
      'fixed_DivEntrust',
      text,
      words,
      colours.map((colour) => color[colour]!),
    );
    if (this.entrust.doneNum) this.showProgress();
    this.showAction(isReady);
  }

  /** How many of the tasks are done. */
  private showProgress(): void {
    const { doneNum = 0, taskList = [] } = this.entrust;
    this.menu.m_grp_Pro.visible = true;
    // The 1 in place of an empty list's length avoids 0 / 0, and the cap keeps the bar from
    // overfilling. With 2 of 4 tasks done it stands at 0.5.
    this.menu.m_bar_Pro.value = Math.min(1, doneNum / (taskList.length || 1));
    this.menu.m_txt_Pro.text = `${doneNum}/${taskList.length}`;
  }

  private showAction(canClaim: boolean): void {
    const { m_txt_EnGo: words, m_img_Enarrow: arrow } = this.menu;
    words.text = getLang(canClaim ? Lang.claimTask : Lang.goToTask);
    words.color = color[canClaim ? COLOUR.green : COLOUR.cyan]!;
    arrow.skin = getResPath(ResType.rt_commRes, canClaim ? 'en_arrow1' : 'en_arrow2', ResFolder.ui_left);
  }

  // ---- marks for new players

  private pointTheWay(): void {
    const { menu } = this;
    const { entrustId, hasApprove = false, isTaskDone = false, curTask } = this.entrust;
    // A current task counts only once the entrust is accepted; otherwise the link below is
    // undefined as well.
    const task = (hasApprove && curTask) || undefined;
    const link = task?.taskInfo[c_task_uiLink];
    const canClaim = hasApprove && (isTaskDone || isClaimable(task));
    // The ways exclude each other: a reward to claim goes before the boss, the medal and the auto
    // fight, so marks for different goals don't show together.
    const toBoss = (this.toBoss = !canClaim && link?.[0] === LinkMainId.RootFightAndResetBoss);
    const toMedal = !canClaim && link?.[0] === LinkMainId.ActiveSpecialMedal;
    const toAuto = !canClaim && !toBoss && !toMedal && task?.taskInfo[c_task_id] === AUTO_FIGHT_TASK;
    // A hand still waiting from an earlier call would otherwise appear for a step that is over.
    // Clearing needs the same caller and function that `once` was given, so `showHand` is a single
    // function kept in a field.
    clock.timers.clear(menu, this.showHand);
    menu.m_img_Guide.visible = false;
    menu.m_ani_Get.visible = canClaim;
    this.markBoss();
    mark([menu.m_img_Circle2, menu.m_img_Arrow2], toAuto);
    if (canClaim) {
      if (isTaskDone) return;
      // For a claimable task the hand comes at once in entrust 0 and after 4000 ms in entrust 1;
      // later ones get none. A finished entrust has returned already.
      if (entrustId === 0) this.showHand();
      else if (entrustId === 1) clock.timers.once(HAND_AFTER, menu, this.showHand);
    } else if (toMedal) {
      this.showMedal(task!);
    } else if (!toBoss && !toAuto && (link || !task) && entrustId < KNOWN_WAY) {
      // Without a reward to claim, entrusts 0 to 2 get the hand, except entrust 0 before it is
      // accepted. A task that has no link gets none either, as there is nowhere to lead.
      if (hasApprove || entrustId > 0) this.showHand();
    }
  }

  /** His button takes taps only while the stage's waves are won. */
  bossChanged(isReady: boolean): void {
    this.isBossReady = isReady;
    this.markBoss();
  }

  private markBoss(): void {
    mark([this.menu.m_img_Circle, this.menu.m_img_Arrow], this.toBoss && this.isBossReady);
  }

  private readonly showHand = (): void => {
    this.menu.m_img_Guide.visible = true;
  };

  /** Once for each task, and never over a screen in which the player is busy. */
  private showMedal({ taskId }: TaskOpt): void {
    if (this.shownMedal === taskId || !Scene.isRootView || !Scene.isNoDialog) return;
    // Noted only after the checks, so a medal held back by an open dialog still gets its turn at a
    // later call.
    this.shownMedal = taskId;
    Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.ActiveSpecialMedal);
  }

  // ---- taps

  private openList(): void {
    const { url, info } = this.entrust.hasApprove ? screens.UrgentTaskList : screens.UrgentTaskAccept;
    Scene.loadView(url, info);
  }

  pressIcon(): void {
    this.openList();
  }

  /** Claims the reward of a task, or leads to where it can be done. */
  press(): void {
    const { hasApprove, isTaskDone, curTask } = this.entrust;
    // The hand has served its purpose, whichever way the tap leads.
    this.menu.m_img_Guide.visible = false;
    // The same three cases in which `show` draws the title instead of a task; they are dealt with
    // on the list's screen.
    if (!hasApprove || isTaskDone || !curTask) {
      this.openList();
    } else if (isClaimable(curTask)) {
      playAniAndHide(this.menu.m_ani_entrust);
      exeCmd(cmdID.taskAward, { taskId: curTask.taskId });
    } else {
      goToTask(curTask);
    }
  }
}

function mark(pictures: readonly Picture[], show: boolean): void {
  for (const picture of pictures) picture.visible = show;
}
