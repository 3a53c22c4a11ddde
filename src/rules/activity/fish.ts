import type { GameRows } from '../../defs/tables/gameRows';

export const FishKind = { big: 1, small: 2, chest: 3 } as const;

/** Where the player's record keeps his best fish of each kind. */
export const BEST_FISH = {
  [FishKind.big]: { weight: 0, id: 4 },
  [FishKind.small]: { weight: 1, id: 5 },
} as const;

/** The least weight that ranks. Big fish are weighed in kilograms, small ones in tenths of one. */
export const leastWeight = (rules: GameRows[161], kind: number): number =>
  kind === FishKind.big ? (rules[2] ?? 0) : (rules[3] ?? 0) * 10;

export const weightText = (kind: number, weight: number): string =>
  kind === FishKind.big ? `${weight / 1000}T` : `${weight / 10}KG`;

/** Rankings cut tonnes after two decimals. */
export const rankWeightText = (kind: number, weight: number): string =>
  kind === FishKind.big ? `${Math.floor(weight / 10) / 100}T` : weightText(kind, weight);

/** From the middle of the timing bar outwards: how far each zone reaches to the left and to the right. */
export const ZONES = [
  [260, 330],
  [205, 365],
  [170, 410],
  [135, 455],
] as const;

/** 1 in the middle, up to 4 at the ends, and nothing beside the bar. */
export const getColorType = (x: number): number | undefined =>
  ZONES.findIndex(([from, until]) => from <= x && x < until) + 1 || undefined;
