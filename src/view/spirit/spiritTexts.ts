/*
 * Builds the HTML strings that describe a spirit and its suits. The suit functions work on one
 * SuitSkill entry, and suitName and suitEffect both have the shape that suitLines takes as its
 * tell argument. spiritText stands apart and works from a worn spirit's own data.
 */
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import {
  t_itemEquipSpirit_propertysValue,
  t_skill_desc,
  t_skill_name,
  t_talismanSkill_desc,
  t_talismanSkill_desc_para,
  t_talismanSkill_name,
  t_talismanSkill_name_para,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { spiritValues } from '../../rules/spirits';
import { SUIT_SIZES } from '../../rules/suits';
import { cellText, itemName } from '../../rules/text/cellText';
import { propName, propValue } from '../../rules/text/properties';
import { type Colour, span } from '../../rules/text/spans';
import type { WornSpirit } from '../../model/spirit/spiritSlots';
import type { ActiveSuits, SuitSkill } from '../../model/spirit/suits';

export const SPIRIT_STYLE = 25;

/**
 * The second entry decides which table the row belongs to: kind 1 has talisman skill columns with
 * parameters for the text, other kinds have plain skill columns without them. Reading a row with
 * the wrong set would give unrelated cells.
 */
export const suitName = ([, kind, row]: SuitSkill): string =>
  kind === 1
    ? cellText(row[t_talismanSkill_name], row[t_talismanSkill_name_para])
    : cellText(row[t_skill_name]);

export const suitEffect = ([, kind, row]: SuitSkill): string =>
  kind === 1
    ? cellText(row[t_talismanSkill_desc], row[t_talismanSkill_desc_para])
    : cellText(row[t_skill_desc]);

/** A line for each size of suit; `tell` writes an active one after its title. */
export const suitLines = (suits: ActiveSuits, titleInk: Colour, tell: (skill: SuitSkill) => string): string =>
  SUIT_SIZES.map((size) => {
    const skill = suits[`suit${size}Skill`];
    const title = getLang(Lang.spiritPieces, size);
    // A size without an active skill keeps its title unstyled and says how many pieces it needs.
    return `${skill ? span(title, titleInk) + tell(skill) : title + getLang(Lang.activeWithPieces, size)}<br>`;
  }).join('');

/** A spirit's name, and its properties with how far each is above or below the usual. */
export function spiritText({ itemCfg, spiritCfg, equipData }: WornSpirit): string {
  const lines = spiritValues(spiritCfg?.[t_itemEquipSpirit_propertysValue], equipData[1]).map(
    ({ id, value, factor }) => {
      const line = getLang(Lang.spiritProperty, propName(id), color[303], propValue(id, value));
      // The factor becomes a percentage without sign, since the wording and ink tell the
      // direction: 1.25 gives 25.0 as a rise, 0.9 gives 10.0 as a fall. A factor of exactly 1 gets
      // no note.
      const change = (Math.abs(factor - 1) * 100).toFixed(1);
      if (factor === 1) return line;
      return (
        line + (factor > 1 ? span(getLang(Lang.rise, change), 103) : span(getLang(Lang.fall, change), 204))
      );
    },
  );
  return getLang(Lang.bigTitle, 22, color[6], itemName(itemCfg)) + lines.join('<br>');
}
