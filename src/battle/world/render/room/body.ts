/** How far a hero at his natural size reaches from his middle, in pixels. Whatever needs to know it asks here. */
export const BODY = {
  /** What nothing may cover of him: his trunk and head, and the bar over it. */
  beside: 32,
  up: 82,
  down: 50,
  /** All of his picture with hair and clothes, without the bar. */
  picture: { beside: 38, up: 64, down: 54 },
  /** The oval on which nobody else stands. */
  oval: { beside: 40, up: 46 },
  /** The lower edge of his bar, and half of its width: it is broader than he. */
  bar: { up: 76, beside: 46 },
  /** What shows of him at the edge of a panel. */
  half: 30,
} as const;

/** The same at both sides of a boss, without his wings and with them. */
export const BOSS = { beside: 48, wings: 100 } as const;
