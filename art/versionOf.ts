import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Relative imports and re-exports. Those of types alone change no picture. */
const IMPORT = /^(?:import|export)(?! type )(?:[^;']*? from)? '(\.[^']*)'/gm;

function resolve(from: string, name: string): string {
  const path = join(dirname(from), name);
  const file = [`${path}.ts`, join(path, 'index.ts'), path].find((one) => existsSync(one));
  if (!file) throw new Error(`${from} imports "${name}", which does not exist`);
  return file;
}

/** A hash of some source files and of everything that they import, directly or not. */
export function versionOf(programs: readonly string[]): string {
  const hash = createHash('sha1');
  const files = new Set(programs);
  // A set's loop also visits what is added meanwhile.
  for (const file of files) {
    const source = readFileSync(file, 'utf8');
    hash.update(source);
    for (const [, name] of source.matchAll(IMPORT)) files.add(resolve(file, name));
  }
  return hash.digest('hex').slice(0, 12);
}
