import { clock } from '../../platform/clock/Clock';
import { pointer } from '../../platform/input/Pointer';
import { currentRenewal } from '../base/renewal';
import { afterFrame, ANSWER_TIMEOUT, LATE_ANSWER, TAP_REST } from './timeouts';

/** A request that waits for its answer. */
interface Request {
  cmd: string;
  /** The whole frame, by which equal requests are known. */
  frame: string;
  isPurchase: boolean;
  sentAt: number;
  /** When a finger had last gone down by then. */
  pressedAt: number;
  /** A hasty finger has asked for the same once more while it waited. */
  isTappedOn: boolean;
  /** The renewal that has asked, or 0. */
  renewal: number;
  /** An answer has come that belongs to this one, or to an older one that had waited in vain. */
  isPerhapsAnswered: boolean;
  /** An equal request was still under way when this one was sent, and has been granted. */
  repeatsGranted: boolean;
}

/** What an answer tells of its request. */
type Answered = Readonly<Pick<Request, 'renewal' | 'repeatsGranted'>>;

/** For pushes, and for answers that nobody can place. */
const UNASKED: Answered = { renewal: 0, repeatsGranted: false };

/** The requests that wait for an answer. Those of one command are answered in their order. */
export class OpenRequests {
  private requests: Request[] = [];
  /** How many requests of a command have waited in vain. Their answers may still come, before those of newer ones. */
  private readonly overdue = new Map<string, number>();
  /** Purchases that were made, or granted late, a moment ago. */
  private readonly justBought = new Set<string>();
  /** The last of them, and when the finger did what has bought it. */
  private readonly last = { frame: '', tappedAt: -Infinity };

  /** `silent` hears of each request that has waited in vain. */
  constructor(private readonly silent: (cmd: string) => void) {}

  add(cmd: string, frame: string, isPurchase: boolean): void {
    const request: Request = {
      cmd,
      frame,
      isPurchase,
      // Nothing is answered before the frame ends.
      sentAt: clock.frameTime,
      pressedAt: pointer.pressedAt,
      isTappedOn: false,
      renewal: currentRenewal(),
      isPerhapsAnswered: false,
      repeatsGranted: false,
    };
    this.requests.push(request);
    clock.timers.once(afterFrame(ANSWER_TIMEOUT), request, () => {
      this.strike(request);
      if (request.isPerhapsAnswered) return;
      this.overdue.set(cmd, (this.overdue.get(cmd) ?? 0) + 1);
      this.silent(cmd);
    });
  }

  /** A quick answer must not let the second of two taps buy again. */
  rest(frame: string): void {
    this.holdBack(frame, TAP_REST);
    Object.assign(this.last, { frame, tappedAt: pointer.at });
  }

  isResting(frame: string): boolean {
    if (this.justBought.has(frame)) return true;
    // While the page hangs, two quick taps are dealt with far apart. Keys buy without a tap.
    const isTapped = clock.now - pointer.pressedAt < TAP_REST;
    const since = pointer.at - this.last.tappedAt;
    return isTapped && frame === this.last.frame && since > 0 && since < TAP_REST;
  }

  has(cmd: string): boolean {
    return this.requests.some((request) => request.cmd === cmd);
  }

  /** Whether the answer to a request of the command is certainly still to come. */
  isUnanswered(cmd: string): boolean {
    return this.requests.some((request) => request.cmd === cmd && !request.isPerhapsAnswered);
  }

  hasFrame(frame: string): boolean {
    return this.requests.some((request) => request.frame === frame);
  }

  /** A finger has asked again for what waits. */
  tapOn(frame: string): void {
    for (const request of this.requests) if (request.frame === frame) request.isTappedOn = true;
  }

  /** Strikes the oldest request of a command, and gives it. What was refused may be tried again at once. */
  answer(cmd: string, isRefused: boolean): Answered {
    const request = this.requests.find((one) => one.cmd === cmd);
    const overdue = this.overdue.get(cmd);
    if (overdue) {
      this.overdue.set(cmd, overdue - 1);
      if (request) request.isPerhapsAnswered = true;
      return UNASKED;
    }
    if (!request) return UNASKED;
    this.strike(request);
    if (isRefused) this.forgetPurchase(request.frame);
    else {
      for (const one of this.requests) if (one.frame === request.frame) one.repeatsGranted = true;
      if (request.isPurchase) this.restWhenLate(request);
    }
    return request;
  }

  /** Strikes all, and gives them. */
  clear(): readonly Readonly<Request>[] {
    const open = this.requests;
    this.requests = [];
    this.overdue.clear();
    for (const request of open) clock.timers.clearAll(request);
    return open;
  }

  private restWhenLate({ frame, sentAt, pressedAt, isTappedOn }: Request): void {
    // Whoever has tapped something else meanwhile, such as the ware that he wants once more, means his next tap.
    if (!isTappedOn && pointer.pressedAt !== pressedAt) return;
    const { after, rest } = LATE_ANSWER[isTappedOn ? 'hasty' : 'calm'];
    if (clock.now - sentAt > after) this.holdBack(frame, rest);
  }

  private holdBack(frame: string, ms: number): void {
    this.justBought.add(frame);
    clock.timers.once(afterFrame(ms), {}, () => this.justBought.delete(frame));
  }

  private forgetPurchase(frame: string): void {
    this.justBought.delete(frame);
    if (frame === this.last.frame) this.last.frame = '';
  }

  private strike(request: Request): void {
    clock.timers.clearAll(request);
    this.requests = this.requests.filter((one) => one !== request);
  }
}
