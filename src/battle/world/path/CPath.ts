import { Component } from '../../../core/ecs/Component';
import { System } from '../../../core/ecs/System';
import { CpType, PathEvent } from '../../../defs/enums/world';
import type { NodePoint } from './NodePoint';

type Way = readonly NodePoint[];

/** The way that a role walks, cell by cell. */
export class CPath extends Component {
  override type = CpType.Path;

  get path(): Way | undefined {
    return this.get('path');
  }
  /** Begins to walk; nothing or an empty list ends a walk that is under way. */
  set path(path: Way | undefined) {
    if (path?.length) {
      this.set('path', path);
      this.curIndex = 0;
      System.broadcast(this, PathEvent.start);
    } else if (this.point) {
      this.set('path', undefined);
      System.broadcast(this, PathEvent.skip);
    }
  }

  get curIndex(): number {
    return this.get('curIndex') ?? 0;
  }
  set curIndex(index: number) {
    this.set('curIndex', index);
    this.markDirty();
  }

  /** The cell that it walks to now. */
  get point(): NodePoint | undefined {
    return this.path?.[this.curIndex];
  }
}
