/*
 * Holds the orders for one entity, and gives the AI systems a short way to the components they
 * decide with. Orders lie in the component's own values under `manual` and `target`, where a
 * battle controller puts them and the systems read them at their next decision. The systems write
 * their choice into the neighbours, such as the fight, the path or the movement, and not in here.
 */
import type { PlainRecord } from '../../../core/base/values';
import { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import type { CFight } from '../fight/CFight';
import type { CTargetFind } from '../find/CTargetFind';
import type { CFollow } from '../move/CFollow';
import type { CMovement } from '../move/CMovement';
import type { CPath } from '../path/CPath';
import type { CRole } from '../role/CRole';
import type { CState } from '../state/CState';

/** Whom a battle controller aims at: all roles of an owner, or one hero of a player. */
export interface AITarget {
  /**
   * An id of 0 or an empty one counts as no target, since the systems test it for truth.
   */
  id?: number | string;
  heroId?: number | string;
}

export interface AIValues {
  manual?: boolean;
  target?: AITarget;
}

/** Lets a hero act by himself. */
export class CAI extends Component {
  override type: CpType = CpType.AI;

  constructor(values?: PlainRecord & AIValues, entity?: Entity) {
    super(values, entity);
    this.markDirty();
  }

  /** Follows `target` instead of choosing. */
  get manual(): boolean {
    // A value that was never set, or was deleted, counts as false: the hero then chooses for
    // himself.
    return this.get('manual') === true;
  }
  set manual(manual: boolean) {
    this.set('manual', manual);
  }

  get target(): AITarget | undefined {
    return this.get('target');
  }
  set target(target: AITarget | undefined) {
    this.set('target', target);
  }

  /**
   * Looked up through the entity at each read, so a component that is added later is found too.
   * Without an entity or such a component the result is undefined, which callers have to expect.
   */
  get state(): CState | undefined {
    return this.entity?.getComponent(CpType.State);
  }
  get role(): CRole | undefined {
    return this.entity?.getComponent(CpType.Role);
  }
  get path(): CPath | undefined {
    return this.entity?.getComponent(CpType.Path);
  }
  get finder(): CTargetFind | undefined {
    return this.entity?.getComponent(CpType.TargetFind);
  }
  get fight(): CFight | undefined {
    return this.entity?.getComponent(CpType.Fight);
  }
  get movement(): CMovement | undefined {
    return this.entity?.getComponent(CpType.Movement);
  }
  get follow(): CFollow | undefined {
    return this.entity?.getComponent(CpType.Follow);
  }
}
