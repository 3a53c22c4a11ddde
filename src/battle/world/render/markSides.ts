import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EGroup, EType } from '../../../defs/enums/world';
import type { Piece } from '../../../platform/draw/pieces';
import { battlefield } from '../battlefield';
import { roleOf } from '../fight/componentsOf';
import type { CAddon } from '../role/CAddon';
import { sideOf } from '../role/sideOf';
import { FEET, NOTHING, RoleSprite } from './RoleSprite';
import { isStranger } from './strangers';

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

/** The size of strangers. */
const STRANGE = 0.82;

const isHeroOfOthers = (entity: Entity | undefined): boolean =>
  entity?.type === EType.hero && (entity.group === EGroup.other || entity.group === EGroup.enemy);

function ringOf(entity: Entity): readonly Piece[] {
  if (entity.group === EGroup.main) return LEADER;
  if (entity.group === EGroup.friend) return COMPANION;
  const role = roleOf(entity);
  return role && sideOf(role) === 'foe' ? RIVAL : NOTHING;
}

/** A companion is as strange as its owner. */
const ownerOf = (entity: Entity): Entity | undefined =>
  entity.getComponent<CAddon>(CpType.Addon)?.target ?? entity;

/**
 * Where heroes of other players fight, who may look just the same, the player's own and their rivals stand on rings of
 * their colours. Strangers are drawn smaller.
 */
export function markSides(everybody: readonly (Entity | undefined)[]): void {
  const isMixed = !battlefield.isCity && everybody.some(isHeroOfOthers);
  for (const entity of everybody) {
    const sprite = entity?.transform;
    if (!entity || !(sprite instanceof RoleSprite)) continue;
    sprite.drawnShare = isStranger(ownerOf(entity)) ? STRANGE : 1;
    if (entity.type === EType.hero) sprite.mark = isMixed ? ringOf(entity) : NOTHING;
  }
}
