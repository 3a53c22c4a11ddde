/** Something that happens at one moment: the end of a timer, a tween, an animation. */
export abstract class Moment {
  time = 0;
  /** Place in the queue, -1 when not waiting. */
  slot = -1;
  order = 0;
  abstract fire(): void;
}

const before = (a: Moment, b: Moment): boolean => a.time < b.time || (a.time === b.time && a.order < b.order);

/** A heap: the next moment is at the front, equal times keep the order in which they were put. */
export class MomentQueue {
  private readonly heap: Moment[] = [];
  private orders = 0;

  get size(): number {
    return this.heap.length;
  }

  put(moment: Moment, time: number): void {
    if (moment.slot >= 0) this.take(moment);
    moment.time = time;
    moment.order = ++this.orders;
    moment.slot = this.heap.length;
    this.heap.push(moment);
    this.rise(moment);
  }

  take(moment: Moment): void {
    const { slot } = moment;
    if (slot < 0) return;
    moment.slot = -1;
    const last = this.heap.pop()!;
    if (last === moment) return;
    this.heap[slot] = last;
    last.slot = slot;
    this.rise(last);
    this.sink(last);
  }

  /** Takes out the first moment that is due at the time. */
  next(time: number): Moment | undefined {
    const first = this.heap[0];
    if (!first || first.time > time) return undefined;
    this.take(first);
    return first;
  }

  private rise(moment: Moment): void {
    while (moment.slot > 0) {
      const above = this.heap[(moment.slot - 1) >> 1];
      if (!before(moment, above)) return;
      this.swap(above, moment);
    }
  }

  private sink(moment: Moment): void {
    for (;;) {
      const left = this.heap[moment.slot * 2 + 1];
      const right = this.heap[moment.slot * 2 + 2];
      const least = right && left && before(right, left) ? right : left;
      if (!least || !before(least, moment)) return;
      this.swap(moment, least);
    }
  }

  private swap(upper: Moment, lower: Moment): void {
    const { slot } = upper;
    upper.slot = lower.slot;
    lower.slot = slot;
    this.heap[upper.slot] = upper;
    this.heap[lower.slot] = lower;
  }
}
