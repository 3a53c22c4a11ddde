/*
 * Builds the answer for a guild ranking: up to `most` rows, a map of those guilds' names, and the
 * caller's own place.
 */
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Call } from '../Feature';
import { settleNeighbours } from './founding';
import { guildRanking, type GuildRankType, nameOf, serverOf } from './guilds';

const field = dsConsts.ExUserRankData;
const row = dsConsts.UserRankEntity;

/** In the form of the players' lists: the id is the guild's, the name its chairman's. */
export function guildRankList(call: Call, rankType: GuildRankType, most: number): object {
  settleNeighbours(call, serverOf(call.player));
  // Read only after settleNeighbours has run, so the ranking reflects what that call leaves
  // behind.
  const ranked = guildRanking(call, serverOf(call.player), rankType);
  const rows = ranked.map(({ guild, chairman, value }) => ({
    [row.userId]: guild.id,
    [row.userName]: nameOf(chairman),
    [row.rankValue]: value,
  }));
  // Searched in the full ranking, not the cut one: at index 120 with `most` 100, the caller still
  // gets his row and rank 121. Without a ranked guild the index is -1 and both fields are left
  // out.
  const own = ranked.findIndex(({ guild }) => call.player.id in guild.members);
  return {
    [field.userRankList]: rows.slice(0, most),
    [field.guildName]: Object.fromEntries(ranked.slice(0, most).map(({ guild }) => [guild.id, guild.name])),
    [field.rankType]: rankType,
    ...(own >= 0 && { [field.userRankData]: rows[own], [field.userRank]: own + 1 }),
  };
}
