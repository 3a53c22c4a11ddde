/*
 * Plays the server side by replacing `http.send` and `sockets.connect`, so a test creates it
 * before the code under test connects. Entering the game passes four steps: the HTTP answer, the
 * opened socket, the answer to the enter command and the final push. Before each step the first
 * entry of `faults` is consulted. Calls, frames and links are recorded for the test to inspect.
 */
import { clock } from '../../../platform/clock/Clock';
import { http } from '../../../platform/net/http';
import { type RawSocket, sockets } from '../../../platform/net/Socket';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { iface } from '../../../defs/protocol/iface';

const { AccountEntity: account, ExAccount: answer, LoginData: login, UserEntity: user } = dsConsts;
const server = dsConsts.ServerInfoEntity;

/** Where a call may go wrong, and how. */
export type Step = 'login' | 'open' | 'enter' | 'done';
/**
 * At the login, "cut" rejects the call, "silent" leaves it pending and "garbled" returns broken
 * JSON. On the socket, `tell` gives the same words their meaning.
 */
export type Fault = 'cut' | 'silent' | 'late' | 'garbled' | 'refused';

export interface Frame {
  cmd: string;
  iface?: string;
  args: Record<string, unknown> | null;
}

const REFUSED = 8;

/**
 * `readyState` follows the WebSocket standard: 0 connecting, 1 open, 3 closed.
 */
interface Link extends RawSocket {
  readyState: number;
  address: string;
}

/** The account service and one game server, with one player. For tests: `faults` go wrong once, in their order. */
export class FakeServices {
  /**
   * Only the first entry is compared with the current step. With an "enter" fault ahead of a
   * "login" fault, the login goes well until the "enter" fault has been used up.
   */
  readonly faults: (readonly [Step, Fault])[] = [];
  readonly frames: Frame[] = [];
  readonly calls: { route: string; args: Record<string, unknown> }[] = [];
  readonly links: Link[] = [];
  /**
   * Has characters with a meaning in an address, so that a login without proper encoding does not
   * get through.
   */
  password = 'p&ss #1+';
  readonly loginKey = 'login-key';
  readonly vKey = 'verify-key';
  account: Record<number, unknown> = { [account.id]: 7, [account.name]: 'mo' };
  server: Record<number, unknown> = {
    [server.id]: 3,
    [server.name]: 'Ember',
    [server.area]: 'West',
    [server.host]: 'game.test',
    [server.port]: 81,
    [server.serverId]: 30,
    [server.indexId]: 31,
  };
  player: Record<number, unknown> = {
    [user.id]: 70,
    [user.nickName]: 'Mo',
    [user.lvl]: 9,
    [user.serverId]: 30,
  };
  newUser = 0;
  /** Milliseconds that what is "late" takes. */
  lateness = 4000;
  /** Hears everything and answers nothing. */
  isSilent = false;
  serverCount = 0;
  /** Answers of further calls, by route. */
  answers: Record<string, unknown> = {};

  constructor() {
    // These replacements are global and are not undone here: the newest instance answers all
    // calls.
    http.send = (address) => this.answerCall(address);
    sockets.connect = (address) => this.open(address);
  }

  /** The link that was opened last. */
  get link(): Link {
    return this.links.at(-1)!;
  }

  cut(): void {
    // Closed before the handler is called, so that it sees the final state and steps still pending
    // in `tell` are dropped.
    this.link.readyState = 3;
    this.link.onclose?.(undefined as never);
  }

  push(cmd: string, res: object): void {
    this.link.onmessage?.({ data: JSON.stringify({ cmd, res }) });
  }

  private takeFault(step: Step): Fault | undefined {
    if (this.faults[0]?.[0] !== step) return undefined;
    return this.faults.shift()![1];
  }

  private async answerCall(address: string): Promise<string> {
    const query = new URL(address).searchParams;
    const route = query.get('r')!;
    const args = JSON.parse(query.get('a')!) as Record<string, unknown>;
    this.calls.push({ route, args });
    const value = this.answers[route];
    // A prepared answer comes before the faults and the password check, and uses up no fault. Null
    // is an answer too; only undefined means that none was prepared.
    if (value !== undefined) return JSON.stringify({ m: null, v: value });
    const fault = this.takeFault('login');
    if (fault === 'cut') throw new Error('unreachable');
    if (fault === 'silent') return new Promise(() => {});
    if (fault === 'garbled') return '{"m":null,"v":[{"1"';
    // Only delays: the password is still checked afterwards.
    if (fault === 'late') await new Promise<void>((done) => clock.timers.once(this.lateness, {}, done));
    const isRefused = fault === 'refused' || (route === iface.h_account_login && args._1 !== this.password);
    if (isRefused) return JSON.stringify({ m: REFUSED });
    const accepted = {
      [answer.account]: this.account,
      [answer.loginKey]: this.loginKey,
      [answer.serverInfo]: this.server,
      [answer.serverCount]: this.serverCount,
      [answer.vKey]: this.vKey,
    };
    return JSON.stringify({ v: accepted });
  }

  private open(address: string): RawSocket {
    const link: Link = {
      address,
      readyState: 0,
      onopen: null,
      onmessage: null,
      onclose: null,
      send: (text) => this.hear(JSON.parse(text) as Frame),
      // Unlike `cut`, this does not call `onclose`.
      close: () => void (link.readyState = 3),
    };
    // Must come before `tell`, which ties the step to the last link in the list.
    this.links.push(link);
    this.tell('open', () => {
      link.readyState = 1;
      link.onopen?.(undefined as never);
    });
    return link;
  }

  private hear(frame: Frame): void {
    // Recorded even when silent, so that a test can still see what was sent.
    this.frames.push(frame);
    if (this.isSilent) return;
    if (frame.cmd === 'heartbeat') this.push(frame.cmd, {});
    if (frame.cmd !== 'cmd_account_EnterGame') return;
    const data = {
      [login.user]: this.player,
      [login.newUser]: this.newUser,
      // Some services write an empty list like this.
      [login.copyProgressList]: null,
    };
    this.tell('enter', () => {
      this.push(frame.cmd, { v: data });
      // Started inside the "enter" step, so the final push follows only if that step ran. Its own
      // fault is taken at that moment.
      this.tell('done', () => this.push('cmd_user_EnterDone', {}));
    });
  }

  /** Goes one step further on the game connection, unless something is to go wrong there. */
  private tell(step: Step, run: () => void): void {
    const { links } = this;
    // Remembers the link of this moment. If a newer one has been opened or this one closed by the
    // time the step is due, the step is dropped.
    const link = links.at(-1);
    const isOpen = (): boolean => links.at(-1) === link && link?.readyState !== 3;
    const onlyIfOpen = (): void => {
      if (isOpen()) run();
    };
    const fault = this.takeFault(step);
    if (fault === 'silent') return;
    if (fault === 'cut') clock.post(() => isOpen() && this.cut());
    else if (fault === 'garbled') clock.post(() => this.push('cmd_account_EnterGame', { v: [1] }));
    else if (fault === 'refused') clock.post(() => this.push('cmd_account_EnterGame', { m: REFUSED }));
    else if (fault === 'late') clock.timers.once(this.lateness, {}, onlyIfOpen);
    else clock.post(onlyIfOpen);
  }
}
