// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Kinds of fights. */
export const fightTypeKey = {
  pk: 1, // 野外pk: field PK
  arena: 2, // 巅峰赛: peak match (arena)
  copy: 3, // 副本: copy
  rankPk: 4, // 排行榜pk: rank-list PK
  challengeCupPk: 5, // 擂台pk: arena-contest PK
  coffers: 6, // 国库: treasury
  worldBoss: 7, // 世界boss: world boss
  coffersBoss: 8, // 国库Boss: treasury boss
  guildCopy: 9, // 公会副本: guild copy
  guildWar: 10, // 公会跨服战: cross-server guild war
  mining: 11, // 矿洞: mine
  qiecuo: 12, // 切磋: sparring
  tianMing: 13, // 天命boss: destiny boss
  zhongLi: 14, // 中立boss: neutral boss
  guildBattle: 15, // 工会战: guild battle
  huanjingBoss: 16, // 异界BOSS: other-world boss
  csTianMingBoss: 17, // 天命boss(跨服): cross-server destiny boss
  csWorldBoss: 18, // 世界boss(跨服): cross-server world boss
  cooperate: 19, // 合作副本: cooperative copy
  devilBoss: 20, // 魔王Boss(跨服): cross-server demon-king boss
  csGuildBoss: 21, // 公会BOSS(跨服): cross-server guild boss
  bigSecret: 23, // 大秘境(限时合作副本): great secret realm (time-limited cooperative copy)
  qmBoss: 24, // 全民boss: all-players boss
} as const;
export type FightType = MemberOf<typeof fightTypeKey>;

/** Colours of a player's name by his PK value. */
export const pkNameColorKey = {
  white: 1, // white name
  yellow: 2, // yellow name
  red: 3, // red name
} as const;
export type PkNameColor = MemberOf<typeof pkNameColorKey>;

/** Fields of the data of a fight. */
export const fightDataKey = {
  winStatus: 0, // whether the fight was won
  reHp: 1, // hit points left
  maxHp: 2, // total hit points
} as const;
export type FightData = MemberOf<typeof fightDataKey>;

/** Results of a fight. */
export const winStatusKey = {
  win: 1, // win
  lose: 2, // lose
  bigWin: 3, // big win
} as const;
export type WinStatus = MemberOf<typeof winStatusKey>;

/** Counters of the arena record. */
export const arenaDataKey = {
  reNum: 0, // challenges left
  lastReNumTime: 1, // last time a challenge was regained
  nextFightTime: 2, // next time a challenge is allowed (cooldown)
  lastResetTime: 3, // last reset of the opponent list
  buyNum: 4, // challenges bought today
  lastBuyTime: 5, // last purchase time
} as const;
export type ArenaData = MemberOf<typeof arenaDataKey>;

/** Kinds of copies. */
export const copyTypeKey = {
  normal: 0, // 普通副本: ordinary stage copy of the field
  hell: 1, // 金币试炼: gold trial
  equip: 2, // 装备副本: equipment copy
  state: 3, // 符文副本: rune copy (exp trial)
  arena: 4, // 竞技场: arena
  pk: 5, // 遭遇战: encounter battle
  vip: 6, // VIP副本: VIP copy
  coffer: 7, // 国库BOSS战: state treasury boss battle
  paTa: 8, // 探险: adventure (tower)
  guild: 9, // 公会副本: guild copy
  worldBoss: 10, // 世界BOSS: world boss
  guildBoss: 11, // 公会BOSS: guild boss
  vip7: 12, // v7副本: VIP 7 copy
  vip10: 13, // v10副本: VIP 10 copy
  vip14: 14, // v14副本: VIP 14 copy
  vip17: 15, // v17副本: VIP 17 copy
  vip19: 16, // v19副本: VIP 19 copy
  vip21: 17, // 人物副本: character copy
  abyss: 18, // 深渊副本: abyss copy
  tianMing: 19, // 天命boss: destiny boss
  zhongLi: 20, // 中立boss: neutral boss
  teamBoss: 21, // 全民boss: all-players boss
  guildBattle: 22, // 行会战: guild war
  nvshen: 23, // 女神活动: goddess event
  yijie: 24, // 异界boss: other-world boss
  maze: 25, // 迷宫: maze
  fishing: 26, // 钓鱼: fishing
  cooperate: 27, // 合作副本: cooperative copy
  bigSecret: 28, // 大秘境(限时合作副本): great secret realm, a time-limited cooperative copy
  csGuildBoss: 29, // 魔王领域公会BOSS: guild boss of the demon king domain
} as const;
export type CopyType = MemberOf<typeof copyTypeKey>;
