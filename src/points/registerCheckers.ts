import type { DotName } from '../core/model/dots';
import { PointChecker } from '../model/point/PointChecker';
import { DotChecker, type DotTable } from './dots';
import * as tables from './tables';

type Tables = typeof tables;

declare module '../core/model/dots' {
  // oxlint-disable-next-line typescript/no-empty-object-type -- takes its members from the list
  interface DotTables extends Tables {}
}

/** Gives each key of the features' tables its checker. */
export function registerCheckers(): void {
  const rows = Object.values<DotTable>(tables).flatMap((table) => Object.entries(table));
  const seen = new Set<string>();
  for (const [key, row] of rows) {
    if (seen.has(key)) throw new Error(`Two tables decide the red dot ${key}`);
    seen.add(key);
    const dots = typeof row === 'function' ? { tells: { [key]: row } } : row;
    PointChecker.register(key as DotName, new DotChecker(dots));
  }
}
