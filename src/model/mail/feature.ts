/*
 * Ties the general `Feature` type to the mailbox, its command ids and the names of its fields.
 */
import type { cmdID, prop_MailEntity } from '../../defs/models/mailEntity';
import type { Feature } from '../FeatureModel';
import type { MailEntity } from './MailEntity';

export type MailCommand = (typeof cmdID)[keyof typeof cmdID];
export type MailValue = keyof typeof prop_MailEntity;

export type MailFeature = Feature<MailEntity, MailCommand, MailValue>;
