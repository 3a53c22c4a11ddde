/*
 * Drives the shared tm, and countDown on a label, by moving the clock by hand, so no test waits
 * for real time. Callbacks write into heard, and its contents show which timers ran, in which
 * order and with what value. The server's clock is set 5 seconds ahead of the device's.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { faults } from '../../platform/clock/guard';
import { Label } from '../../platform/controls/Label';
import { setStandard } from '../../core/base/serverClock';
import { TType } from '../../defs/enums/app';
import { countDown } from '../../widgets/text/countDown';
import { tm } from './TimeManager';

const target = {};
let heard: (string | number)[];
const hear = (value: string | number): void => void heard.push(value);

beforeEach(() => {
  // Countdowns left by the last test are called with 0 here and may write to heard, so heard is
  // emptied only afterwards.
  tm.offAll();
  clock.now = 1_700_000_000_000;
  setStandard(clock.now + 5000);
  heard = [];
});

/**
 * The 5000 repeats the server's lead, so ms is the time that tm.second finds left.
 */
const end = (ms: number): number => clock.now + 5000 + ms;

test('a countdown tells each second to the last, and then is gone', () => {
  // 3400 ms round to 3 seconds, and the first call comes a second later with 2.
  expect(tm.second(hear, target, end(3400))).toBeGreaterThan(0);
  clock.advance(10_000);
  expect(heard).toEqual([2, 1, 0]);
  // 400 ms round to 0, so the callback runs at once and no id is given.
  expect(tm.second(hear, target, new Date(end(400)))).toBeUndefined();
  expect(heard).toEqual([2, 1, 0, 0]);
});

test('whatever ends during a tick, the others are served once', () => {
  const screen = { destroyed: false };
  const ids = [tm.second(hear, target, end(1000)), tm.second(() => hear('gone'), screen, end(9000))];
  const late = tm.second(() => hear('late'), target, end(9000));
  tm.second(
    (left) => {
      hear(`a${left}`);
      // The late countdown stands earlier in the list, so it is heard once in the first tick
      // before this ends it.
      tm.clear(late, TType.second);
      // The guard around each timer reports this, and b is still served in the same tick.
      if (left === 7) throw new Error('fault');
    },
    target,
    end(9000),
  );
  tm.second((left) => hear(`b${left}`), target, end(9000));
  const report = vi.spyOn(faults, 'report').mockImplementation(() => {});
  screen.destroyed = true;
  clock.advance(3000, 1000);
  expect(heard).toEqual([0, 'late', 'a8', 'b8', 'a7', 'b7', 'a6', 'b6']);
  expect(report).toHaveBeenCalledTimes(1);
  report.mockRestore();
  // Both have ended by now, so clearing them changes nothing and only a and b are left for offAll.
  for (const id of ids) tm.clear(id, TType.second);
  heard = [];
  tm.offAll(TType.second);
  clock.advance(3000, 1000);
  expect(heard).toEqual([0, 0].map((left, i) => 'ab'[i] + left));
});

// Ticks are 33 ms apart and the surplus is carried over: 4 ticks make 132, which leaves 32, so 3
// more reach 131. An interval below 33 runs once a tick.
test.each([
  [100, [4, 7, 10, 13]],
  [20, [1, 2, 3, 4]],
])('a loop of %i ms runs at the ticks %s, until it says that it is done', (interval, ticks) => {
  let tick = 0;
  tm.loop(() => tick > 0 && hear(tick) === undefined && heard.length === 4, target, interval);
  for (tick = 1; tick <= 20; tick++) clock.step(33);
  expect(heard).toEqual(ticks);
});

test('short delays are none, others can be cancelled one by one', () => {
  tm.later(hear, target, 14, ['now']);
  expect(heard).toEqual(['now']);
  const first = tm.later(hear, target, 15, ['first']);
  tm.later(hear, target, 15, ['second']);
  // A delayed call is cleared by the function that later returned, which is new for each call, so
  // the second one stays.
  tm.clear(first, TType.later);
  tm.clear(-1, TType.later);
  clock.advance(100);
  expect(heard).toEqual(['now', 'second']);
});

test('a label has one countdown, which ends with it', () => {
  const label = new Label();
  const done = vi.fn();
  countDown(label, end(60_000));
  countDown(label, end(3000), (ms) => `${ms / 1000} s`, done);
  const shown = [label.text];
  for (let i = 0; i < 5; i++) {
    clock.advance(1000);
    shown.push(label.text);
  }
  expect(shown).toEqual(['3 s', '2 s', '1 s', '0 s', '0 s', '0 s']);
  expect(done).toHaveBeenCalledTimes(1);
  // An end that has passed calls done at once.
  countDown(label, end(-1), undefined, done);
  expect(done).toHaveBeenCalledTimes(2);
  countDown(label, end(2000), undefined, done);
  label.destroy();
  clock.advance(5000);
  expect(done).toHaveBeenCalledTimes(2);
});
