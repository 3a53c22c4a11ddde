import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { writeAll } from '../art/files';
import { clientFile, dataFiles } from '../server/clientFiles';
import { buildProgram, PROGRAM_FOLDER } from '../server/program';
import { isText } from '../server/web/contentTypes';

/**
 * `npm run build`: the whole client in "dist", for any static file server. The services are found by the file
 * "settings.json" beside the page.
 */
const FILES = join(PROGRAM_FOLDER, 'files');

/** Smaller files are hardly worth a compressed form. */
const LARGE = 4000;
const TELL_EVERY = 10_000;

const pack = { br: promisify(brotliCompress), gz: promisify(gzip) };

/** Compressed forms beside the texts, which many file servers send by themselves. */
async function compressTexts(): Promise<void> {
  for (const name of await readdir(PROGRAM_FOLDER, { recursive: true })) {
    if (!isText(name)) continue;
    const file = join(PROGRAM_FOLDER, name);
    const content = await readFile(file);
    if (content.length < LARGE) continue;
    await Promise.all([
      pack.br(content).then((packed) => writeFile(`${file}.br`, packed)),
      pack.gz(content).then((packed) => writeFile(`${file}.gz`, packed)),
    ]);
  }
}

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
await writeAll(FILES, (done, all) => {
  if (Date.now() < told + TELL_EVERY) return;
  told = Date.now();
  console.log(`  ${done} of ${all} files`);
});
console.log('Compressing texts …');
await compressTexts();
console.log(`The client is in ${PROGRAM_FOLDER}`);
