// Made by tools/makeLayouts.ts from layouts/features: change those, not this file.

import type { Box } from '../platform/controls/Box';
import type { HBox } from '../platform/controls/HBox';
import type { VBox } from '../platform/controls/VBox';
import type { Picture } from '../platform/controls/Picture';
import type { Label } from '../platform/controls/Label';
import type { Button } from '../platform/controls/Button';
import type { CheckBox } from '../platform/controls/CheckBox';
import type { List } from '../platform/controls/List';
import type { ProgressBar } from '../platform/controls/ProgressBar';
import { viewLayout, dialogLayout } from './layoutClass';
import type { Part } from './Parts';

/**
 * Gives the battle screens, one rank dialog and a few smaller reusable pieces a typed class each,
 * so that code using them gets checked access to their controls by name. A class extends whatever
 * viewLayout, or dialogLayout for the dialog, returns for a layout path, and then adds type
 * declarations alone, with no logic or state of its own. Those base calls run while the module
 * loads, before battleLayouts gathers the finished classes into one object. Larger screens refer
 * to the smaller pieces through Part fields, keyed by class name without the UI suffix.
 */
export class GrpBeAttackedUI extends viewLayout('zel/battle/GrpBeAttacked') {
  /**
   * The declare keyword makes this a type with no runtime output. A plain field could be emitted
   * as an initialiser that runs after the base constructor and resets to undefined anything the
   * base had put there. Nothing here assigns the field, so reading it before it has been filled
   * gives undefined.
   */
  declare m_txt_BeAttack: Label;
  declare m_list_BeAttacked: List;
}

/**
 * Shared by the screens that have an m_GrpBtn field: BossBattleUI, HJBossBattleUI and
 * TMBossBattleUI. Renaming a button here affects code for all three.
 */
export class GrpBtnUI extends viewLayout('zel/battle/GrpBtn') {
  declare m_btn_AttackBoss: Button;
  declare m_btn_AttackOwner: Button;
}

export class KillAnimeUI extends viewLayout('zel/battle/KillAnime') {
  declare m_box_Kill: Box;
  declare m_box_BeKilled: Box;
  /**
   * Animation is a Part key with no class in this module, so its type comes entirely from Parts.
   */
  declare m_anime_Kill: Part<'Animation'>;
}

export class BossBattleUI extends viewLayout('zel/battle/BossBattle') {
  declare m_box_Top: Box;
  declare m_box_Attack: Box;
  declare m_img_AttackHead: Picture;
  declare m_txt_CurEnemy: Label;
  declare m_txt_GuildName: Label;
  declare m_box_Owner: Box;
  declare m_bar_OwnerHp: ProgressBar;
  declare m_img_FightOwner: Picture;
  declare m_txt_OwnerType: Label;
  declare m_txt_Owner: Label;
  declare m_txt_NumHp: Label;
  declare m_img_Owner: Picture;
  declare m_btn_Quit: Button;
  /**
   * The field name and the part name differ: code reaches this piece as m_KillShow, while the type
   * is looked up under KillAnime.
   */
  declare m_KillShow: Part<'KillAnime'>;
  declare m_GrpBtn: Part<'GrpBtn'>;
  declare m_GrpBeAttacked: Part<'GrpBeAttacked'>;
}

/**
 * Has no owner, attack or Part fields, so code written against m_bar_OwnerHp or m_KillShow can't
 * be shared with this screen.
 */
export class CooperateBossBattleUI extends viewLayout('zel/battle/CooperateBossBattle') {
  declare m_box_Top: Box;
  declare m_box_LeftTime: Box;
  declare m_txt_TimeLeft: Label;
  declare m_box_Team: Box;
  declare m_list_Cooperate: List;
  declare m_list_MEnemy: List;
  declare m_btn_Quit: Button;
}

