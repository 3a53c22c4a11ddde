import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { neighbours } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import type { Action } from '../../services/Action';
import type { Call } from '../Feature';
import { guildOf } from '../guild/guilds';

const user = dsConsts.UserEntity;
const row = dsConsts.Rank;

/** What lists tell of a player. */
export function cardOf({ game }: Action, { id, user: record }: Player) {
  return {
    userId: id,
    name: record[user.nickName],
    iconId: record[user.iconId],
    lvl: record[user.lvl],
    magicLvl: record[user.magicLvl],
    combat: record[user.combat],
    medalTitle: record[user.medalTitle],
    guildName: guildOf(game, id).name,
  };
}

/** Values under the numbers that a structure of the protocol has for their names; it may lack some of them. */
export const inFields = (fields: Readonly<Record<string, number>>, values: object): ById<unknown> =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) => (name in fields ? [[fields[name], value]] : [])),
  );

/** A row of the lists of the arena, of field PK and of the maze. */
export const rankRow = (
  action: Action,
  player: Player,
  place: number,
  more: { [K in keyof typeof row]?: number } = {},
): ById<unknown> =>
  inFields(row, {
    ...cardOf(action, player),
    rank: place + 1,
    firstTempId: player.state.heroes[0][dsConsts.HeroEntity.tempId],
    ...more,
  });

/** Everybody who plays on the caller's server. */
export const playersAround = ({ players, player, now }: Call): Player[] =>
  neighbours(players, player.user[user.serverId], now);

/** The players of the caller's server who have more than nothing of something, the best first. */
export const rankedBy = (call: Call, valueOf: (player: Player) => number): Player[] =>
  playersAround(call)
    .filter((player) => valueOf(player) > 0)
    .sort((a, b) => valueOf(b) - valueOf(a) || a.id - b.id);
