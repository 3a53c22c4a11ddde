import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import { c_starSoul_propertys } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { getPropHtmlString } from '../../rules/text/properties';

/** A soul's cell, with its name below. */
export const soulCell = (itemCfg: Row<'t_item'>): ItemData =>
  Object.assign(new ItemData(itemCfg), { m_des3: itemName(itemCfg) });

/** Rich text with a soul's name and its properties. */
export const soulText = (itemCfg: Row<'t_item'>, soul: Row<'c_starSoul'> | null): string =>
  getLang(Lang.soulHeading, color[6], itemName(itemCfg)) +
  getPropHtmlString(soul?.[c_starSoul_propertys], false, 301, 355);
