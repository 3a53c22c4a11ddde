import { fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import type { Size } from './Client';
import { allFeatures, type Report, runFeature } from './runFeature';

/**
 * `npm run tour -- [feature[:stop] …] [--headless] [--phone] [--unseen] [--jobs n]` visits the stops of some features or of
 * all, in Chromium with pictures or without a screen.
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

/** These tap everything, and make no pictures worth their time. */
const TAPPERS = new Set(['randomTaps', 'silence', 'doubleTaps']);
const isWanted = (feature: string): boolean => options.headless || !TAPPERS.has(feature);

const features = allFeatures();
const asked = positionals.length > 0 ? positionals : features.filter(isWanted);
const featureOf = (name: string): string => name.split(':')[0];
/** All that is asked of a feature runs together, for its pictures share a folder. */
const wordsFor = (feature: string): string[] =>
  asked.filter((name) => featureOf(name) === feature).map((name) => name.slice(feature.length + 1));

async function visit(next: () => Promise<string | undefined>): Promise<Report[]> {
  const venue = options.headless
    ? await (await import('./withoutScreen')).withoutScreen(SIZE)
    : await (await import('./inBrowser')).inBrowser(SIZE);
  const reports: Report[] = [];
  try {
    for (let feature = await next(); feature; feature = await next())
      reports.push(await runFeature(feature, wordsFor(feature), venue));
  } finally {
    await venue.close();
  }
  return reports;
}

/** A process of its own takes features until none is left. */
function visitBeside(waiting: string[]): Promise<Report[]> {
  const child = fork(fileURLToPath(import.meta.url), process.argv.slice(2), {
    env: { ...process.env, TOUR_HELPER: '1' },
  });
  return new Promise((done, fail) => {
    child.on('message', (reports: Report[] | 'next') =>
      reports === 'next' ? child.send(waiting.shift() ?? '') : done(reports),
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
  const roamed = reports.find(({ feature }) => feature === 'randomTaps')?.findings;
  if (roamed) {
    const reached = [...registered].filter((name) => roamed.some(({ shown }) => shown[name]));
    console.log(`The random taps alone have reached ${reached.length}.`);
  }
  if (unseen.length > 0 && (isWhole || options.unseen)) console.log(`Not shown: ${unseen.join(' ')}`);
  const sum = (kind: 'passed' | 'failed'): number => reports.reduce((all, report) => all + report[kind], 0);
  console.log(`${sum('passed')} stops passed, ${sum('failed')} failed`);
  return sum('failed') === 0;
}

if (process.env.TOUR_HELPER) {
  const next = (): Promise<string> => new Promise((done) => void process.once('message', done).send!('next'));
  process.send!(await visit(next), () => process.exit());
} else {
  const unknown = positionals.find((name) => !features.includes(featureOf(name)));
  if (unknown) {
    console.error(`There are no stops for "${unknown}". There are: ${features.join(' ')}`);
    process.exit(1);
  }
  const waiting = [...new Set(asked.map(featureOf))];
  const others = Array.from({ length: Number(options.jobs) - 1 }, () => visitBeside(waiting));
  const reports = await Promise.all([visit(() => Promise.resolve(waiting.shift())), ...others]);
  process.exit(summarize(reports.flat(), positionals.length === 0) ? 0 : 1);
}
