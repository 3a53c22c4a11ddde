import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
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
