import '../server/features';
import { beginnings, completeKeepsakes } from '../server/players/keepsake';
import saved from '../server/saves/keepsakes.json';
import type { PlainRecord } from '../src/core/base/values';
import type { MadeFiles } from './make';

/**
 * How each keepsake begins, with all fields that it ever had. What stands in the file is read like a player's save, so
 * that a field which has changed its kind is found before it locks anybody out.
 */
export function makeKeepsakes(): MadeFiles {
  const kept: PlainRecord = structuredClone(saved);
  for (const [name, make] of beginnings) {
    kept[name] ??= make();
    if (completeKeepsakes({ [name]: kept[name] })) continue;
    throw new Error(
      `A field of the keepsake "${name}" has changed its kind, which would lock out the players who have saved it: give it a new name.`,
    );
  }
  return { 'server/saves/keepsakes.json': JSON.stringify(kept) };
}
