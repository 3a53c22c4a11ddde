/*
 * Checks countdowns on a label and a button when the page stands still or the server's clock is
 * moved. `clock.advance` lets time run, while `clock.step` makes one jump of it. Leftover timers
 * are dropped before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Button } from '../../platform/controls/Button';
import { Label } from '../../platform/controls/Label';
import { setStandard } from '../../core/base/serverClock';
import { tm } from '../../rules/time/TimeManager';
import { countDown } from './countDown';

const SECOND = 1000;
const inSeconds = (ms: number): string => String(ms / SECOND);
const done = vi.fn();

beforeEach(() => {
  tm.offAll();
  clock.now = 1_700_000_000_000;
  setStandard();
  done.mockClear();
});

// Of 100 seconds the label has lost 3 + 60 + 2, which leaves 35. The button loses only 3 + 1 + 2,
// since a standstill of any length costs it one tick, hence 94 in both cases.
test.each([
  { what: 'a label goes on from the true time', still: 60, text: '35', calls: 0 },
  { what: 'a label whose time is over is at its end once', still: 3600, text: '0', calls: 1 },
])('after $still s of standstill $what, and a button from where it was', ({ still, text, calls }) => {
  const [label, button] = [new Label(), new Button()];
  for (const control of [label, button])
    countDown(control, clock.now + 100 * SECOND, inSeconds, control === label ? done : undefined);
  clock.advance(3 * SECOND);
  clock.step(still * SECOND);
  clock.advance(2 * SECOND);
  expect([label.text, button.label, done.mock.calls.length]).toEqual([text, '94', calls]);
  clock.advance(200 * SECOND);
  expect([label.text, button.label, done.mock.calls.length]).toEqual(['0', '0', 1]);
});

test('a clock that is set back does not lengthen a countdown', () => {
  const label = new Label();
  countDown(label, clock.now + 10 * SECOND, inSeconds, done);
  clock.advance(4 * SECOND);
  // By the server's clock 3606 seconds are left now, but only lagging behind restarts a countdown,
  // so the remaining 6 are simply counted down.
  setStandard(clock.now - 3600 * SECOND);
  clock.advance(6 * SECOND);
  expect([label.text, done.mock.calls.length]).toEqual(['0', 1]);
});
