import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { CpType } from '../../../defs/enums/world';
import type { Point } from '../../../platform/node/geometry';
import type { BattleMap } from '../battlefield';
import type { CCenterCam } from './CCenterCam';

/** Moves the view of the map with the entity that carries the camera. */
export class SCenterCam extends System<CCenterCam> {
  constructor() {
    super(CpType.CenterCam, 0);
  }

  /** Centres the view on a point; `needCheck` keeps it on the map. */
  static updateViewPosition(_map: BattleMap, _pos: Readonly<Point>, _needCheck: boolean): void {}

  /** Hands the camera over. */
  static swapTarget(_from: Entity | undefined, _to: Entity | undefined): void {}

  /** Pans over the map and back if wanted. Answers how many milliseconds that takes. */
  static moveTo(
    _from: Readonly<Point>,
    _to: Readonly<Point>,
    _speed?: number,
    _needBack?: boolean,
    _complete?: () => void,
  ): number {
    return 0;
  }

  override execute(_component: CCenterCam): void {}
}
