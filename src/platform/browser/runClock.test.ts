/*
 * Drives `runClock` with made-up frames, worker beats and time, and checks how much time the
 * shared clock passes and in how many frames. The stubs catch the callbacks that `runClock`
 * registers, and tests call these in place of the browser. The clock lives on between tests, so
 * they compare it with its state before rather than with fixed values.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { random } from '../clock/random';
import { drawing } from '../draw/drawing';
import { stage } from '../stage/Stage';
import { runClock } from './runClock';

/**
 * Replaced by the listener for `pointerdown` as soon as `runClock` adds it.
 */
let tap = (): void => {};
/** Leaves this share of the page in view. */
let scroll = (_intersectionRatio: number): void => {};

beforeEach(() => {
  vi.stubGlobal('addEventListener', (_: 'pointerdown', heard: () => void) => (tap = heard));
  vi.stubGlobal('IntersectionObserver', function (tell: (changes: object[]) => void) {
    scroll = (intersectionRatio) => tell([{ intersectionRatio }]);
    return { observe: vi.fn() };
  });
  vi.stubGlobal('document', { hidden: false, addEventListener: vi.fn() });
});

afterEach(() => {
  // The limit belongs to the shared clock and would slow the tests that follow.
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
  // Ten seconds of frames, each up to 1 ms early or late. At 60 a second with a limit of 30,
  // frames at about 17 and 34 ms are shown, the one at 49 is not, since the next is due at 67.
  for (let i = 1; i <= 10 * display; i++) next((i * 1000) / display + (i % 3) - 1);
  expect(Math.round((clock.frame - before) / 10)).toBe(shown);
});

/** A page whose clock runs. It gets only the time, frames and beats that a test gives it. */
function startPage(hidden = false, at = 5000) {
  // `requestAnimationFrame` just stores the callback, so a frame comes when a test calls `frame`.
  // `wait` moves the time without telling anyone.
  let next: FrameRequestCallback = () => {};
  const worker = {} as Worker;
  vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => (next = frame));
  vi.stubGlobal('Worker', function () {
    return worker;
  });
  vi.stubGlobal('document', { hidden, addEventListener: vi.fn() });
  vi.spyOn(performance, 'now').mockImplementation(() => at);
  runClock();
  return {
    wait: (ms: number) => (at += ms),
    frame: () => next(at),
    beat: () => worker.onmessage!(new MessageEvent('message')),
  };
}

test('no two visits have the same chances', () => {
  const chances = [5000, 5001, 90_000].map((at) => {
    // The same seed before each visit: the results differ only because `runClock` seeds again from
    // its starting time.
    random.seed(1);
    startPage(false, at);
    return random.next();
  });
  expect(new Set(chances).size).toBe(3);
});

const render = vi.fn();
drawing.attach({ create: vi.fn(), show: vi.fn(), render }, stage);
clock.onDraw(() => drawing.endFrame());

test.each([
  { ms: 1000, frames: 10, what: 'fights go on' },
  { ms: 4000, frames: 1, what: 'nothing was heard meanwhile' },
  { ms: 60_000, frames: 1, what: 'the computer has slept' },
])('$ms ms of a hidden page pass in $frames frames, for $what, and are drawn once', ({ ms, frames }) => {
  const { wait, beat } = startPage(true);
  render.mockClear();
  const [time, frame] = [clock.now, clock.frame];
  // After 1000 ms the first beat passes all of it in 10 frames of 100. After 4000 ms the first
  // beat only starts a wait of 400 ms, and the next, 1000 ms later, passes 5000 in one frame.
  // Hence `left`.
  for (wait(ms); clock.now === time; wait(1000)) beat();
  const left = ms > 3000 ? 1000 : 0;
  expect([clock.now - time, clock.frame - frame, render.mock.calls.length]).toEqual([ms + left, frames, 1]);
});

/** The result lets a page that stood still go on for some milliseconds. */
function standStill(ms: number, hidden = false): (ms: number) => void {
  const { wait, frame, beat } = startPage(hidden);
  wait(ms);
  return (more) => {
    // The frame or beat comes before its 20 ms, so the first one meets the full standstill.
    for (let rest = more; rest > 0; rest -= 20) {
      if (hidden) beat();
      else frame();
      wait(20);
    }
  };
}

test('scrolled out of view fights go on; in view a page that stalls has one frame for all of it', () => {
  const { wait, frame, beat } = startPage();
  const passed = (ms: number, run: () => void): [ms: number, frames: number] => {
    const before = [clock.now, clock.frame];
    wait(ms);
    run();
    return [clock.now - before[0], clock.frame - before[1]];
  };
  // A beat passes nothing while the page is in view; the next frame takes the whole 1500 ms.
  expect([passed(1500, beat), passed(0, frame)]).toEqual([
    [0, 0],
    [1500, 1],
  ]);
  // Out of view both beats and frames pass time, and neither counts the other's again: 1000, 16
  // and 984 add up to 2000.
  scroll(0);
  expect([passed(1000, beat), passed(16, frame), passed(984, beat)]).toEqual([
    [1000, 10],
    [16, 1],
    [984, 10],
  ]);
  scroll(0.01);
  expect([passed(1500, beat), passed(0, frame)]).toEqual([
    [0, 0],
    [1500, 1],
  ]);
});

test.each([false, true])(
  'an answer that came while the page stood still is no silence (hidden: %s)',
  (hidden) => {
    const heard: string[] = [];
    // The wait is 1000 ms here, so the first 400 run no frame. The answer is posted before the
    // clock steps, and a step runs what arrived ahead of due timers.
    const goOn = standStill(12_000, hidden);
    clock.timers.once(10_000, {}, () => heard.push('silence'));
    // Browsers deliver it only some frames later.
    goOn(400);
    clock.post(() => heard.push('answer'));
    goOn(1000);
    expect(heard).toEqual(['answer', 'silence']);
  },
);

// A tenth of 4000 is 400; a tenth of 60,000 is cut to 1000. A tap ends the wait at the second
// frame, 20 ms later.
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
