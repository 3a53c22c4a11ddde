/*
 * Checks how `Files` shares, frees, queues and retries files, against sources held in memory. Time
 * moves only through `settle` and `clock.advance`, so each test decides when results and retries
 * arrive.
 */
import { expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { MemoryFiles, settle } from '../testing/MemoryFiles';
import { AHEAD, Files } from './Files';
import type { Atlas, PageSource } from './Texture';

/**
 * Both atlases name the same picture and so share one page.
 */
const ATLAS = { picture: 'bat.webp', density: 1, frames: [{ frame: [0, 0, 8, 8] }] };
const close = vi.fn();
const PIXELS = { width: 8, height: 8, close } as unknown as PageSource;

function open() {
  const files = new Files();
  files.source = new MemoryFiles({ 'attack.atlas': ATLAS, 'magic.atlas': ATLAS });
  files.source.picture = () => Promise.resolve(PIXELS);
  /** Loads an atlas and opens its page as the painter does. */
  const draw = async (path: string) => {
    files.load(path);
    await settle();
    const { page } = files.get<Atlas>(path)!.frames[0].texture;
    const opened = vi.fn();
    files.open(page, opened);
    await settle();
    expect(opened).toHaveBeenCalledOnce();
    return page;
  };
  return { files, draw };
}

test('a dropped atlas frees its picture, which comes back with it', async () => {
  const { files, draw } = open();
  const page = await draw('attack.atlas');
  // The atlas was the page's last user, so its bitmap is closed and a second load has to fetch it
  // again.
  files.drop('attack.atlas');
  expect(page.source).toBeUndefined();
  expect(close).toHaveBeenCalledOnce();
  expect((await draw('attack.atlas')).source).toBe(PIXELS);
});

test.each([0, 3])(
  'a picture that is dropped as it arrives can be fetched again after %i frames',
  async (frames) => {
    const { files } = open();
    const page = files.page('bat.webp');
    files.open(page, () => {});
    // It is there, and the next frame would tell.
    await new Promise(setImmediate);
    // The page has its source, but the job still waits for its frame. Dropping must detach that
    // job, or its late result would enter the cache and the page would count as loaded without a
    // source.
    files.drop('bat.webp');
    await settle(frames);
    const opened = vi.fn();
    files.open(page, opened);
    await settle();
    expect(opened).toHaveBeenCalledOnce();
  },
);

test('a picture of two atlases stays until both are dropped', async () => {
  const { files, draw } = open();
  const page = await draw('attack.atlas');
  await draw('magic.atlas');
  // The page's count goes from 2 to 1 here and to 0 with the next drop, which frees it.
  files.drop('magic.atlas');
  expect(page.source).toBe(PIXELS);
  files.drop('attack.atlas');
  expect(page.source).toBeUndefined();
});

test('files fetched ahead come a few at a time, but one that is needed comes at once', async () => {
  const files = new Files();
  const asked = new Map<string, (text: string) => void>();
  files.source = new MemoryFiles({});
  files.source.text = (address) => new Promise((answer) => asked.set(address, answer));
  files.loadAll(['a', 'b', 'c', 'd', 'e', 'f'], undefined, undefined, { priority: AHEAD });
  expect([...asked.keys()]).toEqual(['a', 'b', 'c']);
  asked.get('a')!('');
  // One answer frees one of the three places, so only "d" follows.
  await expect.poll(() => [...asked.keys()]).toEqual(['a', 'b', 'c', 'd']);
  // The usual priority lifts the queued job over the limit for files fetched ahead, so "f"
  // overtakes "e".
  files.load('f');
  expect([...asked.keys()]).toEqual(['a', 'b', 'c', 'd', 'f']);
});

test('a file out of reach comes when the link is back, and lists go on without it', async () => {
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const files = new Files();
  const source = new MemoryFiles({ 'a.json': 1 });
  files.source = source;
  source.isCutOff = true;
  const came = vi.fn();
  const listed = vi.fn();
  // These callers wait for as long as the source is cut off, while the list below goes on without
  // its files.
  files.load('a.json', came);
  files.load('gone.json', came);
  files.loadAll(['a.json', 'b.json'], listed);
  await settle();
  expect(listed).toHaveBeenCalledExactlyOnceWith(false);
  // The first retry comes after 1000 ms and fails too, which doubles the pause to 2000.
  clock.advance(1000);
  await settle();
  expect(came).not.toHaveBeenCalled();

  source.isCutOff = false;
  clock.advance(2000);
  await settle();
  // Once the source answers, a missing file is final and arrives as nothing.
  expect(came.mock.calls).toEqual([[1], [undefined]]);
  source.asked.length = 0;
  // Far longer than the longest pause, to show that no retry is left.
  clock.advance(60_000);
  await settle();
  expect(source.asked).toEqual([]);
  // Two attempts failed, but only the first one warns.
  expect(warned.mock.calls.filter(([line]) => String(line).includes('a.json'))).toHaveLength(1);
});
