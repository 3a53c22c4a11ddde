import { faults } from '../../platform/clock/guard';
import { type Kind, UNSERVED } from '../../defs/unserved';

/** Call it where something was asked for that nobody serves: that is a fault, unless it is unserved on purpose. */
export function unserved(kind: Kind, name: string | number): void {
  if (UNSERVED[kind]?.includes(String(name))) return;
  faults.report(new Error(`Nobody serves the ${kind} ${name}`));
}
