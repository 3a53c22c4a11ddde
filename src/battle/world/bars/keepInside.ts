import { MovingPoint, within } from '../../../platform/node/geometry';
import { stage } from '../../../platform/stage/Stage';
import type { Entity } from '../../../core/ecs/Entity';
import { NameBarMain } from './NameBarMain';

/** Free room at the sides of the screen. */
const MARGIN = 8;
const middle = new MovingPoint();

/** How far a text over somebody moves aside to stay on the screen. It leaves when he does. */
export function asideFor(x: number, width: number): number {
  const half = width / 2 + MARGIN;
  return within(-half, within(half, x, stage.width - half) - x, half);
}

/** Moves the names of leaders who stand at the edge. */
export function keepNamesInside(bars: readonly Entity[]): void {
  for (const { transform: bar } of bars) {
    if (!(bar instanceof NameBarMain) || !bar.parent) continue;
    const { m_grp_Content: name, parent } = bar;
    middle.x = bar.width / 2;
    middle.y = 0;
    const scale = parent.scaleY;
    const aside = asideFor(bar.toStage(middle).x, name.width * scale) / scale;
    if (name.centerX !== aside) name.centerX = aside;
  }
}
