/*
 * Picks the scene addresses for a battle from its type and subtype. Two tables hold them: a row
 * for the exact kind wins, and otherwise the row of the bare type serves. The revive screen is the
 * same for every battle.
 */
import { BattleType, BossBattleType, FakeBattleType, PveBattleType } from '../defs/enums/battle';
import { screens } from '../defs/screens/screens';

/** The screens of a battle: during the fight, after it, and when everybody has fallen. */
interface BattleScreens {
  battle_url: string;
  result_url?: string;
  revive_url: string;
}

type Urls = readonly [battle: string, result?: string];

const during = (name: string): string => `zel/battle/${name}.scene`;
const USUAL = during('NormalBattle');

/**
 * The mapped type makes the compiler demand a row for each battle type, so the fallback in
 * screensOf finds one for any valid type.
 */
const BY_TYPE: { readonly [T in BattleType]: Urls } = {
  [BattleType.normal]: [''],
  [BattleType.pvp]: [USUAL, screens.PvpWinOrFail.url],
  [BattleType.pve]: [USUAL, screens.CopyWinOrFail.url],
  [BattleType.boss]: [during('BossBattle')],
  [BattleType.city]: [USUAL],
  [BattleType.fake]: [USUAL],
};

const { pve, boss, fake } = BattleType;
const bossOf = BossBattleType;

/** Kinds that differ from their type, by type plus subtype. */
const BY_KIND: Readonly<Record<number, Urls>> = {
  [pve + PveBattleType.guild]: [USUAL, screens.GuildCopyWinOrFail.url],
  [pve + PveBattleType.hell]: [during('GodnessBattle'), screens.CopyGoldWin.url],
  [boss + bossOf.huanjingBoss]: [during('HJBossBattle')],
  [boss + bossOf.quanMing]: [during('QMBossBattle')],
  [boss + bossOf.tianMing]: [during('TMBossBattle')],
  [boss + bossOf.csTianMingBoss]: [during('TMBossBattle')],
  [boss + bossOf.guildBattle]: [during('GuildBattle')],
  [boss + bossOf.devilBoss]: [during('DevilBossBattle')],
  [boss + bossOf.csWorldBoss]: [during('CSWorldBossBattle')],
  [boss + bossOf.csGuildBoss]: [during('CSGuildBossBattle')],
  [boss + bossOf.cooperate]: [during('CooperateBossBattle')],
  [fake + FakeBattleType.demonTeam]: [USUAL, screens.CopyWinOrFail.url],
  [fake + FakeBattleType.zhongLi]: [during('FakeBossBattle'), screens.BossFightResult.url],
  [fake + FakeBattleType.team]: [during('FakeQMBossBattle'), screens.TeamFightResult.url],
};

export function screensOf(type: BattleType, subType: number): BattleScreens {
  // The key is a plain sum, so two pairs with equal sums would share a row. A row found by kind
  // replaces the type's row whole: pve plus hell gives GodnessBattle and CopyGoldWin, with nothing
  // merged from pve.
  const [battle_url, result_url] = BY_KIND[type + subType] ?? BY_TYPE[type];
  // Without a result screen the key is left out, not set to undefined.
  return { battle_url, revive_url: screens.FightRevive.url, ...(result_url && { result_url }) };
}
