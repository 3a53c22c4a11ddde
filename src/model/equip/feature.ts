/*
 * Derives the names of commands and values from the model's constants, so a new entry there widens
 * these types.
 */
import type { cmdID, prop_EquipEntity } from '../../defs/models/equipEntity';
import type { EquipEntity } from './EquipEntity';
import type { Feature } from '../FeatureModel';

export type EquipCommand = (typeof cmdID)[keyof typeof cmdID];
export type EquipValue = keyof typeof prop_EquipEntity;

export type EquipFeature = Feature<EquipEntity, EquipCommand, EquipValue>;
