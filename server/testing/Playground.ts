import type { BattleNews, BattleRequests } from '../../src/defs/protocol/battleMessages';
import { iface } from '../../src/defs/protocol/iface';
import { type ArgName, type Route, routeArgs } from '../../src/defs/protocol/routeArgs';
import { Random } from '../../src/platform/clock/random';
import { features as allFeatures } from '../features';
import type { Feature } from '../features/Feature';
import { type Career, live } from '../players/careers';
import type { Player } from '../players/Player';
import { Players } from '../players/Players';
import { Saves } from '../saves/Saves';
import { Accounts } from '../services/Accounts';
import { pushFrame } from '../services/frames';
import { GameService } from '../services/GameService';
import { SharedRecords } from '../services/SharedRecords';
import { Mishaps } from './Mishaps';

const STEP = 100;
const FIRST_ACCOUNT = 1001;
const OLD = 10 * 24 * 3_600_000;

/** A push as a client got it, under the name of its command or battle message. */
export type Heard = readonly [name: string, value: unknown];

/** A connected player without a client. */
export class Guest {
  readonly heard: Heard[] = [];
  readonly player: Player;
  private readonly game: GameService;

  constructor(game: GameService, player: Player) {
    this.game = game;
    this.player = player;
    game.online.set(player.id, this);
  }

  get id(): number {
    return this.player.id;
  }

  sendFrame(frame: Buffer): void {
    const { cmd, bcmd, res } = JSON.parse(frame.toString()) as {
      cmd: string;
      bcmd?: string;
      res: { v: unknown };
    };
    this.heard.push([bcmd ?? cmd, res.v]);
  }

  /** The answer's value; a refusal is thrown. */
  ask<R extends Route>(route: R, args?: { readonly [A in ArgName<R>]?: unknown }): unknown {
    const { game, player } = this;
    return game.actFor(player, (call) =>
      game.routes.answer(iface[route], call, routeArgs(route, args) ?? {}),
    );
  }

  /** Says something to the battle service, as it would arrive there; a refusal is thrown. */
  say(message: keyof BattleRequests, sent: unknown = {}): void {
    const { game, player } = this;
    const answer = game.battle.get(message)!(game, player, sent);
    if (answer !== undefined) this.sendFrame(pushFrame(message, answer));
  }

  /** All that the battle service has told him under a name. */
  all<M extends keyof BattleNews>(message: M): BattleNews[M][] {
    return this.heard.flatMap(([name, value]) => (name === message ? [value as BattleNews[M]] : []));
  }

  last<M extends keyof BattleNews>(message: M): BattleNews[M] | undefined {
    return this.all(message).at(-1);
  }

  /** The names of what he has heard since this was last asked; it is forgotten then. */
  news(): string[] {
    return this.heard.splice(0).map(([name]) => name);
  }

  /** His link is cut. */
  leave(): void {
    const { game, player } = this;
    for (const { left } of game.features) if (left) game.actFor(player, left);
    game.online.delete(player.id);
  }

  /** His link is there again. */
  comeBack(): void {
    const { game, player } = this;
    game.online.set(player.id, this);
    for (const { entered } of game.features) if (entered) game.actFor(player, entered);
  }
}

/** The game servers without sockets, on a clock that tests move. For rules that concern several players. */
export class Playground {
  now: number;
  readonly game: GameService;
  private accounts = FIRST_ACCOUNT;

  constructor(now: number, features: readonly Feature[] = allFeatures, saves = new Saves()) {
    this.now = now;
    const random = new Random(1);
    const world = {
      saves,
      accounts: new Accounts(saves),
      players: new Players(random, features, saves),
      records: new SharedRecords(saves),
      mishaps: new Mishaps(),
      random,
      practice: true,
      givenUp: Infinity,
      openedAt: now - OLD,
      now: () => this.now,
    };
    this.game = new GameService(world, features);
  }

  /** A new player, connected. */
  join(career?: Career, serverId = 1): Guest {
    const player = this.game.world.players.create(this.accounts++, serverId, this.now);
    if (career) live(player, career);
    player.settle();
    return new Guest(this.game, player);
  }

  pass(ms: number): void {
    for (const end = this.now + ms; this.now < end; this.game.schedule.runDue()) {
      this.now = Math.min(end, this.now + STEP);
    }
  }

  close(): Promise<void> {
    this.game.stop();
    return this.game.world.saves.close();
  }
}
