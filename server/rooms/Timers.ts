/*
 * Remembers each timer started here until it fires or is cancelled, so that a single `clear` ends
 * whatever is still pending.
 */
import type { Schedule, Timer } from '../services/Schedule';

/** Timers that end together, with a room or with somebody's stay in it. */
export class Timers {
  private readonly schedule: Schedule;
  private readonly running = new Set<Timer>();

  constructor(schedule: Schedule) {
    this.schedule = schedule;
  }

  after(ms: number, run: () => void): Timer {
    const timer = this.schedule.after(ms, () => {
      this.running.delete(timer);
      run();
    });
    this.running.add(timer);
    return {
      cancel: () => {
        this.running.delete(timer);
        timer.cancel();
      },
    };
  }

  every(ms: number, run: () => void): void {
    this.after(ms, () => {
      // The next turn is booked before `run`, so a `clear` called inside `run` ends the repetition
      // too.
      this.every(ms, run);
      run();
    });
  }

  clear(): void {
    for (const timer of this.running) timer.cancel();
    this.running.clear();
  }
}
