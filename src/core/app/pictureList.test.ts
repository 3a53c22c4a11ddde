import { expect, test, vi } from 'vitest';
import type { FileConfig } from '../../platform/files/contents';
import { files } from '../../platform/files/Files';
import { MemoryFiles, settle } from '../../platform/testing/MemoryFiles';
import { checkPictureList, PICTURES, usePictureList } from './pictureList';

const pages: FileConfig['pages'] = { 'a.webp': { 'sword.png': [0, 0, 8, 8], 'bow.png': [8, 0, 8, 8] } };
const { 'a.webp': page } = pages;

test.each<[what: string, after: FileConfig['pages'] | undefined, told: number]>([
  ['nothing has changed', pages, 0],
  ['pictures have joined', { 'a.webp': { 'axe.png': [16, 0, 8, 8], ...page }, 'b.webp': {} }, 0],
  ['a picture has moved', { 'a.webp': { ...page, 'bow.png': [0, 8, 8, 8] } }, 1],
  ['a page has another name', { 'b.webp': page }, 1],
  ['the list is missing', undefined, 0],
])('a page whose pictures may have moved is told so once: %s', async (_what, after, told) => {
  const contents: Record<string, unknown> = { [PICTURES]: { density: 1, pages, sizes: {} } };
  files.source = new MemoryFiles(contents);
  usePictureList(() => {});
  await settle();
  if (after) contents[PICTURES] = { density: 1, pages: after, sizes: {} };
  else delete contents[PICTURES];
  const moved = vi.fn();
  for (let i = 0; i < 2; i++) {
    checkPictureList(moved);
    await settle();
  }
  expect(moved).toHaveBeenCalledTimes(told);
});
