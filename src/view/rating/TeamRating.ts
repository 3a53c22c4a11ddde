/*
 * Shows the party's grade, the bonuses it brings now and after the next raise, and the progress
 * towards it. The page follows cp_rebirthInfo, and its setter redraws everything from that one
 * value, with a separate layout once no next grade exists. The buttons open the help and the
 * presents or send the raise; success plays an animation, while new figures come only through the
 * setter.
 */
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { cmdID, prop_RebirthEntity } from '../../defs/models/rebirthEntity';
import { screens } from '../../defs/screens/screens';
import { t_rebirth_exp, t_rebirth_id } from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { RATING_HELP, type RatingInfo } from '../../model/rating/RebirthEntity';
import { getRebirthShowInfo } from '../../rules/titles';
import { TeamRatingUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import { bonusLines, COLOUR, gradeText, infoLines } from './ratingTexts';

const BONUS_STYLE = 5;
/** The small letters of three lines are drawn larger. */
const INFO = {
  width: 380,
  twoLines: { y: 780, style: 3, scale: 1 },
  threeLines: { y: 770, style: 4, scale: 1.15 },
};
/**
 * The horizontal centre around which the information block is placed.
 */
const MIDDLE = 320;
/** Grades have one to three letters, which all fill the moon. */
const GRADE_SIZES = [112, 90, 70];

/** The rating of the party: what it brings now, and after the next raise. */
export class TeamRating extends TeamRatingUI {
  static url = screens.TeamRating.url;
  static info = screens.TeamRating.info;

  override onAwake(): void {
    hangDots(this, { rd_teamBribery: this.m_btn_Buy, rd_teamUpgrade: this.m_btn_Up });
    for (const text of [this.m_div_CurProp, this.m_div_NextProp])
      Object.assign(text.style, getStyle(BONUS_STYLE));
    // As large as they are, grades can be read in their own colours.
    this.m_txt_Grade.surface = '';
    this.follow('rebirthEntity', prop_RebirthEntity, 'cp_rebirthInfo');
  }

  override onEnable(): void {
    tellReady(this);
  }

  set cp_rebirthInfo(info: RatingInfo) {
    const { curRebirth: now, nextRebirth: next, expNum } = info;
    // Three lines need both a present and a next grade; before the first grade or at the top, two
    // are enough.
    const { y, style, scale } = now && next ? INFO.threeLines : INFO.twoLines;
    this.m_label_Cur.text = gradeText(now);
    const { rebirthName: grade, color } = getRebirthShowInfo(now?.[t_rebirth_id]);
    // The size follows the number of letters: one gets 112, three get 70. The grade's name must
    // therefore have one to three letters.
    Object.assign(this.m_txt_Grade, { text: grade, color, fontSize: GRADE_SIZES[grade.length - 1] });
    Object.assign(this.m_div_CurInfo.style, getStyle(style), { width: INFO.width });
    // Scaling widens the block to the right of its origin, so the left edge is worked out from the
    // scaled width: 320 - 380 / 2 = 130 for two lines, 320 - 437 / 2 = 101.5 for three.
    this.m_div_CurInfo.moveTo(MIDDLE - (INFO.width * scale) / 2, y);
    this.m_div_CurInfo.scale = scale;
    this.m_div_CurInfo.innerHTML = infoLines(info);
    this.m_div_CurProp.innerHTML = bonusLines(now, COLOUR.now);
    // At the top the right column repeats the present bonuses, as it is the only one showTop
    // leaves visible.
    this.m_div_NextProp.innerHTML = bonusLines(next ?? now, COLOUR.next);
    if (next) {
      const needed = next[t_rebirth_exp] ?? 0;
      this.m_txt_Exp.text = `${expNum}/${needed}`;
      // The comparison keeps the bar from going beyond full, and also covers a need of 0, where
      // the division would have no useful result.
      this.m_bar_Exp.value = expNum >= needed ? 1 : expNum / needed;
    } else {
      this.showTop();
    }
    getEntityPoint(['rd_teamGroup1']);
  }

  /**
   * The layout for the highest grade: the left column goes, the right one moves to the middle, and
   * the bar is full.
   */
  private showTop(): void {
    this.m_grp_Left.visible = false;
    this.m_grp_Right.centerX = 0;
    this.m_box_Next.visible = false;
    this.m_txt_Top.visible = this.m_img_TopMoon.visible = true;
    this.m_txt_Exp.text = getLang(Lang.atTop);
    this.m_bar_Exp.value = 1;
    // The two buttons are treated differently: the one for presents is disabled, the one for the
    // raise only turns gray.
    this.m_btn_Buy.disabled = this.m_btn_Up.gray = true;
  }

  onClickPreview(): void {
    Game.instance.showHelp(RATING_HELP);
  }

  onClickBuy(): void {
    Scene.loadDialog(screens.TeamBribery.url);
  }

  onClickUp(): void {
    exeCmd(cmdID.upRebirth, undefined, this);
  }

  on_cmd_rebirth_upRebirth(answer: AnswerTo<'cmd_rebirth_upRebirth'>): void {
    // A failed raise plays nothing. The grade is not touched here, as the setter draws it.
    if (answer.errorId === undefined) playAniAndHide(this.m_ani_up);
  }
}
