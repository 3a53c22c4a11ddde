import { EGroup } from '../enums/world';

/** Distances in the tables are counted in cells of this many pixels. */
export const CellSize = 60;

/** Body reach in pixels of a hero, or of a role without monster data. */
export const DefaultRange = 30;

/** Effects that take the facing of their role instead of the one that the caller gives. */
export const effectHasAspect: readonly number[] = [];

/** Effects that turn with their role's facing instead of being mirrored. */
export const effectDoRotation: readonly number[] = [303];

/** The groups of the player's own roles. */
export const OWN: readonly EGroup[] = [EGroup.main, EGroup.friend];

/** The skill that hurts whatever the player taps on the battle map. */
export const TAP_SKILL = 9999;
