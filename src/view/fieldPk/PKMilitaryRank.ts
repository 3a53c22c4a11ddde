/*
 * Shows the current military rank beside the next one, with properties, bonus and the price of the
 * step up. The cp_armyGrade setter draws all of it from one record and chooses between two
 * layouts: the comparison while a next rank exists, or a single centred column at the top. The
 * upgrade button only sends a command, and the page changes when a new record comes.
 */
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { heroPropKey as prop } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { cmdID, prop_ArmyGradeEntity } from '../../defs/models/armyGradeEntity';
import type { Row } from '../../defs/tables/access';
import {
  t_junxian_attackTemp,
  t_junxian_defenceTemp,
  t_junxian_effect,
  t_junxian_icon,
  t_junxian_maxHpTemp,
  t_junxian_name,
  t_junxian_name_para,
  t_junxian_picBg,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { MilitaryRank } from '../../model/militaryRank/ArmyGradeEntity';
import { lacking } from '../../rules/item/costs';
import { get_t_junxian_magicDefenceTemp } from '../../rules/monsters';
import { cellText, itemName } from '../../rules/text/cellText';
import { getPropHtmlString } from '../../rules/text/properties';
import { PKMilitaryRankUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { showNeedText } from '../../widgets/text/needs';

const COLOURS = { name: 351, now: 301, next: 103 };

type Grade = Row<'t_junxian'>;

/**
 * Takes the second number of the first effect and divides it by 100, so an effect of [[1, 250]]
 * gives 2.5. A rank without effects gives 0.
 */
const bonusOf = (grade: Grade): number => (grade[t_junxian_effect]?.[0]?.[1] ?? 0) / 100;

/**
 * Missing columns count as 0, so both ranks list the same properties in the same order and can be
 * compared line by line.
 */
const propertiesOf = (grade: Grade, colour: number): string =>
  getPropHtmlString(
    [
      [prop.maxHpTemp, grade[t_junxian_maxHpTemp] ?? 0],
      [prop.attackTemp, grade[t_junxian_attackTemp] ?? 0],
      [prop.defenceTemp, grade[t_junxian_defenceTemp] ?? 0],
      [prop.magicDefenceTemp, get_t_junxian_magicDefenceTemp(grade)],
    ],
    false,
    COLOURS.name,
    colour,
  );

/** The military rank that trophies buy. */
export class PKMilitaryRank extends PKMilitaryRankUI {
  override onAwake(): void {
    hangDots(this, { rd_pkMilitaryUp: this.m_btn_Upgrade });
    this.watch('armyGradeEntity', prop_ArmyGradeEntity);
  }

  set cp_armyGrade({ lv, curCfg, nextCfg, needItem, isMax }: MilitaryRank) {
    if (!curCfg) return;
    // Only the first needed item is shown and checked; with an empty needItem, need is undefined.
    const [need] = Object.values(needItem);
    this.m_txt_Rank.text = cellText(curCfg[t_junxian_name], curCfg[t_junxian_name_para]);
    this.m_img_RankBg.skin = getResPath(ResType.rt_itemBorder, curCfg[t_junxian_picBg] ?? 0);
    // The large icon and the one beside the effect share a picture: an icon of 3 gives pk_mi_3.
    this.m_img_RankIcon.skin = this.m_img_EffectIcon.skin = getResPath(
      ResType.rt_commRes,
      `pk_mi_${curCfg[t_junxian_icon]}`,
      ResFolder.ui_left,
    );
    this.m_txt_Effect.text = getLang(Lang.militaryEffect, lv);
    this.m_div_SkillDes.innerHTML = getLang(Lang.militaryBonus, bonusOf(curCfg));
    // The centre group and the note of the highest rank are the opposite of the four parts below,
    // so one of the two layouts shows at a time.
    this.m_grp_Center.visible = this.m_txt_Max.visible = isMax;
    for (const part of [this.m_grp_Left, this.m_grp_Right, this.m_grp_NextAdd, this.m_grp_Cost])
      part.visible = !isMax;
    // At the top rank the test stops at isMax, so lacking is not called with a need that may be
    // undefined.
    this.m_btn_Upgrade.disabled = isMax || lacking(need) > 0;
    // Both the comparison and the price depend on a next rank, and need is read here without a
    // check, so a next rank must come with a needed item.
    if (nextCfg) {
      this.m_div_LeftProp.innerHTML = propertiesOf(curCfg, COLOURS.now);
      this.m_div_RightProp.innerHTML = propertiesOf(nextCfg, COLOURS.next);
      this.m_txt_NextValue.text = `${bonusOf(nextCfg)}%`;
      this.m_txt_CostName.text = itemName(need.itemCfg);
      showNeedText(this.m_txt_CostNum, need);
    } else {
      this.m_div_CentertProp.innerHTML = propertiesOf(curCfg, COLOURS.next);
    }
    getEntityPoint(['rd_pkMilitaryUp']);
  }

  onClickUpgrade(): void {
    exeCmd(cmdID.lvUp);
  }
}
