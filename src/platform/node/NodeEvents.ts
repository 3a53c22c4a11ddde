import type { Callback } from '../clock/Timers';

interface Listener {
  callback: Callback;
  owner: unknown;
  once: boolean;
  live: boolean;
}

/** The listeners of one node, called in the order in which they registered. */
export class NodeEvents {
  /** Lists are replaced, never changed, so that a running `emit` keeps its order. */
  private readonly lists = new Map<string, readonly Listener[]>();

  has(type: string): boolean {
    return this.lists.has(type);
  }

  add(type: string, callback: Callback, owner: unknown, once: boolean): void {
    const list = this.lists.get(type) ?? [];
    if (list.some((entry) => entry.callback === callback && entry.owner === owner)) return;
    this.lists.set(type, [...list, { callback, owner, once, live: true }]);
  }

  remove(type: string, callback: Callback, owner: unknown): void {
    const entry = this.lists.get(type)?.find((one) => one.callback === callback && one.owner === owner);
    if (entry) this.drop(type, entry);
  }

  clear(type?: string): void {
    for (const [name, list] of this.lists) {
      if (type !== undefined && name !== type) continue;
      for (const entry of list) entry.live = false;
      this.lists.delete(name);
    }
  }

  emit(type: string, args: unknown[]): void {
    for (const entry of this.lists.get(type) ?? []) {
      if (!entry.live) continue;
      if (entry.once) this.drop(type, entry);
      entry.callback.apply(entry.owner, args);
    }
  }

  private drop(type: string, entry: Listener): void {
    entry.live = false;
    const rest = this.lists.get(type)!.filter((one) => one !== entry);
    if (rest.length > 0) this.lists.set(type, rest);
    else this.lists.delete(type);
  }
}
