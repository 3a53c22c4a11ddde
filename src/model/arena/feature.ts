/*
 * Names the arena's commands and values as union types and binds them to `ArenaEntity` in one
 * feature type.
 */
import type { cmdID, prop_ArenaEntity } from '../../defs/models/arenaEntity';
import type { ArenaEntity } from './ArenaEntity';
import type { Feature } from '../FeatureModel';

export type ArenaCommand = (typeof cmdID)[keyof typeof cmdID];
export type ArenaValue = keyof typeof prop_ArenaEntity;

export type ArenaFeature = Feature<ArenaEntity, ArenaCommand, ArenaValue>;
