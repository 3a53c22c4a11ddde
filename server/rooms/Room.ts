import { type Direction, RoleType } from '../../src/defs/enums/world';
import { cmdID } from '../../src/defs/models/battleEntity';
import type { BattleNews, Position } from '../../src/defs/protocol/battleMessages';
import type { Random } from '../../src/platform/clock/random';
import type { Player } from '../players/Player';
import type { GameService } from '../services/GameService';
import { fields, list, whole } from '../services/input';
import { distance, type Point } from './grounds';
import { type Hero, Member } from './Member';
import type { Chest, GatherPoint, Prize } from './Prize';
import { Timers } from './Timers';

/** The fields of a message, unchecked. */
export type Sent = Readonly<Record<string, unknown>>;

const HEROES = 4;
/** Coordinates beyond this are refused; every map is smaller. */
const FARTHEST = 10_000;
/** Clients tell of a walk only when it leads farther than this. */
const UNTOLD = 180;

/** Roles may be pushed a little over the edge of the map. */
const coordinate = (value: unknown): number =>
  Math.max(0, whole(typeof value === 'number' && Math.round(value), -FARTHEST, FARTHEST));

function readPosition(sent: unknown): Position {
  const { id, x, y, dir } = fields(sent);
  return { id: whole(id), x: coordinate(x), y: coordinate(y), dir: whole(dir ?? 0, 0, 7) as Direction };
}

export const readPositions = (sent: unknown): Position[] => list(sent, readPosition, HEROES);

/**
 * A map that several players share: who is in it and where, and what lies there to be picked. A message of a
 * member comes to the method "on_" + its name. Rooms live in memory; what they give or take goes through
 * `game.act`.
 */
export abstract class Room {
  readonly game: GameService;
  /** Players and neighbours, in the order of their entry. */
  readonly members = new Map<number, Member>();
  readonly chests = new Map<number, Chest>();
  readonly gatherPoints = new Map<number, GatherPoint>();
  /** They end when the last player has left. */
  readonly timers: Timers;
  private lastId = 0;

  constructor(game: GameService) {
    this.game = game;
    this.timers = new Timers(game.schedule);
  }

  get now(): number {
    return this.game.world.now();
  }
  get random(): Random {
    return this.game.world.random;
  }
  /** The members who have a client. */
  get players(): Member[] {
    return [...this.members.values()].filter(({ isNeighbour }) => !isNeighbour);
  }

  /** For monsters and prizes. Player ids are far above these. */
  newId(): number {
    return ++this.lastId;
  }

  // ---- what each kind of room decides

  /** Refuses, or takes the price of the entry. */
  protected admit(_player: Player, _enter: Sent): void {}
  /** Puts a newcomer's heroes on the map. */
  protected abstract place(member: Member, enter: Sent): void;
  /** The first player is about to come in. */
  protected wake(): void {}
  /** The last player has left. */
  protected sleep(): void {}
  /** A newcomer has been shown the room, and the room him. */
  protected welcome(_member: Member): void {}
  protected farewell(_member: Member): void {}
  protected mayPick(_member: Member): boolean {
    return true;
  }

  /** What a newcomer sees beside the other members. */
  protected view(_member: Member): BattleNews['syncEnter'] {
    return { chestList: [...this.chests.values()].map(({ record }) => record) };
  }

  // ---- coming and going

  enter(player: Player, enter: Sent = {}): void {
    const member = new Member(this.game, player);
    this.place(member, enter);
    if (!member.isNeighbour) {
      this.admit(player, enter);
      if (this.players.length === 0) this.wake();
    }
    this.tellAll('syncEnter', { userList: [member.record] });
    const others = [...this.members.values()];
    this.members.set(member.id, member);
    if (!member.isNeighbour) {
      this.tell(member, 'syncEnter', { userList: others.map(({ record }) => record), ...this.view(member) });
    }
    this.welcome(member);
  }

  leave(member: Member): void {
    this.members.delete(member.id);
    member.holding?.release();
    member.timers.clear();
    this.tellAll('syncLeave', [member.id]);
    this.farewell(member);
    if (member.isNeighbour || this.players.length > 0) return;
    for (const neighbour of this.members.values()) this.leave(neighbour);
    this.timers.clear();
    this.sleep();
  }

  // ---- telling

  tell<M extends keyof BattleNews>(member: Member, message: M, data: BattleNews[M]): void {
    this.game.send([member.id], cmdID[message], data);
  }

  tellAll<M extends keyof BattleNews>(message: M, data: BattleNews[M], except?: Member): void {
    const ids = [...this.members.keys()];
    this.game.send(except ? ids.filter((id) => id !== except.id) : ids, cmdID[message], data);
  }

  // ---- hearing

  on_syncPos(member: Member, { posArr }: Sent): void {
    this.move(
      member,
      readPositions(posArr).filter(({ id }) => member.hero(id)),
    );
  }

  move(member: Member, posArr: Position[]): void {
    if (posArr.length === 0) return;
    for (const position of posArr) member.places.set(position.id, position);
    this.tellAll('syncPos', { id: member.id, type: RoleType.player, posArr }, member);
  }

  /**
   * Clients keep the first walk after an arrival to themselves. What heroes do at a place tells the others that they
   * stand there, or at most `reach` pixels away.
   */
  protected noticeAt(member: Member, heroes: readonly Hero[], place: Point, reach = 0): void {
    const strays = heroes.flatMap(({ id }) => {
      const seen = member.places.get(id);
      const way = seen ? distance(seen, place) : 0;
      if (!seen || way <= reach + UNTOLD) return [];
      const at = (from: number, to: number): number => Math.round(to + ((from - to) * reach) / way);
      return [{ ...seen, x: at(seen.x, place.x), y: at(seen.y, place.y) }];
    });
    this.move(member, strays);
  }

  on_pickChest(member: Member, { chestId }: Sent): void {
    this.take(member, this.chests.get(whole(chestId)));
  }

  on_gather(member: Member, { id }: Sent): void {
    this.take(member, this.gatherPoints.get(whole(id)));
  }

  private take(member: Member, prize: Prize | undefined): void {
    if (!prize || !member.isAlive || !this.mayPick(member)) return;
    this.noticeAt(member, member.heroes, prize.place);
    prize.take(member);
  }

  on_unpickChest(member: Member): void {
    member.holding?.release();
  }

  on_ungather(member: Member): void {
    member.holding?.release();
  }
}
