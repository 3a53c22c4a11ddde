/*
 * Checks liftUpperPart on a bare node with two children, by changing the notch height and the
 * screen size together and comparing the children's heights before, during and after.
 */
import { afterEach, expect, test } from 'vitest';
import { platform } from '../../core/bridge/platform';
import { clock } from '../../platform/clock/Clock';
import { StageNode } from '../../platform/node/StageNode';
import { stage } from '../../platform/stage/Stage';
import { liftUpperPart } from './liftUpperPart';

const turn = (srHeight: number): void => {
  platform.srHeight = srHeight;
  stage.setScreen(640, 1136 + srHeight);
  clock.step(16);
};

afterEach(() => turn(0));

test('the upper pieces of a fight keep to the top of the display when it is turned, the others stay', () => {
  platform.srHeight = 0;
  const screen = new StageNode();
  // One piece on each side of the limit of 500: only the one at 136 may move.
  const [upper, lower] = [136, 856].map((y) => {
    const piece = screen.add(new StageNode());
    piece.y = y;
    return piece;
  });
  const heights = (): number[] => [upper.y, lower.y];
  liftUpperPart(screen);
  const flat = heights();
  turn(200);
  const tall = heights();
  // Turning back must undo the shift exactly, so shifts may not add up.
  turn(0);
  expect([flat, tall, heights()]).toEqual([
    [136, 856],
    [136 - 200 / platform.screenScale + platform.fitHeight, 856],
    [136, 856],
  ]);
});
