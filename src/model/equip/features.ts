import { bags } from './bags';
import { decomposing } from './decomposing';
import type { EquipFeature } from './feature';
import { selling } from './selling';
import { smelting } from './smelting';
import { spirits } from './spirits';
import { updates } from './updates';

export const features: readonly EquipFeature[] = [bags, decomposing, selling, smelting, spirits, updates];
