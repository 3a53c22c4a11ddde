import type { Entity } from '../../../core/ecs/Entity';
import { EGroup, EType } from '../../../defs/enums/world';
import type { StageNode } from '../../../platform/node/StageNode';
import { battlefield } from '../battlefield';
import { looksLikeBoss } from './looksLikeBoss';
import { drawnY, RoleSprite } from './RoleSprite';

/** Pixels below which nobody changes places. */
const SAME = 2;
/** Who stands no higher than this above a boss is drawn over him; others may be behind his wings. */
const BOSS_BODY = 20;
/** Pets and fairies stay behind all who fight near them. */
const COMPANION = 250;

/** The player's leader is not hidden by those who stand just before him. */
const LEADER = { inCity: -60, inFight: -40 };

/** How much farther back than it stands a role is drawn. */
function setBack(entity: Entity, areSorted = true): number {
  const { type } = entity;
  if (entity.group === EGroup.main)
    return battlefield.kind.others === 'townsfolk' ? LEADER.inCity : LEADER.inFight;
  if (!areSorted) return 0;
  if (type === EType.pet || type === EType.angel) return COMPANION;
  return looksLikeBoss(entity) ? BOSS_BODY : 0;
}

/** Where roles are sorted, whoever has less is drawn first. */
export const depthOf = (entity: Entity): number => drawnY(entity.transform!) - setBack(entity);

/**
 * Draws roles that stand lower over the others: where roles are sorted, all whose order has changed since the last sort
 * or who have come since then, and else those with the same depth.
 */
export function drawLowerInFront(everybody: readonly (Entity | undefined)[], areSorted: boolean): void {
  let parent: StageNode | null = null;
  for (let i = 0; i < everybody.length; i++) {
    const entity = everybody[i];
    const sprite = entity?.transform;
    if (!(sprite instanceof RoleSprite) || !sprite.parent) continue;
    // Fractions that a function returns would leave garbage.
    sprite.depth = sprite.y + sprite.asideY - setBack(entity!, areSorted);
    parent = sprite.parent;
  }
  if (parent) lineUp(parent, areSorted);
}

function lineUp(parent: StageNode, areSorted: boolean): void {
  const { children } = parent;
  for (let i = 1; i < children.length; i++) {
    const role = children[i];
    if (!(role instanceof RoleSprite)) continue;
    let place = i;
    for (let j = i - 1; j >= 0; j--) {
      const other = children[j];
      if (!areSorted && other.zOrder !== role.zOrder) break;
      if (!(other instanceof RoleSprite)) continue;
      if (other.depth <= role.depth + SAME) break;
      place = j;
    }
    if (place === i) continue;
    role.zOrder = children[place].zOrder;
    parent.insert(role, place);
  }
}
