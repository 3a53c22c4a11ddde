/*
 * Shows the list of great fairies and, for the chosen one, the figure, both levels, the inborn
 * bonus, the next step and the skills. Each arrival of the list selects the row at m_index again,
 * which asks for cp_fairyAwakenInfo; that setter fills the page and notes the fairy in m_shown.
 * The buttons send their commands about m_shown, and the upgrade also takes its answer here. Dots
 * for the list and for the chosen fairy are asked for separately, after the data they belong to.
 */
import type { Label } from '../../platform/controls/Label';
import type { RichText } from '../../platform/controls/RichText';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID, prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import {
  t_elfWaking_inbornIcon,
  t_elfWaking_jpg,
  t_elfWaking_name,
  t_elfWakingLvl_inborn,
  t_elfWakingLvl_lvl,
  t_elfWakingLvl_propertys,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { GreatFairy } from '../../model/fairy/awakening';
import { cellText, itemName } from '../../rules/text/cellText';
import { propName } from '../../rules/text/properties';
import { FairyAwakenUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { costPicture } from '../../widgets/controls/costLine';
import { hangDots } from '../../widgets/controls/redDots';
import { markRows, selectRow } from '../../widgets/controls/rows';
import { showNeed } from '../../widgets/text/needs';
import { resetImgScale } from '../../widgets/text/pictures';
import { propertyLines } from '../../widgets/text/propertyLines';
import { styleText } from '../../widgets/text/styleText';
import { announce, border, describe, skillIcon } from './skillCell';

type Details = Value<'userEntity', 'cp_fairyAwakenInfo'>;
type Level = Row<'t_elfWakingLvl'> | null;

const Ink = { name: '#775E41', now: '#ce7200', next: '#52A716', warning: '#ff0000', value: '#488dff' };
const SKILL_BORDER = 10;

/**
 * The second number of the cell counts hundredths of a percent: 250 becomes +2.5%. A missing level
 * or cell gives +0%.
 */
const inbornOf = (level: Level): string => `+${(level?.[t_elfWakingLvl_inborn]?.[1] ?? 0) / 100}%`;

/**
 * A fairy that is still asleep shows the bonus of her first level, so the line has a value before
 * she is awakened. The second half then has three cases: the gain of the next level, a warning
 * that the top is reached, or a warning that the talent is asleep.
 */
function inbornLine({ curLvCfg, nextLvCfg }: Details): string {
  const shown = curLvCfg ?? nextLvCfg;
  const name = getLang(Lang.inbornTalent, propName(shown?.[t_elfWakingLvl_inborn]?.[0] ?? 0));
  // Four entries in every case, so the text gets the same number of arguments; the warnings fill
  // the last two with empty strings.
  const rest: readonly [colour: string, what: string, colour: string, gain: string] =
    curLvCfg && nextLvCfg
      ? [Ink.name, getLang(Lang.inbornNext), Ink.next, inbornOf(nextLvCfg)]
      : [Ink.warning, getLang(curLvCfg ? Lang.levelAtTop : Lang.inbornAsleep), '', ''];
  return getLang(Lang.inbornLine, Ink.name, name, Ink.now, inbornOf(shown), ...rest);
}

/**
 * A null level empties the number and passes no properties on, so nothing of the fairy shown
 * before stays in the label.
 */
function showLevel(number: Label, bonuses: RichText, level: Level): void {
  number.text = level ? getLang(Lang.level, level[t_elfWakingLvl_lvl]) : '';
  bonuses.innerHTML = propertyLines(level?.[t_elfWakingLvl_propertys], Ink.value, Ink.name);
}

/** The great fairies: the list of all, and the chosen one. */
export class FairyAwaken extends FairyAwakenUI {
  static url = screens.FairyAwaken.url;
  static info = screens.FairyAwaken.info;

  private m_index = 0;
  /**
   * Written when details arrive, not when a row is clicked. Until the answer comes, the buttons
   * therefore act on the fairy that is still on display.
   */
  private m_shown = { elfId: 0, isShow: false };

  override onAwake(): void {
    hangDots(this, { rd_awakenActive: this.m_btn_Awaken, rd_awakenUpgrade: this.m_btn_Upgrade });
    styleText(15, this.m_div_CurProp, this.m_div_NextProp);
    styleText(16, this.m_div_Inborn);
    this.follow('userEntity', prop_UserEntity, 'cp_fairyAwakenList');
  }

  set cp_fairyAwakenList(fairies: GreatFairy[]) {
    this.m_list_Fairy.array = fairies;
    // Selecting again also asks for the details again, so a changed list refreshes the whole page.
    // At first m_index is 0, which opens the first fairy.
    this.onSelectFairy(this.m_index);
    getEntityPoint(['rd_awakenList']);
  }

  set rd_awakenList(dots: readonly boolean[]) {
    markRows(this.m_list_Fairy, dots);
  }

  onSelectFairy(index: number): void {
    const fairy = this.m_list_Fairy.recordAt(index) as GreatFairy | undefined;
    // An index without a record, as in an empty list, keeps the old selection and asks for
    // nothing.
    if (!fairy) return;
    this.m_index = index;
    selectRow(this.m_list_Fairy, index);
    getEntityInfo('userEntity', 'cp_fairyAwakenInfo', { fairyId: fairy.id });
  }

  set cp_fairyAwakenInfo(details: Details) {
    const { fairyId, fairyCfg, curLvCfg, nextLvCfg, combat, isShow } = details;
    this.m_shown = { elfId: fairyId, isShow };
    const { m_ani_Fairy: figure } = this;
    this.m_grp_Ani.gray = !curLvCfg;
    // The pivot is taken from the atlas, so it has to wait for the callback. A load that yields no
    // atlas leaves the pivot as it was.
    figure.loadAtlas(
      getResPath(ResType.rt_angelEffect, fairyCfg[t_elfWaking_jpg] ?? 0),
      (atlas) => atlas && figure.setPivot(atlas),
    );
    this.m_txt_Name.text = cellText(fairyCfg[t_elfWaking_name]);
    this.m_txt_Combat.text = getLang(Lang.combat, combat);
    this.m_img_Show.skin = getResPath(ResType.rt_commRes, isShow ? 'fa_show' : 'fa_hide', ResFolder.ui_grow);
    // A null curLvCfg means not yet awakened: the switch for showing her and the current level
    // disappear, and the figure above turns grey. A null nextLvCfg means that no level is left.
    this.m_img_Show.visible = this.m_grp_Cur.visible = !!curLvCfg;
    this.m_txt_Not.visible = !curLvCfg;
    this.m_grp_Next.visible = this.m_img_Arrow.visible = !!nextLvCfg;
    this.m_txt_Max.visible = !nextLvCfg;
    this.m_div_Inborn.innerHTML = inbornLine(details);
    showLevel(this.m_txt_CurLv, this.m_div_CurProp, curLvCfg);
    showLevel(this.m_txt_NextLv, this.m_div_NextProp, nextLvCfg);
    this.showStep(details);
    this.showSkills(details);
    getEntityPoint(['rd_awakenGroup1'], [{ fairyId }]);
  }

  /**
   * Decides between a button with its cost and a text that tells why there is none. With targetLv
   * 3 and needLv 5 the step waits and the text shows; with targetLv 5, or without condData, it can
   * go on if there is a next level.
   */
  private showStep({ curLvCfg, nextLvCfg, condData, itemNeed }: Details): void {
    const waits = !!condData && condData.targetLv < condData.needLv;
    const canGoOn = !!nextLvCfg && !waits;
    // The two buttons exclude each other: the first level is reached by awakening, later ones by
    // upgrading.
    this.m_btn_Awaken.visible = canGoOn && !curLvCfg;
    this.m_btn_Upgrade.visible = canGoOn && !!curLvCfg;
    this.m_grp_Cost.visible = canGoOn;
    this.m_txt_Cond.visible = !canGoOn;
    this.m_txt_Cond.text = condData
      ? getLang(Lang.awakeningNeeds, cellText(condData.cfg[t_elfWaking_name]), condData.needLv)
      : getLang(Lang.awakeningAtTop);
    this.m_txt_CostTitle.text = getLang(curLvCfg ? Lang.upgradeCost : Lang.awakenCost);
    // Only the first needed item is shown. When itemNeed is empty, the method ends before it
    // touches the cost fields.
    const [need] = Object.values(itemNeed);
    if (!need) return;
    resetImgScale(this.m_img_Cost, costPicture(need));
    this.m_txt_CostName.text = itemName(need.itemCfg);
    this.m_txt_CostNeed.text = need.needNum;
    showNeed(this.m_txt_CostHave, undefined, need);
  }

  /**
   * The inborn skill has a cell of its own that opens with the first level. The other cells open
   * one by one as curLv reaches the needLv of their skill.
   */
  private showSkills({ fairyCfg, curLvCfg, skillList }: Details): void {
    const bg = border(SKILL_BORDER);
    const icon = skillIcon(fairyCfg[t_elfWaking_inbornIcon]);
    this.m_skill_Inborn.dataChanged(null, {
      bg,
      icon,
      name: '',
      info: '',
      cond: '',
      open: !!curLvCfg,
      touch: false,
    });
    [this.m_skill_Item0, this.m_skill_Item1, this.m_skill_Item2].forEach((cell, i) => {
      const skill = skillList.at(i);
      // With two skills in the list, at(2) is undefined and the third cell is hidden.
      cell.visible = !!skill;
      if (!skill) return;
      const cond = getLang(Lang.fairyOpensAt, getLang(Lang.fairyAwakening), skill.needLv);
      // The spread comes first, so the fields written after it win over fields of the same name
      // from describe.
      cell.dataChanged(null, {
        ...describe(skill),
        bg,
        cond,
        open: skill.curLv >= skill.needLv,
        touch: true,
      });
    });
  }

  onClickAwaken(): void {
    exeCmd(cmdID.activeElf, { elfId: this.m_shown.elfId });
  }
  onClickShow(): void {
    const { elfId, isShow } = this.m_shown;
    // Asks for the opposite of the state that was last shown.
    exeCmd(cmdID.appearElf, { elfId, isAppear: !isShow });
  }
  onClickUpgrade(): void {
    // Passing this brings the answer to on_cmd_user_upLvlElf.
    exeCmd(cmdID.upLvlElf, { elfId: this.m_shown.elfId }, this);
  }

  on_cmd_user_upLvlElf(answer: AnswerTo<'cmd_user_upLvlElf'>): void {
    // An errorId means that the upgrade failed, so there is nothing to announce or to animate.
    if (answer.errorId !== undefined) return;
    announce(answer);
    showUpAni(4, [320, 956], 500);
  }
}
