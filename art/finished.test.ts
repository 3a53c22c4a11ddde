import { readdirSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { expect, test } from 'vitest';
import { filesOfFirstHours } from '../server/drawAhead';
import { FINISHED, FINISHED_BY, isFinished } from './files';

test('finished pictures come from the present programs; else tools/finishArt.ts draws them anew', () => {
  const files = readdirSync(FINISHED, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name));
  const old = files.filter(
    (file) => file !== FINISHED_BY && !isFinished(relative(FINISHED, file).replaceAll(sep, '/')),
  );
  expect(old).toEqual([]);
});

test('everything ships that a newcomer needs at first', () => {
  const files = filesOfFirstHours();
  expect(files.length).toBeGreaterThan(2000);
  expect(files.filter((file) => !isFinished(file))).toEqual([]);
});
