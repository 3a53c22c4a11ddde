import { Scale_Num } from '../../src/defs/consts/scale';
import type { Random } from '../../src/platform/clock/random';

/** Whether something happens that has a chance in 1/10000. */
export const chance = (random: Random, rate = 0): boolean => random.next() * Scale_Num < rate;
