import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { brotliCompress, brotliDecompress } from 'node:zlib';
import { clientFile, commonData } from './clientFiles';
import type { WebServer } from './web/WebServer';

const CACHE = fileURLToPath(new URL('../.cache/packed', import.meta.url));

const pack = promisify(brotliCompress);
const unpack = promisify(brotliDecompress);

/** The smallest form of a text, which takes seconds to find. It is kept until the text changes. */
export async function packOnce(folder: string, path: string, text: Buffer): Promise<Buffer> {
  const file = join(folder, `${path}.br`);
  const known = await readFile(file).catch(() => undefined);
  const holds = known && (await unpack(known).catch(() => undefined));
  if (holds?.equals(text)) return known!;
  const packed = await pack(text);
  await mkdir(dirname(file), { recursive: true })
    .then(() => writeFile(file, packed))
    .catch((error: unknown) => console.warn(`${path} was compressed but could not be kept:`, error));
  return packed;
}

/** Compresses the data that every player loads as well as can be. */
export async function packData(web: WebServer): Promise<void> {
  const packs = commonData.map(async (path) => {
    const text = (await clientFile(path))!;
    web.keepPacked(text, await packOnce(CACHE, path, text));
  });
  await Promise.all(packs).catch((error: unknown) => console.warn('The common data stays larger:', error));
}
