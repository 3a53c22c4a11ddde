/*
 * Runs tweens and timelines on plain objects with a clock that the tests move by hand, then
 * compares the numbers reached and the log of callbacks. The tests share the clock, so logged
 * times count from `start`, which is read anew before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from './Clock';
import { backOut, bounceOut, circularIn, circularOut, elasticOut, linear, quinticIn } from './ease';
import { Timeline } from './Timeline';
import { stopTweens, tween } from './Tween';

let spot: { x: number; y: number; destroyed: boolean };
let log: string[];
let start: number;

const note = (text: string) => () => log.push(`${text} at ${clock.now - start}`);

beforeEach(() => {
  spot = { x: 0, y: 0, destroyed: false };
  log = [];
  start = clock.now;
});

test('a chain of tweens keeps exact times whatever the frames', () => {
  const run = (left: number): void => {
    spot.x = 0;
    tween(spot, { x: 10 }, { ms: 33.5, done: () => (left > 1 ? run(left - 1) : note('end')()) });
  };
  // Nineteen tweens of 33.5 ms make 636.5 ms, which falls inside a 40 ms frame. `done` runs at the
  // exact end of a tween, so the next one starts there and not at the frame.
  run(19);
  clock.advance(700, 40);
  expect(log).toEqual([`end at ${33.5 * 19}`]);
  expect(spot.x).toBe(10);
});

test('start values are read after the delay, values between follow the frames', () => {
  tween(spot, { x: 100 }, { ms: 100, delay: 50, step: () => log.push(String(spot.x)), done: note('end') });
  // Set during the delay, so the tween starts from 50 and has 75 halfway, at 100 ms.
  spot.x = 50;
  clock.advance(150, 50);
  expect(log).toEqual(['50', '75', '100', 'end at 150']);
});

test('the later tween leads a number from where the earlier one has brought it', () => {
  tween(spot, { x: 100, y: 100 }, { ms: 100, done: note('first') });
  tween(spot, { x: 0 }, { ms: 20, delay: 50 });
  // This one step passes the 50 ms at which the second tween begins. There the first has brought x
  // to 50; 10 of 20 ms later x is 25, while y still follows the first to 60.
  clock.step(60);
  expect([spot.x, spot.y]).toEqual([25, 60]);
  clock.step(60);
  expect([spot.x, spot.y]).toEqual([0, 100]);
  expect(log).toEqual(['first at 100']);
});

test('a stopped tween leaves its values, that of a destroyed node touches nothing; neither reports', () => {
  const gone = { x: 0, destroyed: false };
  tween(spot, { x: 100 }, { ms: 100, done: note('stopped') });
  tween(spot, { y: 100 }, { ms: 100, delay: 70, done: note('waiting') });
  tween(gone, { x: 100 }, { ms: 100, done: note('gone') });
  clock.step(50);
  stopTweens(spot);
  gone.destroyed = true;
  clock.advance(200);
  expect([spot.x, spot.y, gone.x, ...log]).toEqual([50, 0, 50]);
});

test('without any time the end comes with the next frame, and a chain of such tweens does not hang', () => {
  const again = (): void => void tween(spot, { x: spot.x + 1 }, { ms: 0, done: again });
  again();
  expect(spot.x).toBe(0);
  // A tween without time still takes 1 ms, so a step of 5 ms holds five of them.
  clock.step(5);
  expect(spot.x).toBe(5);
  stopTweens(spot);
});

test.each(Object.entries({ backOut, bounceOut, circularIn, circularOut, elasticOut, linear, quinticIn }))(
  '%s leads from 0 to 1',
  (_, ease) => {
    for (const time of [0, 1]) {
      const progress = { time, way: NaN };
      ease(progress);
      expect(progress.way).toBeCloseTo(time, 10);
    }
  },
);

test('a timeline runs its steps in turn, with pauses, labels and steps without time', () => {
  const other = { x: 0 };
  // The label comes at 30, before the step without time has made x 5. After it 25 ms of waiting,
  // 10 of pause and 10 of moving lead to 75.
  new Timeline()
    .to(spot, { x: 10 }, { ms: 30 })
    .label('there')
    .to(other, { x: 5 }, { ms: 0 })
    .wait(25)
    .to(other, { x: 7 }, { ms: 10, pause: 10 })
    .play({ done: note('end'), passed: (label) => note(`${label} ${other.x}`)() });
  clock.advance(100);
  expect(log).toEqual(['there 0 at 30', 'end at 75']);
  expect([spot.x, other.x]).toEqual([10, 7]);
});

test('every round of a loop starts from the same values and ends on time until it is stopped', () => {
  spot.x = 464;
  const line = new Timeline().to(spot, { x: -100 }, { ms: 100 }).play({ loop: true, done: note('round') });
  clock.advance(250, 50);
  // Halfway through the third round: 464 - 564 / 2.
  expect(spot.x).toBe(182);
  line.pause();
  // The pause comes with 50 ms left, so the round ends 50 ms after the resume, at 800.
  clock.advance(500);
  line.resume();
  clock.advance(50);
  line.stop();
  clock.advance(500);
  expect(log).toEqual(['round at 100', 'round at 200', 'round at 800']);
});

test('a timeline can be played again by its own end', () => {
  const line = new Timeline().to(spot, { x: 10 }, { ms: 10 });
  const again = (): void => {
    note(`from ${spot.x}`)();
    spot.x = 0;
    if (log.length < 3) line.play({ done: again });
  };
  line.play({ done: again });
  clock.advance(100);
  expect(log).toEqual(['from 10 at 10', 'from 10 at 20', 'from 10 at 30']);
});

test('a cleared timeline keeps nothing of its old steps', () => {
  const [old, fresh] = [
    { x: 0, y: 0 },
    { x: 0, y: 0 },
  ];
  const line = new Timeline().to(old, { x: 100, y: 100 }, { ms: 100 }).to(old, { x: 0 }, { ms: 100 }).play();
  clock.step(50);
  // The first tween is aimed anew with one number instead of two; a track left over would move x
  // of `fresh` as well.
  line.clear().to(fresh, { y: 10 }, { ms: 20 }).play();
  clock.advance(500);
  expect([old, fresh]).toEqual([
    { x: 50, y: 50 },
    { x: 0, y: 10 },
  ]);
});

test('a released tween keeps nothing of its old task', () => {
  const old = tween(spot, { x: 100, y: 100 }, { ms: 100, ease: quinticIn, done: note('old') });
  old.release();
  const other = { x: 0, y: 0 };
  expect(tween(other, { x: 10 }, { ms: 100 })).toBe(old);
  clock.advance(50);
  // Half the way at half the time shows that the ease is linear again; `quinticIn` would give
  // about 0.3.
  expect(other).toEqual({ x: 5, y: 0 });
  clock.advance(100);
  expect([spot.x, spot.y, other.x, log]).toEqual([0, 0, 10, []]);
});
