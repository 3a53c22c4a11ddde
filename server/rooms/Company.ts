import { RoleType } from '../../src/defs/enums/world';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { isNeighbour, neighbours } from '../players/neighbours';
import type { Player } from '../players/Player';
import type { GameService } from '../services/GameService';
import type { FightRoom } from './FightRoom';
import { around, distance, type Point } from './grounds';
import type { Member } from './Member';
import type { Monster } from './Monster';

const user = dsConsts.UserEntity;

/** Seconds between two arrivals. The player has the first blow. */
const PAUSE = 4;
/** Seconds from the entrance to the boss. */
const WALK = 2;
const STANDS_AT = 170;
/** Where no boss takes the middle, fights stay close enough for one screen. */
const STANDS_CLOSE = 110;
/** Heroes stand beside and below a boss, or they would cover his face: from a little above his right to his left. */
const LEAST_TURN = -0.06;
/** As far as archers shoot; nobody hits what stands farther away. */
const SHOT = 560;
/** The damage of a second, in attacks. */
const PACE = 1.2;
/** However strong a neighbour is, he needs this many seconds for a boss. */
const SLOWEST_BOSS = 200;
/** As in the clients' fights, heroes take a fraction of the damage from each other. */
const AMONG_HEROES = 8;

/** The neighbours of a player's server, those nearest to a level first. */
export function neighboursNear(game: GameService, player: Player, level: number): Player[] {
  const gap = (one: Player): number => Math.abs(one.user[user.lvl] - level);
  return neighbours(game.world.players, player.user[user.serverId], game.world.now())
    .filter(isNeighbour)
    .sort((a, b) => gap(a) - gap(b));
}

/** The neighbours in a fight. They have no client, so their moves and hits are made here. */
export class Company {
  private readonly room: FightRoom;
  /** Seconds for which each has been on his feet. */
  private readonly stood = new WeakMap<Member, number>();
  private waited = 0;

  constructor(room: FightRoom) {
    this.room = room;
  }

  /** Once a second: a neighbour of this player, of about this level, comes by until the room holds so many teams. */
  gather(teams: number, level: number, player: Player): void {
    const { room } = this;
    if (room.members.size >= teams || ++this.waited < PAUSE) return;
    this.waited = 0;
    const next = neighboursNear(room.game, player, level).find(({ id }) => !room.members.has(id));
    if (next) room.enter(next);
  }

  /** Once a second: each walks or strikes. `blow` is what his client would report for a second's damage. */
  act(blow: (damage: number, monster: Monster) => number = (damage) => damage): void {
    const { room } = this;
    for (const member of room.members.values()) {
      if (!member.isNeighbour) continue;
      const stood = member.isAlive ? (this.stood.get(member) ?? 0) + 1 : 0;
      this.stood.set(member, stood);
      if (stood === 1) this.walkUp(member, room.boss?.place ?? room.ground.middle);
      if (stood <= WALK) continue;
      this.defend(member);
      if (this.isNear(member)) this.strike(member, blow);
    }
    room.tellWounds();
  }

  private walkUp(member: Member, goal: Point): void {
    const away = this.room.boss ? STANDS_AT : STANDS_CLOSE;
    const place = around(goal, away, LEAST_TURN + this.room.random.next() * (0.5 - 2 * LEAST_TURN));
    this.room.move(
      member,
      member.heroes.map(({ id }) => ({ id, ...place })),
    );
  }

  /** He goes after monsters, but waits for players who have only chosen him so far. */
  private isNear(member: Member): boolean {
    const { target, place } = member;
    const goal = this.room.placeOf(target);
    if (!goal || !place) return false;
    if (distance(place, goal) <= SHOT) return true;
    if (target.type === RoleType.monster) {
      this.walkUp(member, goal);
      this.stood.set(member, 1);
    }
    return false;
  }

  /** He turns on whoever attacks him, and leaves off when that one does. */
  private defend(member: Member): void {
    const { room } = this;
    const attacker = [...room.members.values()].find(({ target }) => target.id === member.id);
    const target = attacker?.asTarget ?? room.usualTarget(member);
    if (target.id !== member.target.id) room.aim(member, target);
  }

  private strike(member: Member, blow: (damage: number, monster: Monster) => number): void {
    const { room } = this;
    const { id, type } = member.target;
    const attack = member.heroes.reduce((sum, hero) => sum + (hero.hp > 0 ? hero.attack : 0), 0);
    const damage = attack * PACE * (0.75 + room.random.next() / 2);
    if (type === RoleType.player) {
      const victim = room.members.get(id);
      if (victim?.front) room.hitHero(member, victim, victim.front, Math.ceil(damage / AMONG_HEROES));
      return;
    }
    const monster = room.monsters.get(id);
    if (!monster) return;
    const most = monster === room.boss ? monster.maxHp / SLOWEST_BOSS : Infinity;
    room.hitMonster(member, monster, blow(Math.ceil(Math.min(damage, most)), monster));
  }
}
