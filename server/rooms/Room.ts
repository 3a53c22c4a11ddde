import { type Direction, RoleType } from '../../src/defs/enums/world';
import { cmdID } from '../../src/defs/models/battleEntity';
import type { BattleNews, Position } from '../../src/defs/protocol/battleMessages';
import type { Random } from '../../src/platform/clock/random';
import type { Player } from '../players/Player';
import type { GameService } from '../services/GameService';
import { fields, list, whole } from '../services/input';
import { Member } from './Member';
import type { Chest, GatherPoint } from './Prize';
import { Timers } from './Timers';

/** The fields of a message, unchecked. */
export type Sent = Readonly<Record<string, unknown>>;

const HEROES = 4;
/** Coordinates beyond this are refused; every map is smaller. */
const FARTHEST = 10_000;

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

  on_pickChest(member: Member, { chestId }: Sent): void {
    if (member.isAlive && this.mayPick(member)) this.chests.get(whole(chestId))?.take(member);
  }

  on_gather(member: Member, { id }: Sent): void {
    if (member.isAlive && this.mayPick(member)) this.gatherPoints.get(whole(id))?.take(member);
  }

  on_unpickChest(member: Member): void {
    member.holding?.release();
  }

  on_ungather(member: Member): void {
    member.holding?.release();
  }
}
