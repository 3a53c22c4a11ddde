import { EventEmitter } from 'node:events';
import { expect, test, vi } from 'vitest';
import { type Painter, painters, Studio } from './Studio';

/** Notes what it is given and answers when told to. */
class Apprentice extends EventEmitter {
  readonly given: string[] = [];
  ref(): void {}
  unref(): void {}
  postMessage(path: string): void {
    this.given.push(path);
  }
  finish(): void {
    this.emit('message', { file: Buffer.from(this.given.at(-1)!) });
  }
}

function open(most: number) {
  const team: Apprentice[] = [];
  const studio = new Studio(most, () => {
    team.push(new Apprentice());
    return team.at(-1) as unknown as Painter;
  });
  const draw = (path: string, wanted = false) => studio.draw(path, () => wanted).then(String);
  return { draw, given: () => team.map((one) => one.given), team };
}

test('an atlas and its picture go to the same worker, while others draw on', async () => {
  const { draw, given, team } = open(2);
  const files = [draw('r1/4.atlas'), draw('r1/4.webp'), draw('r2/4.atlas')];
  expect(given()).toEqual([['r1/4.atlas'], ['r2/4.atlas']]);
  team[1].finish();
  expect(given()).toEqual([['r1/4.atlas'], ['r2/4.atlas']]);
  team[0].finish();
  team[0].finish();
  void draw('r2/4.webp');
  expect(given()).toEqual([
    ['r1/4.atlas', 'r1/4.webp'],
    ['r2/4.atlas', 'r2/4.webp'],
  ]);
  expect(await Promise.all(files)).toEqual(['r1/4.atlas', 'r1/4.webp', 'r2/4.atlas']);
});

test('what somebody waits for comes first, and a lost worker is replaced', async () => {
  const { draw, given, team } = open(1);
  const lost = draw('a.webp');
  void draw('b.webp');
  void draw('c.webp', true);
  team[0].emit('error', new Error('out of memory'));
  await expect(lost).rejects.toThrow('out of memory');
  team[1].finish();
  expect(given()).toEqual([['a.webp'], ['c.webp', 'b.webp']]);
});

test('a worker who ends while he waits for work gets none', async () => {
  const { draw, given, team } = open(1);
  const first = draw('a.webp');
  team[0].finish();
  team[0].emit('error', new Error('killed'));
  const next = draw('b.webp');
  expect(given()).toEqual([['a.webp'], ['b.webp']]);
  team[1].finish();
  expect(await Promise.all([first, next])).toEqual(['a.webp', 'b.webp']);
});

test('a page that somebody opens does not wait for all the pictures of a fight', async () => {
  const { draw, given, team } = open(1);
  for (const path of ['monster/m1_r/0.atlas', 'monster/m1_a/0.atlas', 'ui_limit/hall.png'])
    void draw(path, true);
  team[0].finish();
  expect(given()).toEqual([['monster/m1_r/0.atlas', 'ui_limit/hall.png']]);
});

test.each([
  ['1 GB', 2 ** 30, 8, 1],
  ['2 GB', 2 ** 31, 8, 2],
  ['nobody knows how much', 0, 2, 2],
  ['more than there is', 2 ** 64, 2, 2],
  ['a single core', 0, 0.5, 1],
])('a container with %s is not filled with painters', (_, limit, cores, most) => {
  vi.spyOn(process, 'constrainedMemory').mockReturnValue(limit);
  expect(painters(cores)).toBe(most);
});
