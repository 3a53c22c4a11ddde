import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FileStore } from './FileStore';
import type { Kind } from './kind';

let folder: string;
let drawn: string[];

const badges: Kind = {
  name: 'badges',
  owns: (path) => path.startsWith('ui_badge/'),
  paths: () => ['ui_badge/a.png', 'ui_badge/b.png', 'ui_badge/broken.png'],
  size: () => [6, 4],
  make(path) {
    drawn.push(path);
    if (path.includes('broken') && drawn.length === 1) return Promise.reject(new Error('out of ink'));
    return sharp({ create: { width: 12, height: 8, channels: 4, background: 'red' } })
      .webp()
      .toBuffer();
  },
};

const open = () =>
  new FileStore({
    kinds: [badges],
    shipped: () => join(folder, 'shipped'),
    cache: () => join(folder, 'cache'),
    draw: (kind, path) => kind.make(path),
  });

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'pictures-'));
  drawn = [];
});

afterEach(() => {
  rmSync(folder, { recursive: true });
  vi.restoreAllMocks();
});

test('a picture is drawn once, for everybody and for later runs', async () => {
  const store = open();
  const [first, second] = await Promise.all([store.get('ui_badge/a.png'), store.get('ui_badge/a.png')]);
  const later = await open().get('ui_badge/a.png');

  expect(drawn).toEqual(['ui_badge/a.png']);
  expect(first).toEqual(second);
  expect(later).toEqual(first);
});

test('a finished picture is not drawn', async () => {
  mkdirSync(join(folder, 'shipped/ui_badge'), { recursive: true });
  writeFileSync(join(folder, 'shipped/ui_badge/a.png'), 'finished');
  expect(String(await open().get('ui_badge/a.png'))).toBe('finished');
  expect(drawn).toEqual([]);
});

test.each([
  ['empty', ''],
  ['full of zeros', '\0'.repeat(100)],
])('a picture that a power cut has left %s is drawn anew, once', async (_, left) => {
  mkdirSync(join(folder, 'cache/ui_badge'), { recursive: true });
  writeFileSync(join(folder, 'cache/ui_badge/a.png'), left);
  const picture = await open().get('ui_badge/a.png');
  expect((await sharp(picture).metadata()).width).toBe(12);
  expect(await open().get('ui_badge/a.png')).toEqual(picture);
  expect(drawn).toEqual(['ui_badge/a.png']);
});

test('a failed drawing is tried again', async () => {
  const store = open();
  await expect(store.get('ui_badge/broken.png')).rejects.toThrow('out of ink');
  expect(await store.get('ui_badge/broken.png')).toBeDefined();
});

test('an unplanned name gets a picture of its kind in design size, one line in the log, and no place on the disk', async () => {
  const log = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const store = open();
  await store.get('ui_badge/new.png');
  const { width, height } = await sharp(await store.get('ui_badge/new.png')).metadata();

  expect([width, height]).toEqual([6, 4]);
  expect(log).toHaveBeenCalledTimes(1);
  expect(readdirSync(folder)).toEqual([]);
});

test('a flood of invented names is cut short, and a planned picture does not wait behind it', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const store = open();
  const flood = Array.from({ length: 100 }, (_, i) => store.get(`ui_badge/${i}.png`));
  await store.get('ui_badge/a.png');
  const answered = (await Promise.all(flood)).filter(Boolean);

  expect(answered).toHaveLength(16);
  expect(drawn).toHaveLength(17);
  expect(drawn.at(-1)).not.toBe('ui_badge/a.png');
  expect(await store.get('ui_badge/99.png')).toBeDefined();
});

test('the store rests when nobody waits for a file, and knows what it has', async () => {
  const store = open();
  const before = await store.has('ui_badge/a.png');
  void store.get('ui_badge/a.png');
  await store.rest();
  const after = await store.has('ui_badge/a.png');
  writeFileSync(join(folder, 'cache/ui_badge/a.png'), '');
  expect([before, after, await store.has('ui_badge/a.png')]).toEqual([false, true, false]);
});

test.each([
  'ui_badge/../../secret.png',
  '../ui_badge/a.png',
  '/ui_badge/a.png',
  'ui_badge//a.png',
  'ui_badge/.hidden.png',
  'ui_badge\\a.png',
  'ui_badge/a.png\0.txt',
  `ui_badge/${'a'.repeat(500)}.png`,
  'ui_badge/',
  'music/city.mp3',
  '',
])('%j gives nothing', async (path) => {
  expect(await open().get(path)).toBeUndefined();
  expect(drawn).toEqual([]);
});

test('writes a folder for any web server', async () => {
  const progress = vi.fn();
  const out = join(folder, 'out');
  await open().write(['ui_badge/a.png', 'ui_badge/b.png'], out, progress);
  expect(readdirSync(join(out, 'ui_badge'))).toEqual(['a.png', 'b.png']);
  expect(progress).toHaveBeenLastCalledWith(2, 2);
});
