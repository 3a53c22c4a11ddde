/** Lets everybody do something a number of times in a span of time. */
export class RateLimit<Who> {
  private readonly most: number;
  private readonly span: number;
  private readonly times = new Map<Who, number>();
  private current = 0;

  constructor(most: number, span: number) {
    this.most = most;
    this.span = span;
  }

  allows(who: Who, now: number): boolean {
    const current = Math.floor(now / this.span);
    if (current !== this.current) this.times.clear();
    this.current = current;
    const times = (this.times.get(who) ?? 0) + 1;
    this.times.set(who, times);
    return times <= this.most;
  }
}
