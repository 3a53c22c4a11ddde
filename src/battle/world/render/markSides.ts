import type { Entity } from '../../../core/ecs/Entity';
import { EGroup, EType } from '../../../defs/enums/world';
import type { Piece } from '../../../platform/draw/pieces';
import { battlefield } from '../battlefield';
import { roleOf } from '../fight/componentsOf';
import { sideOf } from '../role/sideOf';
import { NOTHING, RoleSprite } from './RoleSprite';

/** Where the feet are in a role's sprite of 100 by 100. */
const FEET = { x: 50, y: 97 };
const FLATNESS = 0.42;
const CORNERS = 32;

function ring(radius: number, colour: number, width: number): readonly Piece[] {
  const points = Array.from({ length: CORNERS }, (_, corner) => {
    const angle = (2 * Math.PI * corner) / CORNERS;
    return [FEET.x + radius * Math.cos(angle), FEET.y + radius * FLATNESS * Math.sin(angle)];
  }).flat();
  const look = { fill: { colour, alpha: 0.35 }, line: { colour, width, alpha: 0.95 } };
  return [{ kind: 'shape', x: 0, y: 0, outline: { form: 'polygon', points }, ...look }];
}

const LEADER = ring(46, 0xffd94a, 4);
const COMPANION = ring(38, 0x6dee72, 3);
const RIVAL = ring(38, 0xff5a48, 3);

const isHeroOfOthers = (entity: Entity | undefined): boolean =>
  entity?.type === EType.hero && (entity.group === EGroup.other || entity.group === EGroup.enemy);

function ringOf(entity: Entity): readonly Piece[] {
  if (entity.group === EGroup.main) return LEADER;
  if (entity.group === EGroup.friend) return COMPANION;
  const role = roleOf(entity);
  return battlefield.isWarOfGuilds && role && sideOf(role) === 'foe' ? RIVAL : NOTHING;
}

/**
 * Where heroes of other players fight, who may look just the same, the player's own stand on rings, and in wars of
 * guilds their rivals do.
 */
export function markSides(everybody: readonly (Entity | undefined)[]): void {
  const isMixed = !battlefield.isCity && everybody.some(isHeroOfOthers);
  for (const entity of everybody) {
    const sprite = entity?.transform;
    if (entity?.type !== EType.hero || !(sprite instanceof RoleSprite)) continue;
    sprite.mark = isMixed ? ringOf(entity) : NOTHING;
  }
}
