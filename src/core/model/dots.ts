import type { prop_PointEntity } from '../../defs/models/pointEntity';

export type DotName = keyof typeof prop_PointEntity;

/** The tables that decide the red dots. `points/registerCheckers.ts` fills it with all of them. */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by a later room
export interface DotTables {}

/** A red dot that screens can ask for: it has a row of its own. The others are only told, as parts of a row. */
export type AskedKey = { [T in keyof DotTables]: keyof DotTables[T] }[keyof DotTables];
