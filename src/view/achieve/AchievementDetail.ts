/*
 * Shows what the present step of fame gives, what the next one adds and the skills of the tiers,
 * and carries out the rise to a new tier. Opened with lvUp, it sends the command at once. A good
 * answer plays an animation over the last visible star, and its callback asks for both values
 * again, which then refill the screen through the cp_ setters.
 */
import type { Answer } from '../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import { heroPropKey as property } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { cmdID, prop_AchieveEntity } from '../../defs/models/achieveEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import {
  t_achieve_achieveLvl,
  t_achieve_addProperty,
  t_achieve_attackTemp,
  t_achieve_criticalTemp,
  t_achieve_defenceTemp,
  t_achieve_disCriticalTemp,
  t_achieve_dodgeTemp,
  t_achieve_hitTemp,
  t_achieve_magicDefenceTemp,
  t_achieve_maxHpTemp,
  t_achieve_star,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { AchieveDetail, TierSkill } from '../../model/achieve/AchieveEntity';
import { AchievementDetailUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { tellReady } from '../../widgets/controls/tellReady';
import { readNumbers } from '../../rules/text/parameters';
import { propName } from '../../rules/text/properties';

const COLOUR = { name: 352, gain: 102, total: 302 };
/**
 * Each pair is a style number and a text width.
 */
const STYLES = { next: [6, 300], total: [7, 215] } as const;

/** What the stars add in all, in the order of the two columns. */
const TOTALS = [
  [property.maxHpTemp, t_achieve_maxHpTemp],
  [property.attackTemp, t_achieve_attackTemp],
  [property.defenceTemp, t_achieve_defenceTemp],
  [property.magicDefenceTemp, t_achieve_magicDefenceTemp],
  [property.hitTemp, t_achieve_hitTemp],
  [property.dodgeTemp, t_achieve_dodgeTemp],
  [property.criticalTemp, t_achieve_criticalTemp],
  [property.disCriticalTemp, t_achieve_disCriticalTemp],
] as const;
/**
 * Half the length of TOTALS. The columns start at entries 0 and 4, so a ninth entry would not be
 * shown unless this grows.
 */
const IN_A_COLUMN = 4;

/**
 * The name has a fixed colour; the caller chooses that of the value, which tells gains from
 * totals.
 */
const line = (id: number, value: number, colour: number): string =>
  getLang(Lang.tintedProperty, color[COLOUR.name], propName(id), color[colour], value);

/**
 * Takes four entries starting at first. A column missing from the row is printed as 0 and not left
 * out, so both columns keep their four lines.
 */
const totals = (step: Row<'t_achieve'>, first: number): string =>
  TOTALS.slice(first, first + IN_A_COLUMN)
    .map(([id, column]) => line(id, step[column] ?? 0, COLOUR.total))
    .join('<br>');

/** What the player's fame gives him, and the way to the next tier. */
export class AchievementDetail extends AchievementDetailUI {
  static url = screens.AchievementDetail.url;
  static info = screens.AchievementDetail.info;

  override onAwake(): void {
    for (const [text, [style, width]] of [
      [this.m_div_NextProp, STYLES.next],
      [this.m_div_TotalPorpL, STYLES.total],
      [this.m_div_TotalPorpR, STYLES.total],
    ] as const) {
      Object.assign(text.style, getStyle(style), { width });
    }
    this.follow('achieveEntity', prop_AchieveEntity, 'cp_achieveDetail', 'cp_achieveSkillList');
  }

  override onOpened(params?: { lvUp?: boolean }): void {
    // The plain way in passes no parameters, and then nothing is ordered.
    if (params?.lvUp) exeCmd(cmdID.lvUp, undefined, this);
  }
  on_cmd_achieve_lvUp({ errorId }: Answer): void {
    // On a refusal there is no animation and nothing is asked for anew.
    if (errorId) return;
    const stars = this.m_box_StarBox.children;
    // Visibility stands for lit here, as cp_achieveDetail sets it. If no star is visible, the
    // first one gives the place.
    const { x, width } = stars.findLast(({ visible }) => visible) ?? stars[0];
    // A star's x counts from its box, so the box's own x is added: a box at 100 with a star at 80,
    // 40 wide, puts the animation at 200.
    this.m_ani_Achievement.x = this.m_box_StarBox.x + x + width / 2;
    // Asking only in the callback keeps these requests from replacing the old stars while the
    // animation runs.
    playAniAndHide(this.m_ani_Achievement, () => {
      getEntityInfo('achieveEntity', 'cp_achieveDetail');
      getEntityInfo('achieveEntity', 'cp_achieveSkillList');
    });
  }

  override onEnable(): void {
    tellReady(this);
  }

  set cp_achieveDetail({ curData, nextData, curExp, totalNeedExp }: AchieveDetail) {
    if (!curData) return;
    const stars = curData[t_achieve_star] ?? 0;
    this.m_img_Achievement.skin = getResPath(ResType.rt_achievementIcon, curData[t_achieve_achieveLvl] ?? 0);
    // The bar is capped at 1, and a total of 0 is replaced by 1 so that the division holds.
    this.m_bar_Point.value = Math.min(1, curExp / (totalNeedExp || 1));
    this.m_txt_AchievePoint.text = `${curExp}/${totalNeedExp}`;
    this.m_txt_TopMax.visible = !nextData;
    // Without a next step, progress and gain are hidden and only the note on the top remains.
    this.m_bar_Point.visible = this.m_txt_AchievePoint.visible = this.m_div_NextProp.visible = !!nextData;
    // The cell's first two numbers are read as property id and value. Both fall back to 0 when
    // there is no next row; the line built from them is hidden then.
    const [id = 0, value = 0] = readNumbers(nextData?.[t_achieve_addProperty]);
    this.m_div_NextProp.innerHTML = line(id, value, COLOUR.gain);
    this.m_box_StarBox.children.forEach((star, i) => (star.visible = i < stars));
    // Both columns come from the current row alone; nothing is added up over earlier rows.
    this.m_div_TotalPorpL.innerHTML = totals(curData, 0);
    this.m_div_TotalPorpR.innerHTML = totals(curData, IN_A_COLUMN);
  }

  set cp_achieveSkillList(skills: TierSkill[]) {
    this.m_list_AchieveList.array = skills;
  }
}
