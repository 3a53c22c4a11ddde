export { MailInfo } from './MailInfo';
export { MailItem } from './MailItem';
export { MailSystem } from './MailSystem';
