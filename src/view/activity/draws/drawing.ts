/*
 * Works out what a draw costs and how many remain, and turns a claim's reply into prizes and
 * notices. Nothing is kept here: a page passes in its `Draws` data and the number already made,
 * then hands the result of `drawsLeft` to the cap check and the badge. Infinity stands for "no
 * cap" throughout.
 */
import { Game } from '../../../core/app/Game';
import * as Lang from '../../../defs/lang';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getLang } from '../../../defs/util/lang';
import type { ClaimReply } from '../../../model/activity/claims';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import type { Draws, Good, Goods } from '../../../rules/activity/forms';
import { nameOf, wonGoods } from '../shared/items';

const { lotteryItemsArr, exItem } = dsConsts.ExActivityData;

export type Times = 1 | 10;

export const priceOf = ({ costItemId, price, price10 }: Draws, times: Times): Good => [
  costItemId,
  times === 1 ? price : price10,
];

/**
 * A cap of 0 or none gives Infinity; with `num` 5 and 3 made, 2 are left.
 */
export const drawsLeft = ({ num }: Draws, made = 0): number => (num ? num - made : Infinity);

/** Tells the player when the cap allows fewer draws. */
export function isWithinCap(left: number, times: Times): boolean {
  if (left < times) Game.instance.error(getLang(Lang.noDrawsLeft));
  return left >= times;
}

/** Shows how many draws are left, where there is a cap. */
export function showDrawsLeft(badge: Picture, label: Label, left: number): void {
  // Infinity hides the badge, and the label then keeps its old text.
  badge.visible = Number.isFinite(left);
  if (badge.visible) label.text = left;
}

export const prizesOf = (reply: ClaimReply): Goods => wonGoods(reply[lotteryItemsArr]);

/** Announces what came on top of a spin. */
export function tellExtra(reply: ClaimReply): void {
  // Only the first extra good is announced, even if the reply holds several.
  const extra = wonGoods([reply[exItem] ?? {}]).at(0);
  if (extra) Game.instance.msgBox(`${getLang(Lang.gained)}：${nameOf(extra[0])} x ${extra[1]}`);
}
