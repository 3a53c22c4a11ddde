/*
 * Plays a page that stays open while the list of pictures behind it changes, and counts how often
 * it asks for a reload. Each case loads a first list, then swaps the stored one and checks again,
 * once per update. The code under test keeps its state at module level, so what one test leaves
 * there reaches the next.
 */
import { expect, test, vi } from 'vitest';
import { files } from '../../platform/files/Files';
import { MemoryFiles, settle } from '../../platform/testing/MemoryFiles';
import { checkForUpdate, PICTURES, type PictureList, usePictureList } from './pictureList';

const pages: PictureList['pages'] = { 'a.webp': { 'sword.png': [0, 0, 8, 8], 'bow.png': [8, 0, 8, 8] } };
const { 'a.webp': page } = pages;
const moved = { 'a.webp': { ...page, 'bow.png': [0, 8, 8, 8] } } satisfies PictureList['pages'];

type Update = Partial<PictureList> | undefined;

/** An open page, and what tells how often it has asked when it has come back to a server with some list. */
async function openPage(ask: (refused: () => void) => void): Promise<(update: Update) => Promise<number>> {
  const list: PictureList = { density: 1, pages, sizes: {}, tables: 'one' };
  const contents: Record<string, unknown> = { [PICTURES]: list };
  files.source = new MemoryFiles(contents);
  usePictureList(() => {});
  // A check does nothing until a first list is known, so this load has to end first.
  await settle();
  const asked = vi.fn(ask);
  return async (update) => {
    // An update is laid over the first list, not over the update before it, so {} brings the first
    // list back.
    if (update) contents[PICTURES] = { ...list, ...update };
    else delete contents[PICTURES];
    checkForUpdate(asked);
    await settle();
    return asked.mock.calls.length;
  };
}

// Only pictures of the known list are compared: axe.png is new and costs no reload, but sword.png,
// gone from a.webp to b.webp, counts as moved.
test.each<[what: string, updates: Update[], asked: number[]]>([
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
  ['the list is missing', [undefined, {}], [0, 0]],
])('an open page asks once for a reload after each update that needs one: %s', async (_, updates, asked) => {
  const comeBack = await openPage((refused) => refused());
  for (const [i, update] of updates.entries()) expect(await comeBack(update)).toBe(asked[i]);
});

test('whoever comes back after several updates answers once', async () => {
  let refuse = (): void => {};
  const comeBack = await openPage((refused) => (refuse = refused));
  // The second update finds the question still open: it is remembered, but not asked about.
  expect([await comeBack({ tables: 'two' }), await comeBack({ tables: 'three' })]).toEqual([1, 1]);
  refuse();
  expect([await comeBack({ tables: 'three' }), await comeBack({ tables: 'four' })]).toEqual([1, 2]);
  // Closes the open question, which loading a list anew would not do.
  refuse();
});
