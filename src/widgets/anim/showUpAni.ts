import type { StageNode } from '../../platform/node/StageNode';
import { playEffect } from './playEffect';

/** Effects by kind of success. */
const EFFECTS = { 1: 43, 2: 35, 3: 36, 4: 37, 5: 34 } as const;

/**
 * Fires the effect of something that succeeded: an upgrade, a forging, a star. A height lifts its picture from the
 * numbers that one wants to read to what was raised.
 */
export const showUpAni = (
  kind: keyof typeof EFFECTS,
  at: readonly [x: number, y: number],
  height = 0,
): void => playEffect(EFFECTS[kind], at, 1, undefined, { height });

/** The same, small and over the icon of a row, so that its words stay readable. */
export const showUpInRow = (
  kind: keyof typeof EFFECTS,
  at: readonly [x: number, y: number],
  row: StageNode,
  icon: number,
): void => playEffect(EFFECTS[kind], at, 0.6, row, { aside: at[0] - icon });
