import type { Row } from '../../defs/tables/access';
import { ItemData } from '../../rules/item/ItemData';
import { formatByWan } from '../../rules/text/numbers';

/** The cell of an item with its count; a single one shows none. */
export function amountCell(itemCfg: Row<'t_item'> | null, count?: number | null): ItemData {
  const item = new ItemData(itemCfg);
  if (count && count > 1) item.m_des2 = formatByWan(count);
  return item;
}
