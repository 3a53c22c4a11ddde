import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { MailInfo } from './MailInfo';
import { MailItem } from './MailItem';
import { MailSystem } from './MailSystem';

/** The mailbox. */
export const mailClasses: Readonly<Record<string, NodeClass>> = { MailInfo, MailItem, MailSystem };
