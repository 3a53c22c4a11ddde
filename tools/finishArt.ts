import { readdir, rm, stat, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { FINISHED, FINISHED_BY, isOutdated, versions, writeFiles } from '../art/files';
import { isSlow, looseFiles, ownerOf, seriesOf } from '../art/kinds';
import { SOUNDS } from '../art/sound';
import { Journey } from './road/Journey';
import { lookAround } from './road/looking';
import { withoutScreen } from './tour/withoutScreen';

process.env.TZ = 'Asia/Shanghai';

/**
 * `npx tsx tools/finishArt.ts` draws what a newcomer meets in his first two hours into "finished", which ships with
 * the project: nobody waits for these pictures. Everything else is drawn when it is asked for. Pictures whose
 * programs are the same as before are taken from there or from the cache.
 */
const SITTINGS = 2;
const MINUTES = 60;
const EVENING = 20;
const TELL_EVERY = 10_000;
/** Bytes that may ship beside the sounds. What is needed last stays behind. */
const MOST = 55e6;
const PAGES = 'atlas/';

/** What a scripted newcomer's client asks for. */
async function seriesOfTheFirstHours(): Promise<Set<string>> {
  const series = new Set<string>();
  const venue = await withoutScreen({ width: 640, height: 1136 }, (path) => series.add(seriesOf(path)));
  const journey = new Journey(venue, console.log, lookAround());
  try {
    await journey.begin();
    for (let sitting = 0; sitting < SITTINGS; sitting++) {
      if (sitting > 0) await journey.comeBack(1, EVENING);
      await journey.play(MINUTES);
    }
  } finally {
    await journey.close();
  }
  return series;
}

const order = [...(await seriesOfTheFirstHours())];
const placeOf = (path: string): number => order.indexOf(seriesOf(path));

/** Figures take long to draw. Of the interface, the pages ship that everybody waits for at first. */
function isWorthIt(path: string): boolean {
  const place = placeOf(path);
  return place >= 0 && (isSlow(ownerOf(path)!) || (path.startsWith(PAGES) && place < order.length / 8));
}

const files = looseFiles().filter(isWorthIt);
let told = Date.now();
await writeFiles(
  FINISHED,
  (done, all) => {
    if (Date.now() < told + TELL_EVERY) return;
    told = Date.now();
    console.log(`  ${done} of ${all} files`);
  },
  files,
);

const shipped = new Set<string>();
let bytes = 0;
for (const path of files.toSorted((a, b) => placeOf(a) - placeOf(b))) {
  bytes += (await stat(join(FINISHED, path))).size;
  if (bytes < MOST) shipped.add(path);
}
for (const entry of await readdir(FINISHED, { recursive: true, withFileTypes: true })) {
  const path = relative(FINISHED, join(entry.parentPath, entry.name));
  if (entry.isFile() && !shipped.has(path) && !SOUNDS.owns(path)) await rm(join(FINISHED, path));
}
if (isOutdated()) throw new Error('The programs that draw were edited meanwhile. Please run this again.');
await writeFile(FINISHED_BY, `${JSON.stringify(versions, undefined, 2)}\n`);
console.log(`${shipped.size} of ${files.length} files ship, of ${(bytes / 1e6).toFixed(1)} MB`);
process.exit();
