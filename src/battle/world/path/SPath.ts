import { System } from '../../../core/ecs/System';
import { CpType, PathEvent } from '../../../defs/enums/world';
import { distance } from '../geometry';
import type { CPath } from './CPath';
import { SPathFinder } from './SPathFinder';

const NEAR = 5;

const place = { x: 0, y: 0 };

/** Sends roles on to the next cell of their way. */
export class SPath extends System<CPath> {
  protected override interval = 0;

  constructor() {
    super(CpType.Path, 2);
  }

  /** Looks again in the next frame as long as there is somewhere to go. */
  override execute(path: CPath): boolean {
    const { point, transform } = path;
    if (!point || !transform) return false;
    place.x = point.x * SPathFinder.CellW;
    place.y = point.y * SPathFinder.CellH;
    if (distance(transform, place) <= NEAR) {
      path.curIndex++;
      System.broadcast(path, path.point ? PathEvent.step : PathEvent.end);
    }
    return path.point !== undefined;
  }
}
