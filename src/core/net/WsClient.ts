import { clock } from '../../platform/clock/Clock';
import { Socket } from '../../platform/net/Socket';
import { iface as routes } from '../../defs/protocol/iface';
import type { WireArgs } from '../../defs/protocol/routeArgs';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { NetEvent } from '../../defs/enums/app';
import { Emitter } from '../base/Emitter';
import { inRenewal } from '../base/renewal';
import { isPlainObject } from '../base/values';
import { OpenRequests } from './OpenRequests';
import { Pack } from './Pack';
import { afterFrame, CONNECT_TIMEOUT, GIVEN_UP, RECEIVE_TIMEOUT } from './timeouts';

export const State = {
  init: 0,
  connecting: 1,
  conTimeout: 2,
  connected: 3,
  reConnecting: 4,
  kickout: 5,
  closed: 6,
} as const;
type State = (typeof State)[keyof typeof State];

/**
 * Names of the events that follow the socket's own, `lost` for requests that the lost link took along, and `held` for
 * purchases that would repeat one already answered. `error` tells of every refusal; its last argument is true for those
 * that the player need not read.
 */
export const SocketEvent = {
  open: 'open',
  close: 'close',
  error: 'error',
  lost: 'lost',
  held: 'held',
} as const;

export interface ConnectOptions {
  url?: string;
  /** Milliseconds. */
  connectTimeout?: number;
}

const CHECK_EVERY = 800;
const HEARTBEAT_AFTER = 3000;

/** Seconds to wait before an attempt; the table starts again at its end. */
const RETRY_SECONDS = [
  1, 1, 1, 1, 2, 2, 2, 2, 4, 4, 4, 4, 2, 2, 2, 2, 4, 4, 4, 4, 10, 10, 5, 5, 2, 2, 4, 4, 6, 6, 8, 8, 10, 10,
  15, 15, 20, 20,
];

/** Commands that end a fight. Their screens wait for an answer, so they get one even without a connection. */
const RESULTS = new Set(['cmd_copy_end', 'cmd_guildCopy_guildEnd', 'cmd_arena_fightEnd', 'cmd_pkOut_end']);

/** The route of messages to the battle service that several servers share. */
export const ACROSS_SERVERS = 'toCs';

/** Entering the game has its own watch. The battle service and heartbeats, which have no route, answer as they like. */
const UNWATCHED: ReadonlySet<string | undefined> = new Set([
  undefined,
  ACROSS_SERVERS,
  routes.c_account_enterGame,
]);

/** Questions whose replies do not say what was asked: a reply is dropped when a later request is open. */
const ONLY_LATEST = new Set(['cmd_enemyManager_getShowHeroData']);

/**
 * When a purchase is not sent, beside the moment after a late answer to the same one:
 * - `same`: while the same one waits for its answer, or was sent just now.
 * - `any`: while any of its command waits, or the same one was sent just now.
 * - `waiting`: while any of its command waits.
 */
type Unless = 'same' | 'any' | 'waiting';

interface Frame {
  /** A failure frame may have no command. */
  cmd?: string | null;
  bcmd?: string;
  res?: { code?: number; msg?: unknown[]; m?: number | null; a?: unknown[]; v?: unknown } | null;
}

/**
 * The one connection to the game server. Replies are known by their command only. A link that stays silent is
 * taken for lost and opened again, for ever, until the server throws the player out.
 */
export class WsClient extends Emitter {
  private retries = 0;
  private timeout = RECEIVE_TIMEOUT;
  private receivedAt = 0;
  /** Checks since the last message. */
  private silentChecks = 0;
  private checkedAt = 0;
  private state: State = State.init;
  private socket: Socket | undefined;
  private readonly openRequests = new OpenRequests((cmd) => this.onSilence(cmd));

  constructor(private options: ConnectOptions = {}) {
    super();
  }

  get connected(): boolean {
    return this.state === State.connected;
  }

  get retry_counts(): number {
    return this.retries;
  }

