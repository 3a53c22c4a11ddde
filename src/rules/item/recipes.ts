/*
 * Turns the four material slots of a compound row into a plain list of items and counts.
 */
import { getItemById } from '../../defs/tables/access';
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

/**
 * Each item column stands beside its own count column, so the two cannot be mixed up.
 */
const SLOTS = [
  [c_compound_reqItems1, c_compound_reqCount1],
  [c_compound_reqItems2, c_compound_reqCount2],
  [c_compound_reqItems3, c_compound_reqCount3],
  [c_compound_reqItems4, c_compound_reqCount4],
] as const;

/** What an item is composed of; empty when it has no recipe. */
export function materialsOf(product: number | string): [item: number, count: number][] {
  const row = getItemById(cfg_c_compound, product);
  if (!row) return [];
  // Empty cells become 0, and the filter then drops any slot that lacks an item or a count.
  return SLOTS.map(([item, count]): [number, number] => [row[item] ?? 0, row[count] ?? 0]).filter(
    ([item, count]) => item > 0 && count > 0,
  );
}
