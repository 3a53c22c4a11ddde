/** What the buttons beside a count add to it, by the buttons' names. */
export type Steps = Readonly<Record<string, number>>;

const STEPS: Steps = { Min: -100, Reduce: -1, Plus: 1, Max: 100 };

interface Rules {
  /** Infinity without a limit. */
  most: () => number;
  /** Called with every new count. */
  show: (count: number) => void;
  /** A step of ±Infinity jumps to the largest or smallest count. */
  steps?: Steps;
}

/**
 * A count that the player chooses with buttons: at least 1, unless nothing is allowed. It gives the screen the
 * click handlers of its buttons.
 */
export class Quantity {
  private chosen = 1;

  constructor(
    screen: object,
    private readonly rules: Rules,
  ) {
    for (const [name, step] of Object.entries(rules.steps ?? STEPS)) {
      Object.assign(screen, { [`onClick${name}`]: () => (this.count += step) });
    }
  }

  get count(): number {
    return this.chosen;
  }
  set count(count: number) {
    const most = this.rules.most();
    this.chosen = Math.max(Math.min(1, most), Math.min(count, most));
    this.rules.show(this.chosen);
  }

  /** Shows the count anew, or the most that is still allowed. */
  renew(): void {
    this.count = this.chosen;
  }
}
