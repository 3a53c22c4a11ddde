/*
 * Fills two labels and an item cell from the config rows of one crystal and, where the caller
 * passes an animation, loops the flame that belongs to the crystal's icon. Everything is worked
 * out from the rows on each call, so nothing is kept between calls.
 */
import { Label } from '../../platform/controls/Label';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { t_item_iconId, t_itemBreak_desc, t_itemBreak_desc_para } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import { cellText, itemName } from '../../rules/text/cellText';
import type { CrystalBreak } from '../../model/crystal/crystals';
import { Animation } from '../../widgets/anim/Animation';
import { loopEffect } from '../../widgets/anim/loopEffect';
import { ItemIcon } from '../../widgets/item/ItemIcon';

/** The flame of each kind, by the crystal's picture. */
const FLAMES: Readonly<Record<number, number | undefined>> = {
  40_001: 49,
  40_002: 48,
  40_003: 46,
  40_004: 47,
};

type CrystalRows = Pick<CrystalBreak, 'itemCfg' | 'breakCfg'>;

/** A crystal with its name and what it does. */
export function showCrystal(
  page: { m_txt_Name: Label; m_txt_Info: Label },
  { itemCfg, breakCfg }: CrystalRows,
  cell: ItemIcon,
  flame?: Animation,
): void {
  const crystal = new ItemData(itemCfg);
  const icon = itemCfg?.[t_item_iconId];
  if (icon) crystal.m_icon = getResPath(ResType.rt_commRes, `crystal_${icon}`, ResFolder.ui_item);
  cell.dataChanged(null, crystal);
  page.m_txt_Name.text = itemName(itemCfg ?? {});
  page.m_txt_Info.text = cellText(breakCfg?.[t_itemBreak_desc], breakCfg?.[t_itemBreak_desc_para]);
  if (!flame) return;
  const effect = FLAMES[Number(icon)];
  // An icon that FLAMES does not list hides the animation, so the flame of a crystal shown before
  // does not stay behind. A missing icon ends the same way, since Number(undefined) is NaN and
  // finds no entry.
  flame.visible = effect !== undefined;
  if (effect) loopEffect(flame, getResPath(ResType.rt_effect, effect));
}
