import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { format, resolveConfig } from 'prettier';

/** Texts by their paths from the project's root. They get their format here. */
export type MadeFiles = Readonly<Record<string, string>>;

/** What makes source files, in an order in which each can read what those above it have written. */
export const GENERATORS: Readonly<Record<string, () => Promise<MadeFiles>>> = {
  enumerations: async () => (await import('./makeEnums')).makeEnums(),
  definitions: async () => (await import('./makeDefs')).makeDefs(),
  texts: async () => (await import('./makeTexts')).makeTexts(),
  layouts: async () => (await import('./makeLayouts')).makeLayouts(),
  guidePlaces: async () => (await import('./makeGuidePlaces')).makeGuidePlaces(),
  keepsakes: async () => (await import('./makeKeepsakes')).makeKeepsakes(),
};

const ROOT = fileURLToPath(new URL('..', import.meta.url));

/** Writes what a generator makes. Gives the paths of the files that were not as they should be. */
export async function make(generator: string, write = true): Promise<string[]> {
  const stale: string[] = [];
  for (const [path, text] of Object.entries(await GENERATORS[generator]())) {
    const file = ROOT + path;
    const made = await format(text, { ...(await resolveConfig(file)), filepath: file });
    if (existsSync(file) && readFileSync(file, 'utf8') === made) continue;
    stale.push(path);
    if (!write) continue;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, made);
  }
  return stale;
}

/** `npm run make` brings every generated file up to date. */
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  for (const generator of Object.keys(GENERATORS)) {
    for (const path of await make(generator)) console.log(path);
  }
}
