/*
 * Fetches an entity's components for the fight code, answering undefined for a missing entity so
 * that callers need only one check.
 */
import type { Entity } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import type { CAnimRender } from '../render/CAnimRender';
import type { CRole } from '../role/CRole';
import type { CFight } from './CFight';

type Holder = Entity | undefined;

export const roleOf = (entity: Holder): CRole | undefined => entity?.getComponent<CRole>(CpType.Role);
export const fightOf = (entity: Holder): CFight | undefined => entity?.getComponent<CFight>(CpType.Fight);

/** What an entity looks like, when effects may be shown on it. */
export function shownOf(entity: Holder): CAnimRender | undefined {
  // With noPlay set, doAttack gets no renderer and skips the caster's effect, while the hurt goes
  // on.
  const render = entity?.getComponent<CAnimRender>(CpType.AnimRender);
  return render?.noPlay ? undefined : render;
}
