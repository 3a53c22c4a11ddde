/** Distances in the tables are counted in cells of this many pixels. */
export const CellSize = 60;

/** Body reach in pixels of a hero, or of a role without monster data. */
export const DefaultRange = 30;

/** Effects that take the facing of their role instead of the one that the caller gives. */
export const effectHasAspect: readonly number[] = [];

/** Effects that turn with their role's facing instead of being mirrored. */
export const effectDoRotation: readonly number[] = [303];
