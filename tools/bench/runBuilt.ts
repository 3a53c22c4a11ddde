import { execFile } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { promisify } from 'node:util';
import { build, type Plugin } from 'vite';

/** Inside the project, so that packages are found from there. */
const FOLDER = join(process.cwd(), 'node_modules', '.bench-');

/** Files that read others beside them go on finding them. */
const ownPlaces: Plugin = {
  name: 'own places',
  transform: (code, id) => code.replaceAll('import.meta.url', JSON.stringify(pathToFileURL(id).href)),
};

/**
 * Runs a program the way players get it: built, not translated while it runs, which costs half the speed.
 * It runs once for each argument, in a process of its own. Answers what it prints.
 */
export async function runBuilt(program: string, runs: readonly string[]): Promise<string> {
  const folder = await mkdtemp(FOLDER);
  await build({
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    plugins: [ownPlaces],
    build: { ssr: program, outDir: folder, emptyOutDir: true, target: 'es2022' },
  });
  try {
    const name = program.replace(/^.*\/|\.ts$/g, '');
    let printed = '';
    for (const run of runs)
      printed += (await promisify(execFile)('node', ['--expose-gc', join(folder, `${name}.js`), run])).stdout;
    return printed.trimEnd();
  } finally {
    await rm(folder, { recursive: true });
  }
}
