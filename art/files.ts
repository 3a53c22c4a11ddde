import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { FileStore } from './FileStore';
import { fileConfig, isSlow, isWorld, KINDS, looseFiles } from './kinds';
import { Studio } from './Studio';

export { fileConfig };

const ART = fileURLToPath(new URL('.', import.meta.url));
const CACHE = join(ART, '../.cache/art');

/** Programs that draw nothing of the world; the interface shows figures, so it depends on everything. */
const INTERFACE = /^interface/;
/** All sounds are recorded ahead. */
const SOUND = /^sound/;

/** Changes with every drawing program that matters, so that no old picture is shown. */
function version(matters: (program: string) => boolean): string {
  const hash = createHash('sha1');
  for (const name of readdirSync(ART, { recursive: true, encoding: 'utf8' }).sort())
    if (/(?<!\.test)\.(ts|json)$/.test(name) && matters(name)) hash.update(readFileSync(join(ART, name)));
  return hash.digest('hex').slice(0, 12);
}

const world = version((program) => !INTERFACE.test(program) && !SOUND.test(program));
const everything = version((program) => !SOUND.test(program));

const DAY = 24 * 60 * 60 * 1000;

/** Pictures of older programs only take room. */
function tidy(): void {
  if (!existsSync(CACHE)) return;
  for (const name of readdirSync(CACHE)) {
    const folder = join(CACHE, name);
    const current = name === world || name === everything;
    const { mtimeMs = Date.now() } = statSync(folder, { throwIfNoEntry: false }) ?? {};
    if (!current && mtimeMs < Date.now() - DAY) rmSync(folder, { recursive: true, force: true });
  }
}

tidy();

const studio = new Studio();

const store = new FileStore({
  kinds: KINDS,
  shipped: join(ART, 'finished'),
  cache: (kind) => join(CACHE, isWorld(kind) ? world : everything),
  draw: (kind, path, isWanted) => (isSlow(kind) ? studio.draw(path, isWanted) : kind.make(path)),
});

/** A picture, atlas, font or map of the client; nothing for a path that no program draws. */
export const clientFile = (path: string): Promise<Buffer | undefined> => store.get(path);

/** Writes everything that the client can ask for. */
export function writeAll(folder: string, progress: (done: number, all: number) => void): Promise<void> {
  studio.hurry();
  // Sorted, an atlas stands beside its picture, and one drawing serves both.
  return store.write(looseFiles().sort(), folder, progress);
}
