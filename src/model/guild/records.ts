/*
 * Gives the shapes of the guild, member and applicant records, and looks up in the tables what a
 * guild level or a member level means. The records are keyed with the protocol's own constants, so
 * an answer can be used as it arrives, without renaming fields. The numeric lookups give 0 where a
 * table has no row, and the search for a member level relies on one of them.
 */
import { Game } from '../../core/app/Game';
import type { GuildJoinCon, GuildPost } from '../../defs/enums/guild';
import { spItemIdKey } from '../../defs/enums/items';
import type { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_guildLvl_guildMan,
  c_lvl_rankFileNeedAct,
  cfg_c_guildLvl,
  cfg_c_lvl,
  cfg_t_itemLogic,
  t_itemLogic_create,
} from '../../defs/tables/columns';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';

/**
 * These three exist for the type checker alone, as computed keys in the interfaces below. The
 * import is type-only as well, so using one of them in running code would fail with a
 * ReferenceError.
 */
declare const guild: typeof dsConsts.GuildEntity;
declare const member: typeof dsConsts.GuildMember;
declare const user: typeof dsConsts.UserEntity;

/**
 * The search for a member level starts here, so rows above this level would have no effect on it.
 */
export const TOP_MEMBER_LEVEL = 30;

/** A guild as non-members see it. */
export interface GuildCard {
  readonly [guild.id]: number;
  readonly [guild.name]: string;
  readonly [guild.guildPopulation]: number;
  readonly [guild.joinCon]: GuildJoinCon;
  readonly [guild.joinLvl]: number;
  readonly [guild.lvl]: number;
}

export interface MemberRecord {
  readonly [member.userId]: number;
  readonly [member.nickName]: string;
  readonly [member.lvl]: number;
  readonly [member.magicLvl]: number;
  readonly [member.combat]: number;
  readonly [member.iconId]: number;
  readonly [member.position]: GuildPost;
  readonly [member.ennoble]: number;
  readonly [member.guildAct]: number;
  readonly [member.lastUpdateTime]: number;
  readonly [member.offlineHour]: number;
}

/**
 * memLv follows from the contribution to the guild, while the record inside has the member's own
 * lvl; the two are independent.
 */
export interface MemberRow {
  memLv: number;
  memberData: MemberRecord;
}

export interface Applicant {
  readonly [user.id]: number;
  readonly [user.nickName]: string;
  readonly [user.lvl]: number;
  readonly [user.combat]: number;
}

/**
 * Gives null for a level outside the table, such as the one after the last. Callers use this to
 * see that there is no next level.
 */
export const levelRow = (guildLevel: number): Row<'c_guildLvl'> | null =>
  getItemById(cfg_c_guildLvl, guildLevel);
export const getMaxMember = (guildLevel: number): number => levelRow(guildLevel)?.[c_guildLvl_guildMan] ?? 0;

/** The contribution from which one has a member level. */
export const needOfMemberLevel = (level: number): number =>
  getItemById(cfg_c_lvl, level)?.[c_lvl_rankFileNeedAct] ?? 0;

export function getRankFileLvl(contribution: number): number {
  let level = TOP_MEMBER_LEVEL;
  // Walks down until a level asks for no more than the contribution. If level 2 needs 100, level 3
  // needs 300 and higher ones more, 250 gives level 2. A level without a row needs 0 and ends the
  // walk at once, so the table has to reach up to the top level. The result is 0 when even level 1
  // asks for more.
  while (level > 0 && needOfMemberLevel(level) > contribution) level--;
  return level;
}

/** The points that the player can spend. */
export const contributionPoints = (): number => Game.getEntity('userEntity').getItemNum(spItemIdKey.guildAct);

/** What is in a chest or an envelope. */
export const contentsOf = (logicId: number): RewardItem[] =>
  createRewardItems(getItemById(cfg_t_itemLogic, logicId)?.[t_itemLogic_create]);

/** An answer that only says that the server has agreed. */
export interface Done {
  done: true;
}
