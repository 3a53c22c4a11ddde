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

  get group(): readonly EGroup[] | undefined {
    return this.get('group');
  }
  set group(group: readonly EGroup[] | undefined) {
    this.set('group', group);
  }

  get way(): FindWay | undefined {
    return this.get('way');
  }
  set way(way: FindWay | undefined) {
    this.set('way', way);
  }

  /** Reach of the skill in pixels, with the body of its caster. */
  get distance(): number {
    return this.get('distance') ?? 0;
  }
  set distance(distance: number) {
    this.set('distance', distance);
  }

  /** Radius in pixels in which a skill also hits those around its target. */
  get range(): number {
    return this.get('range') ?? 0;
  }
  set range(range: number) {
    this.set('range', range);
  }

  /** The skill being tried, then the one that found somebody. */
  get skill(): Skill | undefined {
    return this.get('skill');
  }
  set skill(skill: Skill | undefined) {
    this.set('skill', skill);
  }

  get targets(): readonly Entity[] {
    return this.get('targets') ?? NOBODY;
  }
  set targets(targets: readonly Entity[]) {
    this.set('targets', targets);
  }
}
