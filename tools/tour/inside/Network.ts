import { clock } from '../../../src/platform/clock/Clock';
import { http } from '../../../src/platform/net/http';
import { type RawSocket, sockets } from '../../../src/platform/net/Socket';
import { answersIn } from '../answers';
import type { Arrived, Exchange, Sent } from '../wire';

const State = { connecting: 0, open: 1, closed: 3 } as const;

/** Game time after which the services are heard even though nothing was sent. */
const QUIET = 250;

/** Game time for which a slow network keeps what the services send. */
const SLOWNESS = 1000;

const STATE: ReadonlySet<string> = new Set([
  'cmd_user_update',
  'cmd_bag_itemChange',
  'cmd_heroManager_update',
]);

/** "silent" swallows requests, so nobody answers them; "slow" keeps back what the services send for a second. */
export type Mood = 'usual' | 'silent' | 'slow';

interface Link extends RawSocket {
  readyState: number;
}

/** The command of a request that must be answered: those on the routes of the game's features. */
function commandOf(text: string): string | undefined {
  const { cmd, iface } = JSON.parse(text) as { cmd: string; iface?: string };
  return iface?.startsWith('a.') ? cmd : undefined;
}

/**
 * The client's end of the network. No game time passes while a message travels, so a stop plays the same on
 * a busy machine as on an idle one.
 */
export class Network {
  private readonly links: Link[] = [];
  private readonly calls = new Map<number, (text: string | undefined) => void>();
  private called = 0;
  private sent: Sent[] = [];
  private exchangedAt = 0;
  private readonly late: { at: number; one: Arrived }[] = [];
  /** The last push of each command that tells the player's state. */
  private readonly pushes = new Map<string, Arrived & { kind: 'frame' }>();
  mood: Mood = 'usual';
  /** The commands of the requests since `record`. */
  private asked: string[] | undefined;

  constructor(private readonly exchange: Exchange) {
    sockets.connect = (address, protocols) => this.connect(address, protocols);
    http.send = (address) => this.call(address);
  }

  get isDue(): boolean {
    return this.sent.length > 0 || this.late.length > 0 || clock.now - this.exchangedAt >= QUIET;
  }

  async flush(): Promise<void> {
    const { sent } = this;
    this.sent = [];
    this.exchangedAt = clock.now;
    for (const one of await this.exchange(clock.now, sent)) {
      if (this.mood === 'slow' || this.late.length > 0) this.late.push({ at: clock.now + SLOWNESS, one });
      else this.receive(one);
    }
    while (this.late.length > 0 && this.late[0].at <= clock.now) this.receive(this.late.shift()!.one);
  }

  /** Begins a new list, which gets the command of each request from now on. */
  record(): readonly string[] {
    return (this.asked = []);
  }

  /** The services tell the player's state once more. */
  repeatPushes(): void {
    for (const push of this.pushes.values()) this.receive(push);
  }

  private connect(address: string, protocols: string[]): RawSocket {
    const link = this.links.length;
    this.sent.push({ kind: 'connect', link, address, protocols });
    return (this.links[link] = {
      readyState: State.connecting,
      onopen: null,
      onmessage: null,
      onclose: null,
      send: (text) => this.send(link, text),
      close: () => void this.sent.push({ kind: 'close', link }),
    });
  }

  private send(link: number, text: string): void {
    const command = commandOf(text);
    if (command) this.asked?.push(command);
    if (!command || this.mood !== 'silent') this.sent.push({ kind: 'frame', link, text });
  }

  private call(address: string): Promise<string> {
    const call = this.called++;
    this.sent.push({ kind: 'call', call, address });
    return new Promise((done, fail) =>
      this.calls.set(call, (text) => (text === undefined ? fail(new Error('no answer')) : done(text))),
    );
  }

  private receive(one: Arrived): void {
    if (one.kind === 'answer') {
      this.calls.get(one.call)!(one.text);
      this.calls.delete(one.call);
      return;
    }
    const link = this.links[one.link];
    if (one.kind === 'frame') {
      for (const { cmd } of answersIn([one])) if (STATE.has(cmd)) this.pushes.set(cmd, one);
      return link.onmessage?.({ data: one.text });
    }
    link.readyState = one.kind === 'open' ? State.open : State.closed;
    (one.kind === 'open' ? link.onopen : link.onclose)?.(undefined as never);
  }
}
