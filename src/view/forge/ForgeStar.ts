/*
 * Shows the stars and the star limit of one slot and sends the commands that raise them.
 * dataChanged has to run first: it sets the part that both commands name and the level that the
 * lvl setter passes on. Answers play effects, and an added star also marks the page as outdated
 * until dataChanged runs again.
 */
import { callHook } from '../../core/bridge/platform';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, isUnderWay } from '../../core/model/commands';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import { c_lvl_propertys, c_lvl_upStarPropAdd } from '../../defs/tables/columns';
import { generalPlace } from '../../defs/util/equipSlots';
import { getLang } from '../../defs/util/lang';
import type { EquipStar } from '../../model/forge/stars';
import { player } from '../../model/player';
import { ForgeStarUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { showGain, showNeededLvl, showStep } from '../../widgets/controls/upgradePage';
import { propName } from '../../rules/text/properties';
import { Outcome, showLvlUpAni, showOutcome } from './effects';

type Level = Row<'c_lvl'> | null;

/**
 * A value of 250 reads as 2.5%, and a missing row as 0%.
 */
const shareOf = (row: Level): string => `${(row?.[c_lvl_upStarPropAdd] ?? 0) / 100}%`;

/** Gives a slot more stars, and lifts their limit. */
export class ForgeStar extends ForgeStarUI {
  static url = screens.ForgeStar.url;

  private readonly m_caption = this.m_btn_UpStar.label;
  private m_part = 0;
  private m_neededLvl = 0;
  /** A star was added, and the page does not show yet which piece comes next. */
  private m_isOutdated = false;

  override onAwake(): void {
    hangDots(this, { rd_equipStarUp: this.m_btn_UpStar, rd_equipStarBreak: this.m_btn_Break });
    this.watch('userEntity', prop_UserEntity);
  }

  dataChanged(star: EquipStar): void {
    const { part, starLvl, breakLvl, isMax, isBreakMax, neededLvl, needItems } = star;
    // Below the star limit the star button works. At the limit, while that can still rise, the
    // break button takes its place; once neither can rise, the star button is back but disabled.
    const canBreak = isMax && !isBreakMax;
    this.m_part = part;
    this.m_neededLvl = neededLvl;
    this.m_isOutdated = false;
    this.m_txt_StarInfo.text = getLang(Lang.starsOf, starLvl);
    // An empty value from the hook falls back to the text as well, which ?? would not do.
    const name = callHook('fixed_ForgePro')?.value || getLang(Lang.forgeProperties);
    const better = isMax ? null : shareOf(star.nextStarCfg);
    showGain(this.m_txt_StarCurPro, this.m_txt_StarNextPro, name, shareOf(star.curStarCfg), better);
    showStep(this, isMax && isBreakMax ? null : needItems);
    this.m_grp_Break.visible = isMax || breakLvl > 0;
    if (this.m_grp_Break.visible) this.showBreak(star);
    this.m_txt_FailTip.visible = this.m_btn_Break.visible = canBreak;
    this.m_btn_UpStar.visible = this.m_img_UpStar.visible = !canBreak;
    this.m_btn_UpStar.disabled = this.m_img_UpStar.disabled = isMax;
    // Comes last, as the setter reads m_neededLvl and works on the button set up above.
    this.lvl = player().getLvl();
  }

  /** The field may raise it while the page shows. */
  set lvl(level: number) {
    showNeededLvl(this.m_btn_UpStar, this.m_neededLvl, level, this.m_caption);
    // Read after showNeededLvl has had its turn at the button, so the light follows the latest
    // state.
    this.m_ani_UpStar.visible = !this.m_btn_UpStar.gray;
  }

  private showBreak({ part, breakLvl, curBreakCfg, nextBreakCfg, isBreakMax }: EquipStar): void {
    const place = generalPlace(part);
    // propertys holds a pair of property and value for a place: with [[4, 100], [5, 200]] place 1
    // gives property 5 and value 200. A missing row or place gives 0 for both.
    const [property = 0, value = 0] = curBreakCfg?.[c_lvl_propertys]?.[place] ?? [];
    const better = isBreakMax ? null : (nextBreakCfg?.[c_lvl_propertys]?.[place]?.[1] ?? 0);
    this.m_txt_BreakInfo.text = getLang(Lang.breakLevel, breakLvl);
    showGain(this.m_txt_BreakCurPro, this.m_txt_BreakNextPro, propName(property), value, better);
  }

  /** While the lowest piece is wanted, a quick tap must not reach the one that was the lowest before. */
  onClickUpStar(): void {
    // isUnderWay covers the time until the answer, m_isOutdated the time from there until
    // dataChanged. With m_ckb_Low off the piece stays the same, so quick taps go through.
    const isChoosing = this.m_isOutdated || isUnderWay(cmdID.equipUpStar);
    if (this.m_ckb_Low.selected && isChoosing) return;
    exeCmd(cmdID.equipUpStar, { part: this.m_part }, this);
  }

  on_cmd_heroManager_equipUpStar({ errorId }: { errorId?: number }): void {
    // A refusal adds no star, so the page stays current and the next tap is not held back.
    if (errorId) return;
    this.m_isOutdated = true;
    showLvlUpAni();
    showOutcome(Outcome.raised);
  }

  onClickBreak(): void {
    exeCmd(cmdID.equipStarTop, { part: this.m_part }, this);
  }

  on_cmd_heroManager_equipStarTop(answer: AnswerTo<'cmd_heroManager_equipStarTop'>): void {
    if (answer.errorId !== undefined) return;
    const [isRaised] = (answer[dsConsts.ExUserData.strengthArr] ?? []) as readonly boolean[];
    showOutcome(isRaised ? Outcome.success : Outcome.failure);
  }
}
