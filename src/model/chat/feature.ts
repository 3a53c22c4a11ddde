/*
 * Ties the general feature type to the chat model, its command codes and the names of its values.
 */
import type { cmdID, prop_ChatEntity } from '../../defs/models/chatEntity';
import type { ChatEntity } from './ChatEntity';
import type { Feature } from '../FeatureModel';

export type ChatCommand = (typeof cmdID)[keyof typeof cmdID];
export type ChatValue = keyof typeof prop_ChatEntity;

export type ChatFeature = Feature<ChatEntity, ChatCommand, ChatValue>;
