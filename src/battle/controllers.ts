/*
 * A lookup table from the number of a battle to the class that runs it, filled once when the
 * module loads. Several numbers may share a class: the pvp kinds other than arena go to PvpBattle,
 * and the vip copies to plain PveBattle. The boss battles bring their own entries, which are
 * spread in among the others.
 */
import { BattleType, FakeBattleType, PveBattleType, PvpBattleType } from '../defs/enums/battle';
import type { BattleClass } from './BattleMgr';
import { bossControllers } from './boss/controllers';
import { MainCity } from './city/MainCity';
import { AbyssBattle } from './copies/AbyssBattle';
import { HellBattle } from './copies/HellBattle';
import { GuildCopyBattle } from './copies/GuildCopyBattle';
import { NormalPveBattle } from './copies/NormalPveBattle';
import { PveBattle } from './copies/PveBattle';
import { StateBattle } from './copies/StateBattle';
import { TowerBattle } from './copies/TowerBattle';
import { NormalBattle } from './field/NormalBattle';
import { ArenaBattle } from './pvp/ArenaBattle';
import { PvpBattle } from './pvp/PvpBattle';
import { DemonTeamBattle } from './scripted/DemonTeamBattle';
import { MessengerBattle } from './scripted/MessengerBattle';
import { RunawayBattle } from './scripted/RunawayBattle';

/**
 * The pve, pvp and fake values are bases to which a subtype is added, so the sums must not meet. A
 * Map keeps the last value given for a key, and a later entry with the same sum would silently
 * replace an earlier one.
 */
const { normal, city, pve, pvp, fake } = BattleType;
const copy = PveBattleType;

/** The controller class of each kind of battle, by type plus subtype. */
export const controllers: ReadonlyMap<number, BattleClass> = new Map<number, BattleClass>([
  [normal, NormalBattle],
  [city, MainCity],
  ...bossControllers,
  [pve + copy.normal, NormalPveBattle],
  [pve + copy.guild, GuildCopyBattle],
  [pve + copy.paTa, TowerBattle],
  [pve + copy.state, StateBattle],
  [pve + copy.hell, HellBattle],
  [pve + copy.abyss, AbyssBattle],
  [pvp + PvpBattleType.arena, ArenaBattle],
  [pvp + PvpBattleType.outSide, PvpBattle],
  [pvp + PvpBattleType.pk, PvpBattle],
  [pvp + PvpBattleType.rank, PvpBattle],
  [pvp + PvpBattleType.qiecuo, PvpBattle],
  [fake + FakeBattleType.monster, RunawayBattle],
  [fake + FakeBattleType.godness, MessengerBattle],
  [fake + FakeBattleType.demonTeam, DemonTeamBattle],
  ...([copy.vip, copy.vip7, copy.vip10, copy.vip14, copy.vip17, copy.vip19, copy.vip21].map((kind) => [
    pve + kind,
    PveBattle,
  ]) as [number, BattleClass][]),
]);
