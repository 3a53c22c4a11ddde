import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { isText } from './web/contentTypes';

/** Smaller files are hardly worth a compressed form. */
const LARGE = 4000;

const pack = { br: promisify(brotliCompress), gz: promisify(gzip) };

/** Compressed forms beside the texts, which many file servers send by themselves. */
export async function compressTexts(folder: string): Promise<void> {
  for (const entry of await readdir(folder, { recursive: true, withFileTypes: true })) {
    // Some folders have the name of a kind of file, such as "map".
    if (!entry.isFile() || !isText(entry.name)) continue;
    const file = join(entry.parentPath, entry.name);
    const content = await readFile(file);
    if (content.length < LARGE) continue;
    await Promise.all([
      pack.br(content).then((packed) => writeFile(`${file}.br`, packed)),
      pack.gz(content).then((packed) => writeFile(`${file}.gz`, packed)),
    ]);
  }
}