export class CSGuildBossBattleUI extends viewLayout('zel/battle/CSGuildBossBattle') {
  declare m_box_Top: Box;
  declare m_box_Owner: Box;
  declare m_txt_OwnerType: Label;
  declare m_txt_Owner: Label;
  declare m_img_Owner: Picture;
  declare m_bar_OwnerHp: ProgressBar;
  declare m_txt_NumHp: Label;
  declare m_box_Attack: Box;
  declare m_txt_CurEnemy: Label;
  declare m_txt_GuildName: Label;
  declare m_img_AttackHead: Picture;
  declare m_box_Enemy: Box;
  declare m_list_Enemy: List;
  declare m_box_Rank: Box;
  declare m_txt_TitleType: Label;
  declare m_txt_Detail: Label;
  declare m_txt_RankMy: Label;
  /**
   * A VBox, unlike the plain Box used for m_box_Rank; the m_box_ prefix covers Box, HBox and VBox
   * alike, so check the declared type.
   */
  declare m_box_RankTop: VBox;
  declare m_GrpBeAttacked: Part<'GrpBeAttacked'>;
  declare m_txt_Refresh: Label;
  declare m_KillShow: Part<'KillAnime'>;
  declare m_list_MEnemy: List;
  declare m_btn_Quit: Button;
}

export class CSWorldBossBattleUI extends viewLayout('zel/battle/CSWorldBossBattle') {
  declare m_box_DamageUp: HBox;
  declare m_txt_DamageUp: Label;
  declare m_box_rank0: Box;
  declare m_box_rank1: Box;
  declare m_box_rank2: Box;
  declare m_txt_MyDamage: Label;
  declare m_box_Hide: Box;
  declare m_txt_Hide: Label;
  declare m_ckb_Hide: CheckBox;
  /**
   * Typed as Picture despite the m_btn_ prefix, so it can't be assumed to offer what Button does.
   * QMBossBattleUI and FakeQMBossBattleUI type it the same way.
   */
  declare m_btn_Inspire: Picture;
  declare m_txt_Inspire: Label;
  declare m_img_Mvp: Picture;
  declare m_img_Damage: Picture;
  declare m_btn_Quit: Button;
}

/**
 * Declares every field of CSGuildBossBattleUI with the same types, plus m_img_FightOwner and
 * m_img_ClearDamage. Code limited to the common fields can serve both screens.
 */
export class DevilBossBattleUI extends viewLayout('zel/battle/DevilBossBattle') {
  declare m_box_Top: Box;
  declare m_box_Owner: Box;
  declare m_txt_OwnerType: Label;
  declare m_txt_Owner: Label;
  declare m_img_Owner: Picture;
  declare m_bar_OwnerHp: ProgressBar;
  declare m_txt_NumHp: Label;
  declare m_img_FightOwner: Picture;
  declare m_img_ClearDamage: Picture;
  declare m_box_Attack: Box;
  declare m_txt_CurEnemy: Label;
  declare m_txt_GuildName: Label;
  declare m_img_AttackHead: Picture;
  declare m_box_Enemy: Box;
  declare m_list_Enemy: List;
  declare m_box_Rank: Box;
  declare m_txt_TitleType: Label;
  declare m_txt_Detail: Label;
  declare m_txt_RankMy: Label;
  declare m_box_RankTop: VBox;
  declare m_txt_Refresh: Label;
  declare m_GrpBeAttacked: Part<'GrpBeAttacked'>;
  declare m_KillShow: Part<'KillAnime'>;
  declare m_list_MEnemy: List;
  declare m_btn_Quit: Button;
}

/**
 * Uses its own G-prefixed names for the enemy display, such as m_bar_GEnemy where the boss screens
 * have m_bar_OwnerHp, so helpers written for the owner fields don't fit here.
 */
