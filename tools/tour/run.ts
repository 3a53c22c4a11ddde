import { fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { buildClient, type Files } from './bundle';
import type { Size } from './Client';
import { allFeatures, type Errand, type Report, runFeature, stopsOf } from './runFeature';

/**
 * `npm run tour -- [feature[:stop] …] [--headless] [--phone] [--unseen] [--jobs n]` visits the stops of some features
 * or of all, in Chromium with pictures or without a screen.
 */
const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    headless: { type: 'boolean', default: false },
    phone: { type: 'boolean', default: false },
    unseen: { type: 'boolean', default: false },
    jobs: { type: 'string', default: '1' },
  },
});

// Dates read the same wherever the tour runs; the browser takes the zone over.
process.env.TZ = 'Asia/Shanghai';

const SIZE: Size = options.phone ? { width: 390, height: 844 } : { width: 640, height: 1136 };

/** These take very long, so they run only when they are named. */
const NAMED_ONLY = ['renewals', 'doubleTaps'];
/** These tap everything, and make no pictures worth their time. */
const TAPPERS = [...NAMED_ONLY, 'randomTaps', 'silence'];
const isWanted = (feature: string): boolean => !(options.headless ? NAMED_ONLY : TAPPERS).includes(feature);
/** Their few steps go through many screens. The one with the longest stops comes first. */
const LONGEST = [...TAPPERS, 'midnight'];
/** More than any other stop has. */
const STEPS_OF_LONGEST = 1000;

/** Tells a process that nothing is left to do. */
const DONE = 'done';

const features = allFeatures();
const asked = positionals.length > 0 ? positionals : features.filter(isWanted);
const featureOf = (name: string): string => name.split(':')[0];

/** Pictures of a feature share a folder, so its stops run together; without pictures each runs for itself. */
async function errandsOf(feature: string): Promise<Errand[]> {
  const words = asked
    .filter((name) => featureOf(name) === feature)
    .map((name) => name.slice(feature.length + 1));
  const all = Object.keys(await stopsOf(feature));
  const unknown = words.find((word) => !all.some((name) => name.includes(word)));
  if (unknown !== undefined) throw new Error(`no stop of ${feature} is called "${unknown}"`);
  const names = all.filter((name) => words.some((word) => name.includes(word)));
  return options.headless ? names.map((name) => ({ feature, names: [name] })) : [{ feature, names }];
}

/** Long errands come first, or the last ones would be waited for while all other processes are done. */
async function lengthOf({ feature, names }: Errand): Promise<number> {
  if (LONGEST.includes(feature)) return STEPS_OF_LONGEST * (LONGEST.length - LONGEST.indexOf(feature));
  const stops = await stopsOf(feature);
  return names.reduce((steps, name) => steps + stops[name].steps.length, 0);
}

async function plan(): Promise<Errand[]> {
  const errands = (await Promise.all([...new Set(asked.map(featureOf))].map(errandsOf))).flat();
  const lengths = new Map(
    await Promise.all(errands.map(async (errand) => [errand, await lengthOf(errand)] as const)),
  );
  return errands.sort((a, b) => (lengths.get(a) === lengths.get(b) ? 0 : lengths.get(b)! - lengths.get(a)!));
}

async function visit(client: Files, next: () => Promise<Errand | undefined>): Promise<Report[]> {
  const venue = options.headless
    ? await (await import('./withoutScreen')).withoutScreen(SIZE, { client })
    : await (await import('./inBrowser')).inBrowser(SIZE, client);
  const reports: Report[] = [];
  try {
    for (let errand = await next(); errand; errand = await next())
      reports.push(await runFeature(errand, venue));
  } finally {
    await venue.close();
  }
  return reports;
}

/** What a process beside the first one asks it for: the client, which is built once for all, and then errands. */
type Question = 'client' | 'next';

const ask = <T>(question: Question): Promise<T> =>
  new Promise((done) => process.once('message', (answer) => done(answer as T)).send!(question));

/** A process of its own takes errands until none is left. */
function visitBeside(client: Files, waiting: Errand[]): Promise<Report[]> {
  const child = fork(fileURLToPath(import.meta.url), process.argv.slice(2), {
    env: { ...process.env, TOUR_HELPER: '1' },
    serialization: 'advanced',
  });
  const answers = { client: () => client, next: () => waiting.shift() ?? DONE };
  return new Promise((done, fail) => {
    child.on('message', (said: Report[] | Question) =>
      typeof said === 'string' ? child.send(answers[said]()) : done(said),
    );
    child.on('close', (code) => fail(new Error(`a part of the tour ended with ${code}`)));
  });
}

function summarize(reports: Report[], isWhole: boolean): boolean {
  const findings = reports.flatMap((report) => report.findings);
  const fastest = new Map<string, number>();
  for (const [screen, ms] of findings.flatMap(({ openings }) => openings)) {
    fastest.set(screen, Math.min(ms, fastest.get(screen) ?? Infinity));
  }
  const times = [...fastest]
    .sort(([, a], [, b]) => b - a)
    .map(([screen, ms]) => `${screen} ${Math.round(ms)}`);
  console.log(`\nScript time of opening, in ms: ${times.join(', ')}`);
  const registered = new Set(findings.flatMap(({ shown }) => Object.keys(shown)));
  const unseen = [...registered].filter((name) => !findings.some(({ shown }) => shown[name]));
  console.log(`${registered.size - unseen.length} of ${registered.size} screens and cells have shown.`);
  const roamed = reports
    .filter(({ feature }) => feature === 'randomTaps')
    .flatMap((report) => report.findings);
  if (roamed.length > 0) {
    const reached = [...registered].filter((name) => roamed.some(({ shown }) => shown[name]));
    console.log(`The random taps alone have reached ${reached.length}.`);
  }
  if (unseen.length > 0 && (isWhole || options.unseen)) console.log(`Not shown: ${unseen.join(' ')}`);
  // In Chromium the tappers are left out, and with them what only they reach.
  const isComplete = unseen.length === 0 || !(isWhole && options.headless);
  const sum = (kind: 'passed' | 'failed'): number => reports.reduce((all, report) => all + report[kind], 0);
  console.log(`${sum('passed')} stops passed, ${sum('failed')} failed`);
  return sum('failed') === 0 && isComplete;
}

if (process.env.TOUR_HELPER) {
  const next = async (): Promise<Errand | undefined> => {
    const errand = await ask<Errand | typeof DONE>('next');
    return errand === DONE ? undefined : errand;
  };
  process.send!(await visit(await ask<Files>('client'), next), () => process.exit());
} else {
  const unknown = positionals.find((name) => !features.includes(featureOf(name)));
  if (unknown) {
    console.error(`There are no stops for "${unknown}". There are: ${features.join(' ')}`);
    process.exit(1);
  }
  const waiting = await plan();
  const client = await buildClient(options.headless ? 'headless' : 'page');
  const others = Array.from({ length: Number(options.jobs) - 1 }, () => visitBeside(client, waiting));
  const reports = await Promise.all([visit(client, () => Promise.resolve(waiting.shift())), ...others]);
  process.exit(summarize(reports.flat(), positionals.length === 0) ? 0 : 1);
}
