import type { Run } from '../../server/features/activity/Run';
import { running } from '../../server/features/activity/running';
import { Player } from '../../server/players/Player';
import { iface } from '../../src/defs/protocol/iface';
import type { Route } from '../../src/defs/protocol/routeArgs';
import { LinkMainId as to } from '../../src/defs/screens/links';
import { wayTo } from './twelveWeeks';
import type { Trial } from './inside/Crawler';
import type { Visit } from './Visit';

/** Leads from the field to where the crawl begins. */
export type Way = (visit: Visit) => Promise<void>;

/** Stays there, where all menus are. */
export const toField: Way = () => Promise.resolve();

/** Requests of two quick taps arrive within this time. */
const DOUBLE_TAP = 500;

/** These two lead nowhere without an argument. */
const WITH_ARGUMENT: readonly number[] = [to.GuildCopyDetail, to.Activity];
export const toScreens: readonly Way[] = Object.values(to)
  .filter((id) => !WITH_ARGUMENT.includes(id))
  .map((id) => (visit) => visit.ask('link', [id]));

const takesTurns = ({ plan: { when } }: Run): boolean => typeof when === 'object' && 'week' in when;

/** To all that run, or only to those that take turns. */
export const toActivities = ({ player, world }: Visit, all = true): Way[] =>
  world.services.game
    .actFor(player, running)
    .filter((run) => all || takesTurns(run))
    .map((run) => async (visit) => {
      for (const target of wayTo(run)) await visit.ask('tapIfOpen', target);
    });

/**
 * Tries out every control behind some ways, each once. Gives what was wrong. Ways that lead to no screen, but at most
 * to something in the field, are left to the crawl that begins there: all menus take longer than anything else.
 */
export async function crawl(visit: Visit, trial: Trial, ways: readonly Way[]): Promise<string[]> {
  const wrong: string[] = [];
  const triesField = ways.includes(toField);
  let tried: string[] = [];
  for (const way of ways) {
    // Some controls lead away, and the rest of the screen is tried afterwards.
    for (let before = -1; before < tried.length;) {
      before = tried.length;
      await visit.ask('goHome');
      await way(visit);
      if ((await visit.ask('isInField')) !== triesField) break;
      const trials = await visit.ask('crawl', trial, tried);
      ({ tried } = trials);
      wrong.push(...trials.faults);
      if (await visit.ask('isOver')) wrong.push(...(await visit.leave()));
    }
    visit.takeRefusals();
  }
  return wrong;
}

/** While `play` runs, finds the routes on which two quick taps have paid twice for the same. */
export async function findDoublePayments(visit: Visit, play: () => Promise<unknown>): Promise<Set<Route>> {
  const { routes } = visit.world.services.game;
  const { pay } = Player.prototype;
  const found = new Set<Route>();
  const paidAt = new Map<string, number>();
  let pays = false;
  Player.prototype.pay = function (this: Player, costs) {
    pays = true;
    pay.call(this, costs);
  };
  const answer = routes.answer.bind(routes);
  routes.answer = (code, call, args) => {
    pays = false;
    const value = answer(code, call, args);
    const purchase = code + JSON.stringify(args);
    const { now } = visit.world;
    if (pays && now - (paidAt.get(purchase) ?? -Infinity) < DOUBLE_TAP)
      found.add(Object.entries(iface).find(([, route]) => route === code)![0] as Route);
    if (pays) paidAt.set(purchase, now);
    return value;
  };
  try {
    await play();
  } finally {
    Player.prototype.pay = pay;
  }
  return found;
}
