/*
 * Shows the suits that the spirit in a slot now counts towards, and below them a block for each
 * suit size with its effect in every quality. Opening the dialog asks for the suits of that slot,
 * and cp_equipSpiritSuit fills both parts from the one answer.
 */
import { RichText } from '../../platform/controls/RichText';
import { getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { SUIT_SIZES } from '../../rules/suits';
import { cellText } from '../../rules/text/cellText';
import { span } from '../../rules/text/spans';
import type { SuitSkill } from '../../model/spirit/suits';
import { SpiritPreviewUI } from '../../ui/zel';
import { suitEffect, suitLines, suitName } from './spiritTexts';

/**
 * Looked up with the first entry of a skill, the same number that sets the colour of the text.
 */
const QUALITIES: Readonly<Record<number, number | undefined>> = {
  2: Lang.qualityGood,
  3: Lang.qualityRare,
  4: Lang.qualityEpic,
  5: Lang.qualityLegendary,
  6: Lang.qualityMythic,
  8: Lang.qualityEternal,
};
const NOW = { style: 24, width: 400 };
const BLOCK = { width: 400, fontSize: 18, color: color[1], bold: true, leading: 5 };

/** A suit of one size in all its colours. */
function block(size: number, skills: readonly SuitSkill[]): RichText {
  const text = new RichText();
  Object.assign(text.style, BLOCK);
  text.surface = 'night';
  // The heading takes its name and colour from the last skill, so the list must not be empty. The
  // skills differ in quality, and each gets a line of its own below.
  const heading = getLang(
    Lang.spiritHeading,
    22,
    getLang(Lang.spiritPieces, size) + suitName(skills.at(-1)!),
  );
  const lines = skills.map(
    (skill) =>
      `${span(cellText(QUALITIES[skill[0]]) + getLang(Lang.quality), skill[0])}${suitEffect(skill)}<br>`,
  );
  text.innerHTML = heading + lines.join('');
  return text;
}

/** The suits that the spirit in a slot takes part in, and all that its kind can give. */
export class SpiritPreview extends SpiritPreviewUI {
  static url = screens.SpiritPreview.url;

  override onAwake(): void {
    Object.assign(this.m_div_CurPro.style, getStyle(NOW.style), { width: NOW.width });
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
  }

  override onOpened(part: number): void {
    getEntityInfo('heroManagerEntity', 'cp_equipSpiritSuit', { part });
  }

  set cp_equipSpiritSuit(suits: Value<'heroManagerEntity', 'cp_equipSpiritSuit'>) {
    this.m_div_CurPro.innerHTML = suitLines(suits, 1, (skill) => span(suitEffect(skill), 101));
    // Blocks from an earlier answer are removed first, otherwise the new ones would be added after
    // them.
    this.m_grp_SuitPro.destroyChildren();
    // The position in suitInfo decides the size: the first list belongs to SUIT_SIZES[0], the
    // second to SUIT_SIZES[1], so both must keep the same order.
    suits.suitInfo.forEach((skills, i) => this.m_grp_SuitPro.add(block(SUIT_SIZES[i], skills)));
  }
}
