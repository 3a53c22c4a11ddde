import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CpType } from '../../../defs/enums/world';
import type { Point } from '../../../platform/node/geometry';
import type { StageNode } from '../../../platform/node/StageNode';
import type { BattleMap } from '../battlefield';
import type { CMovement } from './CMovement';

/** Walks the entities to where they were ordered. */
export class SMovement extends System<CMovement> {
  /** A place this near is no move. */
  static readonly MinDistance = 5;

  constructor() {
    super(CpType.Movement, 4);
  }

  /** Throws an entity forward or back along its facing; answers where it ends. */
  static pushTo(entity: Entity, _distance: number, _isForward: boolean, _speed = 1): Point {
    return entity.transform!;
  }

  /** Throws a sprite to a place, as far as the map reaches; answers where it ends. */
  static pushToPosition(_map: BattleMap, _sprite: StageNode, x: number, y: number, _duration: number): Point {
    return { x, y };
  }

  override execute(_component: CMovement): void {}
}
