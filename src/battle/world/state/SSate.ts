import type { Component } from '../../../core/ecs/Component';
import { System } from '../../../core/ecs/System';
import { CpType } from '../../../defs/enums/world';
import type { CState } from './CState';

/** Turns the notices of all systems into states of the role, and states into what the role does. */
export class SSate extends System<CState> {
  constructor() {
    super(CpType.State, -2);
    this.runable = false;
  }

  /** Brings picture, movement, path and role in line with the state. */
  static update(_state: CState): void {}

  override execute(component: CState): void {
    SSate.update(component);
  }

  override onNotify(_from: Component, ..._args: unknown[]): void {}
}
