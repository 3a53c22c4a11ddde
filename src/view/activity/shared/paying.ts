import { Game } from '../../../core/app/Game';
import { color } from '../../../defs/consts/colors';
import { GameEvent } from '../../../defs/enums/app';
import { spItemIdKey as item } from '../../../defs/enums/items';
import { LinkMainId as to } from '../../../defs/screens/links';
import { held } from '../../../model/activity/goods';
import type { Label } from '../../../platform/controls/Label';
import type { Good } from '../../../rules/activity/forms';
import { raiseGainWay } from '../../../rules/item/raiseGainWay';

/** Whether the player holds a price; if not, he is shown where to get the rest. */
export function canPay([itemId, count]: Good): boolean {
  const missing = count - held(itemId);
  if (missing > 0) raiseGainWay(itemId, missing);
  return missing <= 0;
}

const INK = { enough: color[354], short: color[204] };

/** The amount of a price on a card, red while the player holds less. */
export function showPrice(label: Label, [itemId, count]: Good): void {
  label.text = count;
  label.color = held(itemId) < count ? INK.short : INK.enough;
}

const countIn = (itemId: number, price: Good | undefined): number => (price?.[0] === itemId ? price[1] : 0);

/** For the shell, which asks again before much is spent. */
export const diamondsIn = (price: Good | undefined): number => countIn(item.diamond, price);
export const scoreIn = (price: Good | undefined): number => countIn(item.dScore, price);

export const goToStore = (): void => Game.instance.emit(GameEvent.evt_linkTo, to.StoreDiamond);

/** Follows a link text such as "35,1": main id, sub id, and perhaps a parameter. */
export function followLink(uiLink: string | undefined): void {
  if (!uiLink) return;
  const [mainId, subId = '0', param = null] = uiLink.split(',');
  Game.instance.emit(GameEvent.evt_linkTo, Number(mainId), Number(subId), param);
}
