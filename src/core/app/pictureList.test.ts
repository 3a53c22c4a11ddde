import { expect, test, vi } from 'vitest';
import { files } from '../../platform/files/Files';
import { MemoryFiles, settle } from '../../platform/testing/MemoryFiles';
import { checkForUpdate, PICTURES, type PictureList, usePictureList } from './pictureList';

const pages: PictureList['pages'] = { 'a.webp': { 'sword.png': [0, 0, 8, 8], 'bow.png': [8, 0, 8, 8] } };
const { 'a.webp': page } = pages;
const moved = { 'a.webp': { ...page, 'bow.png': [0, 8, 8, 8] } } satisfies PictureList['pages'];

type Update = Partial<PictureList> | undefined;

test.each<[what: string, updates: Update[], asked: number[], isAway?: boolean]>([
  ['nothing has changed', [{}, {}], [0, 0]],
  [
    'pictures have joined',
    [{ pages: { 'a.webp': { 'axe.png': [16, 0, 8, 8], ...page }, 'b.webp': {} } }],
    [0],
  ],
  ['a picture has moved', [{ pages: moved }, { pages: moved }], [1, 1]],
  ['a page has another name', [{ pages: { 'b.webp': page } }], [1]],
  ['the tables have changed', [{ tables: 'two' }, { tables: 'two' }], [1, 1]],
  ['the tables change again', [{ tables: 'two' }, { tables: 'three' }, { tables: 'three' }], [1, 2, 2]],
  ['nobody has answered yet', [{ tables: 'two' }, { tables: 'three' }], [1, 1], true],
  ['the list is missing', [undefined, {}], [0, 0]],
])(
  'an open page asks once for a reload after each update that needs one: %s',
  async (_, updates, asked, isAway) => {
    const list: PictureList = { density: 1, pages, sizes: {}, tables: 'one' };
    const contents: Record<string, unknown> = { [PICTURES]: list };
    files.source = new MemoryFiles(contents);
    usePictureList(() => {});
    await settle();
    const ask = vi.fn((refused: () => void) => isAway || refused());
    const heard: number[] = [];
    for (const update of updates) {
      if (update) contents[PICTURES] = { ...list, ...update };
      else delete contents[PICTURES];
      checkForUpdate(ask);
      await settle();
      heard.push(ask.mock.calls.length);
    }
    expect(heard).toEqual(asked);
  },
);