  connect(options?: ConnectOptions): boolean {
    this.options = { ...this.options, ...options };
    clock.timers.clear(this, this.retry);
    this.dropSocket();
    const socket = new Socket(this.options.url ?? '', ['perMessageDeflate']);
    socket.onOpen = () => this.onConnected();
    socket.onMessage = (text) => this.onMessage(text);
    socket.onClose = () => this.onClosed(true);
    this.socket = socket;
    this.state = State.connecting;
    const timeout = this.options.connectTimeout || CONNECT_TIMEOUT;
    clock.timers.once(afterFrame(timeout), this, this.connectTimeout);
    return true;
  }

  /**
   * Sends a request; false when it did not go out. Each request on a route ends once: with its answer, with a refusal,
   * which silence is too, or with the `lost` event. `unless` marks a purchase.
   */
  request(cmd: string, args: WireArgs | null, iface?: string, unless?: Unless): boolean {
    const isPurchase = unless !== undefined;
    const isWatched = !UNWATCHED.has(iface);
    // A socket that the server has closed drops what is sent without an error.
    if (!this.connected || !this.socket?.isOpen) {
      if (RESULTS.has(cmd)) this.emit(cmd, cmd, { cmd, errorId: id_c_msgCode.connectFail });
      else if (isPurchase) this.onError(cmd, id_c_msgCode.checkYourNet);
      else if (isWatched) this.emit(SocketEvent.lost, this, cmd);
      return false;
    }
    const pack = Pack.get(cmd, args, iface);
    const frame = pack.doPack();
    Pack.restore(pack);
    if (isPurchase && !this.startPurchase(cmd, frame, unless)) return false;
    if (isWatched) this.openRequests.add(cmd, frame, isPurchase);
    return this.socket.send(frame);
  }

  /** Whether a purchase may go out now. */
  private startPurchase(cmd: string, frame: string, unless: Unless): boolean {
    if (unless === 'same' ? this.openRequests.hasFrame(frame) : this.isAwaited(cmd)) {
      this.openRequests.tapOn(frame);
      return false;
    }
    if (this.openRequests.isResting(frame)) {
      this.emit(SocketEvent.held, this, cmd);
      return false;
    }
    if (unless !== 'waiting') this.openRequests.rest(frame);
    return true;
  }

  /** Whether a request of this command waits for its answer. */
  isAwaited(cmd: string): boolean {
    return this.openRequests.has(cmd);
  }

  /** Delivers the commands to the target's `network` method. */
  registerNet(commands: readonly string[], target: { network(handler: string, value: unknown): void }): void {
    for (const command of commands) this.on(command, target.network, target);
  }

  setTimeoutDuration(ms?: number): void {
    this.timeout = ms || RECEIVE_TIMEOUT;
  }

  onConnected(): void {
    this.state = State.connected;
    this.retries = 0;
    // A long frame may have begun hours before the link was there.
    this.receivedAt = this.checkedAt = clock.frameTime;
    this.silentChecks = 0;
    clock.timers.clear(this, this.connectTimeout);
    clock.timers.loop(CHECK_EVERY, this, this.checkAlive);
    this.emit(SocketEvent.open, this);
  }

  checkAlive(): void {
    if (!this.connected) return;
    if (clock.now - this.checkedAt > HEARTBEAT_AFTER) {
      this.checkedAt = clock.now;
      this.request('heartbeat', null);
    }
    this.silentChecks++;
    if (this.isLost) {
      console.log('client timeout, req for reconnect');
      this.state = State.reConnecting;
      this.onClosed(false);
    }
  }

  /**
   * Whether the server is silent. A page that stands still for a moment hears nothing either, but then it makes few
   * checks: their number tells how long it has listened.
   */
  private get isLost(): boolean {
    const silence = clock.now - this.receivedAt;
    if (silence < this.timeout) return false;
    const hasListened = this.silentChecks * CHECK_EVERY >= this.timeout;
    return hasListened || silence >= GIVEN_UP || !this.socket?.isOpen;
  }

