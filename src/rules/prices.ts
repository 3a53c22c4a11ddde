import { type ListText, readGroups } from './text/parameters';

/**
 * The price of a purchase by its number, from steps such as "1,20;5,40". Each holds up to its own number, the last
 * one for ever.
 */
export function steppedPrice(steps: ListText, purchase: number): number | undefined {
  const prices = readGroups(steps).filter((step) => step.length > 1);
  return (prices.find(([until]) => purchase <= until) ?? prices.at(-1))?.[1];
}
