/*
 * Sends a route and its arguments to the account service as a GET address and splits the reply
 * into a value or a failure code. The awaiting variant wraps the plain one and shows the indicator
 * meanwhile.
 */
import { type ArgName, type Route, routeArgs } from '../../defs/protocol/routeArgs';
import { iface } from '../../defs/protocol/iface';
import { Game } from '../app/Game';
import { get } from '../net/request';

type AccountRoute = Route & `h_${string}`;
type Args<R extends Route> = { readonly [A in ArgName<R>]?: unknown };

/** Asks the account service. The address holds passwords and keys: it must never be logged. */
export function askAccountService<R extends AccountRoute>(
  route: R,
  args: Args<R>,
  done: (value: unknown) => void,
  failed: (code: number) => void = () => {},
): void {
  // Without the encoding, an `&` or `#` inside an argument would end the parameter early.
  const query = `r=${iface[route]}&a=${encodeURIComponent(JSON.stringify(routeArgs(route, args)))}&c=0`;
  get(`${Game.instance.loginUrl}/?${query}`, (code?: number | null, value?: unknown) => {
    if (code === undefined || code === null) done(value);
    else failed(code);
  });
}

/** The same under the waiting indicator. */
export function awaitAccountService<R extends AccountRoute>(
  route: R,
  args: Args<R>,
  done: (value: unknown) => void,
  failed: (code: number) => void = () => {},
): void {
  const game = Game.instance;
  game.showWaiting(true);
  askAccountService(
    route,
    args,
    (value) => {
      // Hidden before `done` runs, so that a further call started there can show the indicator
      // again.
      game.showWaiting(false);
      done(value);
    },
    (code) => {
      game.showWaiting(false);
      failed(code);
    },
  );
}
