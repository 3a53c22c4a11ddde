/*
 * Shows one side of the fairy at a time, with its level, its two bonuses and the price and chance
 * of the next prayer. Requests for cp_roleWingStr name a side, and the setter takes the side from
 * the answer into m_type, on which the bonuses and the prayer command depend. showNext also works
 * out the missing tears, from which getCostDiamond makes a price. The answer to a prayer chooses
 * the animations.
 */
import type { RichText } from '../../platform/controls/RichText';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { wingStrengthKey as side, type WingStrength } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { prop_ActivityEntity } from '../../defs/models/activityEntity';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import {
  t_wingStrength_attack,
  t_wingStrength_consume,
  t_wingStrength_defence,
  t_wingStrength_magicDefence,
  t_wingStrength_maxHp,
  t_wingStrength_needWingLvl,
  t_wingStrength_successPro,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { DIAMONDS_A_TEAR } from '../../rules/fairies';
import { FairyPrayUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { hangDots } from '../../widgets/controls/redDots';
import { valueLine } from '../../widgets/text/propertyLines';
import { styleText } from '../../widgets/text/styleText';
import { type Boosts, showBoosts } from '../growth/boosts';
import { heroPage } from '../hero/heroPage';
import { showGuardian } from './guardian';
import { announce } from './skillCell';

type Prayer = Value<'heroManagerEntity', 'cp_roleWingStr'>;

const NAMES = [Lang.fairyEmber, Lang.fairyMoonInPrayer, Lang.fairyBellInPrayer, Lang.fairyHeatherInPrayer];
const Ink = { name: '#775E41', value: '#D38324' };

/** The title of each side, and the two values that it raises with their names. */
const SIDES = {
  [side.left]: {
    title: Lang.prayForPower,
    values: [
      [Lang.attack, t_wingStrength_attack],
      [Lang.defence, t_wingStrength_defence],
    ],
  },
  [side.right]: {
    title: Lang.prayForMind,
    values: [
      [Lang.life, t_wingStrength_maxHp],
      [Lang.magicDefence, t_wingStrength_magicDefence],
    ],
  },
} as const;

/**
 * Rates count hundredths of a percent: 1250 becomes 12.5, and a missing rate becomes 0.0.
 */
const percent = (rate = 0): string => (rate / 100).toFixed(1);

/** Prayers for the two sides of the selected hero's fairy. */
export class FairyPray extends heroPage(FairyPrayUI, { values: [], dots: 'rd_heroPray' }) {
  static url = screens.FairyPray.url;
  static info = screens.FairyPray.info;

  private m_type: WingStrength = side.left;
  /**
   * Set by showNext and read by getCostDiamond, so the price matches the prayer last shown.
   */
  private m_missingTears = 0;

  override onAwake(): void {
    super.onAwake();
    // Filter keeps the order of the children, so the left side has to come before the right one in
    // the group. In the other order the two dots would change places.
    const [left, right] = this.m_grp_Pray.children.filter(
      ({ name }) => name === 'Strength' || name === 'Heart',
    );
    hangDots(this, {
      rd_prayPower: [left, 'round'],
      rd_prayHeart: [right, 'round'],
      rd_prayUpgrade: this.m_btn_Pray,
    });
    styleText(13, this.m_div_CurPorp1, this.m_div_CurPorp2, this.m_div_NextPorp1, this.m_div_NextPorp2);
    this.follow('activityEntity', prop_ActivityEntity, 'cp_dropBuff');
  }

  /**
   * Sends the side in m_type along, so a fresh request keeps the side that is on display.
   */
  protected override askForHero(): void {
    getEntityInfo('heroManagerEntity', 'cp_roleWingStr', { type: this.m_type });
  }

  set cp_dropBuff(boosts: Boosts) {
    showBoosts(this, boosts, { wingStrength: [75, 986], wingStrengthCrit: [75, 1021] });
  }

  set cp_roleWingStr(prayer: Prayer) {
    const { type, job, wingOpt, strInfo, haveMoney } = prayer;
    const isLeft = type === side.left;
    const level = isLeft ? wingOpt.leftLvl : wingOpt.rightLvl;
    // Has to be set before showBonuses runs, directly or through showNext, because that method
    // picks its names and columns by m_type.
    this.m_type = type;
    showGuardian(this, prayer);
    this.m_txt_Name.text = getLang(NAMES[job - 1]);
    this.m_txt_WingTitle.text = getLang(SIDES[type].title);
    this.m_txt_LeftLv.text = getLang(SIDES[side.left].title) + getLang(Lang.level, wingOpt.leftLvl);
    this.m_txt_RightLv.text = getLang(SIDES[side.right].title) + getLang(Lang.level, wingOpt.rightLvl);
    // The marker stands at the left edge or flush with the right one: a group 600 wide and a
    // marker 280 wide give 320.
    this.m_img_Select.x = isLeft ? 0 : this.m_grp_Pray.width - this.m_img_Select.width;
    this.m_txt_CurLv.text = getLang(Lang.level, level);
    this.m_txt_NextLv.text = getLang(Lang.level, level + 1);
    this.m_txt_NumDiamond.text = haveMoney.diamond;
    this.m_txt_NumTears.text = haveMoney.tear;
    this.showBonuses(strInfo, this.m_div_CurPorp1, this.m_div_CurPorp2);
    this.showNext(prayer);
    // This dot depends on the side, so it is asked for with the type, apart from the group below.
    getEntityPoint(['rd_prayUpgrade'], [{ type }]);
    this.askForDots('rd_prayGroup1');
  }

  /**
   * Takes the texts in the order of the values in SIDES, one for each of the two. A null row shows
   * 0.0% for both.
   */
  private showBonuses(row: Row<'t_wingStrength'> | null, ...texts: RichText[]): void {
    SIDES[this.m_type].values.forEach(([name, column], i) => {
      texts[i].innerHTML = valueLine(getLang(name), `${percent(row?.[column])}%`, Ink.value, Ink.name);
    });
  }

  /**
   * Without nextStrInfo the side is at its top and the whole offer is hidden. Otherwise the stage
   * decides: if the current row needs stage 30 and the fairy is at 25, the button and the chance
   * give way to a text naming stage 30.
   */
  private showNext({ wingOpt, strInfo, nextStrInfo, haveMoney }: Prayer): void {
    const isMax = !nextStrInfo;
    // Needed stage, price and chance come from the row of the current level; the next row supplies
    // only the bonuses.
    const stage = strInfo?.[t_wingStrength_needWingLvl] ?? 0;
    const tears = strInfo?.[t_wingStrength_consume] ?? 0;
    // A price of 8 with 5 tears in hand leaves 3 missing; with 10 in hand the result is held at 0.
    this.m_missingTears = Math.max(0, tears - haveMoney.tear);
    this.m_txt_LvMax.visible = isMax;
    this.m_box_NextLv.visible = this.m_grp_Need.visible = this.m_ckb_UseDiamond.visible = !isMax;
    this.m_btn_Pray.visible = this.m_txt_SuccessRate.visible = !isMax && wingOpt.wingLvl >= stage;
    this.m_txt_UpLvNeed.visible = !isMax && wingOpt.wingLvl < stage;
    this.m_txt_UpLvNeed.text = getLang(Lang.prayerNeedsStage, stage);
    this.m_txt_NeedNum.text = tears;
    this.m_txt_SuccessRate.text = getLang(Lang.successChance, percent(strInfo?.[t_wingStrength_successPro]));
    this.showBonuses(nextStrInfo, this.m_div_NextPorp1, this.m_div_NextPorp2);
  }

  /**
   * With the box ticked, 3 missing tears cost 3 * DIAMONDS_A_TEAR. Unticked, or with enough tears,
   * the price is 0.
   */
  getCostDiamond(): number {
    return this.m_ckb_UseDiamond.selected ? this.m_missingTears * DIAMONDS_A_TEAR : 0;
  }
  getCostScore(): number {
    return 0;
  }

  onClickStrength(): void {
    // The side changes when the answer arrives, not here, so a prayer sent in between still goes
    // to the side on display.
    getEntityInfo('heroManagerEntity', 'cp_roleWingStr', { type: side.left });
  }
  onClickHeart(): void {
    getEntityInfo('heroManagerEntity', 'cp_roleWingStr', { type: side.right });
  }

  onClickPray(): void {
    // isReplace carries the state of the same box that getCostDiamond reads.
    exeCmd(cmdID.fairyPray, { type: this.m_type, isReplace: this.m_ckb_UseDiamond.selected }, this);
  }

  on_cmd_heroManager_fairyPray(answer: AnswerTo<'cmd_heroManager_fairyPray'>): void {
    if (answer.errorId !== undefined) return;
    // The entries are told apart by position alone, and the second one is skipped.
    const [isRaised, , isDouble, isDropped] = answer.strengthArr;
    // Runs for a failed prayer too, since only an errorId ends the method early.
    announce(answer.wingSkillData);
    // The first animation tells success (4) from failure (2).
    showUpAni(isRaised ? 4 : 2, [320, 900], 445);
    // A second one follows only in the stronger case: 5 when a success is double, 3 when a failure
    // also drops the level. A plain success plays 4 alone.
    if (isRaised ? isDouble : isDropped) showUpAni(isRaised ? 5 : 3, [320, 937], 445);
  }
}
