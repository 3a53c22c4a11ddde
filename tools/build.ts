import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { writeFiles } from '../art/files';
import { clientFile, dataFiles } from '../server/clientFiles';
import { compressTexts } from '../server/compressTexts';
import { buildProgram, PROGRAM_FOLDER } from '../server/program';

/**
 * `npm run build`: the whole client in "dist", for any static file server. The services are found by the file
 * "settings.json" beside the page.
 */
const FILES = join(PROGRAM_FOLDER, 'files');

const TELL_EVERY = 10_000;

await buildProgram();
console.log('Writing data and layouts …');
for (const path of dataFiles()) {
  const file = join(FILES, path);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, (await clientFile(path))!);
}
await writeFile(join(PROGRAM_FOLDER, 'settings.json'), '{}\n');

console.log('Drawing pictures: the first time takes some minutes …');
let told = Date.now();
await writeFiles(FILES, (done, all) => {
  if (Date.now() < told + TELL_EVERY) return;
  told = Date.now();
  console.log(`  ${done} of ${all} files`);
});
console.log('Compressing texts …');
await compressTexts(FILES);
console.log(`The client is in ${PROGRAM_FOLDER}`);
