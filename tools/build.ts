import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { writeAll } from '../art/files';
import { clientFile, dataFiles } from '../server/clientFiles';
import { buildProgram, PROGRAM_FOLDER } from '../server/program';

/**
 * `npm run build`: the whole client in "dist", for any static file server. The services are found by the file
 * "settings.json" beside the page.
 */
const FILES = join(PROGRAM_FOLDER, 'files');

await buildProgram();
for (const path of dataFiles()) {
  const file = join(FILES, path);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, (await clientFile(path))!);
}
await writeFile(join(PROGRAM_FOLDER, 'settings.json'), '{}\n');
let told = 0;
await writeAll(FILES, (done, all) => {
  const percent = Math.floor((done / all) * 100);
  if (percent >= told + 10) console.log(`pictures: ${(told = percent)} %`);
});
console.log(`The client is in ${PROGRAM_FOLDER}`);
