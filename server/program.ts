import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { compressTexts } from './compressTexts';

const ROOT = fileURLToPath(new URL('..', import.meta.url));

/** The program that `npm start` serves, as `vite.config.ts` has it built. */
export const PROGRAM_FOLDER = join(ROOT, '.cache/program');

/**
 * Stands beside the program, and is written last: a full disk or a power cut leaves files without their content, and
 * then there is no mark, or no word in it.
 */
const MARK = `${PROGRAM_FOLDER}.built`;
const WORD = 'whole';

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

/** Builds the client when the last build is not whole, or a source is newer. */
export async function buildProgram(): Promise<void> {
  const page = join(PROGRAM_FOLDER, 'index.html');
  const isWhole = existsSync(page) && existsSync(MARK) && readFileSync(MARK, 'utf8') === WORD;
  if (isWhole && newest(SOURCES.map((name) => join(ROOT, name))) < statSync(page).mtimeMs) return;
  console.log('Building the client …');
  await rm(MARK, { force: true });
  const { build } = await import('vite');
  await build({ root: ROOT, logLevel: 'warn' });
  await compressTexts(PROGRAM_FOLDER);
  await writeFile(MARK, WORD);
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
