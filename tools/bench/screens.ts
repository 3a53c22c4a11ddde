import type { Venue } from '../tour/Client';
import { inBrowser } from '../tour/inBrowser';
import { allFeatures, stopsOf } from '../tour/runFeature';
import { runStop } from '../tour/runStop';
import type { Stop } from '../tour/Stop';
import { withoutScreen } from '../tour/withoutScreen';
import { DESKTOP } from './entrance';

const GOAL = 50;
/** So many of the slowest screens are timed again in Chromium, each so often. */
const SUSPECTS = 8;
const ROUNDS = 3;

interface Opening {
  screen: string;
  ms: number;
  stop: Stop;
  title: string;
}

async function openingsOf(stop: Stop, title: string, venue: Venue): Promise<Opening[]> {
  const { findings } = await runStop(stop, venue);
  return findings.flatMap(({ openings }) => openings).map(([screen, ms]) => ({ screen, ms, stop, title }));
}

const slowestFirst = (a: Opening, b: Opening): number => b.ms - a.ms;

/** The slowest opening of each screen on the whole tour. */
async function tour(): Promise<Opening[]> {
  const venue = await withoutScreen(DESKTOP);
  const all: Opening[] = [];
  for (const feature of allFeatures().filter((name) => name !== 'randomTaps')) {
    for (const [name, stop] of Object.entries(await stopsOf(feature)))
      all.push(...(await openingsOf(stop, `${feature}: ${name}`, venue)));
  }
  all.sort(slowestFirst);
  return all.filter((one) => one === all.find(({ screen }) => screen === one.screen));
}

/** The best of a few rounds, since the others did not have the machine for themselves. */
async function timeAgain(suspect: Opening, venue: Venue): Promise<Opening> {
  let ms = Infinity;
  for (let round = 0; round < ROUNDS; round++) {
    const openings = await openingsOf(suspect.stop, suspect.title, venue);
    const own = openings.filter(({ screen }) => screen === suspect.screen);
    if (own.length === 0) throw new Error(`"${suspect.title}" did not come to ${suspect.screen}`);
    ms = Math.min(ms, Math.max(...own.map((one) => one.ms)));
  }
  return { ...suspect, ms };
}

const list = (openings: Opening[]): string =>
  openings.map(({ screen, ms }) => `${screen} ${Math.round(ms)}`).join(', ');

/** Finds the slowest screens without a browser, which takes minutes, and times those in one. */
export async function screens(tell: (line: string) => void): Promise<void> {
  process.env.TZ = 'Asia/Shanghai';
  const openings = await tour();
  const suspects = openings.slice(0, SUSPECTS);
  tell(`of ${openings.length} screens on the tour the slowest without a browser, in ms: ${list(suspects)}`);
  const venue = await inBrowser(DESKTOP);
  try {
    const timed: Opening[] = [];
    for (const suspect of suspects) timed.push(await timeAgain(suspect, venue));
    const [slowest] = timed.sort(slowestFirst);
    tell(`the same in Chromium, by the clock on the wall: ${list(timed)}`);
    tell(`the slowest takes ${slowest.ms.toFixed(0)} ms (goal ${GOAL}), at the stop "${slowest.title}"`);
  } finally {
    await venue.close();
  }
}
