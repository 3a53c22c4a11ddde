import { execFile } from 'node:child_process';
import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { promisify } from 'node:util';
import { build, type Plugin } from 'vite';

/** Inside the project, so that packages are found from there. */
const FOLDER = join(process.cwd(), 'node_modules', '.bench');

/** Files that read others beside them go on finding them. */
const ownPlaces: Plugin = {
  name: 'own places',
  transform: (code, id) => code.replaceAll('import.meta.url', JSON.stringify(pathToFileURL(id).href)),
};

/**
 * Runs a program the way players get it: built, not translated while it runs, which costs half the speed.
 * Answers what it prints.
 */
export async function runBuilt(program: string): Promise<string> {
  await build({
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    plugins: [ownPlaces],
    build: { ssr: program, outDir: FOLDER, emptyOutDir: true, target: 'es2022' },
  });
  try {
    const name = program.replace(/^.*\/|\.ts$/g, '');
    const { stdout } = await promisify(execFile)('node', ['--expose-gc', join(FOLDER, `${name}.js`)]);
    return stdout.trimEnd();
  } finally {
    await rm(FOLDER, { recursive: true });
  }
}
