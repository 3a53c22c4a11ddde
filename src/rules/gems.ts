import { type ListText, readNumbers } from './text/parameters';

/** The player's level that a gem asks for, from ascending steps such as "10,50"; nothing below the first of them. */
export const levelForGem = (steps: readonly ListText[], gemLvl: number): number | undefined =>
  steps.map((step) => readNumbers(step)).findLast(([from]) => from <= gemLvl)?.[1];
