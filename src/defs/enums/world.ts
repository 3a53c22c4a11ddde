// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Kinds of components. */
export const CpType = {
  Null: 0,
  View: 1,
  Movement: 2,
  State: 3,
  Hero: 4,
  AnimRender: 5,
  NameRender: 6,
  ImgRender: 7,
  CenterCam: 8,
  Follow: 9,
  Team: 10,
  Path: 11,
  PickLoot: 12,
  AI: 13,
  MAI: 14,
  OtherAI: 15,
  TargetFind: 16,
  Fight: 17,
  Role: 18,
  Addon: 19,
} as const;
export type CpType = MemberOf<typeof CpType>;

/** Sides that an entity stands on. */
export const EGroup = {
  main: 1, // the player's own roles
  enemy: 2,
  friend: 3,
  other: 4,
} as const;
export type EGroup = MemberOf<typeof EGroup>;

/** Events of an entity. */
export const EntityEvent = {
  created: 'created',
  actived: 'actived',
  disactived: 'disactived',
  destroyed: 'destroyed',
  addcomp: 'addcomp',
  removecomp: 'removecomp',
  update: 'update',
  move: 'move',
  targetChanged: 'targetChanged',
  picking: 'picking',
} as const;
export type EntityEvent = MemberOf<typeof EntityEvent>;

/** Kinds of entities. */
export const EType = {
  hero: 1, // a hero of the player or of another player, and any role made to fight as one
  monster: 2, // a monster
  boss: 3, // a boss
  pet: 4, // a pet following a hero
  angel: 5, // an angel following a hero
  nameView: 6, // a name bar
  npc: 7, // a non-player character of the main city
  chest: 8, // a chest of a boss battle
} as const;
export type EType = MemberOf<typeof EType>;

/** Kinds of role records. */
export const RoleType = {
  monster: 0, // identified by its id alone
  player: 1, // identified by the player's id and the hero id
  gather: 2, // an object to capture or collect; a map item, not a fighting role
} as const;
export type RoleType = MemberOf<typeof RoleType>;

/** States of a role: one main state in the bits 0 to 15, and any sub-states from bit 16 up. */
export const State = {
  idle: 2,
  run: 4,
  attack: 8,
  magic: 16,
  hitted: 32,
  die: 64,
  done: 128,
  stun: 65536,
  immune: 131072,
  pathing: 262144,
  picking: 524288,
  following: 524288,
} as const;
export type State = MemberOf<typeof State>;

/** Letters of the animations in the paths of their pictures. */
export const Action = {
  idle: 's',
  run: 'r',
  attack: 'a',
  magic: 'm',
  hitted: 'h',
  die: 'd',
} as const;
export type Action = MemberOf<typeof Action>;

/** Facings. Pictures exist for 0 to 4; 5 to 7 show the picture of the facing minus 4, mirrored. */
export const Direction = {
  up: 0,
  up_right: 1,
  right: 2,
  down_right: 3,
  down: 4,
  up_left: 5,
  left: 6,
  down_left: 7,
} as const;
export type Direction = MemberOf<typeof Direction>;

/** Notices of animations. */
export const AnimEvent = {
  start: 'anim_start',
  end: 'anim_end',
  skip: 'anim_skip',
  ready: 'anim_ready',
  scale: 'anim_scale',
} as const;
export type AnimEvent = MemberOf<typeof AnimEvent>;

/** Notices of movement. */
export const MoveEvent = {
  pro: 'move_pro',
  start: 'move_start',
  end: 'move_end',
  skip: 'move_skip',
  update: 'move_update',
} as const;
export type MoveEvent = MemberOf<typeof MoveEvent>;

/** Notices of a role's fate. */
export const RoleEvent = {
  die: 'evt_die',
  revive: 'evt_revive',
  attack: 'evt_attack',
  hitted: 'evt_hitted',
  stun: 'evt_stun',
  anti_stun: 'evt_anti_stun',
} as const;
export type RoleEvent = MemberOf<typeof RoleEvent>;

/** Notices of path walking. */
export const PathEvent = {
  start: 'path_start',
  step: 'path_step',
  end: 'path_end',
  skip: 'path_skip',
} as const;
export type PathEvent = MemberOf<typeof PathEvent>;

/** Notices of fighting. */
export const FightEvent = {
  pro: 'fight_pro',
} as const;
export type FightEvent = MemberOf<typeof FightEvent>;

/** Notices of picking up loot. */
export const PickEvent = {
  move: 'pick_move',
  end: 'pick_end',
} as const;
export type PickEvent = MemberOf<typeof PickEvent>;

/** Notices of following. */
export const FollowEvent = {
  move: 'follow_move',
} as const;
export type FollowEvent = MemberOf<typeof FollowEvent>;

/** How loot is picked up. */
export const pickWay = {
  oneByonce: 0, // one loot item after the other
  moreByonce: 1, // with one item all others within 300 pixels
} as const;
export type PickWay = MemberOf<typeof pickWay>;

/** How a follower keeps near its leader: the operation that places it. */
export const FollowWay = {
  role: 'followAsFriend',
  pet: 'followAsPet',
  angel: 'followAsAngel',
  fake: 'followForFake',
  nameView: 'followAsNameView',
} as const;
export type FollowWay = MemberOf<typeof FollowWay>;

/** How a skill picks its targets. */
export const FindWay = {
  forward: 1, // every candidate in reach that faces the finder
  minHp: 2, // of the candidates in reach and the finder itself, the one missing the most life
  multi: 3, // every candidate in reach
  single: 4, // the first candidate in reach
  boss: 5, // the boss, when it is nearer than the attack distance plus 2 pixels
  targetMulti: 6, // every candidate within the skill's damage range of the first candidate in reach
  sector: 7, // every candidate in reach within 60 degrees of the finder's facing
} as const;
export type FindWay = MemberOf<typeof FindWay>;

/** Events of the battle world. */
export const WorldEvent = {
  evt_role_die: 'role_die',
  evt_role_remove: 'role_remove',
  evt_empty_self: 'empty_self',
  evt_empty_enemy: 'empty_enemy',
  evt_empty_loot: 'empty_loot',
  evt_change_main_role: 'change_main_role',
  evt_change_boss_target: 'change_boss_target',
  evt_sync_battle_hurt: 'sync_battle_hurt',
} as const;
export type WorldEvent = MemberOf<typeof WorldEvent>;
