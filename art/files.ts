import { existsSync, readdirSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { FileStore } from './FileStore';
import type { Kind } from './kind';
import { fileConfig, isSlow, KINDS, looseFiles, WORKSHOPS } from './kinds';
import { Studio } from './Studio';
import { versionOf } from './versionOf';

export { fileConfig };

const ART = fileURLToPath(new URL('.', import.meta.url));
const CACHE = join(ART, '../.cache/art');

/** A folder of the cache for each version of a workshop, so that no old picture is shown. */
const folders = new Map<Kind, string>();
for (const { programs, kinds } of WORKSHOPS) {
  const version = versionOf(programs.map((name) => join(ART, name)));
  for (const kind of kinds) if (!folders.has(kind)) folders.set(kind, version);
}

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

const studio = new Studio();

const store = new FileStore({
  kinds: KINDS,
  shipped: join(ART, 'finished'),
  cache: (kind) => join(CACHE, folders.get(kind)!),
  draw: (kind, path, isWanted) => (isSlow(kind) ? studio.draw(path, isWanted) : kind.make(path)),
});

/** A picture, atlas, font or map of the client; nothing for a path that no program draws. */
export const clientFile = (path: string): Promise<Buffer | undefined> => store.get(path);

/** Draws a file for later, unless it is there already or somebody waits for another one. */
export const drawAhead = (path: string): Promise<void> => store.drawAhead(path);

/** Writes everything that the client can ask for. */
export function writeAll(folder: string, progress: (done: number, all: number) => void): Promise<void> {
  studio.hurry();
  // Sorted, an atlas stands beside its picture, and one drawing serves both.
  return store.write(looseFiles().sort(), folder, progress);
}
