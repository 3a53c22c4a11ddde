import { userExDataKey } from '../../defs/enums/player';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts, Pairs } from '../../defs/tables/cells';
import {
  c_recharge_cost,
  c_recharge_items,
  c_recharge_oldPrice,
  cfg_c_recharge,
  cfg_t_item,
  cfg_t_itemLogic,
  t_itemLogic_create,
} from '../../defs/tables/columns';
import type { ByRow, Goods } from '../../rules/activity/forms';
import { player } from '../player';
import { channelPriceOf } from '../recharge/offers';

/** Item ids, alone or at the head of a pair. */
type Named = readonly (number | readonly [item: number, ...rest: unknown[]])[];

const idsOf = (lists: readonly (Named | undefined)[]): number[] =>
  lists.flatMap((list = []) => list.map((one) => (typeof one === 'number' ? one : one[0])));

/** The rows of all items of some lists, by id. */
export const itemRows = (...lists: readonly (Named | undefined)[]): Record<number, Row<'t_item'> | null> =>
  Object.fromEntries(idsOf(lists).map((id) => [id, getItemById(cfg_t_item, id)]));

export const held = (itemId: number): number => player().getItemNum(itemId);

/** What the player holds of all items of some lists, by id. */
export const heldCounts = (...lists: readonly Named[]): Counts =>
  Object.fromEntries(idsOf(lists).map((id) => [id, held(id)]));

export const canAfford = (price: Goods): boolean => price.every(([id, count]) => held(id) >= count);

export const asGoods = (pairs: Pairs | undefined): Goods => (pairs ?? []).map(([id, count]) => [id, count]);

export const chestGoods = (chestId: number): Goods =>
  asGoods(getItemById(cfg_t_itemLogic, chestId)?.[t_itemLogic_create]);

export const followFlags = (activityId: number): Readonly<ByRow> =>
  (player().getExData()[userExDataKey.followActivity] as Record<number, ByRow | undefined> | undefined)?.[
    activityId
  ] ?? [];

/** Every row counts as followed until the player has made a choice. */
export const isFollowed = (flags: Readonly<ByRow>, row: number): boolean =>
  flags.length === 0 || Boolean(flags[row]);

/** How the usual price is scaled to a channel's price. Both multiply first: dividing first can come out one too low. */
export const Scaling = {
  down: (price: number, usual: number, cost: number): number =>
    Math.floor((Math.trunc(price) * usual) / cost),
  up: (price: number, usual: number, cost: number): number => Math.ceil((price * usual) / cost),
};

/** A pack for real money. It has no price in a channel that does not sell it. */
export function payPack(rechargeId: number | undefined, scale = Scaling.down, payId = rechargeId) {
  const row = rechargeId === undefined ? null : getItemById(cfg_c_recharge, rechargeId);
  const items = asGoods(row?.[c_recharge_items]);
  const price = payId === undefined ? undefined : channelPriceOf(payId)?.price;
  const [usual, cost] = [row?.[c_recharge_oldPrice] ?? 0, row?.[c_recharge_cost] || 1];
  const oldPrice = scale(price ?? 0, usual, cost);
  return { items, itemCfg: itemRows(items), price, oldPrice, ratio: usual / cost };
}
