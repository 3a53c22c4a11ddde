import { clock } from './Clock';
import { viewer } from './viewer';

const SECOND = 1000;

/** Time to read what shows. It passes only while the player sees the page, and whoever comes back has all of it again. */
export class ReadingTime {
  private ms = 0;
  private begun = 0;

  /** `show` is told once a second how many are left. */
  constructor(
    private readonly done: () => void,
    private readonly show: (seconds: number) => void = () => {},
  ) {}

  start(seconds: number): void {
    this.ms = seconds * SECOND;
    this.begun = clock.now;
    this.count();
  }

  stop(): void {
    clock.timers.clear(this, this.count);
  }

  private count(): void {
    const left = Math.max(0, this.ms - viewer.hasSeen(this.begun));
    this.show(Math.ceil(left / SECOND));
    if (left > 0) clock.timers.once(left % SECOND || SECOND, this, this.count);
    else this.done();
  }
}
