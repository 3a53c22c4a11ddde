import { rowsOf } from '../../content/data';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { type Career, live } from './careers';
import type { Player } from './Player';
import type { Players } from './Players';

const user = dsConsts.UserEntity;

/** Below the first account, so nobody can log in as one of them. */
const NEIGHBOURS = 12;
const LEVELS = { first: 24, step: 15 };
const LEVELS_A_STAGE = 1.5;

/** From a beginner in the city to somebody who has seen almost everything. */
function careerOf(place: number): Career {
  const level = LEVELS.first + place * LEVELS.step;
  return {
    level,
    magicLevel: 0,
    stage: Math.floor(level / LEVELS_A_STAGE),
    heroes: 1 + Math.floor((place * 4) / NEIGHBOURS),
    quality: place < 4 ? 2 : place < 8 ? 3 : 4,
    strength: Math.floor(level * 0.8),
    star: Math.floor(place / 2),
    starBreak: 0,
    gem: place,
    enchant: Math.floor(place / 3),
    isRich: false,
  };
}

export const isNeighbour = (player: Player): boolean => player.user[user.accountId] <= NEIGHBOURS;

/** Everybody on a server. On a new one live a few people already, so that the first player is not alone. */
export function neighbours(players: Players, serverId: number, now: number): Player[] {
  const costumes = rowsOf('t_hero');
  for (let place = 0; place < NEIGHBOURS; place++) {
    const accountId = place + 1;
    if (players.find(accountId, serverId)) continue;
    const player = players.create(accountId, serverId, now);
    live(player, careerOf(place));
    player.user[user.iconId] = costumes[(place * 5) % costumes.length].id;
    player.settle();
  }
  return [...players.all()].filter((player) => player.user[user.serverId] === serverId);
}
