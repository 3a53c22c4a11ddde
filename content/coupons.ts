/** Gift codes with what they bring. Each player may use each of them once. */
export const COUPONS = new Map(
  Object.entries<Readonly<Record<number, number>>>({
    EMBER2026: { 200: 200, 99: 100_000, 1807: 2 },
    SLIME888: { 18: 200, 56: 50 },
    MOONLIGHT: { 1808: 5, 71_002: 2 },
  }),
);
