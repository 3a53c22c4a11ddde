import { hitTest } from '../../platform/input/hitTest';
import type { StageNode } from '../../platform/node/StageNode';
import { stage } from '../../platform/stage/Stage';

/** How far a button's middle may lie from the place that a step names. */
const OFF = 12;

/** The button whose middle lies there. */
export function buttonAt(x: number, y: number): StageNode | undefined {
  // On tall displays the stage begins further down than the screen.
  const { target } = hitTest(stage, x + stage.x, y + stage.y);
  if (!target) return;
  const middle = target.toStage({ x: target.width / 2, y: target.height / 2 });
  return Math.hypot(middle.x - x, middle.y - y) <= OFF ? target : undefined;
}
