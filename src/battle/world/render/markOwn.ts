/*
 * Puts a flat ring under the player's own heroes, but only outside a city and while at least one
 * hero of another group is present. That is settled once per call, before the loop, because it
 * decides the mark of every hero. Both rings are built when the module loads and shared by all
 * sprites.
 */
import type { Entity } from '../../../core/ecs/Entity';
import { EGroup, EType } from '../../../defs/enums/world';
import type { ShapePiece } from '../../../platform/draw/pieces';
import { battlefield } from '../battlefield';
import { NOTHING, RoleSprite } from './RoleSprite';

/** Where the feet are in a role's sprite of 100 by 100. */
const FEET = { x: 50, y: 97 };
const FLATNESS = 0.42;
const CORNERS = 32;

/**
 * The feet are the centre, so radius 46 spans x from 4 to 96 and y from about 77.7 to 116.3.
 */
function ring(radius: number, colour: number, width: number): readonly ShapePiece[] {
  const points = Array.from({ length: CORNERS }, (_, corner) => {
    const angle = (2 * Math.PI * corner) / CORNERS;
    return [FEET.x + radius * Math.cos(angle), FEET.y + radius * FLATNESS * Math.sin(angle)];
  }).flat();
  const look = { fill: { colour, alpha: 0.35 }, line: { colour, width, alpha: 0.95 } };
  return [{ kind: 'shape', x: 0, y: 0, outline: { form: 'polygon', points }, ...look }];
}

const LEADER = ring(46, 0xffd94a, 4);
const FELLOW = ring(38, 0x6dee72, 3);

const isHeroOfOthers = (entity: Entity | undefined): boolean =>
  entity?.type === EType.hero && (entity.group === EGroup.other || entity.group === EGroup.enemy);

/** Where heroes of other players fight, who may look just the same, the player's own stand on rings. */
export function markOwn(everybody: readonly (Entity | undefined)[]): void {
  const isMixed = !battlefield.isCity && everybody.some(isHeroOfOthers);
  for (const entity of everybody) {
    const sprite = entity?.transform;
    if (entity?.type !== EType.hero || !(sprite instanceof RoleSprite)) continue;
    const isOwn = entity.group === EGroup.main || entity.group === EGroup.friend;
    // Writing NOTHING as well takes a ring away once the other heroes have gone.
    sprite.mark = !isMixed || !isOwn ? NOTHING : entity.group === EGroup.main ? LEADER : FELLOW;
  }
}
