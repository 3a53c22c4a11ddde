import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import type { Deeds } from '../../players/Deed';

/** What players spend, in whatever feature. */
export const spending = {
  goldSpent: { spends: item.gold, isTallied: true },
  diamondsSpent: { spends: item.diamond, isTallied: true },
  scoreSpent: { spends: item.dScore, task: task.costDScore, isTallied: true },
} satisfies Deeds;
