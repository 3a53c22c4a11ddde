import { checkers } from '../defs/models/checkers';
import { PointChecker } from '../model/point/PointChecker';
import { type AskedKey, DotChecker, type DotTable } from './dots';
import * as tables from './tables';

/** Gives each key of the features' tables its checker. */
export function registerCheckers(): void {
  const rows = Object.values<DotTable>(tables).flatMap((table) => Object.entries(table));
  const seen = new Set<string>();
  for (const [key, row] of rows) {
    if (seen.has(key)) throw new Error(`Two tables decide the red dot ${key}`);
    seen.add(key);
    const dots = typeof row === 'function' ? { tells: { [key]: row } } : row;
    PointChecker.register(key as AskedKey, new DotChecker(checkers[key as AskedKey], dots));
  }
}
