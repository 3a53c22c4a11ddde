import type { Socket } from 'node:net';
import type { WebSocket } from 'ws';
import { isPlainObject } from '../../src/core/base/values';
import { AccountStatus } from '../../src/core/login/records';
import { cmdID as account } from '../../src/defs/models/accountEntity';
import { iface } from '../../src/defs/protocol/iface';
import { id_c_msgCode } from '../../src/defs/tables/rowIds';
import { loginData } from '../features/user/entering';
import { countDeeds } from '../players/countDeeds';
import type { Player } from '../players/Player';
import { isNewDay, turnDay } from '../players/turnDay';
import type { Mishap } from '../testing/Mishaps';
import { pushFrame } from './frames';
import type { GameService } from './GameService';
import { checkShape, text, whole } from './input';
import { RateLimit } from './RateLimit';
import { Refusal, refuse } from './refuse';
import { namedArgs } from './RouteTable';
import { isClosed, isServer } from './servers';

/** A client that enters asks some twenty things at once. */
const REQUESTS = 200;
/** Four heroes among crowds report some sixty hits a second, and a room's master those of the monsters too. */
const BATTLE_MESSAGES = 2000;
const SPAN = 5000;

/** Of a command or a route. Answers repeat it. */
const LONGEST_NAME = 100;
/** While so many frames of a client wait for their turn, no more are read. */
const MOST_UNHEARD = 100;
/** Bytes that may wait for a client that does not read. After years of play a login record alone has some millions. */
const BACKLOG = 8 * 1024 * 1024;

const HEARTBEAT = 'heartbeat';
const BATTLE_ROUTE = 'toCs';
const BROKEN = 1007;

interface Frame {
  cmd: string;
  /** Messages to the battle service have none, or "toCs". */
  iface?: string;
  args: Readonly<Record<string, unknown>>;
  /** The same as it was sent: battle messages may hold a list. */
  payload: object;
}

/** One connection of a client. */
export class Session {
  private readonly game: GameService;
  private readonly link: WebSocket;
  /** What the link runs on. */
  private readonly socket: Socket;
  private readonly linkKey: string;
  private readonly limit = new RateLimit<Session>(REQUESTS, SPAN);
  private readonly battleLimit = new RateLimit<Session>(BATTLE_MESSAGES, SPAN);
  private readonly silence: NodeJS.Timeout | undefined;
  private heardAt = Date.now();
  private accountId = 0;
  private player: Player | undefined;
  /** Bytes that wait until what they tell is saved. */
  private held = 0;
  private unheard = 0;
  private isClosing = false;

  constructor(game: GameService, link: WebSocket, socket: Socket, linkKey: string) {
    this.game = game;
    this.link = link;
    this.socket = socket;
    this.linkKey = linkKey;
    const { givenUp } = game.world;
    // A timer that is told to wait for ever does not wait at all.
    if (givenUp < Infinity) this.silence = setTimeout(() => link.terminate(), givenUp).unref();
  }

  open(): void {
    const { link } = this;
    link.on('message', (data: Buffer, isBinary) => this.receive(isBinary ? '' : data.toString()));
    link.on('ping', () => this.checkBacklog());
    link.on('error', () => link.terminate());
    link.on('close', () => {
      clearTimeout(this.silence);
      // What came before is still done.
      this.game.turns.add(() => {
        this.isClosing = true;
        this.leave();
        this.game.forget(this, this.accountId);
      });
    });
  }

  leave(): void {
    const { player } = this;
    if (!player) return;
    for (const { left } of this.game.features) if (left) this.game.actAside(player, left);
    this.player = undefined;
    this.game.online.delete(player.id);
  }

  kickOut(): void {
    this.leave();
    this.send(account.enterGame, { code: id_c_msgCode.loggedInOtherDevice });
    this.close();
  }

  /** Ends the link after all that was sent. */
  private close(reason?: number): void {
    this.isClosing = true;
    this.game.world.saves.whenSafe(() => this.link.close(reason));
  }

  /** Sends a frame that is text already, once all that has changed before it is saved. */
  sendFrame(frame: Buffer | string): void {
    this.checkBacklog();
    this.held += frame.length;
    this.game.world.saves.whenSafe(() => {
      this.held -= frame.length;
      this.gather();
      this.link.send(frame, { binary: false });
    });
  }

  /** Frames of the same moment travel together. */
  private gather(): void {
    const { socket } = this;
    if (socket.writableCorked > 0) return;
    socket.cork();
    queueMicrotask(() => socket.uncork());
  }

  private send(cmd: string, res: object): void {
    this.sendFrame(JSON.stringify({ cmd, res }));
  }

  private checkBacklog(): void {
    if (this.held + this.link.bufferedAmount > BACKLOG) this.link.terminate();
  }

