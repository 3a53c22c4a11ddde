import { RoleWorld } from '../RoleWorld';
import type { HurtData } from './HurtData';

/** Tells the battle controllers, who may change what the record says. */
export function report(hurtData: HurtData): void {
  RoleWorld.instance.emit(RoleWorld.evt_sync_battle_hurt, {
    attack: hurtData.fromRole?.entity,
    target: hurtData.targetRole?.entity,
    hurtData,
  });
}
