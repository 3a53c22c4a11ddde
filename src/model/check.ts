import type { Row } from '../defs/tables/access';
import type { Pairs } from '../defs/tables/cells';
import { id_c_msgCode as code } from '../defs/tables/rowIds';
import { getItemCfg, type NeedItem } from '../defs/util/items';
import type { Model } from '../core/model/Model';
import type { Need } from '../rules/item/costs';
import type { CheckResult } from './equip/spirits';
import { player } from './player';

export type { CheckResult };

/** Why something cannot be done: the code of the message, and its values. */
export type Obstacle = readonly [code: number, ...data: number[]];

export function resultOf(obstacle: Obstacle | undefined): CheckResult {
  const [reason = 0, ...codeData] = obstacle ?? [];
  return { success: !obstacle, code: reason, codeData };
}

/** An obstacle that opens the item's gain ways, when the player holds too few of it. */
export function shortOf(item: number, count = 0): Obstacle | undefined {
  const missing = count - player().getItemNum(item);
  return missing > 0 ? [code.gainWay, item, missing] : undefined;
}

/** The same for the first of several items that is short. */
export const shortOfAny = (costs: Pairs = []): Obstacle | undefined =>
  costs.map(([item, count]) => shortOf(item, count)).find(Boolean);

/** Whether a command may be sent; otherwise the model tells the player why not. */
export function allows(model: Model, { success, code: reason = 0, codeData }: CheckResult): boolean {
  if (!success) model.error(reason, codeData);
  return success;
}

/** One line of a cost. `num` is needed for balances that are no items of the bag. */
export const needOf = (item: number, needNum = 0, num = player().getItemNum(item)): NeedItem => ({
  itemCfg: getItemCfg(item) as Row<'t_item'>,
  needNum,
  num,
});

/** The lines of a cost. */
export const costLines = (pairs: Pairs = []): Need[] =>
  pairs.map(([id, count]) => ({ id, ...needOf(id, count) }));
