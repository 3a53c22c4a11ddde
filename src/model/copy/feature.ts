/*
 * Narrows the general feature type to the copy entity, its own commands and its own property
 * names.
 */
import type { cmdID, prop_CopyEntity } from '../../defs/models/copyEntity';
import type { CopyEntity } from './CopyEntity';
import type { Feature } from '../FeatureModel';

export type CopyCommand = (typeof cmdID)[keyof typeof cmdID];
export type CopyValue = keyof typeof prop_CopyEntity;

export type CopyFeature = Feature<CopyEntity, CopyCommand, CopyValue>;
