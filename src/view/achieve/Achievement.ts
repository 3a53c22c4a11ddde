/*
 * Runs the fame screen: the present tier with its stars and points, its skill, and the tasks that
 * earn more. On waking it watches two entities and asks each for one value, and the cp_ setters
 * fill the screen from these. Claiming starts the animations of the rows and then sends one
 * command for all tasks. Later changes in points and stars wait for FLIGHT, so that they appear
 * when the flying points arrive.
 */
import { clock } from '../../platform/clock/Clock';
import type { Picture } from '../../platform/controls/Picture';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { spItemIdKey } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { prop_AchieveEntity } from '../../defs/models/achieveEntity';
import { cmdID, prop_TaskEntity } from '../../defs/models/taskEntity';
import { screens } from '../../defs/screens/screens';
import {
  t_achieve_achieveLvl,
  t_achieve_exp,
  t_achieve_name,
  t_achieve_star,
  t_talismanSkill_desc,
  t_talismanSkill_desc_para,
  t_talismanSkill_icon,
  t_talismanSkill_name,
  t_talismanSkill_name_para,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { AchieveBrief } from '../../model/achieve/AchieveEntity';
import type { TaskOpt } from '../../model/task/records';
import { AchievementUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import { markRows } from '../../widgets/controls/rows';
import { cellText } from '../../rules/text/cellText';
import { FLIGHT, showPlus } from '../task/flight';
import type { TaskItem } from '../task/TaskItem';

const COLOUR = { name: 354, effect: 103 };
const SKILL_TEXT = { style: 39, width: 190 };

/**
 * The number of stars that a tier must have before the next tier can be reached.
 */
const ALL_STARS = 10;
/**
 * Delay from one star to the next.
 */
const NEXT_STAR = 50;
/**
 * Delay between the pluses of two claimed rows.
 */
const NEXT_PLUS = 300;

/** The player's fame, and what he can do for it. */
export class Achievement extends AchievementUI {
  static url = screens.Achievement.url;
  static info = screens.Achievement.info;

  /**
   * True until a brief with data has been shown; that one has no flight to wait for.
   */
  private m_isFirst = true;

  override onAwake(): void {
    hangDots(this, { rd_achievementUp: this.m_btn_Upgrade, rd_achievementReceive: this.m_btn_Receive });
    Object.assign(this.m_div_Desc.style, getStyle(SKILL_TEXT.style), { width: SKILL_TEXT.width });
    // Both watches are set before anything is asked for, so that the answers find a receiver.
    this.watch('taskEntity', prop_TaskEntity);
    this.watch('achieveEntity', prop_AchieveEntity);
    getEntityInfo('taskEntity', 'cp_achieveTaskList');
    getEntityInfo('achieveEntity', 'cp_achieveBrief');
  }

  override onEnable(): void {
    tellReady(this);
  }

  // ---- fame. What has changed shows when the points have flown there

  set cp_achieveBrief({ curData, nextData, curExp, skillInfo }: AchieveBrief) {
    // Leaves before m_isFirst is cleared, so an empty brief does not use up the showing without
    // delay.
    if (!curData) return;
    const delay = this.m_isFirst ? 0 : FLIGHT;
    const stars = curData[t_achieve_star] ?? 0;
    const need = curData[t_achieve_exp] ?? 0;
    // Three things are needed: a next row, all ten stars and enough points. With 500 of 500 points
    // but nine stars, the detail button stays.
    const canRise = !!nextData && stars === ALL_STARS && curExp >= need;
    this.m_isFirst = false;
    this.m_img_Achievement.skin = getResPath(ResType.rt_achievementIcon, curData[t_achieve_achieveLvl] ?? 0);
    this.m_txt_Achievement.text = getLang(Lang.achievementTitle, tierName(curData[t_achieve_name]), stars);
    this.m_txt_NotNext.visible = !nextData;
    this.m_bar_Achievement.visible = this.m_txt_Point.visible = !!nextData;
    // The upgrade and detail buttons exclude each other.
    this.m_btn_Upgrade.visible = this.m_img_Upgrade.visible = canRise;
    this.m_btn_Detail.visible = !canRise;
    if (skillInfo) this.showSkill(skillInfo);
    // Title, picture and buttons change at once; only the bar, the point text and the stars wait.
    // The numbers are passed along, so the later call shows those of this brief.
    clock.timers.once(delay, this, this.showPoints, curExp, need, stars);
    getEntityPoint(['rd_achievementUp']);
  }

  private showSkill(skill: NonNullable<AchieveBrief['skillInfo']>): void {
    this.m_img_skillIcon.skin = getResPath(ResType.rt_skillIcon, skill[t_talismanSkill_icon] ?? 0);
    // The arguments follow the order of the placeholders: a colour before the name, another before
    // the description.
    this.m_div_Desc.innerHTML = getLang(
      Lang.achievementSkill,
      color[COLOUR.name],
      cellText(skill[t_talismanSkill_name], skill[t_talismanSkill_name_para]),
      color[COLOUR.effect],
      cellText(skill[t_talismanSkill_desc], skill[t_talismanSkill_desc_para]),
    );
  }

  private showPoints(points: number, need: number, stars: number): void {
    // Points may exceed the need, so the bar is held at 1 while the text still shows, say,
    // 620/500. A need of 0 is replaced by 1 to avoid dividing by zero.
    this.m_bar_Achievement.value = Math.min(1, points / (need || 1));
    this.m_txt_Point.text = `${points}/${need}`;
    this.m_grp_Star.children.forEach((star, i) => {
      // Lights are paired with stars by index, so m_grp_Ani needs at least as many children as
      // m_grp_Star.
      const light = this.m_grp_Ani.children[i];
      // The first star waits one step as well: ten stars change at delays of 50 to 500, from left
      // to right if the children are laid out so.
      clock.timers.once((i + 1) * NEXT_STAR, star, () => {
        // With 3 stars, indexes 0 to 2 are lit. The others are set dark explicitly, which clears
        // the stars of a former tier.
        const isLit = i < stars;
        (star as Picture).skin = getResPath(
          ResType.rt_commRes,
          isLit ? 'star_light' : 'star_dark',
          ResFolder.comm2,
        );
        light.visible = isLit;
      });
    });
  }

  // ---- tasks

  set cp_achieveTaskList(tasks: TaskOpt[]) {
    this.m_list_Achievement.array = tasks;
    // An empty list is taken to mean that nothing is left to claim.
    this.m_txt_AllClaimed.visible = tasks.length === 0;
    getEntityPoint(['rd_achievementGroup1']);
  }
  set rd_achievementList(dots: readonly boolean[]) {
    markRows(this.m_list_Achievement, dots);
  }

  // ---- taps

  onClickDetail(): void {
    Scene.loadView(screens.AchievementDetail.url, screens.AchievementDetail.info);
  }
  onClickUpgrade(): void {
    // No command is sent from here: the detail screen orders the rise itself when it opens with
    // lvUp.
    Scene.loadView(screens.AchievementDetail.url, screens.AchievementDetail.info, { lvUp: true });
  }

  /** Claims everything that is done; points fly from the rows in view. */
  onClickReceive(): void {
    const { m_list_Achievement: list } = this;
    let delay = 0;
    (list.array as TaskOpt[]).forEach(({ rewardState, reward }, i) => {
      // There is no cell for a task out of view, so such a task gets no animation but is still
      // claimed below.
      const row = list.cellAt(i) as TaskItem | undefined;
      if (!row || rewardState !== CommonState.reward_can) return;
      row.playAchieveAni();
      const points = reward[spItemIdKey.achieve];
      // The delay grows only for rows that give points: three of them show their pluses at 300,
      // 600 and 900, and a row without points leaves no gap.
      if (points) clock.timers.once((delay += NEXT_PLUS), this, () => showPlus(points));
    });
    // A single command covers all tasks. It goes out after the loop, which needs the list as it
    // was before the claim.
    exeCmd(cmdID.achieveTaskAwardAll);
  }
}

/** The text may stand in the brackets of a title. */
const tierName = (name: number | undefined): string => cellText(name).replace(/[【】]/g, '');
