import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { drawing } from '../draw/drawing';
import { stage } from '../stage/Stage';
import { runClock } from './runClock';

afterEach(() => {
  clock.mostFrames = Infinity;
  vi.unstubAllGlobals();
});

test.each([
  [60, Infinity, 60],
  [60, 30, 30],
  [144, 30, 30],
  [25, 30, 25],
])('a display of %i frames a second shows %d of them at most: %i', (display, most, shown) => {
  let next: FrameRequestCallback = () => {};
  vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => (next = frame));
  vi.stubGlobal('Worker', vi.fn());
  URL.createObjectURL ??= () => '';
  clock.mostFrames = most;
  runClock();
  const before = clock.frame;
  for (let i = 1; i <= 10 * display; i++) next((i * 1000) / display + (i % 3) - 1);
  expect(Math.round((clock.frame - before) / 10)).toBe(shown);
});

const render = vi.fn();
drawing.attach({ create: vi.fn(), show: vi.fn(), render }, stage);
clock.onDraw(() => drawing.endFrame());

test.each([
  { ms: 1000, frames: 10, what: 'fights go on' },
  { ms: 4000, frames: 1, what: 'nothing was heard meanwhile' },
  { ms: 60_000, frames: 1, what: 'the computer has slept' },
])('$ms ms of a hidden page pass in $frames frames, for $what, and are drawn once', ({ ms, frames }) => {
  const worker = {} as Worker;
  vi.stubGlobal('requestAnimationFrame', vi.fn());
  vi.stubGlobal('Worker', function () {
    return worker;
  });
  vi.stubGlobal('document', { hidden: true });
  const now = vi.spyOn(performance, 'now').mockReturnValue(5000);
  render.mockClear();
  runClock();
  const [time, frame] = [clock.now, clock.frame];
  now.mockReturnValue(5000 + ms);
  while (clock.now === time) worker.onmessage!(new MessageEvent('message'));
  now.mockRestore();
  expect([clock.now - time, clock.frame - frame, render.mock.calls.length]).toEqual([ms, frames, 1]);
});

test.each([false, true])(
  'an answer that came while the page stood still is no silence (hidden: %s)',
  (hidden) => {
    let next: FrameRequestCallback = () => {};
    const worker = {} as Worker;
    vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => (next = frame));
    vi.stubGlobal('Worker', function () {
      return worker;
    });
    vi.stubGlobal('document', { hidden });
    const now = vi.spyOn(performance, 'now').mockReturnValue(5000);
    runClock();
    const heard: string[] = [];
    clock.timers.once(10_000, {}, () => heard.push('silence'));
    for (const arrives of [false, true]) {
      now.mockReturnValue(arrives ? 17_016 : 17_000);
      // The browser delivers it only after the first frame.
      if (arrives) clock.post(() => heard.push('answer'));
      if (hidden) worker.onmessage!(new MessageEvent('message'));
      else next(performance.now());
    }
    now.mockRestore();
    expect(heard).toEqual(['answer', 'silence']);
  },
);
