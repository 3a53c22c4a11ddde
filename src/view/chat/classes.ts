import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { ChatMain } from './ChatMain';
import { ChatSetting } from './ChatSetting';
import { Danmu } from './Danmu';

/** Talking to other players. */
export const chatClasses: Readonly<Record<string, NodeClass>> = { ChatMain, ChatSetting, Danmu };
