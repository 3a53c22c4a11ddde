/*
 * Draws the row of devil arms and the details of the chosen ones on a page that is handed in. The
 * stage keeps only the chosen place: choose moves it and returns the id, the caller fetches the
 * info for that id, and show draws it. Arms without a level row are those not yet deformed, and
 * the skill, the bar, the stars and the picture all have a form for that case.
 */
import { Game } from '../../core/app/Game';
import { quietly } from '../../core/screen/binding';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import {
  t_magicKingLvl_needExp,
  t_magicKingLvl_star,
  t_magicKingLvl_steps,
  t_skill_damage,
  t_skill_desc,
  t_skill_icon,
  t_skill_name,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { cellText } from '../../rules/text/cellText';
import { span } from '../../rules/text/spans';
import { armsDamage, type ArmsInfo, type DevilArm } from '../../model/devilArms/worn';
import { DevilArmsOtherUI } from '../../ui/otherPlayer';
import { Animation } from '../../widgets/anim/Animation';
import { loopEffect } from '../../widgets/anim/loopEffect';
import { changeRow } from '../../widgets/controls/rows';
import { showAffixNames } from './affixViews';
const SKILL_TEXT = { style: 27, width: 420 };
const STARS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const;
const SPARKLE = { url: getResPath(ResType.rt_effect, 28), scale: 1.3, step: 55, x: 20, y: 22 };
/** The light of arms that are not deformed; those of the four arms follow. */
const FIRST_LIGHT = 103;
const ROW_HEIGHT = 30;

/**
 * Only the controls used here are asked for, so a page of another class fits as well if it has
 * them; DevilArms passes itself.
 */
type Page = Pick<
  DevilArmsOtherUI,
  | `m_img_star${(typeof STARS)[number]}`
  | `m_img_${'Arm' | 'Skill'}`
  | `m_grp_${'Affix' | 'StarAni'}`
  | `m_div_${'Affix' | 'SkillDes'}`
  | `m_txt_${'Lvl' | 'AffixMaxNum' | 'Exp'}`
  | `m_list_${'AffixProp' | 'Arms'}`
  | 'm_ani_Arms'
  | 'm_pro_Exp'
>;

function skillText({ id, skillCfg, armsLvlCfg: now, nextArmsLvlCfg: next }: ArmsInfo): string {
  // Arms without a level take their damage from the skill row, in hundredths and without its sign:
  // a stored -15000 gives 150. With a level, armsDamage works it out.
  const damage = now ? armsDamage(id, now) : Math.abs(Math.round(-(skillCfg?.[t_skill_damage] ?? 0) / 100));
  const ahead = next ? getLang(Lang.armsNextLevel, `${armsDamage(id, next)}%`) : getLang(Lang.levelAtTop);
  const name = cellText(skillCfg?.[t_skill_name]);
  const effect = getLang(skillCfg?.[t_skill_desc] ?? 0, color[102], damage);
  return `${name}:${effect}<br>${now ? span(ahead, 102) : span(getLang(Lang.afterDeforming), 203)}`;
}

/** The row of a player's devil arms, and the chosen ones with their level, their skill and their affixes. */
export class ArmsStage {
  /**
   * The last place that was accepted. It starts at the first row, and only choose moves it.
   */
  private index = 0;

  constructor(
    private readonly page: Page,
    private readonly mostRows: number,
  ) {
    Object.assign(page.m_div_SkillDes.style, getStyle(SKILL_TEXT.style), { width: SKILL_TEXT.width });
  }

  /** Gives the id of the arms at a place, if the player has them; otherwise the choice stays as it was. */
  choose(index = this.index): number | undefined {
    const { m_list_Arms: list } = this.page;
    const arms = list.array as readonly DevilArm[];
    // A place outside the row has no entry and so counts as not owned, as does any place of an
    // empty row.
    const isOwned = arms[index]?.state === CommonState.devil_arms_have;
    if (isOwned) this.index = index;
    else Game.instance.msgBox(getLang(Lang.partnerNotOwned));
    // Written back in either case, so that after a refused tap the list returns to the place
    // chosen before.
    quietly(() => (list.selectedIndex = this.index));
    // All rows get the flag, not just the new one, since the row chosen before has to lose it.
    arms.forEach((_, row) => changeRow(list, row, { isSelect: row === this.index }));
    return isOwned ? Number(arms[index].id) : undefined;
  }

  show(info: ArmsInfo): void {
    const { page } = this;
    const { id, armsData, armsLvlCfg: level, skillCfg, affixlist, affixProplist } = info;
    showAffixNames(page.m_grp_Affix, page.m_div_Affix, affixlist);
    page.m_list_AffixProp.height = ROW_HEIGHT * Math.min(this.mostRows, affixProplist.length);
    // The same values come again while their cells count up, which must not end that.
    if (String(page.m_list_AffixProp.array) !== String(affixProplist))
      page.m_list_AffixProp.array = affixProplist;
    page.m_txt_Lvl.text = getLang(Lang.stage, level?.[t_magicKingLvl_steps] ?? 0);
    page.m_txt_AffixMaxNum.text = getLang(Lang.affixSlots, affixlist.length, info.affixMax);

    // A need of 0 or none becomes 1, so the division below cannot be by zero. 30 of 120 fills a
    // quarter of the bar; arms without a level read 0/0, and their bar is set to 0 without
    // dividing.
    const [exp, need] = level ? [armsData[1] ?? 0, level[t_magicKingLvl_needExp] || 1] : [0, 0];
    page.m_txt_Exp.text = `${exp}/${need}`;
    page.m_pro_Exp.value = level ? Math.min(1, exp / need) : 0;
    this.showStars(level?.[t_magicKingLvl_star] ?? 0);

    page.m_img_Skill.skin = getResPath(ResType.rt_skillIcon, skillCfg?.[t_skill_icon] ?? 0);
    page.m_img_Skill.gray = !level;
    page.m_div_SkillDes.innerHTML = skillText(info);

    // Arms that are not deformed use look 0 whatever their id, and so the light 103; deformed arms
    // with id 2 use the light 105.
    const look = level ? id : 0;
    page.m_img_Arm.visible = true;
    page.m_img_Arm.skin = getResPath(ResType.rt_devilArmsIcon, look);
    loopEffect(page.m_ani_Arms, getResPath(ResType.rt_effect, FIRST_LIGHT + look));
  }

  /**
   * Colours the first stars and gives each its sparkle. With 4 lit, places 0 to 3 are coloured and
   * sparkle, and 4 to 9 are gray.
   */
  private showStars(lit: number): void {
    const { m_grp_StarAni: sparkles } = this.page;
    for (const place of STARS) {
      this.page[`m_img_star${place}`].gray = place >= lit;
      // A star that sparkles already is left alone, so its loop does not start again. Going
      // through the places upwards makes a sparkle's index in the group equal to its place, which
      // this test and the clean-up below depend on.
      if (place >= lit || sparkles.children[place]) continue;
      const sparkle = sparkles.add(new Animation());
      Object.assign(sparkle, { scale: SPARKLE.scale, anchorX: 0.5, anchorY: 0.5 });
      sparkle.moveTo(SPARKLE.x + place * SPARKLE.step, SPARKLE.y);
      loopEffect(sparkle, SPARKLE.url);
    }
    // The slice is a copy, so the loop holds even when destroying a sparkle takes it out of the
    // group. Falling from 6 stars to 4 removes those at 4 and 5.
    for (const sparkle of sparkles.children.slice(lit)) sparkle.destroy();
  }
}
