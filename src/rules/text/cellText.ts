import { color } from '../../defs/consts/colors';
import type { Row } from '../../defs/tables/access';
import type { TextArgs } from '../../defs/tables/cells';
import { t_item_color, t_item_name, t_item_name_para } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';

/** The text of a cell that holds a language id, filled with what the cell beside it holds. */
export function cellText(langId: number | undefined, args?: TextArgs): string {
  if (!langId) return '';
  return args === undefined ? getLang(langId) : getLang(langId, ...[args].flat());
}

type ItemRow = Partial<Row<'t_item'>>;

export const itemName = (item: ItemRow): string => cellText(item[t_item_name], item[t_item_name_para]);

/** The colour of an item's grade, white without one. */
export const itemColour = (item: ItemRow): string => color[item[t_item_color] ?? 1] ?? color[1];
