import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { isText } from './web/contentTypes';

/** Smaller files are hardly worth a compressed form. */
const LARGE = 4000;

const pack = { br: promisify(brotliCompress), gz: promisify(gzip) };

/**
 * Compressed forms beside the texts, which many file servers send by themselves. It takes seconds, in which another
 * start may empty the folder to build the same: so all texts are read before, and all forms written after.
 */
export async function compressTexts(folder: string): Promise<void> {
  const texts = new Map<string, Buffer>();
  for (const entry of await readdir(folder, { recursive: true, withFileTypes: true })) {
    // Some folders have the name of a kind of file, such as "map".
    if (!entry.isFile() || !isText(entry.name)) continue;
    const file = join(entry.parentPath, entry.name);
    const content = await readFile(file);
    if (content.length >= LARGE) texts.set(file, content);
  }
  const forms = new Map<string, Buffer>();
  for (const [file, content] of texts) {
    const [br, gz] = await Promise.all([pack.br(content), pack.gz(content)]);
    forms.set(`${file}.br`, br).set(`${file}.gz`, gz);
  }
  for (const [file, packed] of forms) await writeFile(file, packed);
}
