/*
 * Lets a player act on the services over a real socket, with a relay of his own. `enter` comes
 * first, since the relay drops frames for a link that was never connected; after that each `ask`
 * sends one request and waits for the answer that bears its command.
 */
import { SERVERS } from '../../server/services/servers';
import { cmdID } from '../../src/defs/models/accountEntity';
import { iface } from '../../src/defs/protocol/iface';
import { type ArgName, type Route, routeArgs } from '../../src/defs/protocol/routeArgs';
import { answersIn, reasonOf } from './answers';
import { Relay } from './Relay';
import type { Arrived } from './wire';
import type { World } from './World';

export type RouteArgs<R extends Route> = { readonly [A in ArgName<R>]?: unknown };

const LINK = 0;
/**
 * Extra rounds after the first look, each an empty `carry` that pings the open link once: 21 looks
 * in all before `ask` gives up.
 */
const MOST_WAITS = 20;

/** A player in the game who has no client: he only sends requests. */
export class Companion {
  private readonly relay: Relay;

  constructor(private readonly world: World) {
    this.relay = new Relay(world);
  }

  async enter(name: string): Promise<void> {
    const { accounts } = this.world.services;
    // The account must exist by now; nothing here makes one.
    const account = accounts.find(name)!;
    const { loginKey, linkKey } = await accounts.giveKeys(account);
    const address = `ws://127.0.0.1:${this.world.port}/?vKey=${linkKey}`;
    await this.relay.carry([{ kind: 'connect', link: LINK, address, protocols: ['perMessageDeflate'] }]);
    // Sent and matched under `cmdID.enterGame` in place of the route's name.
    await this.ask(
      'c_account_enterGame',
      { accountId: account.id, loginKey, serverId: SERVERS },
      cmdID.enterGame,
    );
  }

  /** Gives the answer's value; a refusal is an error. */
  async ask<R extends Route>(route: R, args?: RouteArgs<R>, cmd: string = route): Promise<unknown> {
    const text = JSON.stringify({ cmd, iface: iface[route], args: routeArgs(route, args) });
    // Takes the first answer with this command. The relay hands over each message only once, so
    // whatever else came with it is dropped.
    const answerIn = (arrived: readonly Arrived[]) => answersIn(arrived).find((one) => one.cmd === cmd);
    let answer = answerIn(await this.relay.carry([{ kind: 'frame', link: LINK, text }]));
    // On a busy machine an answer may come a little later than the relay expects.
    for (let waits = 0; !answer && waits < MOST_WAITS; waits++) answer = answerIn(await this.relay.carry([]));
    if (!answer) throw new Error(`${route} got no answer`);
    if (answer.res.m) throw new Error(`${route} was refused: ${reasonOf(answer.res.m)}`);
    return answer.res.v;
  }

  close(): Promise<void> {
    return this.relay.close();
  }
}
