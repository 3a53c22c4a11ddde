/*
 * Pairs battle numbers with the classes that run them, each number being the sum of a battle type
 * and a kind within that type.
 */
import { BattleType, BossBattleType as kind, FakeBattleType } from '../../defs/enums/battle';
import type { BattleClass } from '../BattleMgr';
import { BossBattle } from './BossBattle';
import { CooperateBattle } from './CooperateBattle';
import { CSGuildBattle } from './CSGuildBattle';
import { CSWorldBoss } from './CSWorldBoss';
import { DevilBattle } from './DevilBattle';
import { GuildBattle } from './GuildBattle';
import { FakeBattleTeam } from './guided/FakeBattleTeam';
import { FakeBattleZL } from './guided/FakeBattleZL';
import { HJBossBattle } from './HJBossBattle';
import { QMBossBattle } from './QMBossBattle';
import { TMBossBattle } from './TMBossBattle';

const { boss, fake } = BattleType;

/**
 * The sums must differ, or two battles would share a number. Classes may repeat: zhongLi and
 * bigSecret both use BossBattle, and both tianMing kinds use TMBossBattle, which passes its
 * subType on when it follows the boss list. A new kind needs its own row here.
 */
export const bossControllers: readonly (readonly [number, BattleClass])[] = [
  [boss + kind.zhongLi, BossBattle],
  [boss + kind.bigSecret, BossBattle],
  [boss + kind.quanMing, QMBossBattle],
  [boss + kind.tianMing, TMBossBattle],
  [boss + kind.csTianMingBoss, TMBossBattle],
  [boss + kind.huanjingBoss, HJBossBattle],
  [boss + kind.devilBoss, DevilBattle],
  [boss + kind.csGuildBoss, CSGuildBattle],
  [boss + kind.csWorldBoss, CSWorldBoss],
  [boss + kind.guildBattle, GuildBattle],
  [boss + kind.cooperate, CooperateBattle],
  [fake + FakeBattleType.zhongLi, FakeBattleZL],
  [fake + FakeBattleType.team, FakeBattleTeam],
];
