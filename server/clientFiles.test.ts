import { expect, test } from 'vitest';
import { fileConfig } from '../art/files';
import { clientFile } from './clientFiles';

test('the start scene finds all its pictures on one small page', async () => {
  const layouts = (await clientFile('start.json'))!.toString();
  const pictures = new Set(layouts.match(/[\w-]+\/[\w/.-]+\.png/g));
  const page = fileConfig().pages['atlas/start.webp'];
  expect([...pictures].filter((path) => !(path in page))).toEqual([]);
});
