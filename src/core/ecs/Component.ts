import type { StageNode } from '../../platform/node/StageNode';
import { BaseMap } from '../base/BaseMap';
import type { PlainRecord } from '../base/values';
import type { Entity } from './Entity';
import { CpType } from './types';

/** Part of an entity. Its system runs it while it is enabled and dirty. */
export class Component extends BaseMap {
  type: CpType = CpType.Null;
  enable = true;
  entity: Entity | undefined;

  /** It keeps the record of its initial values, and starts dirty when any of them is not empty. */
  constructor(values?: PlainRecord, entity?: Entity) {
    super(values);
    this.entity = entity;
    for (const name in values) if (values[name] !== undefined && values[name] !== null) this.dirty = true;
  }

  active(): void {
    this.dirty = true;
    this.enable = true;
  }

  get transform(): StageNode | undefined {
    return this.entity?.transform;
  }
  set transform(transform: StageNode | undefined) {
    if (this.entity) this.entity.transform = transform;
    else console.error('got no entity');
  }

  override dtor(): void {
    super.dtor();
    this.dirty = false;
    this.enable = false;
    this.entity = undefined;
  }
}
