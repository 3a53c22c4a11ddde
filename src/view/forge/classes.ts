import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { ForgeSpiritUI } from '../../ui/zel';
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
  // Its tab is locked, so the page is never seen: the layout alone keeps its place.
  ForgeSpirit: ForgeSpiritUI,
  ForgeStar,
  ForgeStrength,
};
