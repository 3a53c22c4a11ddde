/*
 * Ties the city rooms to the game: one room for each server, made on first demand and shared by
 * its players. `roomFor` leads a player there, `fakeUser` fills the place with people who are
 * absent, and `follow` lets the room notice when a visitor's look has changed.
 */
import { BossBattleType } from '../../../src/defs/enums/battle';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { neighbours } from '../../players/neighbours';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import { shownHeroes } from '../../players/shownHeroes';
import { roomOf } from '../../rooms/rooms';
import type { GameService } from '../../services/GameService';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';
import { lasting } from '../shared';
import { CityRoom } from './CityRoom';

const user = dsConsts.UserEntity;
const show = dsConsts.ShowHeroData;
const stroller = dsConsts.WSRoleData;
const { roleList } = dsConsts.WSRoleList;

const STROLLERS = 12;

/** By server. */
const cities = lasting(() => new Map<number, CityRoom>());

/**
 * A request for strollers comes here too, so the room may be made before anybody has entered it.
 */
function cityOf(game: GameService, player: Player): CityRoom {
  const serverId = player.user[user.serverId];
  const room = cities(game).get(serverId) ?? new CityRoom(game);
  cities(game).set(serverId, room);
  return room;
}

function describeStroller(player: Player): object {
  const { user: record, state } = player;
  const shown = shownHeroes(player);
  return {
    [stroller.userData]: {
      [user.id]: player.id,
      [user.iconId]: record[user.iconId],
      [user.nickName]: record[user.nickName],
    },
    [stroller.hero]: state.heroes[0],
    [stroller.fightData]: shown[show.fightData],
    [stroller.otherData]: (shown[show.otherDataList] as unknown[])[0],
  };
}

export const city: Feature = {
  roomFor(game, player, { mapType }) {
    if (mapType !== BossBattleType.city) return undefined;
    if (!isOpen(player, 'mainCity')) refuse('notOpen');
    return cityOf(game, player);
  },

  battle: {
    /** People of the server who are not in the city, to fill it. */
    fakeUser(game, player) {
      const { players, random, now } = game.world;
      const { members } = cityOf(game, player);
      // The asker is left out by name, since he need not be among the members.
      const absent = neighbours(players, player.user[user.serverId], now()).filter(
        (other) => other !== player && !members.has(other.id),
      );
      // `filter` has made a new array, so the list of neighbours stays as it is. Of 15 absent
      // people three are struck out at random; 12 or fewer all stay.
      while (absent.length > STROLLERS) absent.splice(random.whole(0, absent.length - 1), 1);
      return { v: { [roleList]: absent.map(describeStroller) } };
    },
  },

  follow({ game, player }) {
    // The player may be elsewhere or in no room at all. `noticeLook` compares with the look it
    // knew, so others hear nothing when it is the same.
    const room = roomOf(game, player);
    if (room instanceof CityRoom) room.noticeLook(room.members.get(player.id)!);
  },
};
