import { clock } from '../../platform/clock/Clock';
import { ANSWER_TIMEOUT, TAP_REST } from './timeouts';

/** A request that waits for its answer. */
interface Request {
  cmd: string;
  /** The whole frame, by which equal requests are known. */
  frame: string;
  isPurchase: boolean;
}

/** The requests that wait for an answer. Those of one command are answered in their order. */
export class OpenRequests {
  private requests: Request[] = [];
  /** Purchases made a moment ago, answered or not. */
  private readonly justBought = new Set<string>();

  /** `silent` hears of each request that has waited in vain. */
  constructor(private readonly silent: (cmd: string) => void) {}

  add(cmd: string, frame: string, isPurchase: boolean): void {
    const request: Request = { cmd, frame, isPurchase };
    this.requests.push(request);
    clock.timers.once(ANSWER_TIMEOUT, request, () => {
      this.strike(request);
      this.silent(cmd);
    });
  }

  /** A quick answer must not let the second of two taps buy again. */
  rest(frame: string): void {
    this.justBought.add(frame);
    clock.timers.once(TAP_REST, {}, () => this.justBought.delete(frame));
  }

  isResting(frame: string): boolean {
    return this.justBought.has(frame);
  }

  has(cmd: string): boolean {
    return this.requests.some((request) => request.cmd === cmd);
  }

  hasFrame(frame: string): boolean {
    return this.requests.some((request) => request.frame === frame);
  }

  /** Strikes the oldest request of a command. What was refused may be tried again at once. */
  answer(cmd: string, isRefused: boolean): void {
    const request = this.requests.find((one) => one.cmd === cmd);
    if (!request) return;
    this.strike(request);
    if (isRefused) this.justBought.delete(request.frame);
  }

  /** Strikes all, and gives them. */
  clear(): readonly Readonly<Request>[] {
    const open = this.requests;
    this.requests = [];
    for (const request of open) clock.timers.clearAll(request);
    return open;
  }

  private strike(request: Request): void {
    clock.timers.clearAll(request);
    this.requests = this.requests.filter((one) => one !== request);
  }
}
