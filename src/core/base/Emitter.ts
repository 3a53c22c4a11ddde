import type { Callback } from '../../platform/clock/Timers';
import { removeAt } from '../../platform/lists';
import { type Key, MyWeakMap } from './MyWeakMap';
import { get, restore } from './pool';

/** A listener. Records are pooled, because events come and go many times in a frame. */
class EventBin {
  cb: Callback | undefined = undefined;
  target: unknown = undefined;
  once = false;
}

/** The listeners of one event. While it is being emitted, removed ones leave a gap. Pooled as well. */
export class EventList {
  readonly bins: (EventBin | undefined)[] = [];
  emitting = 0;
  count = 0;

  find(callback: Callback, target: unknown): number {
    const { bins } = this;
    for (let i = 0; i < bins.length; i++)
      if (bins[i]?.cb === callback && bins[i]!.target === target) return i;
    return -1;
  }

  add(callback: Callback, target: unknown, once: boolean): void {
    const bin = get('EventBin', EventBin);
    bin.cb = callback;
    bin.target = target;
    bin.once = once;
    this.bins.push(bin);
    this.count++;
  }

  removeAt(index: number): void {
    const bin = this.bins[index];
    if (!bin) return;
    if (this.emitting > 0) this.bins[index] = undefined;
    else removeAt(this.bins, index);
    this.count--;
    bin.cb = undefined;
    bin.target = undefined;
    bin.once = false;
    restore('EventBin', bin);
  }

  close(): void {
    let kept = 0;
    for (const bin of this.bins) if (bin) this.bins[kept++] = bin;
    this.bins.length = kept;
  }
}

/** Publishes named events. The listener that registered last is called first. */
export class Emitter {
  private lists: MyWeakMap<EventList> | undefined;
  private gone = false;

  /** Of all events, for finding leaks. */
  get listenerCount(): number {
    const { lists } = this;
    return lists?.keys.reduce((sum, event) => sum + lists.get(event)!.count, 0) ?? 0;
  }

  /** A listener is known by event, callback and target; registering it again changes nothing. */
  on(event: Key, callback: Callback, target?: unknown, once = false): void {
    let list = this.events.get(event);
    if (!list) this.events.set(event, (list = get('EventList', EventList)));
    if (list.find(callback, target) < 0) list.add(callback, target, once);
  }

  once(event: Key, callback: Callback, target?: unknown): void {
    this.on(event, callback, target, true);
  }

  /** Removes one listener, all of a target, all of an event, or, without arguments, all. */
  off(event?: Key, callback?: Callback, target?: unknown): void {
    if (event === undefined) {
      if (this.lists) for (const name of this.lists.keys) this.off(name);
      this.lists = undefined;
      return;
    }
    const list = this.lists?.get(event);
    if (!list) return;
    for (let i = list.bins.length - 1; i >= 0; i--) {
      const bin = list.bins[i];
      if (!bin) continue;
      const named = callback === undefined || bin.cb === callback;
      const owned = (callback === undefined && target === undefined) || bin.target === target;
      if (named && owned) list.removeAt(i);
    }
    if (callback !== undefined || target !== undefined) return;
    this.lists?.del(event);
    if (list.emitting === 0) restore('EventList', list);
  }

  emit(event: Key, ...args: unknown[]): void {
    const list = this.lists?.get(event);
    if (!list || list.count === 0) return;
    list.emitting++;
    try {
      for (let i = list.bins.length - 1; i >= 0; i--) {
        const bin = list.bins[i];
        if (!bin) continue;
        const { cb, target, once } = bin;
        cb!.apply(target, args);
        if (once && list.bins[i] === bin) list.removeAt(i);
      }
    } finally {
      list.emitting--;
      if (list.emitting === 0 && list.count < list.bins.length) list.close();
    }
  }

  hasEvent(event: Key, callback?: Callback, target?: unknown): boolean {
    const list = this.lists?.get(event);
    if (!list) return false;
    return callback ? list.find(callback, target) >= 0 : list.count > 0;
  }

  get events(): MyWeakMap<EventList> {
    return (this.lists ??= new MyWeakMap());
  }

  get destroyed(): boolean {
    return this.gone;
  }

  dtor(): void {
    this.off();
    this.gone = true;
  }
}
