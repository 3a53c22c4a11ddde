/*
 * Removes a companion's entity once its owner is no longer active. The constructor subscribes to
 * the owner's updates, each update checks him, and the destructor unsubscribes.
 */
import type { PlainRecord } from '../../../core/base/values';
import { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EntityEvent } from '../../../defs/enums/world';
import { RoleWorld } from '../RoleWorld';

/** Ties a companion to its owner: it leaves with him. */
export class CAddon extends Component {
  override type = CpType.Addon;

  constructor(values: PlainRecord & { target: Entity | undefined }, entity?: Entity) {
    super(values, entity);
    if (this.target) this.target.on(EntityEvent.update, this.dataChanged, this);
    else console.warn('CAddon got null target');
  }

  get target(): Entity | undefined {
    return this.get('target');
  }

  private dataChanged(owner: Entity): void {
    if (!owner.actived && this.entity) RoleWorld.instance.removeEntity(this.entity);
  }

  override dtor(): void {
    // Needs the same event, function and context as the subscription, or the owner would go on
    // calling a component that is gone.
    this.target?.off(EntityEvent.update, this.dataChanged, this);
    super.dtor();
  }
}
