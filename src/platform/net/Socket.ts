import { clock } from '../clock/Clock';

/** As much of a browser's socket as the program uses. */
export interface RawSocket {
  readonly readyState: number;
  onopen: ((event: never) => void) | null;
  onmessage: ((event: { data: unknown }) => void) | null;
  onclose: ((event: never) => void) | null;
  send(text: string): void;
  close(): void;
}

/** Opens connections; tests put their own here. */
export const sockets = {
  connect(address: string, protocols: string[]): RawSocket {
    const socket: unknown = new WebSocket(address, protocols);
    return socket as RawSocket;
  },
};

const OPEN = 1;

/** One connection. What arrives is handed over in order with the next frame. */
export class Socket {
  onOpen: () => void = () => {};
  onMessage: (text: string) => void = () => {};
  /** Also called when the connection never came up. */
  onClose: () => void = () => {};

  private raw: RawSocket | undefined;
  private listening = true;

  constructor(address: string, protocols: string[]) {
    try {
      this.raw = sockets.connect(address, protocols);
    } catch {
      // An address that browsers refuse outright ends like an unreachable one.
      this.hand(() => this.onClose());
      return;
    }
    this.raw.onopen = () => this.hand(() => this.onOpen());
    this.raw.onmessage = ({ data }: { data: unknown }) => {
      if (typeof data === 'string') this.hand(() => this.onMessage(data));
    };
    this.raw.onclose = () => this.hand(() => this.onClose());
  }

  get isOpen(): boolean {
    return this.raw?.readyState === OPEN;
  }

  /** False when the text could not go out. */
  send(text: string): boolean {
    if (!this.isOpen) return false;
    this.raw!.send(text);
    return true;
  }

  close(): void {
    this.raw?.close();
  }

  /** After this no event comes any more, not even one that has already arrived. */
  dropListeners(): void {
    this.listening = false;
  }

  private hand(event: () => void): void {
    clock.post(() => {
      if (this.listening) event();
    });
  }
}
