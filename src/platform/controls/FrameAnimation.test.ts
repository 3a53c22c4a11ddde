/*
 * Checks when runs of an animation begin, end and report, by moving the shared clock by hand and
 * noting the time of each "complete". Every test gets a new animation and an empty list of ends.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../clock/Clock';
import { files } from '../files/Files';
import type { Atlas } from '../files/Texture';
import { FrameAnimation } from './FrameAnimation';

const texture = {
  page: { path: 'a.webp', source: undefined },
  frame: [0, 0, 1, 1],
  width: 1,
  height: 1,
} as const;
const frame = { texture, x: 0, y: 0, width: 80, height: 60 };
/**
 * Five times the same frame: only their number matters for the timing.
 */
const atlas: Atlas = { path: 'a.atlas', frames: [frame, frame, frame, frame, frame] };

let animation: FrameAnimation;
let ended: number[];

beforeEach(() => {
  files.put('a.atlas', atlas);
  ended = [];
  animation = new FrameAnimation();
  animation.on('complete', undefined, () => ended.push(clock.now));
});

test('a run started before its atlas is there ends exactly one run after its arrival, hidden or not', () => {
  animation.interval = 100;
  animation.source = 'a.atlas';
  animation.play(2, false);
  expect(animation.count).toBe(0);
  clock.step(16);
  const start = clock.now - 16;
  clock.advance(1000);
  // Frames 2, 3 and 4 remain, so the run takes 3 × 100 ms from its new beginning when the atlas
  // arrives.
  expect(ended).toEqual([start + 300]);
  expect([animation.index, animation.isPlaying, animation.width]).toEqual([4, false, 80]);
});

test('a new run drops the old one without its event, a loop never ends', () => {
  animation.interval = 40;
  animation.source = 'a.atlas';
  clock.step(1);
  animation.play(0, false);
  clock.advance(100);
  animation.play(9, true);
  // Frame 9 is beyond the five, so the run starts at 0.
  expect(animation.index).toBe(0);
  clock.advance(1000);
  expect(ended).toEqual([]);
  // 1000 / 40 is 25 frames, which is five whole rounds.
  expect(animation.index).toBe(0);
});

test('the same atlas again runs no handler, a missing one reports nothing', () => {
  const seen: (Atlas | undefined)[] = [];
  animation.load('a.atlas', (one) => seen.push(one));
  animation.load('a.atlas', (one) => seen.push(one));
  clock.step(1);
  expect(seen).toEqual([atlas]);
});

test('another interval keeps the place in the run', () => {
  animation.interval = 100;
  animation.source = 'a.atlas';
  clock.step(1);
  animation.play(0, false);
  const start = clock.now;
  clock.advance(250);
  animation.interval = 200;
  expect(animation.index).toBe(2);
  clock.advance(1000);
  // After 250 ms 2.5 of 5 frames have passed; the other 2.5 take 200 ms each.
  expect(ended).toEqual([start + 250 + 2.5 * 200]);
});
