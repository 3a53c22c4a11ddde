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
    // Schedules the next entry first, so that an exception in this one does not stop the queue.
    tm.later(this.start, this, this.pause);
    this.show(this.waiting.shift()!);
  }
}
