/*
 * Unpacks what `packOnce` returns and compares it with the text, for a new, a kept, an outdated
 * and a broken file.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { packOnce } from './packData';

test('a kept form is used as long as it holds the same text', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'packed-'));
  const pack = async (text: string): Promise<string> =>
    brotliDecompressSync(await packOnce(folder, 'lang/zh.json', Buffer.from(text))).toString();
  expect(await pack('one')).toBe('one');
  expect(await pack('one')).toBe('one');
  expect(await pack('two')).toBe('two');
  // This is no valid Brotli stream, so unpacking fails and the text has to be compressed again.
  await writeFile(join(folder, 'lang/zh.json.br'), 'half of a fi');
  expect(await pack('two')).toBe('two');
  await rm(folder, { recursive: true });
});
