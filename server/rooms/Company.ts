import { type HeroJob, heroJobKey } from '../../src/defs/enums/heroes';
import { RoleType } from '../../src/defs/enums/world';
import type { Position } from '../../src/defs/protocol/battleMessages';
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
type Formation = Readonly<Record<HeroJob, readonly [right: number, down: number]>>;

const { zs: swordsman, fs: mage, ds: archer, ys: knight } = heroJobKey;

/**
 * Where the heroes of a team stand, seen from the middle of a boss: at his side, or else behind that. The next team has
 * the same places on his other side. The ground before him is free, so that players find their own heroes there. He
 * often is at one place with the hero whom he attacks, and is drawn above him then.
 */
const AT_BOSS: readonly Formation[] = [
  { [swordsman]: [135, -60], [knight]: [150, 30], [mage]: [185, -130], [archer]: [210, -20] },
  { [swordsman]: [115, -150], [knight]: [60, -185], [mage]: [180, -210], [archer]: [110, -240] },
];
/** They come along when a boss has gone this far. */
const FOLLOWS = 130;
/** Where there is no boss, fights stay close enough for one screen: below whomever they attack. */
const STANDS_CLOSE = 110;
const LEAST_TURN = -0.06;
const TEAM: Formation = { [swordsman]: [0, 0], [knight]: [70, 25], [mage]: [5, 75], [archer]: [-70, 35] };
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
  /** Which team of the company each is, and where the boss was when he went there. */
  private readonly spots = new WeakMap<Member, { index: number; goal: Point }>();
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
      const { boss } = room;
      const spot = this.spots.get(member);
      if (boss && (stood === 1 || (spot && distance(spot.goal, boss.place) > FOLLOWS)))
        this.goToBoss(member, boss);
      else if (stood === 1) this.walkUp(member, room.ground.middle);
      if (stood <= WALK) continue;
      this.defend(member);
      if (this.isNear(member)) this.strike(member, blow);
    }
    room.tellWounds();
  }

  /** He arrives beside the boss: on the way there he would stand among the player's heroes, and strike from there. */
  arrive(member: Member, boss: Monster): void {
    for (const position of this.placesAt(member, boss)) member.places.set(position.id, position);
  }

  private goToBoss(member: Member, boss: Monster): void {
    this.room.move(member, this.placesAt(member, boss));
  }

  private placesAt(member: Member, boss: Monster): Position[] {
    const goal = boss.place;
    const taken = [...this.room.members.values()].flatMap((other) =>
      other === member ? [] : (this.spots.get(other)?.index ?? []),
    );
    let index = this.spots.get(member)?.index ?? 0;
    while (taken.includes(index)) index++;
    this.spots.set(member, { index, goal: { x: goal.x, y: goal.y } });
    const side = index % 2 === 0 ? 1 : -1;
    return lineUp(member, goal, AT_BOSS[Math.floor(index / 2) % AT_BOSS.length], side);
  }

  /** Everybody has been thrown about, and goes back to his place. */
  regroup(): void {
    for (const member of this.room.members.values()) this.stood.delete(member);
  }

  private walkUp(member: Member, goal: Point): void {
    const turn = LEAST_TURN + this.room.random.next() * (0.5 - 2 * LEAST_TURN);
    this.room.move(member, lineUp(member, around(goal, STANDS_CLOSE, turn), TEAM));
  }

  /** He goes after monsters, but waits for players who have only chosen him so far. */
  private isNear(member: Member): boolean {
    const { target, place } = member;
    const goal = this.room.placeOf(target);
    if (!goal || !place) return false;
    if (distance(place, goal) <= SHOT) return true;
    if (target.type === RoleType.monster) {
      if (target.id === this.room.boss?.id) this.goToBoss(member, this.room.boss);
      else this.walkUp(member, goal);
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

const lineUp = ({ heroes }: Member, { x, y }: Point, places: Formation, side = 1): Position[] =>
  heroes.map(({ id, job }) => {
    const [right, down] = places[job];
    return { id, x: x + right * side, y: y + down };
  });
