// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Groupings of servers. */
export const serverArrTypeKey = {
  littleHorn: 1, // the grouping of servers for cross-server chat
} as const;
export type ServerArrType = MemberOf<typeof serverArrTypeKey>;

/** Kinds of server processes. */
export const serverTypeKey = {
  main: 1, // main service
  game: 2, // game server
  csbattle: 3, // cross-server battle server
  center: 4, // centre server
  rank: 5, // rank server
  log: 6, // log server
  gateway: 7, // gateway server
} as const;
export type ServerType = MemberOf<typeof serverTypeKey>;

/** Events that the server reports to the client. */
export const GameEventTypeKey = {
  addHeroSkin: 1, // a partner was obtained
  rechargeOK: 2, // a payment went through
  addSkill: 3, // skills were gained
} as const;
export type GameEventType = MemberOf<typeof GameEventTypeKey>;
