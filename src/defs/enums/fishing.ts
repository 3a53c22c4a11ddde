// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Waters of the fishing contest. */
export const fishRegionTypeKey = {
  zhaoZe: 1, // southern ghost marsh
  rongYan: 2, // volcanic lava area
  haiYu: 3, // relic island sea
} as const;
export type FishRegionType = MemberOf<typeof fishRegionTypeKey>;

/** Colours of the fish. */
export const fishColorTypeKey = {
  red: 1, // red
  yellow: 2, // yellow
  blue: 3, // blue
  green: 4, // green
} as const;
export type FishColorType = MemberOf<typeof fishColorTypeKey>;

/** Baits. */
export const fishBaitTypeKey = {
  normal: 1, // normal bait
  gold: 2, // golden bait
} as const;
export type FishBaitType = MemberOf<typeof fishBaitTypeKey>;