  private receive(sent: string): void {
    const { link, game } = this;
    const now = Date.now();
    // Timers may stand still while the machine sleeps. A frame heard after that would count the player as present.
    if (now - this.heardAt > game.world.givenUp) return link.terminate();
    this.heardAt = now;
    this.silence?.refresh();
    if (++this.unheard === MOST_UNHEARD) link.pause();
    game.turns.add(() => {
      if (--this.unheard === 0 && link.isPaused) link.resume();
      this.hear(sent);
    });
  }

  private hear(sent: string): void {
    if (this.isClosing || this.game.isStopped) return;
    const frame = readFrame(sent);
    if (!frame) return this.close(BROKEN);
    const mishap = this.game.world.mishaps.take(frame.cmd);
    if (mishap) this.suffer(mishap, frame);
    else this.serve(frame);
  }

  private suffer(mishap: Mishap, frame: Frame): void {
    if (mishap === 'cut') this.link.terminate();
    else if (mishap === 'lost') {
      this.link.terminate();
      this.serve(frame);
    } else if (mishap === 'kickOut') this.kickOut();
    else if (mishap === 'garbage') this.sendFrame(`{"cmd":"${frame.cmd}","res":{"v":[`);
    else if (mishap === 'silence') return;
    else if ('refuse' in mishap) this.send(frame.cmd, { m: id_c_msgCode[mishap.refuse], a: [] });
    else setTimeout(() => this.serve(frame), mishap.delay).unref();
  }

  private serve({ cmd, iface: route, args, payload }: Frame): void {
    if (this.isClosing) return;
    this.followDay();
    if (cmd === HEARTBEAT) return this.send(cmd, {});
    try {
      const isBattle = route === undefined || route === BATTLE_ROUTE;
      const limit = isBattle ? this.battleLimit : this.limit;
      if (!limit.allows(this, this.game.world.now())) refuse('tooFrequently');
      checkShape(payload);
      if (route === iface.c_account_enterGame) return this.enter(cmd, args);
      const { player } = this;
      if (!player) refuse('noLogin');
      if (isBattle) return this.fight(player, cmd, payload);
      const value = this.game.actFor(player, (call) => this.game.routes.answer(route, call, args));
      this.send(cmd, { v: value });
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(error);
      const { code, values } = error instanceof Refusal ? error : new Refusal(id_c_msgCode.systemError);
      this.send(cmd, { m: code, a: values });
    }
  }

  /** Clients are never silent for long, so their first frame after midnight begins the new day. */
  private followDay(): void {
    const { player } = this;
    if (player && isNewDay(player, this.game.world.now())) this.game.actAside(player, turnDay);
  }

  private fight(player: Player, message: string, payload: object): void {
    const value = this.game.battle.get(message)?.(this.game, player, payload);
    if (value !== undefined) this.sendFrame(pushFrame(message, value));
  }

  private enter(cmd: string, args: Frame['args']): void {
    const { accounts, players, now } = this.game.world;
    const { accountId, loginKey, serverId } = namedArgs('c_account_enterGame', args);
    const keys = { loginKey: text(loginKey), linkKey: this.linkKey };
    const known = accounts.check(whole(accountId), keys) ?? refuse('noLogin');
    const server = whole(serverId);
    const { id, status } = known;
    if (status === AccountStatus.banned || status === AccountStatus.bannedToo) refuse('accountLockout');
    if (!isServer(server)) refuse('selectServer');
    if (isClosed(server) && status !== AccountStatus.white) refuse('serverMaintain');
    if (players.isDamaged(id, server)) refuse('abnormalData');
    const old = players.find(id, server);
    if (!old && !this.game.newcomers.allows(this.socket.remoteAddress, now())) refuse('tooFrequently');

    this.leave();
    this.game.admit(this, id);
    this.accountId = id;
    const player = old ?? players.create(id, server, now());
    const record = this.game.actFor(player, (call) => {
      turnDay(call);
      countDeeds(call);
      return loginData(call, !old);
    });
    const isNewClient = accounts.played(known, server);
    this.player = player;
    // Until here he got no pushes: the login record tells everything.
    this.game.online.set(player.id, this);
    this.send(cmd, { v: record });
    // Only here a push follows the answer.
    this.send(account.enterDone, {});
    for (const { entered } of this.game.features) {
      if (entered) this.game.actAside(player, (call) => entered(call, isNewClient));
    }
  }
}

const isName = (name: unknown): name is string => typeof name === 'string' && name.length <= LONGEST_NAME;

function readFrame(sent: string): Frame | undefined {
  try {
    const frame: unknown = JSON.parse(sent);
    if (!isPlainObject(frame)) return undefined;
    const { cmd, iface: route, args } = frame;
    if (!isName(cmd) || (route !== undefined && !isName(route))) return undefined;
    const named = isPlainObject(args) ? args : {};
    return { cmd, iface: route, args: named, payload: Array.isArray(args) ? args : named };
  } catch {
    return undefined;
  }
}
