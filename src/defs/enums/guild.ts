// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Posts in a guild. */
export const guildPostKey = {
  chairman: 1, // 会长
  viceChairman: 2, // 副会长
  rankFile: 3, // 会员
} as const;
export type GuildPost = MemberOf<typeof guildPostKey>;

/** Conditions for joining a guild. */
export const guildJoinConKey = {
  can: 1, // 不需要验证: free to join
  verify: 2, // 需要验证: joining needs approval
  cannot: 3, // 不能加入: closed
} as const;
export type GuildJoinCon = MemberOf<typeof guildJoinConKey>;

/** What can be done to a member; the last two only choose the question before leaving. */
export const guildMemberOpKey = {
  trans: 1, // 转让会长: hand over the chairmanship
  kick: 2, // 踢出公会: expel from the guild
  release: 3, // 解除职务: relieve of a post
  increase: 4, // 提升职务: promote
  quitGuild: 5, // 退出公会: leave the guild
  dissolveGuild: 6, // 解散公会: dissolve the guild
} as const;
export type GuildMemberOp = MemberOf<typeof guildMemberOpKey>;

/** Ranks that a guild gives its members. */
export const ennobleTypeKey = {
  civilian: 1, // 平民
  ennoble1: 2, // 骑士侍从
  ennoble2: 3, // 见习骑士
  ennoble3: 4, // 骑士
  ennoble4: 5, // 骑士长
  ennoble5: 6, // 圣骑士
  ennoble6: 7, // 领主
  ennoble7: 8, // 男爵
  ennoble8: 9, // 子爵
  ennoble9: 10, // 伯爵
  ennoble10: 11, // 侯爵
  ennoble11: 12, // 公爵
  ennoble12: 13, // 王爵
} as const;
export type EnnobleType = MemberOf<typeof ennobleTypeKey>;

/** Awards of the guild copy. */
export const guildCopyKey = {
  boss: 1, // boss award
  chapter: 2, // chapter award
} as const;
export type GuildCopy = MemberOf<typeof guildCopyKey>;
