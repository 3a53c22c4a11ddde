// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { chatTypeKey, chatChannelTypeKey, kefuChatTypeKey } from '../chat';
import type { LabelsOf } from '../members';

/**
 * Three tables name the kinds of chat messages, the channels and the customer-service chats by id.
 * System is 1 as a message kind but 0 as a channel, so the two ids cannot be swapped.
 */
export const chatType: LabelsOf<typeof chatTypeKey> = {
  1: 'system message',
  2: 'player message',
};

export const chatChannelType: LabelsOf<typeof chatChannelTypeKey> = {
  0: 'system channel',
  1: 'scrolling marquee',
  2: 'important system message, retired',
  3: 'bullet-comment messages',
  4: 'cross-server channel',
  5: 'guild channel',
  6: 'own-server channel',
  7: 'lottery draw records',
  8: 'customer-service channel',
};

/**
 * The ordinary chat is 0, a falsy id that still has a text.
 */
export const kefuChatType: LabelsOf<typeof kefuChatTypeKey> = {
  0: 'ordinary',
  1: 'VIP',
};
