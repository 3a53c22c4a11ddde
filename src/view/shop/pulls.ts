import type { PetShop } from '../../model/shop/slotMachine';

export const TEN = 10;

export const pullOf = (num: number) => ({ type: 0, guide: 0, num });

/** Diamonds for the pulls that cat food does not pay. */
export const diamondsFor = (pulls: number, shop: PetShop | undefined): number =>
  shop ? Math.max(0, pulls - shop.haveMoney.catFood[1]) * shop.everyCost : 0;
