import { BossBattleType } from '../../../src/defs/enums/battle';
import { type Direction, RoleType } from '../../../src/defs/enums/world';
import { cmdID } from '../../../src/defs/models/battleEntity';
import type { PlayerRecord, Position } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { neighbours } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import { shownHeroes } from '../../players/shownHeroes';
import { fields, list, whole } from '../../services/input';
import { cityOf, tellCity, type Visitor } from './cityMap';
import type { Call, Feature } from '../Feature';
import { letGo, welcomeToHunt } from './treasure';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const show = dsConsts.ShowHeroData;
const stroller = dsConsts.WSRoleData;
const { roleList } = dsConsts.WSRoleList;

const STROLLERS = 12;
const HEROES = 4;
/** No map is larger. */
const FARTHEST = 10_000;

function readPositions(sent: unknown): Position[] {
  return list(sent, fields, HEROES).map(({ id, x, y, dir }) => ({
    id: whole(id),
    x: whole(Math.round(Number(x)), 0, FARTHEST),
    y: whole(Math.round(Number(y)), 0, FARTHEST),
    dir: whole(dir ?? 0, 0, 7) as Direction,
  }));
}

const lookOf = (player: Player): string =>
  JSON.stringify([player.user[user.iconId], (shownHeroes(player) as Fields)[show.otherDataList]]);
type Fields = Readonly<Record<string, unknown>>;

function describe({ player, posArr }: Visitor): PlayerRecord {
  const { user: record, state } = player;
  return {
    id: player.id,
    type: RoleType.player,
    name: record[user.nickName],
    iconId: record[user.iconId],
    guildName: '',
    mhId: state.heroes[0][hero.id],
    hp: 1,
    maxHp: 1,
    posArr,
    data: { v: shownHeroes(player) as Fields },
  };
}

function leave(call: Call): void {
  const { visitors } = cityOf(call);
  const visitor = visitors.get(call.player.id);
  if (!visitor) return;
  letGo(call, visitor);
  visitors.delete(call.player.id);
  tellCity(call, cmdID.syncLeave, [call.player.id]);
}

function describeStroller(player: Player): Fields {
  const { user: record, state } = player;
  const shown = shownHeroes(player) as Fields;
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

/** Who is in the city, and where. */
export const city: Feature = {
  battle: {
    syncEnter(call, { mapType, posArr }) {
      if (mapType !== BossBattleType.city) return undefined;
      const { player } = call;
      const { visitors } = cityOf(call);
      leave(call);
      const others = [...visitors.values()];
      const visitor = { player, posArr: readPositions(posArr), look: lookOf(player) };
      visitors.set(player.id, visitor);
      tellCity(call, cmdID.syncEnter, { userList: [describe(visitor)] });
      return { userList: others.map(describe), chestList: welcomeToHunt(call, visitor) };
    },

    syncPos(call, { posArr }) {
      const visitor = cityOf(call).visitors.get(call.player.id);
      if (!visitor) return;
      visitor.posArr = readPositions(posArr);
      tellCity(call, cmdID.syncPos, {
        id: call.player.id,
        type: RoleType.player,
        posArr: visitor.posArr,
      });
    },

    syncLeave: leave,

    /** People of the server who are not in the city, to fill it. */
    fakeUser(call) {
      const { player, players, random, now } = call;
      const { visitors } = cityOf(call);
      const absent = neighbours(players, player.user[user.serverId], now).filter(
        (other) => other !== player && !visitors.has(other.id),
      );
      while (absent.length > STROLLERS) absent.splice(random.whole(0, absent.length - 1), 1);
      return { v: { [roleList]: absent.map(describeStroller) } };
    },
  },

  left: leave,

  /** Others see it when somebody puts on something else. */
  follow(call) {
    const visitor = cityOf(call).visitors.get(call.player.id);
    if (!visitor) return;
    const look = lookOf(call.player);
    if (look === visitor.look) return;
    visitor.look = look;
    tellCity(call, cmdID.syncPlayerProfile, describe(visitor));
  },
};
