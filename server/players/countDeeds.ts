import type { Call, Feature } from '../features/Feature';
import type { Answered } from '../services/RouteTable';
import { daysLater, startOfDay } from '../services/serverDay';
import type { Deed } from './Deed';
import { keepsake } from './keepsake';
import type { Player } from './Player';
import type { ById } from './records';

/** Longer than any activity runs. */
const TALLIED_DAYS = 60;

/** What the totals of the deeds were when they were last counted. */
const totalsOf = keepsake<Record<string, number>>('deeds', () => ({}));
/** The days go by their first moment. */
const talliesOf = keepsake<Record<string, { all: number; days: ById<number> }>>('tallies', () => ({}));

/** The deeds of all features, each with its name. */
export function nameDeeds(features: readonly Feature[]): ReadonlyMap<Deed, string> {
  const names = new Map<Deed, string>();
  for (const [name, deed] of features.flatMap(({ deeds = {} }) => Object.entries(deeds))) {
    if ([...names.values()].includes(name)) throw new Error(`two deeds are called ${name}`);
    names.set(deed, name);
  }
  return names;
}

function growthOf(player: Player, name: string, { total }: Deed): number {
  if (!total) return 0;
  const totals = totalsOf(player);
  const now = total(player);
  const before = totals[name] ?? now;
  totals[name] = now;
  return Math.max(0, now - before);
}

function tally({ player, now }: Call, name: string, times: number): void {
  const record = (talliesOf(player)[name] ??= { all: 0, days: {} });
  const { days } = record;
  const today = startOfDay(now);
  record.all += times;
  days[today] = (days[today] ?? 0) + times;
  for (const day of Object.keys(days).map(Number)) if (daysLater(day, TALLIED_DAYS) < today) delete days[day];
}

/** What was done on days of the future was done today. */
export function bringTalliesBack(player: Player, now: number): void {
  const today = startOfDay(now);
  for (const { days } of Object.values(talliesOf(player))) {
    for (const day of Object.keys(days).map(Number)) {
      if (day <= today) continue;
      days[today] = (days[today] ?? 0) + days[day];
      delete days[day];
    }
  }
}

/** How often a tallied deed was done: ever, or on the server days from that of `from` to that of `until`. */
export function timesDone(player: Player, deed: Deed, from?: number, until = Infinity): number {
  const name = player.rules.deeds.get(deed);
  if (name === undefined || !deed.isTallied) throw new Error('this deed is not tallied');
  const { all, days } = talliesOf(player)[name] ?? { all: 0, days: {} };
  if (from === undefined) return all;
  return Object.entries(days)
    .filter(([day]) => Number(day) >= startOfDay(from) && Number(day) <= until)
    .reduce((sum, [, times]) => sum + times, 0);
}

/** Tells the features what the player has done since the last count, by the answered request if there is one. */
export function countDeeds(call: Call, answered?: Answered): void {
  const { player } = call;
  // Deeds may ask for the combat power.
  player.strengthen();
  const steps = new Map(player.uncounted);
  player.uncounted.clear();
  for (const [deed, name] of player.rules.deeds) {
    const requested = answered && deed.done?.[answered.route]?.(answered.args as never, answered.answer);
    const times = (steps.get(deed) ?? 0) + (requested ?? 0) + growthOf(player, name, deed);
    if (!times) continue;
    steps.set(deed, times);
    if (deed.isTallied) tally(call, name, times);
  }
  for (const feature of player.rules.features) feature.counted?.(call, steps);
}
