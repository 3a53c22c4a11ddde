import { TType } from '../../../defs/enums/app';
import { CpType, pickWay } from '../../../defs/enums/world';
import type { Callback } from '../../../platform/clock/Timers';
import { LootItem } from '../../../widgets/loot/LootItem';
import { tm } from '../../../rules/time/TimeManager';
import { battlefield } from '../battlefield';
import { RoleWorld } from '../RoleWorld';
import { CPickLoot } from './CPickLoot';
import type { Entity } from '../../../core/ecs/Entity';

/** An abyss copy does not wait longer for its loot. */
const ABYSS_TIME = 4000;

let timer: Callback | undefined;

const pickerOf = (entity: Entity): CPickLoot =>
  entity.getComponent<CPickLoot>(CpType.PickLoot) ?? entity.addComponent(new CPickLoot());

/** Sends the main hero to collect what lies on the map. The world tells when nothing is left. */
export function pickLoots(): void {
  const world = RoleWorld.instance;
  const main = world.getMainRole();
  if (!main) {
    world.emit(RoleWorld.evt_empty_loot);
    return;
  }
  const isOneByOne = battlefield.kind.loot === 'oneByOne';
  const picker = pickerOf(main);
  picker.loots = LootItem.views;
  picker.pickWay = isOneByOne ? pickWay.oneByonce : pickWay.moreByonce;
  picker.markDirty();
  if (isOneByOne) timer = tm.later(() => world.emit(RoleWorld.evt_empty_loot), world, ABYSS_TIME);
}

/** The new main hero goes on where the old one has stopped. */
export function handOverLoots(from: Entity, to: Entity): void {
  const old = from.getComponent<CPickLoot>(CpType.PickLoot);
  if (!old?.dirty) return;
  const picker = pickerOf(to);
  picker.loots = old.loots;
  picker.pickWay = old.pickWay;
  picker.markDirty();
  from.removeComponent(old);
}

/** Nobody picks anything any more, and nobody hears of it. */
export function stopPickLoots(): void {
  tm.clear(timer, TType.later);
  timer = undefined;
  for (const picker of RoleWorld.instance.findCompsByCompType<CPickLoot>(CpType.PickLoot))
    picker.dirty = false;
}
