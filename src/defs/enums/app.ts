// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** How far the client is on its way into the game. */
export const ClientStateType = {
  cst_init: 0, // from program start
  cst_auth: 1, // login accepted
  cst_notInGame: 2, // connection being opened, or closed; bound input is ignored
  cst_inGame: 3, // entering done
} as const;
export type ClientStateType = MemberOf<typeof ClientStateType>;

/** Events of the network client. */
export const NetEvent = {
  error: 0,
  connected: 1,
  disconnected: 2,
  kickout: 3,
  reconnect: 4,
} as const;
export type NetEvent = MemberOf<typeof NetEvent>;

/** Stages of loading. */
export const ProgressType = {
  load: 0, // start assets and language table
  unzip: 1, // configuration tables
  pacth: 2, // tables ready
} as const;
export type ProgressType = MemberOf<typeof ProgressType>;

/** Events of the application, each with what it carries. */
export const GameEvent = {
  evt_topView: '1',
  evt_noDialog: '2',
  evt_loading: '3', // progress kind (ProgressType), fraction
  evt_viewReady: '4',
  evt_showSpiritTip: '5', // equipment part, opening condition
  evt_editeAffix: '6',
  evt_closeChat: '7',
  evt_partnerDetailClose: '8',
  evt_linkTo: '9', // link main id, sub id (optional), parameter (optional)
  evt_guideClickResp: '10', // the input event, when there is one
  evt_loginSucc: '11',
  evt_normalPveBattleStart: '12', // copy id
  evt_normalPveBattleEnd: '13', // copy id, or none
} as const;
export type GameEvent = MemberOf<typeof GameEvent>;

/** Kinds of message boxes; any other number shows a fly text. */
export const msgType = {
  tip: 1, // fly text
  alert: 2, // one button
  confirm: 3, // confirm and cancel, optional check box
  getItem: 4,
  gainWay: 5,
  combat: 6,
  showRewards: 7,
} as const;
export type MsgType = MemberOf<typeof msgType>;

/** Features that open at set times. */
export const TimeActiveType = {
  godness: 1,
  infiniteMaze: 2,
  fishing: 3,
  bigSecret: 4,
  endlessAbyssBoss: 5,
  guildBattle: 6,
  yjBoss: 7,
  worldBoss: 8,
} as const;
export type TimeActiveType = MemberOf<typeof TimeActiveType>;

/** Kinds of timers. */
export const TType = {
  second: 1, // countdowns
  loop: 2, // loop timers
  later: 3, // one-shot calls
} as const;
export type TType = MemberOf<typeof TType>;
