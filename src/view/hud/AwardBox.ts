/*
 * Runs the award box in the fight menu: it draws the next award, shakes the box once it can be
 * claimed, answers taps and plays the opening. `show` stores the award from which `press` later
 * works. A claim goes out with the menu as the target of its answer; `onClaimed` then starts the
 * opening, which leads on to `onOpened` and, after a delay, to `close`, where the award is asked
 * for again.
 */
import { clock } from '../../platform/clock/Clock';
import { Timeline } from '../../platform/clock/Timeline';
import { AHEAD, files } from '../../platform/files/Files';
import type { Answer, AnswerTarget } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/copyEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_iconId, t_item_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { StageAward } from '../../model/copy/stageAwards';
import type { FightBottomMenuUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import type { RewardItem } from '../../rules/item/rewards';
import { flyRewards } from './flyRewards';

const COLOUR = { waiting: color[202], ready: color[101] };

/**
 * One round lasts 1000 + 7 × 90 = 1630 ms. The turns begin and end at 0, so the loop repeats
 * without a jump.
 */
const SHAKE = { pause: 1000, ms: 90, turns: [0, 10, 0, -10, 0, 10, 0] };
const STAYS_OPEN = 2000;

const boxPicture = (state: 1 | 2): string =>
  getResPath(ResType.rt_commRes, `co_re_box${state}`, ResFolder.ui_left);

/** The box with the next award of the main story. */
export class AwardBox {
  private award: StageAward | undefined;
  /** What the box held when the player opened it. */
  private claimed: readonly RewardItem[] = [];
  private shaking: Timeline | undefined;

  constructor(private readonly menu: FightBottomMenuUI & AnswerTarget<typeof cmdID.normalAward>) {}

  /**
   * For null and for the guide's marker the group is hidden and the stored award stays as it was.
   */
  show(award: StageAward | { showGuide: true } | null): void {
    const { menu } = this;
    const isShown = award !== null && !('showGuide' in award);
    menu.m_grp_CopyAward.visible = isShown;
    if (!isShown) return;
    this.award = award;
    // `len` counts the stages still to win: at 3 the text tells the player so, at 0 the award can
    // be claimed.
    const isReady = award.len === 0;
    menu.m_grp_Alice.visible = false;
    menu.m_txt_Progress.text = isReady ? getLang(Lang.canClaim) : getLang(Lang.stagesLeft, award.len);
    menu.m_txt_Progress.color = isReady ? COLOUR.ready : COLOUR.waiting;
    const picture = this.pictureOf(award);
    menu.m_img_Role.visible = picture !== undefined;
    menu.m_img_Box.visible = picture === undefined;
    if (picture) menu.m_img_Role.skin = picture;
    // Whoever joins shows himself at once.
    if (isReady && award.heroId)
      files.load(getResPath(ResType.rt_avatar, award.heroId), undefined, { priority: AHEAD });
    menu.m_ani_Box.visible = menu.m_ani_Achieve.visible = isReady;
    this.shake(isReady);
    getEntityPoint(['rd_copyProgressReward']);
  }

  /** Heroes and pets show themselves. */
  private pictureOf({ heroId, petId, award }: StageAward): string | undefined {
    // A hero goes before a pet. The pet is looked up among the award's items because its icon
    // comes from the item row; if no item matches, the result is undefined and `show` falls back
    // to the box.
    if (heroId) return getResPath(ResType.rt_head, heroId);
    const pet = award.find(({ itemCfg }) => petId !== null && itemCfg[t_item_id] === petId);
    return pet && getResPath(ResType.rt_itemIcon, pet.itemCfg[t_item_iconId] ?? 0);
  }

  private shake(isReady: boolean): void {
    const { m_img_Box: box } = this.menu;
    // `show` may run again while the box is shaking, and a second loop would then turn the same
    // picture.
    this.stop();
    if (!isReady) return;
    this.shaking = new Timeline().wait(SHAKE.pause);
    for (const rotation of SHAKE.turns) this.shaking.to(box, { rotation }, { ms: SHAKE.ms });
    this.shaking.play({ loop: true });
  }
  private stop(): void {
    this.shaking?.stop();
    this.shaking = undefined;
    // A timeline stopped in mid-turn would leave the box tilted.
    this.menu.m_img_Box.rotation = 0;
  }

  /**
   * With no stages left, a tap claims the award. Before that, an award with a hero opens his
   * details, and any other opens a dialog with its contents, marked as not yet claimable.
   */
  press(): void {
    if (!this.award) return;
    const { len, awardCopyId: copyId, award: reward, heroId } = this.award;
    if (len === 0) {
      // Kept apart from `award`, which `show` may replace before the box has opened and the
      // rewards fly.
      this.claimed = reward;
      exeCmd(cmdID.normalAward, { copyId }, this.menu);
    } else if (heroId) {
      Scene.loadView(screens.PartnerDetail.url, screens.PartnerDetail.info, { heroId });
    } else {
      Scene.loadDialog(screens.BoxReward.url, false, { reward, state: CommonState.reward_cannot });
    }
  }

  onClaimed(answer: Answer): void {
    // A failed claim leaves the box as it is, still shaking and ready for another tap.
    if (answer.errorId !== undefined) return;
    const { menu } = this;
    this.stop();
    menu.m_ani_Box.visible = false;
    menu.m_img_Role.visible = false;
    menu.m_img_Box.skin = boxPicture(1);
    // The opening is played on the box, so it takes the place of a hero's or pet's picture.
    menu.m_img_Box.visible = true;
    playAniAndHide(menu.m_ani_Open, this.onOpened, this);
  }

  private onOpened(): void {
    this.menu.m_img_Box.skin = boxPicture(2);
    clock.timers.once(STAYS_OPEN, this.menu, this.close);
    flyRewards(this.claimed);
  }

  /**
   * An arrow function, so that `this` stays the award box although the timer is given the menu as
   * its caller. The value is asked for only here, after the open box has had its time on screen.
   */
  private readonly close = (): void => {
    this.menu.m_img_Box.skin = boxPicture(1);
    getEntityInfo('copyEntity', 'cp_normal_reward');
  };
}
