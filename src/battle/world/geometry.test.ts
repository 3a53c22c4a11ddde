/*
 * Checks direction arithmetic both ways: `getPosByAspect` turns a facing into a point, `aspectTo`
 * a point into a facing, and `getNearPosition` stops short of a target.
 */
import { expect, test } from 'vitest';
import { Direction } from '../../defs/enums/world';
import { getNearPosition, getPosByAspect } from './geometry';
import { SAnimRender } from './render/SAnimRender';

const { up, up_right, right, down_right, down, up_left, left, down_left } = Direction;

test.each([
  [undefined, 0, -100],
  [up, 0, -100],
  [up_right, 71, -71],
  [right, 100, 0],
  [down_right, 71, 71],
  [down, 0, 100],
  [up_left, -71, -71],
  [left, -100, 0],
  [down_left, -71, 71],
])('facing %o goes by (%i, %i), and backwards the other way', (aspect, x, y) => {
  for (const [isForward, sign] of [
    [true, 1],
    [false, -1],
  ] as const) {
    const point = getPosByAspect({ x: 500, y: 500, aspect }, 100, isForward);
    expect(Math.abs(point.x - 500 - sign * x)).toBeLessThan(1);
    expect(Math.abs(point.y - 500 - sign * y)).toBeLessThan(1);
  }
});

test('the eighths of a turn are those that all players reckon with', () => {
  // With an exact pi this would be 0; with 3.14 the angle is 1.57, and 100 * cos(1.57) is 0.08.
  expect(getPosByAspect({ x: 0, y: 0, aspect: right }, 100).y).toBeCloseTo(0.08, 2);
  expect(getPosByAspect({ x: 0, y: 0, aspect: up }, 100).x).toBeCloseTo(0.16, 2);
});

// At 300 px with a range of 200 the way is 300 - 200 / 2 = 200. A gap equal to the range still
// asks for a walk.
test.each([
  [300, 200, 200],
  [300, 300, 150],
  [299, 300, undefined],
  [0, 0, undefined],
])('%i px from a target, with a range of %i, the way is %o', (gap, range, way) => {
  expect(getNearPosition({ x: 10, y: 20 }, { x: 10 + gap, y: 20 }, range)?.x).toBe(way && 10 + way);
});

// (-50, 100) is 27 degrees off straight down and still counts as down, so the sectors are not
// equal eighths. At 5 px there is no direction, hence -1.
test.each([
  [100, 10, right],
  [100, 80, down_right],
  [10, 100, down],
  [-50, 100, down],
  [-100, 70, down_left],
  [-100, 10, left],
  [-100, -70, up_left],
  [0, -100, up],
  [100, -80, up_right],
  [3, 4, -1],
])('a point at (%i, %i) lies towards %i', (x, y, aspect) => {
  expect(SAnimRender.aspectTo({ x: 50, y: 50 }, { x: 50 + x, y: 50 + y }).aspect).toBe(aspect);
});
