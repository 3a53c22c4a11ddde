import { clock } from '../../platform/clock/Clock';
import { guard } from '../../platform/clock/guard';
import type { Callback } from '../../platform/clock/Timers';
import { newDate } from '../../core/base/serverClock';
import { TType } from '../../defs/enums/app';
import { Tick, TickList, type TimerTarget } from './TickList';

/** Shorter delays, in milliseconds, count as no delay. */
const LEAST_DELAY = 15;

/** `end` is the number of seconds left. */
class Countdown extends Tick {
  serve(): void {
    this.end--;
    if (this.end >= 0 && this.target && !this.target.destroyed) this.cb.call(this.target, this.end);
    else this.live = false;
  }

  finish(): void {
    this.cb.call(this.target, 0);
  }
}

/** `end` is the interval. */
class Loop extends Tick {
  private curTime = 0;

  serve(): void {
    if (this.target?.destroyed) {
      this.live = false;
      return;
    }
    this.curTime += TimeManager.MinTime;
    if (this.curTime < this.end) return;
    this.curTime -= this.end;
    if ((this.cb.call(this.target) as unknown) === true) this.live = false;
  }
}

/**
 * Countdowns towards a moment on the server's clock, repeated calls, and delayed calls. Ids of countdowns and
 * loops are counted apart, so `clear` needs the kind as well.
 */
export class TimeManager {
  static readonly MinTime = 33;
  static readonly Second = 1000;

  private readonly m_secondArr = new TickList<Countdown>(TimeManager.Second);
  private readonly m_loopArr = new TickList<Loop>(TimeManager.MinTime);

  /**
   * Calls with the whole seconds left, once a second, the last time with 0. When the end has passed already it
   * calls with 0 at once, and there is no id.
   */
  second<T extends TimerTarget>(
    cb: ((this: T, left: number) => void) | undefined,
    target: T,
    endTime: Date | number,
  ): number | undefined {
    const count = Math.round((Number(endTime) - newDate().getTime()) / TimeManager.Second);
    if (count > 0) return this.on(TType.second, cb as Callback, target, count);
    cb?.call(target, 0);
    return undefined;
  }

  /** Calls at every interval until the callback returns true. */
  loop<T extends TimerTarget>(cb: (this: T) => unknown, target: T, duration: number): number {
    return this.on(TType.loop, cb as Callback, target, duration);
  }

  /** Calls once, whether or not the target still lives. The result is for `clear`. */
  later<T, A extends unknown[]>(
    cb: (this: T, ...args: A) => void,
    target: T,
    delay: number,
    ...list: A extends [] ? [args?: A] : [args: A]
  ): Callback {
    const args = (list[0] ?? []) as A;
    if (delay < LEAST_DELAY) {
      cb.apply(target, args);
      return cb;
    }
    const run: Callback = (cb as Callback).bind(target, ...args);
    clock.timers.once(delay, this, run);
    return run;
  }

  clear(tid: number | Callback | null | undefined, type: TType): void {
    if (typeof tid === 'function') clock.timers.clear(this, tid);
    else if (tid) this.off(type, tid);
  }

  /** Ends all timers of a kind, or both countdowns and loops; countdowns are called with 0. */
  offAll(type?: TType): void {
    if (type !== TType.loop) this.m_secondArr.clear((countdown) => guard(countdown, countdown.finish));
    if (type !== TType.second) this.m_loopArr.clear();
  }

  clearAll(type?: TType): void {
    this.offAll(type);
  }

  on(type: TType, cb: Callback, target: TimerTarget, end: number): number {
    return type === TType.second
      ? this.m_secondArr.add(new Countdown(cb, target, end))
      : this.m_loopArr.add(new Loop(cb, target, end));
  }

  off(type: TType, tid: number): void {
    if (type === TType.second) this.m_secondArr.remove(tid);
    else this.m_loopArr.remove(tid);
  }
}

export const tm = new TimeManager();
