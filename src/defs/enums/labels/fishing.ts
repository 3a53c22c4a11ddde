// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { fishRegionTypeKey, fishColorTypeKey, fishBaitTypeKey } from '../fishing';
import type { LabelsOf } from '../members';

/**
 * Three small tables give the English texts for the fishing waters, fish colours and baits. All of
 * them count from 1, so 0 finds no text in these tables.
 */
export const fishRegionType: LabelsOf<typeof fishRegionTypeKey> = {
  1: 'southern ghost marsh',
  2: 'volcanic lava area',
  3: 'relic island sea',
};

export const fishColorType: LabelsOf<typeof fishColorTypeKey> = {
  1: 'red',
  2: 'yellow',
  3: 'blue',
  4: 'green',
};

export const fishBaitType: LabelsOf<typeof fishBaitTypeKey> = {
  1: 'normal bait',
  2: 'golden bait',
};
