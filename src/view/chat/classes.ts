export { BugChat } from './BugChat';
export { ChatMain } from './ChatMain';
export { ChatSetting } from './ChatSetting';
export { Danmu } from './Danmu';
