// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Kinds of battles; a kind plus its subtype is the key of the controller. */
export const BattleType = {
  normal: 0, // the endless field battle (subtype 0)
  pvp: 1000, // player against player
  pve: 2000, // copies
  boss: 3000, // boss battles
  city: 4000, // the main city (subtype 0)
  fake: 5000, // scripted battles
} as const;
export type BattleType = MemberOf<typeof BattleType>;

/** Copies that are fought, numbered like copyTypeKey. */
export const PveBattleType = {
  normal: 0,
  hell: 1,
  equip: 2,
  state: 3,
  vip: 6,
  paTa: 8,
  guild: 9,
  vip7: 12,
  vip10: 13,
  vip14: 14,
  vip17: 15,
  vip19: 16,
  vip21: 17,
  abyss: 18,
} as const;
export type PveBattleType = MemberOf<typeof PveBattleType>;

/** Boss battles, numbered like fightTypeKey. */
export const BossBattleType = {
  tianMing: 13,
  zhongLi: 14,
  guildBattle: 15,
  huanjingBoss: 16,
  csTianMingBoss: 17,
  csWorldBoss: 18,
  cooperate: 19,
  devilBoss: 20,
  csGuildBoss: 21,
  bigSecret: 23,
  quanMing: 24,
  city: 1000,
} as const;
export type BossBattleType = MemberOf<typeof BossBattleType>;

/** Fights between players, numbered like fightTypeKey. */
export const PvpBattleType = {
  outSide: 100, // default subtype
  arena: 2,
  rank: 4, // rank-list PK
  pk: 1, // field PK
  qiecuo: 12, // friendly sparring
} as const;
export type PvpBattleType = MemberOf<typeof PvpBattleType>;

/** Scripted battles. */
export const FakeBattleType = {
  monster: 0, // scripted monster fight
  godness: 1, // goddess fight
  demonTeam: 2, // demon team fight
  zhongLi: 3, // guided neutral boss fight
  team: 4, // guided all-players boss fight
} as const;
export type FakeBattleType = MemberOf<typeof FakeBattleType>;

/** States of a battle. */
export const BattleState = {
  init: 0,
  fighting: 1,
  end: 2,
  abort: 3,
} as const;
export type BattleState = MemberOf<typeof BattleState>;

/** Events of the battle manager, each with what it carries. */
export const BattleEvent = {
  evt_exitMap: '1',
  evt_enterMap: '2',
  evt_battle_over: '3', // end answer or none
  evt_battle_result: '4', // the boss result
  evt_battle_start: '5',
  evt_battle_wave: '6', // {curWave, totalWave, duration ms}
  evt_update_owner: '7', // owner id
  evt_update_targets: '8', // target list
  evt_update_btnState: '9', // none or {targetInfo}
  evt_boss_playerLeave: '10', // ids of the players that left
  evt_boss_userList_change: '11', // none or a chest list
  evt_boss_mapData_change: '12', // map data
  evt_boss_monster_change: '13',
  evt_boss_damage_rank: '14', // rank data or total damage
  evt_boss_refresh_time: '15', // refresh data
  evt_boss_damage_self_info: '16', // own damage data
  evt_team_info_change: '17', // team data
  evt_guild_pillar_change: '18',
  evt_guild_egg_start: '19',
  evt_world_rank_info: '20', // {ulist, glist}
  evt_server_sync_hp: '21', // none or data
  evt_server_event: '22', // server event
  evt_update_targets_for_guide: '23', // {ent, target}
  evt_fake_battle_clear_enemy: '24',
  evt_boss_damage_rank_score: '25', // {syncRanks} or {syncGuildRanks}
} as const;
export type BattleEvent = MemberOf<typeof BattleEvent>;
