/*
 * Small builders shared by the pet views: paths of pictures, level text, the animated figure, the
 * item cell and the property lines. They keep no state; each one works from its arguments or
 * writes into the control it is given.
 */
import type { Animation } from '../../widgets/anim/Animation';
import type { RichText } from '../../platform/controls/RichText';
import { ResType } from '../../defs/consts/resources';
import { heroPropKey } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import { t_hero_id, t_talisman_iconId } from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { propName } from '../../rules/text/properties';
import type { PetRows } from '../../model/pet/rows';
import { createUIAnime, type Ledge } from '../../widgets/anim/createUIAnime';

const NAME_INK = '#775E41';
const STYLE = 2;

export const levelText = (level: number | string): string => getLang(Lang.level, level);

/**
 * A pet without a grade gets the picture of grade 0, while its light below starts from grade 1.
 */
export const rarityIcon = (grade = 0): string => getResPath(ResType.rt_petRareIcon, grade);

export const showFigure = (animation: Animation, { petCfg }: Pick<PetRows, 'petCfg'>, ledge?: Ledge): void =>
  createUIAnime(animation, { id: petCfg[t_talisman_iconId] ?? 0, preix: 'monster_stage/m', ledge });

/** Of the hero whose pets a page shows. */
export const portraitOf = (hero: Row<'t_hero'>): string => getResPath(ResType.rt_avatar, hero[t_hero_id]);

/** What shines behind a pet on its pedestal. */
export const rarityLight = (grade = 1): string => `ui_shop/pet_light_${grade}.png`;

/** The cell of a pet with the badge of its job. */
export function petCell({ itemCfg, petCfg }: PetRows, isNamed = false): ItemData {
  // A new cell on each call, so a caller may change it, as PetResonanceItem does with the lock.
  const cell = new ItemData(itemCfg);
  cell.setPetCfg(petCfg);
  if (isNamed) cell.m_des3 = itemName(itemCfg);
  return cell;
}

/** Deals a line for each property to the columns in turn. */
export function showProperties(
  columns: readonly RichText[],
  properties: Readonly<Record<number, number>>,
  ink: string,
): void {
  // Object.entries walks whole-number keys in ascending order, so lines are sorted by property id
  // however the record was built. Only attackScale2 is written as a percentage.
  const lines = Object.entries(properties).map(([id, value]) =>
    getLang(
      Lang.tintedProperty,
      NAME_INK,
      propName(Number(id)),
      ink,
      Number(id) === heroPropKey.attackScale2 ? `${value}%` : value,
    ),
  );
  // Dealt by remainder: five lines over two columns put places 0, 2 and 4 on the left, 1 and 3 on
  // the right. A single column gets them all.
  columns.forEach((column, side) => {
    // Copies the settings into the column's own style object instead of replacing it.
    Object.assign(column.style, getStyle(STYLE));
    column.innerHTML = lines.filter((_, place) => place % columns.length === side).join('<br>');
  });
}
