import { faults } from '../../platform/clock/guard';
import { isToCome, type Kind } from '../../defs/toCome';
import { UNSERVED } from '../../defs/unserved';

/** Call it where something was asked for that nobody serves: that is a fault, unless one of the two lists has it. */
export function unserved(kind: Kind, name: string | number): void {
  if (isToCome(kind, name) || UNSERVED[kind]?.includes(String(name))) return;
  faults.report(new Error(`Nobody serves the ${kind} ${name}`));
}
