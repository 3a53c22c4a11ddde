/*
 * Reads the folder over and over while files are being replaced, as a restart at that moment
 * would.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setImmediate as turn } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { JsonFolder } from './JsonFolder';

const read = (folder: string): string[] => [
  ...new JsonFolder(folder).readAll((content) => typeof content === 'string').values(),
];

test('whenever the program dies while it writes, a whole file is left', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'files-'));
  const files = new JsonFolder(folder);
  const contents = ['a', 'b', 'c', 'd'].map((letter) => letter.repeat(500_000));
  await files.write('player', JSON.stringify(contents[0]));
  const left = new Set<unknown>();
  for (const content of contents.slice(1)) {
    // Holds the content until its write is done, which ends the loop below.
    const unsafe = new Set([content]);
    void files.write('player', JSON.stringify(content)).then(() => unsafe.clear());
    while (unsafe.size > 0) {
      // What the next start would find.
      for (const found of read(folder)) left.add(contents.indexOf(found));
      // Reading is synchronous, so the write moves on only when the event loop gets a turn.
      await turn();
    }
  }
  // The last content may go unseen before its write is done, hence the `slice`. An unknown text
  // would appear as -1 and fail.
  expect([...left]).toEqual([0, 1, 2, 3].slice(0, left.size));
  expect(read(folder)).toEqual([contents[3]]);
  rmSync(folder, { recursive: true });
});
