import { existsSync } from 'node:fs';
import { cp, mkdir, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { writeFiles } from '../art/files';
import { clientFile, dataFiles } from '../server/clientFiles';
import { compressTexts } from '../server/compressTexts';
import { BUILD_FOLDER, buildProgram, PROGRAM_FOLDER } from '../server/program';

/**
 * `npm run build`: the whole client in "dist", for any static file server. The services are found by the file
 * "settings.json" beside the page, which a new build keeps.
 */
const FILES = join(BUILD_FOLDER, 'files');
const SETTINGS = join(BUILD_FOLDER, 'settings.json');

const TELL_EVERY = 10_000;

await buildProgram();
for (const old of [FILES, join(BUILD_FOLDER, 'assets')]) await rm(old, { recursive: true, force: true });
await cp(PROGRAM_FOLDER, BUILD_FOLDER, { recursive: true });
console.log('Writing data and layouts …');
for (const path of dataFiles()) {
  const file = join(FILES, path);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, (await clientFile(path))!);
}
if (!existsSync(SETTINGS)) await writeFile(SETTINGS, '{}\n');

console.log('Drawing pictures: the first time takes some minutes …');
let told = Date.now();
await writeFiles(FILES, (done, all) => {
  if (Date.now() < told + TELL_EVERY) return;
  told = Date.now();
  console.log(`  ${done} of ${all} files`);
});
console.log('Compressing texts …');
await compressTexts(FILES);
console.log(`The client is in ${BUILD_FOLDER}`);
