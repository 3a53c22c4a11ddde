const MILLISECONDS = 5;

/**
 * What clients ask is done in the order in which it came, a few milliseconds at a time. In between, the program
 * takes in new connections: only one each time, so that without such pauses they would wait for everybody else.
 */
export class Turns {
  private waiting: (() => void)[] = [];

  add(step: () => void): void {
    if (this.waiting.push(step) === 1) setImmediate(this.run);
  }

  private readonly run = (): void => {
    const end = performance.now() + MILLISECONDS;
    let done = 0;
    while (done < this.waiting.length && performance.now() < end) this.waiting[done++]();
    this.waiting = this.waiting.slice(done);
    if (this.waiting.length > 0) setImmediate(this.run);
  };
}
