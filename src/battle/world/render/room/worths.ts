/** What it costs to stand in the way of something: at its edge, and in its middle. 1 is bad, 4 hardly ever happens. */
export interface Worth {
  readonly edge: number;
  readonly middle: number;
}

/** All that can be in somebody's way. */
export const WORTHS = {
  /** One of the player's heroes, and the ground on which they stand around a boss. */
  hero: { edge: 0, middle: 4 },
  team: { edge: 1.5, middle: 3 },
  anybody: { edge: 0, middle: 3 },
  /** To be drawn above somebody who is higher on the map. */
  wrongRow: { edge: 1, middle: 1.5 },
  /** The upper part of a boss, and above him, where one looks out from behind him. */
  face: { edge: 1.5, middle: 5 },
  wings: { edge: 0, middle: 2 },
  behindBoss: { edge: 0.6, middle: 0.6 },
  /** What shows over the fight: panels, buttons and the header. */
  panel: { edge: 0.4, middle: 2 },
  /** On the map, such as what tells to whom a pillar belongs. */
  sign: { edge: 1, middle: 3 },
} satisfies Record<string, Worth>;
