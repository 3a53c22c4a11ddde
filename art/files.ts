import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { FileStore } from './FileStore';
import { fileConfig, isSlow, KINDS, looseFiles } from './kinds';
import { Studio } from './Studio';

export { fileConfig };

const ART = fileURLToPath(new URL('.', import.meta.url));
const CONTENT = fileURLToPath(new URL('../content/', import.meta.url));

/** Changes with every drawing program, so that no old picture is shown. */
function version(): string {
  const hash = createHash('sha1').update(readFileSync(join(CONTENT, 'pictures.ts')));
  const programs = readdirSync(ART, { recursive: true, encoding: 'utf8' }).filter((name) =>
    /\.(ts|json)$/.test(name),
  );
  for (const name of programs.sort())
    if (!name.endsWith('.test.ts')) hash.update(readFileSync(join(ART, name)));
  return hash.digest('hex').slice(0, 12);
}

const studio = new Studio();

const store = new FileStore({
  kinds: KINDS,
  shipped: join(ART, 'finished'),
  cache: join(ART, '../.cache/art', version()),
  draw: (kind, path, isWanted) => (isSlow(kind) ? studio.draw(path, isWanted) : kind.make(path)),
});

/** A picture, atlas, font or map of the client; nothing for a path that no program draws. */
export const clientFile = (path: string): Promise<Buffer | undefined> => store.get(path);

/** Writes everything that the client can ask for. */
export const writeAll = (
  folder: string,
  progress: (done: number, all: number) => void = () => {},
): Promise<void> => store.write(looseFiles(), folder, progress);
