import { clock } from '../../platform/clock/Clock';

/** As long as the link may be silent. */
const LONGEST = 6000;

/** Keeps taps back while a request waits for its answer. It opens by itself, since a request may be lost. */
export class TapLock {
  private closedUntil = 0;

  /** False when it is closed already: `if (this.lock.take()) exeCmd(…, this)` */
  take(): boolean {
    if (clock.now < this.closedUntil) return false;
    this.closedUntil = clock.now + LONGEST;
    return true;
  }

  /** For the answer, also when it is a refusal. */
  open(): void {
    this.closedUntil = 0;
  }
}
