import { composing } from './composing';
import type { BagFeature } from './feature';
import { gainWays } from './gainWays';
import { itemTip } from './itemTip';
import { tabs } from './tabs';
import { updates } from './updates';
import { using } from './using';

export const features: readonly BagFeature[] = [composing, gainWays, itemTip, tabs, updates, using];
