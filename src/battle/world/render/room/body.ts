/** How far a hero at his natural size reaches from his middle, in pixels. Whatever needs to know it asks here. */
export const BODY = {
  /** With his hair and his clothes. */
  beside: 40,
  /** Up to his head, and down to his feet. */
  half: 46,
  /** Up to the top of his bar. */
  withBar: 82,
} as const;

/** The same at both sides of a boss, without his wings and with them. */
export const BOSS = { beside: 48, wings: 100 } as const;
