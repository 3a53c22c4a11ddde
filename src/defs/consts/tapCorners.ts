/**
 * Corners instead of a circle show where to tap on buttons that are so many times as wide as high, and on those at the
 * sides of the screen. In all they are so much larger than the button.
 */
export const tapCorners = { from: 1.5, room: 12 } as const;
