/*
 * Checks how `browserFiles` reads the server's answers: waiting and asking again, telling a broken
 * connection from a missing file, and keeping the file beside a decoded picture. `fetch` is
 * replaced by a queue of answers, taken in order, and time passes only as the tests advance
 * `clock`.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { OutOfReach } from '../files/FileSource';
import { browserFiles } from './BrowserFiles';

afterEach(() => void vi.unstubAllGlobals());

test('a file that the server still makes is asked for again; a missing one is an error', async () => {
  const answers = [
    new Response('', { status: 202, headers: { 'retry-after': '2' } }),
    new Response('ready'),
    new Response('', { status: 404, statusText: 'Not Found' }),
  ];
  const fetched = vi.fn(async () => answers.shift());
  vi.stubGlobal('fetch', fetched);

  const text = browserFiles.text('slow.json');
  await expect.poll(() => fetched).toHaveBeenCalledTimes(1);
  // Just short of the 2000 ms that `retry-after` asks for.
  clock.advance(1900);
  expect(fetched).toHaveBeenCalledTimes(1);
  // Each poll moves the clock on by 200 ms, so the second request comes even if the pause began
  // late.
  const fetchedLater = (): typeof fetched => {
    clock.advance(200);
    return fetched;
  };
  await expect.poll(fetchedLater).toHaveBeenCalledTimes(2);
  expect(await text).toBe('ready');
  const missing = await browserFiles.text('gone.json').catch((error: unknown) => error);
  expect(missing).toEqual(new Error('404 Not Found'));
  // The comparison above does not prove that the class is a plain `Error`.
  expect(missing).not.toBeInstanceOf(OutOfReach);
});

test('a broken way to the server is told from a missing file', async () => {
  // The status is fine, but reading the body fails.
  const broken = new Response(new ReadableStream({ pull: (stream) => stream.error(new TypeError('cut')) }));
  // Functions, so that the rejection arises only when it is fetched.
  const answers = [
    () => Promise.reject(new TypeError('Failed to fetch')),
    () => broken,
    () => new Response('', { status: 502 }),
  ];
  vi.stubGlobal('fetch', async () => answers.shift()!());
  for (let i = 0; i < 3; i++) await expect(browserFiles.text('a.json')).rejects.toBeInstanceOf(OutOfReach);
});

test('a decoded picture keeps its file, which can take its place', async () => {
  vi.stubGlobal('fetch', async () => new Response('pixels'));
  vi.stubGlobal('createImageBitmap', async () => ({ width: 8, height: 8 }));
  // The six bytes of "pixels".
  expect(await browserFiles.picture('a.webp')).toMatchObject({ width: 8, file: { size: 6 } });
});
