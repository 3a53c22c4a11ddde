import type { PlainRecord } from '../../core/base/values';
import type { ComponentRecord } from '../../core/ecs/BaseWorld';
import type { Component } from '../../core/ecs/Component';
import type { Entity } from '../../core/ecs/Entity';

/** A component for `createEntity` with values that are checked against its class. */
export function part<V extends object = PlainRecord>(
  cf: new (values: V & PlainRecord, entity: Entity) => Component,
  values: V,
): ComponentRecord {
  return { ...values, cf } as unknown as ComponentRecord;
}
