/*
 * Checks how the stage fits its size and place to a window, and that "resize" waits for the next
 * clock step however many settings changed before it.
 */
import { expect, test } from 'vitest';
import { clock } from '../clock/Clock';
import { StageNode } from '../node/StageNode';
import { Stage } from './Stage';

// In the first row the scale is min(360 / 640, 780 / 1136) = 0.5625, so the height becomes 780 /
// 0.5625 = 1386.67. In the last, all 100 spare pixels lie above, because the stage is aligned to
// the bottom.
test.each([
  { screen: [360, 780], mode: 'fixedauto', size: [640, 1386.67], view: [0, 0] },
  { screen: [800, 1136], mode: 'fixedauto', size: [800, 1136], view: [0, 0] },
  { screen: [840, 1136], mode: 'showall', size: [640, 1136], view: [100, 0] },
  { screen: [640, 1236], mode: 'showall', size: [640, 1136], view: [0, 100] },
] as const)('$screen in mode $mode', ({ screen, mode, size, view }) => {
  const stage = new Stage();
  stage.setScreen(screen[0], screen[1], 3);
  stage.scaleMode = mode;
  stage.alignV = 'bottom';
  expect([stage.width, stage.height]).toEqual([size[0], expect.closeTo(size[1], 2)]);
  expect([stage.view.x, stage.view.y]).toEqual(view);
  expect(stage.screenWidth).toBe(screen[0] * 3);
});

test('one "resize" tells of all changes of a frame, also when the size stays', () => {
  const stage = new Stage();
  const heard: number[] = [];
  const ground = stage.add(new StageNode());
  ground.bottom = ground.top = 0;
  stage.scaleMode = 'fixedauto';
  stage.alignH = 'center';
  stage.on('resize', undefined, () => heard.push(ground.height));
  clock.step(16);
  stage.setScreen(640, 1300);
  // The new height is set, but its "resize" is still queued.
  expect(heard).toEqual([1136]);
  clock.step(16);
  expect(heard).toEqual([1136, 1300]);
});
