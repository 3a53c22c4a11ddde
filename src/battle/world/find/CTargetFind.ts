import { Component } from '../../../core/ecs/Component';
import { type Entity, NOBODY } from '../../../core/ecs/Entity';
import { CpType, type EGroup, type FindWay } from '../../../defs/enums/world';
import type { Skill } from '../fight/Skill';

export interface FindValues {
  way?: FindWay;
  group?: readonly EGroup[];
  range?: number;
}

/** One search for targets: what it asks for and whom it found. Every search fills it anew. */
export class CTargetFind extends Component {
  override type = CpType.TargetFind;

  group = this.get<readonly EGroup[]>('group');
  way = this.get<FindWay>('way');
  /** Reach of the skill in pixels, with the body of its caster. */
  distance = this.get<number>('distance') ?? 0;
  /** Radius in pixels in which a skill also hits those around its target. */
  range = this.get<number>('range') ?? 0;
  /** The skill being tried, then the one that found somebody. */
  skill: Skill | undefined = undefined;
  targets: readonly Entity[] = NOBODY;
}
