/*
 * Tests the web server with real requests over one shared instance, to which the tests add paths
 * of their own. They cover parts of files, and providers that answer late or never; there a faked
 * `setTimeout` lets seconds of waiting pass at once.
 */
import type { ServerResponse } from 'node:http';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { WebServer } from './WebServer';

const web = new WebServer();
let address: string;

beforeAll(async () => {
  const song = Buffer.from('0123456789');
  web.serve('/files/', async (path) => (path === 'song.mp3' ? song : undefined));
  address = `http://localhost:${await web.listen(0)}/files/song.mp3`;
});
afterAll(() => web.close());

// The song has 10 bytes and both ends of a range count. An end past the last byte is cut to 9, and
// "-3" means the last three, from 10 - 3 = 7. A start past the end, or another unit, gets the
// whole file with 200.
test.each([
  ['bytes=0-', 206, '0123456789', 'bytes 0-9/10'],
  ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
  ['bytes=8-99', 206, '89', 'bytes 8-9/10'],
  ['bytes=-3', 206, '789', 'bytes 7-9/10'],
  ['bytes=20-', 200, '0123456789', null],
  ['pages=1-2', 200, '0123456789', null],
])('players that ask for %s of a song get %i %s', async (range, status, body, place) => {
  const answer = await fetch(address, { headers: { range } });
  expect([answer.status, await answer.text(), answer.headers.get('content-range')]).toEqual([
    status,
    body,
    place,
  ]);
});

test('files that are being made take only some of the connections; the others are asked for again at once', async () => {
  // Only `setTimeout` is faked: `setImmediate` must stay real, for the loop below uses it to let
  // the network move.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  web.serve(
    '/slow/',
    () => new Promise(() => {}),
    () => true,
  );
  const responses: ServerResponse[] = [];
  web.http.on('request', (_, response) => responses.push(response));
  const ask = async (...names: number[]): Promise<Promise<Response>[]> => {
    const before = responses.length;
    const answers = names.map((name) => fetch(new URL(`/slow/${name}`, address)));
    // The clock may move only after the server has the requests, or their waiting would not have
    // begun.
    while (responses.length < before + names.length) await new Promise(setImmediate);
    await vi.advanceTimersByTimeAsync(100);
    return answers;
  };
  const answers = [...(await ask(1, 2)), ...(await ask(3, 4))];
  expect(responses.map(({ writableEnded }) => writableEnded)).toEqual([false, false, true, true]);
  // Now 1 and 2 have waited 1100 ms and 3 and 4 1000 ms, and even the held ones are answered with
  // 202.
  await vi.advanceTimersByTimeAsync(900);
  expect((await Promise.all(answers)).map(({ status }) => status)).toEqual([202, 202, 202, 202]);
});

test('a script that is late comes in the end, for browsers ask for it only once', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  let finish = (_script: Buffer): void => {};
  const script = new Promise<Buffer>((done) => (finish = done));
  const asked = new Promise<void>((arrive) => {
    web.serve('/assets/', () => {
      arrive();
      return script;
    });
  });
  const answer = fetch(new URL('/assets/late.js', address));
  // Once the provider has been called, the five seconds surely fall into the time the script is
  // awaited.
  await asked;
  await vi.advanceTimersByTimeAsync(5000);
  finish(Buffer.from('start()'));
  expect(await (await answer).text()).toBe('start()');
});
