import type { PlainRecord } from '../../core/base/values';
import { type ComponentClass, ComponentPlan } from '../../core/ecs/BaseWorld';
import type { Component } from '../../core/ecs/Component';
import type { Entity } from '../../core/ecs/Entity';

/** A component for `createEntity` with values that are checked against its class. */
export function part<V extends object = PlainRecord>(
  cf: new (values: V & PlainRecord, entity: Entity) => Component,
  values: V,
): ComponentPlan {
  return new ComponentPlan(cf as ComponentClass, values as PlainRecord);
}
