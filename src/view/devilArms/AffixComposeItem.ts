/*
 * Draws one affix set: its picture, the underlined names of its affixes, which open their details
 * on a click, and a line for each skill of the set. How many affixes are worn decides which lines
 * get the ink of a reached skill. The height is taken from the content at the end, so names and
 * text have to be in place before it is summed.
 */
import { Label } from '../../platform/controls/Label';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import {
  t_affix_id,
  t_skill_desc,
  t_talismanSkill_desc,
  t_talismanSkill_desc_para,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { FIGHTS } from '../../rules/suits';
import { cellText } from '../../rules/text/cellText';
import { span } from '../../rules/text/spans';
import type { SetSkill, WornSet } from '../../model/devilArms/affixes';
import { AffixComposeItemUI } from '../../ui/zel';
import { createBox } from '../../widgets/text/labels';
import { affixColour, affixName, setPicture, showAffixDetail } from './affixViews';

const Ink = { title: 351, reached: 103, unreached: 401 } as const;
const TEXT = { style: 27, width: 490 };
const ROW_HEIGHT = 30;
const MARGIN = 30;

const effectOf = (skill: SetSkill): string =>
  skill.chartType === FIGHTS
    ? cellText(skill.skillCfg?.[t_skill_desc])
    : cellText(skill.skillCfg?.[t_talismanSkill_desc], skill.skillCfg?.[t_talismanSkill_desc_para]);

/** A set of affixes: those that are worn, and what so many of them give. */
export class AffixComposeItem extends AffixComposeItemUI {
  dataChanged({
    resData,
    skillData,
    armsId,
  }: {
    resData: WornSet;
    skillData: readonly string[];
    armsId?: number;
  }): void {
    const { affixResCfg, affixArr, hasAffixIdArr: worn, skills } = resData;
    this.m_img_Type.skin = setPicture(affixResCfg);

    const affixes = affixArr.map(({ affixCfg }) => affixCfg);
    // Affixes, inks and name labels run in parallel, and the loop below pairs them by index. A
    // worn affix keeps its own colour; the others share one ink.
    const inks = affixes.map((affix) =>
      worn.includes(affix[t_affix_id]) ? affixColour(affix) : color[Ink.unreached],
    );
    const names = this.m_grp_Affix.add(createBox(TEXT.width, affixes.map(affixName), inks, 20, ROW_HEIGHT));
    (names.children as Label[]).forEach((label, i) => {
      Object.assign(label, {
        underline: true,
        underlineColor: inks[i],
        surface: 'night',
        mouseEnabled: true,
      });
      label.on('click', this, () => showAffixDetail(affixes[i], armsId));
    });
    // The last label's position plus one row gives the height of the whole box; without labels it
    // is a single row of 30.
    this.m_grp_Affix.height = (names.children.at(-1)?.y ?? 0) + ROW_HEIGHT;

    const { m_div_Prop: text } = this;
    Object.assign(text.style, getStyle(TEXT.style), { width: TEXT.width });
    // A missing skill yields an empty string instead of being filtered out, because the index also
    // finds the threshold in skillData.
    const lines = skills.map((skill, i) => {
      if (!skill) return '';
      // The thresholds are strings, hence the conversion. With "3", two worn affixes leave the
      // line unreached and three reach it.
      const ink = worn.length >= Number(skillData[i]) ? Ink.reached : Ink.unreached;
      return `${span(`${getLang(Lang.affixResonance, skillData[i])}：`, Ink.title)}${span(effectOf(skill), ink)}<br>`;
    });
    text.innerHTML = lines.join('');
    text.height = text.contentHeight;
    const { children, space } = this.m_grp_Box;
    // Starting at the margin less one space cancels the gap added after the last child. Heights
    // 40, 30 and 60 with a space of 10 give 20 + 50 + 40 + 70 = 180: the content, two gaps and the
    // margin of 30.
    this.height = this.m_img_Bg.height = children.reduce(
      (sum, child) => sum + child.height + space,
      MARGIN - space,
    );
  }
}
