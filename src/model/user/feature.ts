/*
 * Narrows the general feature type to the player's model, with its own command ids and field
 * names.
 */
import type { cmdID, prop_UserEntity } from '../../defs/models/userEntity';
import type { Feature } from '../FeatureModel';
import type { UserEntity } from './UserEntity';

export type UserCommand = (typeof cmdID)[keyof typeof cmdID];
export type UserValue = keyof typeof prop_UserEntity;

export type UserFeature = Feature<UserEntity, UserCommand, UserValue>;
