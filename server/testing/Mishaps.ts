import type { Reason } from '../services/refuse';

/**
 * What can happen to a request instead of its answer, or, with a delay in milliseconds, before it. A `cut` request does
 * nothing, while one whose answer is `lost` with the link has done its work.
 */
export type Mishap =
  'silence' | 'cut' | 'lost' | 'kickOut' | 'garbage' | { refuse: Reason } | { delay: number };

interface Plan {
  command: string;
  mishap: Mishap;
  times: number;
}

/** Makes things go wrong on purpose, for tests. */
export class Mishaps {
  private plans: Plan[] = [];

  /** The next requests of a command fare like this; "*" stands for every command. */
  plan(command: string, mishap: Mishap, times = 1): void {
    this.plans.push({ command, mishap, times });
  }

  clear(): void {
    this.plans = [];
  }

  take(command: string): Mishap | undefined {
    const plan = this.plans.find(({ command: own }) => own === command || own === '*');
    if (plan && --plan.times <= 0) this.plans.splice(this.plans.indexOf(plan), 1);
    return plan?.mishap;
  }
}
