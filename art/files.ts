import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { FileStore } from './FileStore';
import type { Kind } from './kind';
import { fileConfig, isSlow, KINDS, looseFiles, ownerOf, WORKSHOPS } from './kinds';
import { hireHelper } from './hireHelper';
import { SOUNDS } from './sound';
import { painters, Studio } from './Studio';
import { versionOf } from './versionOf';

export { fileConfig };

const ART = fileURLToPath(new URL('.', import.meta.url));
const CACHE = join(ART, '../.cache/art');
/** What ships with the project, drawn by `tools/finishArt.ts`. */
export const FINISHED = join(ART, 'finished');
/** The versions of the programs that have drawn it. */
export const FINISHED_BY = join(FINISHED, 'versions.json');

const versionsNow = (): string[] =>
  WORKSHOPS.map(({ programs }) => versionOf(programs.map((name) => join(ART, name))));

/** The versions of the workshops when this program started. */
export const versions: readonly string[] = versionsNow();

/** Whether somebody has edited a workshop since, of which some workers may know already. */
export const isOutdated = (): boolean => String(versions) !== String(versionsNow());

/** A folder of the cache for each version of a workshop, so that no old picture is shown. */
const folders = new Map<Kind, string>();
for (const [i, { kinds }] of WORKSHOPS.entries())
  for (const kind of kinds) if (!folders.has(kind)) folders.set(kind, versions[i]);

const finishedBy = new Set(
  existsSync(FINISHED_BY) ? (JSON.parse(readFileSync(FINISHED_BY, 'utf8')) as string[]) : [],
);

const DAY = 24 * 60 * 60 * 1000;

/** Pictures of older programs only take room. */
function tidy(): void {
  if (!existsSync(CACHE)) return;
  for (const name of readdirSync(CACHE)) {
    const folder = join(CACHE, name);
    const current = [...folders.values()].includes(name);
    const { mtimeMs = Date.now() } = statSync(folder, { throwIfNoEntry: false }) ?? {};
    if (!current && mtimeMs < Date.now() - DAY) rmSync(folder, { recursive: true, force: true });
  }
}

tidy();

const places = {
  kinds: KINDS,
  // Sounds are recorded, and nothing else has them.
  shipped: (kind: Kind) => (kind === SOUNDS || finishedBy.has(folders.get(kind)!) ? FINISHED : undefined),
  cache: (kind: Kind) => join(CACHE, folders.get(kind)!),
};

/** Whether a file ships as the present programs draw it. */
export function isFinished(path: string): boolean {
  const owner = ownerOf(path);
  const folder = owner && places.shipped(owner);
  return folder !== undefined && existsSync(join(folder, path));
}

const studio = new Studio();

const store = new FileStore({
  ...places,
  draw: (kind, path, isWanted) => (isSlow(kind) ? studio.draw(path, isWanted) : kind.make(path)),
});

/** Who draws ahead has the lowest priority for good, so a file that somebody waits for is never left to them. */
const HELPERS = painters(availableParallelism() / 2);
const helpers = new Studio(HELPERS, hireHelper);
const later = new FileStore({ ...places, draw: (_, path) => helpers.draw(path, () => false) });

/** A picture, atlas, font or map of the client; nothing for a path that no program draws. */
export const clientFile = (path: string): Promise<Buffer | undefined> => store.get(path);

export const isDrawing = (path: string): boolean => store.isDrawing(path);

/** Draws files for later, in their order, and only while nobody waits for another one. */
export async function drawAhead(
  paths: readonly string[],
  progress: (done: number, all: number) => void,
): Promise<void> {
  const missing: string[] = [];
  for (const path of paths) if (!(await store.has(path))) missing.push(path);
  let done = paths.length - missing.length;
  progress(done, paths.length);
  const next = async (): Promise<void> => {
    for (let path = missing.shift(); path !== undefined; path = missing.shift()) {
      await store.rest();
      await later
        .get(path)
        .catch((error: unknown) => console.warn(`${path} could not be drawn ahead:`, error));
      progress(++done, paths.length);
    }
  };
  // An atlas and its picture come from one drawing, so each helper has two files before it.
  await Promise.all(Array.from({ length: 2 * HELPERS }, next));
}

/** Writes files into a folder, or everything that the client can ask for. */
export function writeFiles(
  folder: string,
  progress: (done: number, all: number) => void,
  paths: readonly string[] = looseFiles(),
): Promise<void> {
  studio.hurry();
  // Sorted, an atlas stands beside its picture, and one drawing serves both.
  return store.write(paths.toSorted(), folder, progress);
}
