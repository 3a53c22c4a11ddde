import { once } from 'node:events';
import { WebSocket } from 'ws';
import type { Arrived, Sent } from './wire';
import type { World } from './World';

/** Carries the messages of one client to the services, and knows when all answers are back. */
export class Relay {
  private readonly links = new Map<number, WebSocket>();
  private arrived: Arrived[] = [];

  constructor(private readonly world: World) {}

  async carry(sent: readonly Sent[]): Promise<Arrived[]> {
    for (const one of sent) await this.deliver(one);
    await this.settle();
    if (sent.length > 0) {
      // Where much has reached them, the services deal with a part of it later.
      await this.world.dealtWith();
      await this.settle();
    }
    const { arrived } = this;
    this.arrived = [];
    return arrived;
  }

  async close(): Promise<void> {
    for (const link of this.links.values()) {
      link.close();
      await settled(link);
    }
  }

  private async settle(): Promise<void> {
    for (const link of this.links.values()) await settled(link);
  }

  private async deliver(one: Sent): Promise<void> {
    if (one.kind === 'frame') this.links.get(one.link)?.send(one.text);
    else if (one.kind === 'close') this.links.get(one.link)?.close();
    else if (one.kind === 'connect') await this.connect(one.link, one.address, one.protocols);
    else {
      // The services end a link that nobody has used for seconds, and this process may stand still that long.
      const response = await fetch(new URL(one.address, `http://127.0.0.1:${this.world.port}/`), {
        headers: { connection: 'close' },
      });
      const text = await response.text();
      this.arrived.push({ kind: 'answer', call: one.call, text: response.ok ? text : undefined });
    }
  }

  private async connect(link: number, address: string, protocols: string[]): Promise<void> {
    const socket = new WebSocket(address, protocols);
    this.links.set(link, socket);
    socket.on('open', () => this.arrived.push({ kind: 'open', link }));
    socket.on('message', (data: Buffer) => this.arrived.push({ kind: 'frame', link, text: data.toString() }));
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      this.links.delete(link);
      this.arrived.push({ kind: 'closed', link });
    });
    await once(socket, 'open');
  }
}

/** What was sent before a ping has arrived when it is answered, in both directions. */
function settled(link: WebSocket): Promise<void> {
  return new Promise((done) => {
    const end = (): void => {
      link.off('pong', end).off('close', end);
      done();
    };
    link.on('pong', end).on('close', end);
    if (link.readyState === link.OPEN) link.ping();
  });
}
