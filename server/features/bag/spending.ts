import { spItemIdKey as item } from '../../../src/defs/enums/items';
import type { Deeds } from '../../players/Deed';

/** What players spend, in whatever feature. */
export const spending = {
  goldSpent: { spends: item.gold, isTallied: true },
  diamondsSpent: { spends: item.diamond, isTallied: true },
} satisfies Deeds;
