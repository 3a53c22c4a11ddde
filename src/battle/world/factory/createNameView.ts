/*
 * Makes entities of their own for the bars of roles, so that a bar is a separate member of the
 * role world which knows its target. A bar without a root belongs over its role, one with the map
 * as root at the top of the view.
 */
import type { PlainRecord } from '../../../core/base/values';
import type { Entity } from '../../../core/ecs/Entity';
import { EGroup, EType } from '../../../defs/enums/world';
import { type BarClass, type BarNames, CNameRender, type NameRenderValues } from '../bars/CNameRender';
import { battlefield } from '../battlefield';
import { RoleSprite } from '../render/RoleSprite';
import { RoleWorld } from '../RoleWorld';

function addBar(values: PlainRecord & NameRenderValues): Entity {
  const bar = RoleWorld.instance.createEntity();
  bar.addComponent(new CNameRender(values, bar));
  bar.type = EType.nameView;
  return bar;
}

/** Hangs a bar over a role. */
export function createNameView(target: Entity, viewCF: BarClass, exInfo?: BarNames): Entity {
  return addBar({ target, viewCF, exInfo });
}

/** Puts the bar of a boss at the top of the map view. */
export function createBossNameView(target: Entity, viewCF: BarClass): Entity {
  const { transform: sprite, group } = target;
  // The target's group must be set before this, since only an enemy's sprite is marked.
  if (sprite instanceof RoleSprite) sprite.hasBossBar = group === EGroup.enemy;
  return addBar({ target, viewCF, root: battlefield.map });
}
