import { clock } from '../clock/Clock';
import { type FileSource, OutOfReach } from '../files/FileSource';

/** Files that a test makes up. Their arrival can be held back and let go in any order. */
export class MemoryFiles implements FileSource {
  /** Every address that was asked for, in order. */
  readonly asked: string[] = [];
  isCutOff = false;
  private readonly contents: Record<string, unknown>;
  private readonly held = new Map<string, () => void>();
  private readonly holds = new Set<string>();

  /** Texts stay as they are, other values arrive as JSON. */
  constructor(contents: Record<string, unknown>) {
    this.contents = contents;
  }

  /** Keeps a file from arriving until `release`. */
  hold(address: string): void {
    this.holds.add(address);
  }

  release(address: string): void {
    this.holds.delete(address);
    this.held.get(address)?.();
    this.held.delete(address);
  }

  async text(address: string): Promise<string> {
    const content = await this.fetch(address);
    return typeof content === 'string' ? content : JSON.stringify(content);
  }

  async bytes(address: string): Promise<ArrayBuffer> {
    return new TextEncoder().encode(await this.text(address)).buffer;
  }

  async picture(address: string): Promise<undefined> {
    await this.fetch(address);
  }

  private async fetch(address: string): Promise<unknown> {
    this.asked.push(address);
    if (this.holds.has(address)) await new Promise<void>((go) => this.held.set(address, go));
    if (this.isCutOff) throw new OutOfReach('no link');
    if (!(address in this.contents)) throw new Error('no such file');
    return this.contents[address];
  }
}

/** Lets everything arrive that is on its way, each round with a frame. */
export async function settle(rounds = 3): Promise<void> {
  for (let i = 0; i < rounds; i++) {
    await new Promise(setImmediate);
    clock.step(1);
  }
}
