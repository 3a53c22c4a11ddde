import { Scale_Num } from '../defs/consts/scale';
import type { Pairs } from '../defs/tables/cells';

/** A medal's row of levels is its id times this, plus the level. */
export const LEVEL_ROWS = 100;

export interface UsedCapsule {
  props: Pairs;
  /** What each use adds to the properties of all medals, in 1/10000. */
  addition: number;
  times: number;
}

/** Properties raised by a rate in 1/10000. Dividing last keeps 25 × 1.16 from becoming 28. */
export const raisedBy = (properties: Pairs, rate: number): Pairs =>
  properties.map(([id, value]) => [id, Math.floor((value * (Scale_Num + rate)) / Scale_Num)]);

/** Each property once, by ascending id. */
export function sumProperties(...lists: readonly Pairs[]): Pairs {
  const sums = new Map<number, number>();
  for (const [id, value] of lists.flat()) sums.set(id, (sums.get(id) ?? 0) + value);
  return [...sums].sort(([a], [b]) => a - b);
}

/** What medals, capsules and the cup give together. Capsules raise the medals, but neither themselves nor the cup. */
export function medalTotals(medals: readonly Pairs[], capsules: readonly UsedCapsule[], cup: Pairs): Pairs {
  const rise = capsules.reduce((sum, { addition, times }) => sum + addition * times, 0);
  const own = capsules.map(({ props, times }) => props.map(([id, value]) => [id, value * times]));
  return sumProperties(raisedBy(sumProperties(...medals), rise), ...own, cup);
}
