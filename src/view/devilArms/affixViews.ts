/*
 * Turns rows of the affix tables into what screens display: a colour, a name, a picture path, a
 * centred line of coloured names and a detail dialog. The colour and name lookups feed
 * showAffixNames, while showAffixDetail opens the item dialog on the item whose id the affix
 * carries.
 */
import { RichText } from '../../platform/controls/RichText';
import { StageNode } from '../../platform/node/StageNode';
import { Scene } from '../../core/screen/Scene';
import { ciZhuiColor, color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import { screens } from '../../defs/screens/screens';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_item,
  t_affix_color,
  t_affix_id,
  t_affix_name,
  t_affixRes_iconId,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import { cellText } from '../../rules/text/cellText';
import { span } from '../../rules/text/spans';

const NAMES = { style: 9, width: 450, band: 100 };

/**
 * A missing colour cell counts as 0, and an index that ciZhuiColor lacks falls back to color[1].
 */
export const affixColour = (affix: Row<'t_affix'>): string =>
  ciZhuiColor[affix[t_affix_color] ?? 0] ?? color[1];
export const affixName = (affix: Row<'t_affix'>): string => cellText(affix[t_affix_name]);

export const setPicture = (set: Row<'t_affixRes'>): string =>
  getResPath(ResType.rt_affixIcon, set[t_affixRes_iconId] ?? 0);

/** The names of affixes in their colours, in the middle of their band as long as they fit into it. */
export function showAffixNames(box: StageNode, text: RichText, affixes: readonly Row<'t_affix'>[]): void {
  // Style and width come before the height is read, because both decide how the names wrap.
  Object.assign(text.style, getStyle(NAMES.style), { width: NAMES.width });
  text.innerHTML = affixes.map((affix) => span(affixName(affix), affixColour(affix))).join(' ');
  box.height = text.contentHeight;
  // Names 60 high start at (100 - 60) / 2 = 20. At 140 the result would be -20, so they start at 0
  // and run out below the band.
  box.y = Math.max(0, (NAMES.band - text.contentHeight) / 2);
}

/** With arms, the tip marks which affixes of the set they wear. */
export function showAffixDetail(affix: Row<'t_affix'>, armsId = -1): void {
  Scene.loadDialog(
    screens.ItemDetail.url,
    false,
    new ItemData(getItemById(cfg_t_item, affix[t_affix_id]), { armsId }),
  );
}