  onMessage(text: string): void {
    this.receivedAt = clock.now;
    this.silentChecks = 0;
    const frame = Pack.doUnPack(text);
    if (!isFrame(frame)) return;
    const cmd = frame.cmd ?? '';
    const res = frame.res ?? {};
    const { code, m } = res;
    if (code === id_c_msgCode.loggedInOtherDevice || code === id_c_msgCode.outGame) {
      this.emit(NetEvent.kickout, this, code);
      this.close();
      this.state = State.kickout;
      return;
    }
    const isRefused = Boolean(code) || (m ?? null) !== null;
    const { renewal, repeatsGranted } = this.openRequests.answer(cmd, isRefused);
    if (this.isOutdated(cmd)) return;
    if (isRefused && repeatsGranted) {
      // The first of two quick taps has done what both were for.
      this.emit(SocketEvent.error, this, cmd, code || m, [], true);
    } else if (code) {
      this.onError(cmd, code, res.msg);
    } else if (m === undefined || m === null) {
      // Null counts as no payload, so that handlers can use default values.
      if (cmd) inRenewal(renewal, () => this.emit(cmd, frame.bcmd || cmd, res.v ?? undefined));
    } else {
      this.onError(cmd, m, res.a);
    }
  }

  onError(cmd: string, code: number, args: unknown[] = []): void {
    this.emit(SocketEvent.error, this, cmd, code, args);
  }

  private isOutdated(cmd: string): boolean {
    return ONLY_LATEST.has(cmd) && this.openRequests.isUnanswered(cmd);
  }

  /** Silence counts as a refusal. An answer that comes later still reaches the models. */
  private onSilence(cmd: string): void {
    if (!this.isOutdated(cmd)) this.onError(cmd, id_c_msgCode.checkYourNet);
  }

  private loseRequests(): void {
    for (const { cmd, isPurchase } of this.openRequests.clear())
      this.emit(SocketEvent.lost, this, cmd, isPurchase);
  }

  onClosed(bySocket: boolean): void {
    console.log(`socket onClosed:${bySocket ? 0 : 1}`);
    this.emit(SocketEvent.close, this);
    this.loseRequests();
    // An open link that closes is left to the receive time-out.
    if (this.state === State.connected || this.state === State.closed || this.state === State.kickout) return;
    this.close();
    this.reConnect();
  }

  connectTimeout(): void {
    console.log('socket-connectTimeout');
    if (this.connected) return;
    this.state = State.conTimeout;
    this.onClosed(false);
  }

  /** Ends the link; only `connect` and `reConnect` open a new one. */
  close(): void {
    clock.timers.clear(this, this.checkAlive);
    clock.timers.clear(this, this.connectTimeout);
    clock.timers.clear(this, this.retry);
    this.dropSocket();
    this.state = State.closed;
    this.receivedAt = this.checkedAt = 0;
  }

  reConnect(): void {
    if (this.state === State.connected || this.state === State.kickout) return;
    this.retries++;
    console.log('reConnect', this.retries);
    this.emit(NetEvent.reconnect, this);
    clock.timers.once(this.get_freq(), this, this.retry);
  }

  /** Milliseconds before the current attempt. */
  get_freq(): number {
    return RETRY_SECONDS[this.retries % RETRY_SECONDS.length] * 1000;
  }

  private retry(): void {
    this.connect();
  }

  private dropSocket(): void {
    this.socket?.dropListeners();
    this.socket?.close();
    this.socket = undefined;
    this.loseRequests();
  }
}

/** Frames from outside are checked before anyone reads them. */
function isFrame(value: unknown): value is Frame {
  if (!isPlainObject(value) || typeof (value.cmd ?? '') !== 'string') return false;
  return (value.res ?? null) === null || isPlainObject(value.res);
}

export const getClient = (options?: ConnectOptions): WsClient => new WsClient(options);
