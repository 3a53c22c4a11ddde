import { iface } from '../../src/defs/protocol/iface';
import type { ArgName, Route } from '../../src/defs/protocol/routeArgs';
import { refuse } from './refuse';
import { UNANSWERED } from './unanswered';

/** The arguments of a route by name, as the client sent them: unchecked. */
export type Args<R extends Route> = { readonly [A in ArgName<R>]?: unknown };

/** A request that was answered. */
export interface Answered {
  readonly route: Route;
  readonly args: object;
  readonly answer: unknown;
}

/** What is done for whom on each route. The result is the answer's value. */
export type Answers<Call> = { readonly [R in Route]?: (call: Call, args: Args<R>) => unknown };

type Answer = (call: unknown, args: object) => unknown;
type Sent = Readonly<Record<string, unknown>>;

const table: Readonly<Record<string, unknown>> = iface;

export function namedArgs<R extends Route>(route: R, sent: Sent): Args<R> {
  const keys = Object.entries((table[`${route}_args`] ?? {}) as Record<string, string>);
  return Object.fromEntries(keys.map(([name, key]) => [name, sent[key]])) as Args<R>;
}

/**
 * A route of the protocol that nobody answers and that is not listed as unanswered is our own fault; other codes are
 * the caller's.
 */
function refuseUnanswered(code: string): never {
  const route = Object.keys(table).find((name) => table[name] === code) as Route | undefined;
  if (route && !(UNANSWERED as readonly Route[]).includes(route))
    console.error(`Nobody answers the route ${route}`);
  refuse('noOpenNow');
}

/** What else happens with each request. */
interface Customs<Call> {
  /** Runs before the answer, and may refuse. */
  admit?(call: Call, route: Route, args: object): void;
  /** Hears of every answer. */
  tell?(call: Call, answered: Answered): void;
}

/** Finds what answers a request by the code of its route. */
export class RouteTable<Call> {
  private readonly byCode = new Map<string, readonly [route: Route, answer: Answer]>();
  private readonly customs: Customs<Call>;

  constructor(customs: Customs<Call> = {}) {
    this.customs = customs;
  }

  add(answers: Answers<Call>): void {
    for (const [route, answer] of Object.entries(answers) as [Route, Answer][]) {
      const code = iface[route];
      if (this.byCode.has(code)) throw new Error(`${route} is answered twice`);
      this.byCode.set(code, [route, answer]);
    }
  }

  answer(code: string, call: Call, sent: Sent): unknown {
    const known = this.byCode.get(code);
    if (!known) refuseUnanswered(code);
    const [route, answer] = known;
    const args = namedArgs(route, sent);
    this.customs.admit?.(call, route, args);
    const value = answer(call, args);
    this.customs.tell?.(call, { route, args, answer: value });
    return value;
  }
}
