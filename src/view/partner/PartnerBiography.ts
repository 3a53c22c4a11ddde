/*
 * Shows a partner's story as three chapters, either side by side or with one of them open.
 * dataChanged stores the story, draws the overview and redraws the open chapter, whose number is
 * kept in m_index. Unlocking sends a command; after a good answer the lock shakes, its animation
 * plays, the story is asked for again and the reward is told. Closing the page in the middle stops
 * the shaking but still tells the reward.
 */
import type { Timeline } from '../../platform/clock/Timeline';
import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { cHeroTaskKey } from '../../defs/enums/tasks';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import {
  t_hero_title,
  t_heroTask_biography,
  t_heroTask_desc,
  t_heroTask_desc_para,
  t_heroTask_target,
  t_heroTask_title,
  t_heroTask_type,
} from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { bindClickEvent } from '../../core/screen/binding';
import { cellText, itemName } from '../../rules/text/cellText';
import { type BiographyTask, isYesOrNo } from '../../model/partner/biography';
import { PartnerBiographyUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { costPicture } from '../../widgets/controls/costLine';
import { hangDots } from '../../widgets/controls/redDots';
import { resetImgScale } from '../../widgets/text/pictures';
import { LongText } from './LongText';
import { shake } from './partnerLooks';

type Story = Value<'heroManagerEntity', 'cp_partnerHeroBiography'>;

const Ink = { covered: color[202], open: color[303] };
const CHAPTERS = [0, 1, 2] as const;
const {
  partner_task_lock: LOCKED,
  partner_task_not: OPEN,
  partner_task_can: DONE,
  partner_task_get: CLAIMED,
} = CommonState;

// prettier-ignore
const RATTLE = [
  [-5, 80], [-8, 80], [10, 75], [-10, 75], [10, 60], [-10, 60], [16, 55], [-16, 50], [18, 45], [-18, 40], [18, 20], [0, 10],
] as const;

/**
 * The first chapter is never covered by a lock: LOCKED at index 0 gives false, at index 1 true. A
 * missing task is covered at any index.
 */
const isCovered = (task: BiographyTask | undefined, index: number): boolean =>
  !task || (index > 0 && task.state === LOCKED);

function titleOf(task: BiographyTask | undefined, index: number): string {
  if (!task) return getLang(Lang.biographyUnwritten);
  // A locked chapter is given its bare index, which is the number of the chapter before it: index
  // 2 passes 2, while its own title below would pass 3.
  if (task.state === LOCKED) return getLang(Lang.biographyLocked, index);
  return getLang(Lang.chapterTitle, index + 1, cellText(task.cfg[t_heroTask_title]));
}

/**
 * Rebirth tasks compare two rebirth levels. A yes-or-no task counts to 1 whatever its configured
 * target says, so an undone one with progress 0 reads 0/1.
 */
function progressText({ cfg, progress, curRebirth, tarRebirth }: BiographyTask): string {
  const type = cfg[t_heroTask_type];
  if (type === cHeroTaskKey.rebirthLvl) return `${curRebirth}/${tarRebirth}`;
  return `${progress}/${isYesOrNo(type) ? 1 : cfg[t_heroTask_target]}`;
}

/** The three chapters of a partner's story, each behind a task. */
export class PartnerBiography extends PartnerBiographyUI {
  private m_data: Story | undefined;
  /** The chapter that lies open. */
  private m_index: number | undefined;
  private m_tl: Timeline | undefined;
  /** Tells the reward, unless that has been done: at the latest when the page closes. */
  private tellReward: () => void = () => {};
  private readonly m_text = new LongText(this.m_txt_Biography);

  override onAwake(): void {
    hangDots(this, {
      rd_heroBiography1: this.m_grp_Biog0,
      rd_heroBiography2: this.m_grp_Biog1,
      rd_heroBiography3: this.m_grp_Biog2,
      rd_heroBiographyUnlock: this.m_img_Unlock,
    });
    for (const index of CHAPTERS)
      bindClickEvent(this[`m_grp_Biog${index}`], this, () => this.showBiog(index));
  }

  override onDestroy(): void {
    // Stopped before the reward is told, so the shaking does not go on to act on a page that is
    // being destroyed.
    this.m_tl?.stop();
    this.tellReward();
    super.onDestroy();
  }

  dataChanged(story: Story): void {
    this.m_data = story;
    for (const index of CHAPTERS) {
      const task = story.taskArr.at(index);
      const covered = isCovered(task, index);
      this[`m_txt_Title${index}`].text = titleOf(task, index);
      this[`m_txt_Title${index}`].color = covered ? Ink.covered : Ink.open;
      this[`m_img_Mask${index}`].visible = covered;
      this[`m_img_Wing${index}`].skin = getResPath(
        ResType.rt_commRes,
        covered && task ? 'bio_plume1' : 'bio_plume0',
        ResFolder.ui_partner,
      );
      this[`m_img_Receive${index}`].visible = task?.state === CLAIMED;
    }
    // Runs after m_data has been replaced, so the open chapter is redrawn from the new story, or
    // closed if it is covered there.
    if (this.m_index !== undefined) this.showBiog(this.m_index);
    getEntityPoint(['rd_heroBiographyGroup1'], [story.heroId]);
  }

  private showBiog(index: number): void {
    const task = this.m_data?.taskArr.at(index);
    // The arrows may have led to a partner who has not come so far.
    if (!this.m_data || !task || isCovered(task, index)) {
      this.onClickBack();
      return;
    }
    const { heroId, heroCfg } = this.m_data;
    const {
      state,
      cfg,
      rewards: [reward],
    } = task;
    // Stored after the check above, so m_index names a chapter that could be opened.
    this.m_index = index;
    this.m_grp_Type.visible = false;
    this.m_grp_Detail.visible = true;
    this.m_txt_Name.text = cellText(heroCfg?.[t_hero_title]);
    // The lock stays until the reward is claimed, can be tapped only at DONE, and gives way to the
    // story at CLAIMED.
    this.m_grp_Lock.visible = this.m_img_Unlock.visible = state !== CLAIMED;
    this.m_img_Unlock.mouseEnabled = this.m_txt_Unlock.visible = state === DONE;
    this.m_grp_Biography.visible = this.m_img_RewardFinish.visible = state === CLAIMED;
    // At DONE the text is already fetched although its group is still hidden, so it can be ready
    // when the lock opens. At OPEN it is not asked for.
    if (state !== OPEN) {
      this.m_txt_BiogName.text = `${cellText(cfg[t_heroTask_title])}：`;
      this.m_text.show(cfg[t_heroTask_biography]);
    }
    this.m_txt_Progress.text = `${cellText(cfg[t_heroTask_desc], cfg[t_heroTask_desc_para])}（${progressText(task)}）`;
    resetImgScale(this.m_img_RewardIcon, costPicture(reward), 40);
    this.m_txt_RewardName.text = `${itemName(reward.itemCfg)}*${reward.num}`;
    getEntityPoint(['rd_heroBiographyUnlock'], [{ heroId, index }]);
  }

  onClickBack(): void {
    // Without this the next dataChanged would open the chapter again.
    this.m_index = undefined;
    this.m_grp_Type.visible = true;
    this.m_grp_Detail.visible = false;
  }

  onClickUnlock(): void {
    if (!this.m_data || this.m_index === undefined) return;
    // Switched off before sending, so a second tap cannot claim twice. A failed answer switches it
    // on again; after a good one it stays off while the lock shakes.
    this.m_img_Unlock.mouseEnabled = false;
    exeCmd(cmdID.heroReceiveTask, { heroId: this.m_data.heroId, index: this.m_index }, this);
  }

  on_cmd_heroManager_heroReceiveTask(answer: AnswerTo<'cmd_heroManager_heroReceiveTask'>): void {
    if (answer.errorId !== undefined) {
      this.m_img_Unlock.mouseEnabled = true;
      return;
    }
    this.tellReward = () => {
      // Replaces itself first, so that onDestroy, which calls it too, does not tell the same
      // reward a second time.
      this.tellReward = () => {};
      Game.instance.error({ id: id_c_msgCode.showRewards, data: [answer[dsConsts.ExUserData.userData]] });
    };
    this.m_tl = shake(this.m_img_Unlock, RATTLE, () => {
      this.m_img_Unlock.visible = false;
      playAniAndHide(this.m_ani_Lock, () => {
        // Reads m_data when the animation ends, so the story asked for is that of the partner on
        // show by then. The value is set, because the claim needed it and nothing here clears it.
        getEntityInfo('heroManagerEntity', 'cp_partnerHeroBiography', { heroId: this.m_data!.heroId });
        this.tellReward();
      });
    });
  }
}
