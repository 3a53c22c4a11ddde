/*
 * Names the bag's commands and values as union types and binds them to `BagEntity` in one type.
 */
import type { cmdID, prop_BagEntity } from '../../defs/models/bagEntity';
import type { BagEntity } from './BagEntity';
import type { Feature } from '../FeatureModel';

export type BagCommand = (typeof cmdID)[keyof typeof cmdID];
export type BagValue = keyof typeof prop_BagEntity;

export type BagFeature = Feature<BagEntity, BagCommand, BagValue>;