export class GuildBattleUI extends viewLayout('zel/battle/GuildBattle') {
  declare m_box_GuildBattle: Box;
  declare m_box_Top: Box;
  declare m_box_GRank: Box;
  declare m_txt_GInfo: Label;
  declare m_txt_GMyGuild: Label;
  /**
   * Numbered from zero: rank index 0 maps to m_box_GRank0 and index 2 to m_box_GRank2, while index
   * 3 has no field.
   */
  declare m_box_GRank0: Box;
  declare m_box_GRank1: Box;
  declare m_box_GRank2: Box;
  declare m_list_GEnemy: List;
  declare m_box_GCurAttack: Box;
  declare m_img_GEnemy: Picture;
  declare m_bar_GEnemy: ProgressBar;
  declare m_txt_GEnemyPer: Label;
  declare m_txt_GEnemy: Label;
  declare m_GrpBeAttacked: Part<'GrpBeAttacked'>;
  declare m_KillShow: Part<'KillAnime'>;
  declare m_img_Bg: Picture;
  declare m_txt_GTime: Label;
  declare m_box_Chest: Box;
  declare m_img_chest: Picture;
  declare m_img_chestOpen: Picture;
  declare m_anime_Box: Part<'Animation'>;
  declare m_txt_score: Label;
  declare m_img_ChestRed: Picture;
  /**
   * Same type as m_anime_Box and m_anime_Guild but with the prefix m_ani_, so a search by prefix
   * finds only some of the animations.
   */
  declare m_ani_Open: Part<'Animation'>;
  declare m_list_Pillar: List;
  declare m_box_GRankShow: Box;
  declare m_btn_GuildRank: Button;
  declare m_btn_PersonRank: Button;
  declare m_txt_Nickname: Label;
  declare m_list_GRank: List;
  declare m_list_PRank: List;
  declare m_anime_Guild: Part<'Animation'>;
  declare m_btn_Quit: Button;
}

export class HJBossBattleUI extends viewLayout('zel/battle/HJBossBattle') {
  declare m_box_Top: Box;
  declare m_box_Attack: Box;
  declare m_txt_CurEnemy: Label;
  declare m_txt_GuildName: Label;
  declare m_img_AttackHead: Picture;
  declare m_box_Owner: Box;
  declare m_txt_OwnerType: Label;
  declare m_txt_Owner: Label;
  declare m_img_Owner: Picture;
  declare m_bar_OwnerHp: ProgressBar;
  declare m_txt_NumHp: Label;
  declare m_img_GiveUp: Picture;
  declare m_img_FightOwner: Picture;
  declare m_box_Enemy: Box;
  declare m_list_Enemy: List;
  declare m_txt_Reborn: Label;
  /**
   * The m_grp_ prefix also stands for a plain Box, not for a Part such as m_GrpBtn.
   */
  declare m_grp_Score: Box;
  declare m_txt_ScoreTitle: Label;
  declare m_txt_ScoreValue: Label;
  declare m_txt_ScoreCheck: Label;
  declare m_GrpBeAttacked: Part<'GrpBeAttacked'>;
  declare m_KillShow: Part<'KillAnime'>;
  declare m_list_MEnemy: List;
  declare m_btn_Quit: Button;
  declare m_GrpBtn: Part<'GrpBtn'>;
}

/**
 * Matches CSWorldBossBattleUI except that it has m_box_other and lacks m_img_Mvp and m_img_Damage.
 */
export class QMBossBattleUI extends viewLayout('zel/battle/QMBossBattle') {
  declare m_box_DamageUp: HBox;
  declare m_txt_DamageUp: Label;
  declare m_box_rank0: Box;
  declare m_box_rank1: Box;
  declare m_box_rank2: Box;
  declare m_txt_MyDamage: Label;
  declare m_box_Hide: Box;
  declare m_txt_Hide: Label;
  declare m_ckb_Hide: CheckBox;
  declare m_box_other: Box;
  declare m_txt_Inspire: Label;
  declare m_btn_Inspire: Picture;
  declare m_btn_Quit: Button;
}

/**
 * Contains all the fields of BossBattleUI and adds m_box_Enemy and m_list_TianMing; there is no
 * m_list_Enemy here.
 */
export class TMBossBattleUI extends viewLayout('zel/battle/TMBossBattle') {
  declare m_box_Top: Box;
  declare m_box_Attack: Box;
  declare m_img_AttackHead: Picture;
  declare m_txt_CurEnemy: Label;
  declare m_txt_GuildName: Label;
  declare m_box_Owner: Box;
  declare m_txt_OwnerType: Label;
  declare m_txt_Owner: Label;
  declare m_img_Owner: Picture;
  declare m_bar_OwnerHp: ProgressBar;
  declare m_txt_NumHp: Label;
  declare m_img_FightOwner: Picture;
  declare m_box_Enemy: Box;
  declare m_list_TianMing: List;
  declare m_KillShow: Part<'KillAnime'>;
  declare m_GrpBeAttacked: Part<'GrpBeAttacked'>;
  declare m_btn_Quit: Button;
  declare m_GrpBtn: Part<'GrpBtn'>;
}

