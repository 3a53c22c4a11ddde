import type { MaterialName } from '../art/interface/palette';

/** An icon of the set and what it is made of. */
export type IconPicture = readonly [icon: string, material: MaterialName];

export const ITEM_PICTURES: Record<string, IconPicture> = {
  99: ['two-coins', 'gold'],
};
