import type { Callback } from '../clock/Timers';

interface Listener {
  type: string;
  callback: Callback;
  owner: unknown;
  once: boolean;
  live: boolean;
}

const NONE: readonly Listener[] = [];

const isLive = ({ live }: Listener): boolean => live;

/** The listeners of one node, called in the order in which they registered. A node has few, of all types together. */
export class NodeEvents {
  /** The list is replaced, never changed, so that a running `emit` keeps its order. */
  private listeners = NONE;

  has(type: string): boolean {
    for (const entry of this.listeners) if (entry.type === type) return true;
    return false;
  }

  add(type: string, callback: Callback, owner: unknown, once: boolean): void {
    if (this.find(type, callback, owner)) return;
    this.listeners = this.listeners.concat({ type, callback, owner, once, live: true });
  }

  remove(type: string, callback: Callback, owner: unknown): void {
    const entry = this.find(type, callback, owner);
    if (entry) this.drop(entry);
  }

  clear(type?: string): void {
    for (const entry of this.listeners) if (type === undefined || entry.type === type) this.drop(entry);
  }

  emit(type: string, args: unknown[]): void {
    for (const entry of this.listeners) {
      if (!entry.live || entry.type !== type) continue;
      if (entry.once) this.drop(entry);
      entry.callback.apply(entry.owner, args);
    }
  }

  private find(type: string, callback: Callback, owner: unknown): Listener | undefined {
    for (const one of this.listeners)
      if (one.type === type && one.callback === callback && one.owner === owner) return one;
    return undefined;
  }

  private drop(entry: Listener): void {
    entry.live = false;
    this.listeners = this.listeners.length === 1 ? NONE : this.listeners.filter(isLive);
  }
}
