import type { PlainRecord } from '../../../core/base/values';
import { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import type { BattleMap } from '../battlefield';
import { SCenterCam } from './SCenterCam';

/** Keeps the view of the map on its entity, from the moment it is made. */
export class CCenterCam extends Component {
  override type = CpType.CenterCam;

  constructor(values: PlainRecord & { mapView: BattleMap }, entity?: Entity) {
    super(values, entity);
    if (this.transform) SCenterCam.updateViewPosition(this.map, this.transform, true);
  }

  get map(): BattleMap {
    return this.get('mapView')!;
  }
}
