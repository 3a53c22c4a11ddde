import { readdir, rm, stat, writeFile } from 'node:fs/promises';
import { join, relative, sep } from 'node:path';
import { FINISHED, FINISHED_BY, isOutdated, versions, writeFiles } from '../art/files';
import { SOUNDS } from '../art/sound';
import { filesOfFirstHours } from '../server/drawAhead';

/**
 * `npx tsx tools/finishArt.ts` draws what a newcomer meets in his first 80 minutes into "finished", which ships with
 * the project, and with it the small pictures of other pages: nobody waits for them. Everything else is drawn when it
 * is asked for. Pictures whose programs are the same as before are taken from there or from the cache. `npm run road
 * -- --list` finds out anew what he meets.
 */
const TELL_EVERY = 10_000;
/** Bytes that may ship, with the sounds. */
const MOST = 63e6;

const files = filesOfFirstHours();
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

const shipped = new Set(files);
let bytes = 0;
for (const entry of await readdir(FINISHED, { recursive: true, withFileTypes: true })) {
  if (!entry.isFile()) continue;
  const file = join(entry.parentPath, entry.name);
  const path = relative(FINISHED, file).replaceAll(sep, '/');
  if (shipped.has(path) || SOUNDS.owns(path)) bytes += (await stat(file)).size;
  else await rm(file);
}
if (isOutdated()) throw new Error('The programs that draw were edited meanwhile. Please run this again.');
await writeFile(FINISHED_BY, `${JSON.stringify(versions, undefined, 2)}\n`);
console.log(`${files.length} files ship, and with the sounds they have ${(bytes / 1e6).toFixed(1)} MB`);
if (bytes > MOST) throw new Error(`That is more than the ${MOST / 1e6} MB that may ship.`);
process.exit();
