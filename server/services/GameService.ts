import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import type { Command } from '../../src/defs/models/tables';
import type { Random } from '../../src/platform/clock/random';
import { HOUR } from '../../src/rules/time/serverDays';
import type { BattleAnswers, Call, Feature } from '../features/Feature';
import { checkOpening } from '../features/routeOpenings';
import { countDeeds } from '../players/countDeeds';
import type { Push } from '../players/news';
import type { Player } from '../players/Player';
import type { Players } from '../players/Players';
import type { Mishaps } from '../testing/Mishaps';
import { queryOf } from '../web/WebServer';
import type { Saves } from '../saves/Saves';
import type { Accounts } from './Accounts';
import { type Action, runAction } from './Action';
import { pushFrame } from './frames';
import { RateLimit } from './RateLimit';
import { RouteTable } from './RouteTable';
import { Schedule } from './Schedule';
import { Session } from './Session';
import type { SharedRecords } from './SharedRecords';
import { Turns } from './Turns';

/** No request of a client comes near this. */
const LONGEST_FRAME = 64 * 1024;
/** In an hour. All players are in memory, and a script could begin more than it holds. */
const NEWCOMERS = 200;

export interface World {
  saves: Saves;
  accounts: Accounts;
  players: Players;
  records: SharedRecords;
  random: Random;
  mishaps: Mishaps;
  openedAt: number;
  now: () => number;
  practice: boolean;
  /** Milliseconds of silence after which a link is ended. */
  givenUp: number;
}

/** The connection of a player who is in the game. */
export interface Line {
  sendFrame(frame: Buffer): void;
}

type BattleAnswer = NonNullable<BattleAnswers[keyof BattleAnswers]>;

/** The game servers: all players who are connected, and what answers them. */
export class GameService {
  readonly world: World;
  readonly routes = new RouteTable<Call>({
    admit: checkOpening,
    tell: (call, answered) => {
      for (const feature of this.features) feature.follow?.(call, answered);
      countDeeds(call, answered);
    },
  });
  readonly battle = new Map<string, BattleAnswer>();
  readonly features: readonly Feature[];
  readonly schedule: Schedule;
  readonly turns = new Turns();
  /** By player id. */
  readonly online = new Map<number, Line>();
  /** New players by the address from which they come. Behind a proxy all share one. */
  readonly newcomers = new RateLimit<string | undefined>(NEWCOMERS, HOUR);
  isStopped = false;
  private readonly sockets = new WebSocketServer({ noServer: true, maxPayload: LONGEST_FRAME });
  /** By account: nobody plays twice at the same time. */
  private readonly sessions = new Map<number, Session>();

  constructor(world: World, features: readonly Feature[]) {
    this.world = world;
    this.features = features;
    this.schedule = new Schedule(world.now);
    for (const { answers = {}, battle = {} } of features) {
      this.routes.add(answers);
      for (const [name, answer] of Object.entries(battle)) this.battle.set(name, answer);
    }
  }

  open(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    const linkKey = queryOf(request).get('vKey') ?? '';
    this.sockets.handleUpgrade(request, socket, head, (link) =>
      new Session(this, link, request.socket, linkKey).open(),
    );
  }

  admit(session: Session, accountId: number): void {
    const other = this.sessions.get(accountId);
    if (other !== session) other?.kickOut();
    this.sessions.set(accountId, session);
  }

  forget(session: Session, accountId: number): void {
    if (this.sessions.get(accountId) === session) this.sessions.delete(accountId);
  }

  /** Does something as a whole or not at all; a refusal is thrown on. */
  act<T>(run: (action: Action) => T): T {
    return runAction(this, run);
  }

  actFor<T>(player: Player, run: (call: Call) => T): T {
    return runAction(this, ({ callOf }) => run(callOf(player)));
  }

  /** For what no request waits for: a fault ends nothing but this. It is reported with the name of whom it concerns. */
  aside(whom: string, run: (action: Action) => unknown): void {
    try {
      this.act(run);
    } catch (error) {
      console.error(`Something went wrong with ${whom}:`, error);
    }
  }

  actAside(player: Player, run: (call: Call) => unknown): void {
    this.aside(`player ${player.id}`, ({ callOf }) => run(callOf(player)));
  }

  /** Sends a push at once to those of these players who are connected. */
  send(playerIds: Iterable<number>, command: Command, value?: unknown): void {
    let frame: Buffer | undefined;
    for (const id of playerIds) this.online.get(id)?.sendFrame((frame ??= pushFrame(command, value)));
  }

  /** Sends a push to every connected player who is meant. */
  tell(isMeant: (player: Player) => boolean, { command, value }: Push): void {
    const meant = [...this.online.keys()].filter((id) => isMeant(this.world.players.get(id)!));
    this.send(meant, command, value);
  }

  /** Everybody leaves, and nobody is heard any more. The links stay for answers that wait to be safe. */
  stop(): void {
    this.isStopped = true;
    // What leaving changes has to be saved too, and the links tell of their end only later.
    for (const session of this.sessions.values()) session.leave();
    this.sockets.close();
    this.schedule.close();
  }

  hangUp(): void {
    for (const link of this.sockets.clients) link.terminate();
  }
}
