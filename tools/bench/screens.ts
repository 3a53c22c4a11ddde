import type { Venue } from '../tour/Client';
import { inBrowser } from '../tour/inBrowser';
import { allFeatures, stopsOf } from '../tour/runFeature';
import { runStop } from '../tour/runStop';
import { master, type Stop } from '../tour/Stop';
import { withoutScreen } from '../tour/withoutScreen';
import { DESKTOP } from './entrance';

const GOAL = 50;
/** So many of the slowest screens are timed in Chromium. */
const SUSPECTS = 5;
const ROUNDS = 2;

/** These come once, with the start of the program and with the login record behind the loading picture. */
const ENTRANCE = ['Index', 'FightScene', 'GameMenu'];

/** After so many features the tour tells how far it is. */
const TELLS_EVERY = 10;

type Tell = (line: string) => void;

interface Opening {
  screen: string;
  ms: number;
  stop: Stop;
  title: string;
}

async function openingsOf(stop: Stop, title: string, venue: Venue): Promise<Opening[]> {
  const { findings, failure } = await runStop(stop, venue);
  if (failure) console.warn(`"${title}" failed on its way: ${failure.split('\n', 2).join(', ')}`);
  return findings.flatMap(({ openings }) => openings).map(([screen, ms]) => ({ screen, ms, stop, title }));
}

const slowestFirst = (a: Opening, b: Opening): number => b.ms - a.ms;

async function tour(venue: Venue, tell: Tell): Promise<Opening[]> {
  const all: Opening[] = [];
  const features = allFeatures().filter((name) => name !== 'randomTaps');
  for (const [visited, feature] of features.entries()) {
    if (visited % TELLS_EVERY === 0) tell(`  ${visited} of ${features.length} features visited`);
    for (const [name, stop] of Object.entries(await stopsOf(feature)))
      all.push(...(await openingsOf(stop, `${feature}: ${name}`, venue)));
  }
  return all;
}

/** The best of a few rounds, since the others met a collection of garbage or a busy machine. */
async function timeAgain(suspect: Opening, venue: Venue): Promise<Opening> {
  let ms = Infinity;
  for (let round = 0; round < ROUNDS; round++) {
    const openings = await openingsOf(suspect.stop, suspect.title, venue);
    const own = openings.filter(({ screen }) => screen === suspect.screen);
    if (own.length > 0) ms = Math.min(ms, Math.max(...own.map((one) => one.ms)));
  }
  return { ...suspect, ms };
}

/** The screens whose slowest opening stays slow when it is timed again. */
async function suspectsAmong(openings: Opening[], venue: Venue): Promise<Opening[]> {
  const suspects = new Map<string, Opening>();
  const confirmed = new Set<Opening>();
  while (suspects.size < SUSPECTS) {
    const slowest = openings.sort(slowestFirst).find(({ screen }) => !suspects.has(screen))!;
    if (confirmed.has(slowest)) suspects.set(slowest.screen, slowest);
    else slowest.ms = Math.min(slowest.ms, (await timeAgain(slowest, venue)).ms);
    confirmed.add(slowest);
  }
  return [...suspects.values()];
}

const list = (openings: Opening[]): string =>
  openings.map(({ screen, ms }) => `${screen} ${Math.round(ms)}`).join(', ');

/** Finds the slowest screens without a browser, which takes minutes, and times those in one. */
export async function screens(tell: Tell): Promise<void> {
  process.env.TZ = 'Asia/Shanghai';
  const headless = await withoutScreen(DESKTOP, { timesExactly: true });
  const openings = await tour(headless, tell);
  const inGame = openings.filter(({ screen }) => !ENTRANCE.includes(screen));
  tell('  all visited, the slowest are timed again');
  const suspects = await suspectsAmong(inGame, headless);
  const count = new Set(inGame.map(({ screen }) => screen)).size;
  tell(`of ${count} screens on the tour the slowest without a browser, in ms: ${list(suspects)}`);
  const venue = await inBrowser(DESKTOP);
  try {
    const timed: Opening[] = [];
    for (const suspect of suspects) timed.push(await timeAgain(suspect, venue));
    const [slowest] = timed.sort(slowestFirst);
    tell(`the same in Chromium, by the clock on the wall: ${list(timed)}`);
    tell(`the slowest takes ${slowest.ms.toFixed(0)} ms (goal ${GOAL}), at the stop "${slowest.title}"`);
    const entering = { screen: 'FightScene', ms: Infinity, stop: master.wait(1), title: 'entering' };
    tell(`entering the game takes the richest player ${(await timeAgain(entering, venue)).ms.toFixed(0)} ms`);
  } finally {
    await venue.close();
  }
}
