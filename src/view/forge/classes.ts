import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { ForgeGem } from './ForgeGem';
import { ForgeMagic } from './ForgeMagic';
import { ForgeMain } from './ForgeMain';
import { ForgeRefine } from './ForgeRefine';
import { ForgeStar } from './ForgeStar';
import { ForgeStrength } from './ForgeStrength';

/** The forge and its pages. */
export const forgeClasses: Readonly<Record<string, NodeClass>> = {
  ForgeGem,
  ForgeMagic,
  ForgeMain,
  ForgeRefine,
  ForgeStar,
  ForgeStrength,
};
