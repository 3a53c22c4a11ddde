import { afterAll, beforeAll, expect, test } from 'vitest';
import { WebServer } from './WebServer';

const web = new WebServer();
let address: string;

beforeAll(async () => {
  const song = Buffer.from('0123456789');
  web.serve('/files/', async (path) => (path === 'song.mp3' ? song : undefined));
  address = `http://localhost:${await web.listen(0)}/files/song.mp3`;
});
afterAll(() => web.close());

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
  web.serve(
    '/slow/',
    () => new Promise(() => {}),
    () => true,
  );
  const answers: number[] = [];
  const ask = async (name: number): Promise<void> => {
    const { status } = await fetch(new URL(`/slow/${name}`, address));
    expect(status).toBe(202);
    answers.push(name);
  };
  const first = [ask(1), ask(2)];
  await new Promise((done) => setTimeout(done, 300));
  await Promise.all([...first, ask(3), ask(4)]);
  expect(answers.slice(0, 2).sort((a, b) => a - b)).toEqual([3, 4]);
});
