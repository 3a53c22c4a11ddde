import { once } from 'node:events';
import { WebSocket } from 'ws';
import { iface } from '../../src/defs/protocol/iface';
import { type Route, routeArgs } from '../../src/defs/protocol/routeArgs';
import type { Keys } from '../services/Accounts';
import type { Services } from '../services/startServices';
import { SERVERS } from '../services/servers';
import type { Frame } from './HeadlessClient';

/** A connection without a client behind it: it can send anything, and there can be many at a time. */
export class PlainLink {
  /** Everything that came. */
  readonly frames: Frame[] = [];
  readonly socket: WebSocket;
  private readonly keys: object;
  private readonly waiting = new Map<string, (result: Frame['res']) => void>();
  private asked = 0;

  private constructor(socket: WebSocket, keys: object) {
    this.socket = socket;
    this.keys = keys;
    // Whoever waits for an answer would wait for ever.
    socket.on('close', (reason) => {
      for (const done of this.waiting.values()) done({ code: reason });
    });
    socket.on('message', (data: Buffer) => {
      const frame = JSON.parse(data.toString()) as Frame;
      this.frames.push(frame);
      this.waiting.get(frame.cmd)?.(frame.res);
      this.waiting.delete(frame.cmd);
    });
  }

  /** Connects as the account of this name, which is registered if need be. */
  static async open(port: number, { accounts }: Services, name: string): Promise<PlainLink> {
    const account = accounts.find(name) ?? (await accounts.register(name, 'secret'));
    return PlainLink.connect(port, account.id, await accounts.giveKeys(account));
  }

  static async connect(port: number, accountId: number, { loginKey, linkKey }: Keys): Promise<PlainLink> {
    const socket = new WebSocket(`ws://localhost:${port}/?vKey=${linkKey}`, ['perMessageDeflate']);
    await once(socket, 'open');
    return new PlainLink(socket, { accountId, loginKey });
  }

  enter(serverId = SERVERS): Promise<Frame['res']> {
    return this.ask('c_account_enterGame', { ...this.keys, serverId });
  }

  ask(route: Route, args: object = {}): Promise<Frame['res']> {
    return this.askRaw(route, JSON.stringify(routeArgs(route, args)));
  }

  /** With the arguments as the text that travels. */
  askRaw(route: Route, args: string): Promise<Frame['res']> {
    const cmd = `ask ${++this.asked}`;
    return this.exchange(cmd, `{"cmd":"${cmd}","iface":"${iface[route]}","args":${args}}`);
  }

  /** Done when the server has dealt with everything that was sent before. */
  async beat(): Promise<void> {
    await this.exchange('heartbeat', '{"cmd":"heartbeat"}');
  }

  private exchange(cmd: string, frame: string): Promise<Frame['res']> {
    if (this.socket.readyState !== WebSocket.OPEN) throw new Error('the link has ended');
    this.socket.send(frame);
    return new Promise((done) => this.waiting.set(cmd, done));
  }
}
