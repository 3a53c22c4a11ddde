import { RECEIVE_TIMEOUT } from '../../core/net/timeouts';
import { clock } from '../../platform/clock/Clock';

/** Keeps taps back while a request waits for its answer. It opens by itself, since a request may be lost. */
export class TapLock {
  private closedUntil = 0;

  /** Locks it; false when it was locked already: `if (this.lock.take()) exeCmd(…, this)` */
  take(): boolean {
    if (clock.now < this.closedUntil) return false;
    this.closedUntil = clock.now + RECEIVE_TIMEOUT;
    return true;
  }

  /** Call it when the answer arrives, also for a refusal. */
  open(): void {
    this.closedUntil = 0;
  }
}
