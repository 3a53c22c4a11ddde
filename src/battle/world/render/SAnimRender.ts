import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { type Action, CpType, type Direction } from '../../../defs/enums/world';
import type { Point } from '../../../platform/node/geometry';
import type { CAnimRender } from './CAnimRender';

/** Where a point lies from another. Points within 5 px have no facing: -1. */
export interface Aspect {
  distance: number;
  /** Radians from the right, 0 to pi. */
  angle: number;
  aspect: Direction | -1;
}

/** Draws the entities and tells when a single action is over. */
export class SAnimRender extends System<CAnimRender> {
  protected override interval = 0;

  constructor() {
    super(CpType.AnimRender, 1);
  }

  static getResPath(
    _prefix: string,
    _id: number | string,
    _action?: Action,
    _aspect?: number,
    _sub?: string,
  ): string {
    throw new Error('to come');
  }

  static aspectTo(_from: Readonly<Point>, _to: Readonly<Point>): Aspect {
    throw new Error('to come');
  }

  /** Turns an entity's picture towards another entity. */
  static aspectToEntity(_source: Entity, _target: Entity): void {}

  override execute(component: CAnimRender): void {
    this.play(component);
  }

  play(_component: CAnimRender): void {}
}
