// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Who wrote a chat line. */
export const chatTypeKey = {
  sys: 1, // system message
  user: 2, // player message
} as const;
export type ChatType = MemberOf<typeof chatTypeKey>;

/** Chat channels. */
export const chatChannelTypeKey = {
  sys: 0, // system channel
  roll: 1, // scrolling marquee
  import: 2, // important system message, retired
  danmu: 3, // bullet-comment messages
  servers: 4, // cross-server channel
  guild: 5, // guild channel
  selfServer: 6, // own-server channel
  lottery: 7, // lottery draw records
  kefu: 8, // customer-service channel
} as const;
export type ChatChannelType = MemberOf<typeof chatChannelTypeKey>;

/** Kinds of customer-service messages. */
export const kefuChatTypeKey = {
  normal: 0, // ordinary
  vip: 1, // VIP
} as const;
export type KefuChatType = MemberOf<typeof kefuChatTypeKey>;
