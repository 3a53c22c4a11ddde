import { Component } from '../../../core/ecs/Component';
import { CpType, type FollowWay } from '../../../defs/enums/world';
import type { RoleSprite } from '../render/RoleSprite';

export interface FollowValues {
  /** The leader's sprite. */
  target: RoleSprite | undefined;
  way: FollowWay;
  /** Milliseconds between two looks at the distance. */
  duration: number;
  maxDistance: number;
  minDistance?: number;
  /** Place of a hero among its fellows. */
  posIndex?: number;
  /** Whether a fellow walks before or behind its leader; before when unset. */
  isForward?: boolean;
}

/** Whom an entity follows and how near. */
export class CFollow extends Component {
  override type = CpType.Follow;
  curDuration = 0;

  get target(): RoleSprite | undefined {
    return this.get('target');
  }
  set target(target: RoleSprite | undefined) {
    this.markDirty('target', target);
  }

  get way(): FollowWay {
    return this.get('way')!;
  }
  get duration(): number {
    return this.get('duration') ?? 0;
  }
  get maxDistance(): number {
    return this.get('maxDistance') ?? 0;
  }
  get minDistance(): number {
    return this.get('minDistance') ?? 0;
  }
  get posIndex(): number {
    return this.get('posIndex') ?? 0;
  }
  get isForward(): boolean {
    return this.get('isForward') ?? true;
  }
}
