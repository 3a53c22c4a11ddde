import { tm } from '../../rules/time/TimeManager';

/** Shows things one after another, as they came, with a pause between two starts. */
export class PopUpQueue<T> {
  private readonly waiting: T[] = [];
  private isPlaying = false;

  constructor(
    private readonly pause: number,
    private readonly show: (entry: T) => void,
  ) {}

  push(entry: T): void {
    this.waiting.push(entry);
    if (!this.isPlaying) this.start();
  }

  private start(): void {
    this.isPlaying = this.waiting.length > 0;
    if (!this.isPlaying) return;
    // The next one is on its way first, so that an entry that cannot be shown stops nothing.
    tm.later(this.start, this, this.pause);
    this.show(this.waiting.shift()!);
  }
}
