import { getItemById } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { cfg_c_compound } from '../../defs/tables/columns';
import { materialsOf } from '../../rules/item/recipes';

/** Everything that an item is made of, at any depth. */
const treeOf = (item: number): number[] => materialsOf(item).flatMap(([id]) => [id, ...treeOf(id)]);

/** How many of the plainest material an item is worth. */
function unitsOf(item: number): number {
  if (!getItemById(cfg_c_compound, item)) return 1;
  return materialsOf(item).reduce((sum, [id, count]) => sum + count * unitsOf(id), 0);
}

/** Whether a cost is held, or its missing items can be made of materials that it does not need itself. */
export function canCompose(cost: Pairs, held: (item: number) => number): boolean {
  const needs = new Map(cost.map(([item, count]) => [item, count]));
  const short = cost.filter(([item, count]) => held(item) < count);
  const missing = short.reduce((sum, [item, count]) => sum + unitsOf(item) * (count - held(item)), 0);
  const materials = new Set(short.flatMap(([item]) => treeOf(item)));
  const spare = (item: number): number => Math.max(0, held(item) - (needs.get(item) ?? 0));
  return [...materials].reduce((sum, item) => sum + unitsOf(item) * spare(item), 0) >= missing;
}
