/*
 * Decides who may hold which guild title. faultOfTitle names the obstacle or answers undefined
 * when there is none, and grantTitles uses it to promote players, leaving neighbours out.
 */
import { rowOf } from '../../../content/data';
import type { id_c_msgCode } from '../../../src/defs/tables/rowIds';
import { isNeighbour } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { Action } from '../../services/Action';
import { type Guild, playersOf } from './guilds';
import { tellStanding, titleHolders } from './news';
import { memberLevelOf, standingOf } from './standing';

const placesOf = ({ level }: Guild) => rowOf('c_guildLvl', level)!.ennobleCount!;

/** Why a member cannot be given a title. */
export function faultOfTitle(
  guild: Guild,
  member: Player,
  title: number,
): keyof typeof id_c_msgCode | undefined {
  // Pairs of title and number of places; a title missing from the guild's level has none.
  const places = placesOf(guild).find(([id]) => id === title)?.[1];
  if (places === undefined) return 'noGuildLv';
  if (memberLevelOf(member) < rowOf('c_guildEnnoble', title)!.ennobleLvlCfg!) return 'ctrbUnenough';
  return (titleHolders(guild)[title] ?? 0) >= places ? 'positionsMax' : undefined;
}

/** Raises each player to the best title that is free for him; who has contributed most comes first. */
export function grantTitles(action: Action, guild: Guild): void {
  const players = playersOf(action, guild)
    .filter((player) => !isNeighbour(player))
    .map((player) => action.callOf(player))
    .sort((a, b) => standingOf(b.player).contribution - standingOf(a.player).contribution);
  for (const call of players) {
    const member = guild.members[call.player.id];
    // The last grantable entry wins, so the table must list better titles later. Asked afresh for
    // each player, since earlier grants use up places.
    const [best = 0] = placesOf(guild).findLast(([id]) => !faultOfTitle(guild, call.player, id)) ?? [];
    // Never demotes: a player's own full title fails the check, and a lower one may come out as
    // best.
    if (best <= member.title) continue;
    member.title = best;
    tellStanding(call);
  }
}