/**
 * The one class built with dialogLayout, and it has no m_btn_Quit. It shares m_btn_GuildRank,
 * m_btn_PersonRank and m_list_GRank with GuildBattleUI, but not m_list_PRank.
 */
export class BattleScoreRankUI extends dialogLayout('zel/battle/BattleScoreRank') {
  declare m_box_GRankShow: Box;
  declare m_btn_GuildRank: Button;
  declare m_btn_PersonRank: Button;
  declare m_grp_Titl1: Box;
  declare m_txt_Title1: Label;
  declare m_txt_Title2: Label;
  declare m_txt_Title3: Label;
  declare m_list_GRank: List;
  declare m_grp_Titl2: Box;
}

/**
 * Declares the controls of GrpBeAttackedUI and GrpBtnUI directly instead of through Part fields.
 * The attack button is this.m_btn_AttackBoss here, so code that goes through m_GrpBtn, as on
 * BossBattleUI, finds nothing. There is no m_KillShow either.
 */
export class FakeBossBattleUI extends viewLayout('zel/battle/FakeBossBattle') {
  declare m_box_Top: Box;
  declare m_box_Attack: Box;
  declare m_img_AttackHead: Picture;
  declare m_txt_CurEnemy: Label;
  declare m_txt_GuildName: Label;
  declare m_box_Owner: Box;
  declare m_txt_OwnerType: Label;
  declare m_txt_Owner: Label;
  declare m_img_Owner: Picture;
  declare m_bar_OwnerHp: ProgressBar;
  declare m_txt_NumHp: Label;
  declare m_img_FightOwner: Picture;
  declare m_box_BeAttacked: Box;
  declare m_txt_BeAttack: Label;
  declare m_list_BeAttacked: List;
  declare m_box_Btn: Box;
  declare m_btn_AttackBoss: Button;
  declare m_btn_AttackOwner: Button;
  declare m_btn_Quit: Button;
}

/**
 * A subset of QMBossBattleUI with the same types, without the m_box_DamageUp and m_box_Hide
 * groups; shared code must not touch those.
 */
export class FakeQMBossBattleUI extends viewLayout('zel/battle/FakeQMBossBattle') {
  declare m_box_rank0: Box;
  declare m_box_rank1: Box;
  declare m_box_rank2: Box;
  declare m_txt_MyDamage: Label;
  declare m_box_other: Box;
  declare m_txt_Inspire: Label;
  declare m_btn_Inspire: Picture;
  declare m_btn_Quit: Button;
}

export class GodnessBattleUI extends viewLayout('zel/battle/GodnessBattle') {
  declare m_grp_Wave: Box;
  declare m_txt_Last: Label;
  declare m_box_Next: HBox;
  declare m_txt_TimeNext: Label;
  declare m_txt_WaveNum: Label;
  declare m_txt_Tips: Label;
  declare m_btn_Quit: Button;
}

/**
 * Both fields also exist in GodnessBattleUI with the same types, so code that uses just these two
 * works with either screen.
 */
export class NormalBattleUI extends viewLayout('zel/battle/NormalBattle') {
  declare m_txt_Tips: Label;
  declare m_btn_Quit: Button;
}

/** In the order of registration. */
export const battleLayouts = {
  GrpBeAttackedUI,
  GrpBtnUI,
  KillAnimeUI,
  BossBattleUI,
  CooperateBossBattleUI,
  CSGuildBossBattleUI,
  CSWorldBossBattleUI,
  DevilBossBattleUI,
  GuildBattleUI,
  HJBossBattleUI,
  QMBossBattleUI,
  TMBossBattleUI,
  BattleScoreRankUI,
  FakeBossBattleUI,
  FakeQMBossBattleUI,
  GodnessBattleUI,
  NormalBattleUI,
};
