import { onAnswer } from '../../src/core/model/answers';
import { setTimeout as wait } from 'node:timers/promises';
import { WebSocket } from 'ws';
import { App } from '../../src/core/app/App';
import { Game } from '../../src/core/app/Game';
import { BrowserBridge } from '../../src/core/bridge/BrowserBridge';
import { platform, usePlatform } from '../../src/core/bridge/platform';
import { cmdDispather } from '../../src/core/model/CmdDispatcher';
import { exeCmd } from '../../src/core/model/commands';
import { ClientStateType } from '../../src/defs/enums/app';
import { iface } from '../../src/defs/protocol/iface';
import { type ArgName, type Route, routeArgs } from '../../src/defs/protocol/routeArgs';
import { registerModels } from '../../src/model/models';
import type { TimeEntity } from '../../src/model/time/TimeEntity';
import { clock } from '../../src/platform/clock/Clock';
import { type RawSocket, sockets } from '../../src/platform/net/Socket';
import { MORNING } from './morning';

const LOCAL = 99999;
/** Real milliseconds, for only a server that no longer answers ends a wait. A busy machine may take its time. */
const PATIENCE = 60_000;

/** Of the newest client. It asks through whichever connection is the newest, so it must not outlive its client. */
let calendar: TimeEntity | undefined;

/** A frame as the server sent it. */
export interface Frame {
  cmd: string;
  bcmd?: string;
  res: { v?: unknown; m?: number; a?: unknown[]; code?: number };
}

/** The client without a screen, for tests of the services. Of several, the models belong to the newest. */
export class HeadlessClient {
  readonly app = new App();
  /** Everything that came over the game connection. */
  readonly frames: Frame[] = [];
  private asked = 0;
  private link: WebSocket | undefined;
  private onEcho: () => void = () => {};

  constructor(port: number) {
    // All clients share the clock, and a leap would look like a server that no longer answers.
    clock.now = Math.max(clock.now, MORNING);
    sockets.connect = (address, protocols) => this.connect(address, protocols);
    const here = `//localhost:${port}`;
    usePlatform(new BrowserBridge({ account: here, trace: here, rows: here, secure: false }));
    platform.config = this.app.config;
    cmdDispather.off();
    registerModels();
    calendar?.stop();
    this.app.run();
    calendar = Game.getEntity('timeEntity');
  }

  get inGame(): boolean {
    return this.app.clientState === ClientStateType.cst_inGame;
  }

  private connect(address: string, protocols: string[]): RawSocket {
    const socket = (this.link = new WebSocket(address, protocols));
    for (const event of ['pong', 'close']) socket.on(event, () => this.onEcho());
    // A client whose time runs fast may give up before the link is there.
    socket.on('error', () => {});
    socket.on('message', (data: Buffer) => {
      try {
        this.frames.push(JSON.parse(data.toString()) as Frame);
      } catch {
        // Some servers are told to send garbage.
      }
    });
    return socket as unknown as RawSocket;
  }

  /** Done when all has arrived that either side has sent over the game connection. */
  async echo(): Promise<void> {
    if (this.link?.readyState !== WebSocket.OPEN) return;
    await new Promise<void>((done) => {
      this.onEcho = done;
      this.link!.ping();
    });
  }

  /** Lets the client's time pass until something is so, as fast as the real one or some times faster. */
  async until(isSo: () => boolean, pace = 1): Promise<void> {
    const end = Date.now() + PATIENCE;
    while (!isSo()) {
      if (Date.now() > end) throw new Error(`this never happened: ${String(isSo)}`);
      clock.step(pace);
      await wait(1);
    }
  }

  /** Logs in, or registers first, and enters the game. */
  async enter(kind: 'Login' | 'Register', account: string, password = 'secret'): Promise<void> {
    const enter = (): void => exeCmd('cmd_account_EnterGame');
    const params = { account, password, confimPwd: password, channelId: LOCAL, type: 1 };
    const command = `cmd_account_${kind}` as const;
    exeCmd(command, params, onAnswer(command, enter));
    await this.until(() => this.inGame);
  }

  /** Sends a request and gives the result that the server answers. */
  async ask<R extends Route>(
    route: R,
    args?: { readonly [A in ArgName<R>]?: unknown },
  ): Promise<Frame['res']> {
    const command = `ask ${++this.asked}`;
    this.app.client.request(command, routeArgs(route, args), iface[route]);
    const answer = (): Frame | undefined => this.frames.find(({ cmd }) => cmd === command);
    await this.until(() => answer() !== undefined);
    return answer()!.res;
  }

  close(): void {
    this.app.client.close();
    this.app.client.dtor();
  }
}
