export { BugChat } from './BugChat';
export { ChatSetting } from './ChatSetting';
export { ChatUserItem } from './ChatUserItem';
export { Danmu } from './Danmu';
