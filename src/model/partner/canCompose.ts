import { getItemById } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  c_compound_reqCount1,
  c_compound_reqCount2,
  c_compound_reqCount3,
  c_compound_reqCount4,
  c_compound_reqItems1,
  c_compound_reqItems2,
  c_compound_reqItems3,
  c_compound_reqItems4,
  cfg_c_compound,
} from '../../defs/tables/columns';

const SLOTS = [
  [c_compound_reqItems1, c_compound_reqCount1],
  [c_compound_reqItems2, c_compound_reqCount2],
  [c_compound_reqItems3, c_compound_reqCount3],
  [c_compound_reqItems4, c_compound_reqCount4],
] as const;

function materialsOf(item: number): (readonly [item: number, count: number])[] {
  const row = getItemById(cfg_c_compound, item);
  return row ? SLOTS.map(([id, count]) => [row[id] ?? 0, row[count] ?? 0] as const).filter(([id]) => id) : [];
}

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
