import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { drawing } from '../draw/drawing';
import { stage } from '../stage/Stage';
import { runClock } from './runClock';

let tap = (): void => {};

beforeEach(() => vi.stubGlobal('addEventListener', (_: 'pointerdown', heard: () => void) => (tap = heard)));

afterEach(() => {
  clock.mostFrames = Infinity;
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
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
  let at = 5000;
  vi.spyOn(performance, 'now').mockImplementation(() => at);
  render.mockClear();
  runClock();
  const [time, frame] = [clock.now, clock.frame];
  for (at += ms; clock.now === time; at += 1000) worker.onmessage!(new MessageEvent('message'));
  const left = ms > 3000 ? 1000 : 0;
  expect([clock.now - time, clock.frame - frame, render.mock.calls.length]).toEqual([ms + left, frames, 1]);
});

/** A page that has run and then stands still for a while. The result lets it go on for some milliseconds. */
function standStill(ms: number, hidden = false): (ms: number) => void {
  let next: FrameRequestCallback = () => {};
  const worker = {} as Worker;
  vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => (next = frame));
  vi.stubGlobal('Worker', function () {
    return worker;
  });
  vi.stubGlobal('document', { hidden });
  let at = 5000;
  vi.spyOn(performance, 'now').mockImplementation(() => at);
  runClock();
  at += ms;
  return (more) => {
    for (const end = at + more; at < end; at += 20) {
      if (hidden) worker.onmessage!(new MessageEvent('message'));
      else next(at);
    }
  };
}

test.each([false, true])(
  'an answer that came while the page stood still is no silence (hidden: %s)',
  (hidden) => {
    const heard: string[] = [];
    const goOn = standStill(12_000, hidden);
    clock.timers.once(10_000, {}, () => heard.push('silence'));
    // Browsers deliver it only some frames later.
    goOn(400);
    clock.post(() => heard.push('answer'));
    goOn(1000);
    expect(heard).toEqual(['answer', 'silence']);
  },
);

test.each([
  { ms: 4000, taps: false, waits: 400 },
  { ms: 60_000, taps: false, waits: 1000 },
  { ms: 60_000, taps: true, waits: 20 },
])('a page that stood still for $ms ms goes on after $waits ms (tapped: $taps)', ({ ms, taps, waits }) => {
  const goOn = standStill(ms);
  const { frame } = clock;
  if (taps) tap();
  goOn(waits);
  expect(clock.frame).toBe(frame);
  goOn(20);
  expect(clock.frame).toBe(frame + 1);
});
