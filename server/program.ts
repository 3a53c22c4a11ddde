import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { compressTexts } from './compressTexts';

const ROOT = fileURLToPath(new URL('..', import.meta.url));

/** The program that `npm start` serves, as `vite.config.ts` has it built. */
export const PROGRAM_FOLDER = join(ROOT, '.cache/program');

/** The whole client for other file servers, which `npm run build` makes. */
export const BUILD_FOLDER = join(ROOT, 'dist');

/** What players have on this machine. */
export const DATA_FOLDER = join(ROOT, 'data');

/** Where saves go that are played at another time than the real one. */
export const CLOCK_FOLDER = join(ROOT, 'data-clock');

/** What the program is built from. */
const SOURCES = [
  'src',
  'pages',
  'index.html',
  'gallery.html',
  'vite.config.ts',
  'art/CREDITS.md',
  'tsconfig.json',
  'package-lock.json',
];

/** Builds the client when a source is newer than the last build. */
export async function buildProgram(): Promise<void> {
  const built = join(PROGRAM_FOLDER, 'index.html');
  if (existsSync(built) && newest(SOURCES.map((name) => join(ROOT, name))) < statSync(built).mtimeMs) return;
  console.log('Building the client …');
  const { build } = await import('vite');
  await build({ root: ROOT, logLevel: 'warn' });
  await compressTexts(PROGRAM_FOLDER);
}

function newest(paths: string[]): number {
  let latest = 0;
  for (const path of paths) {
    if (!existsSync(path)) continue;
    const { mtimeMs } = statSync(path);
    latest = Math.max(latest, mtimeMs);
    if (!statSync(path).isDirectory()) continue;
    for (const name of readdirSync(path, { recursive: true, encoding: 'utf8' })) {
      latest = Math.max(latest, statSync(join(path, name)).mtimeMs);
    }
  }
  return latest;
}
