/** The more is paid in a day, the richer the picture and the more rows show. */
const TIERS = [
  { from: 0, picture: 1, rows: 4, titleX: 27 },
  { from: 5000, picture: 2, rows: 7, titleX: 27 },
  { from: 50_000, picture: 3, rows: 8, titleX: 280 },
  { from: 100_000, picture: 4, rows: 8, titleX: 27 },
] as const;

export const tierOfWorth = (worth: number) => TIERS.findLast(({ from }) => from <= worth) ?? TIERS[0];
