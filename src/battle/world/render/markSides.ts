import { Game } from '../../../core/app/Game';
import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EGroup, EType } from '../../../defs/enums/world';
import type { Piece, ShapePiece } from '../../../platform/draw/pieces';
import { within } from '../../../platform/node/geometry';
import { remember } from '../../../platform/remember';
import { battlefield } from '../battlefield';
import { roleOf } from '../fight/componentsOf';
import type { CAddon } from '../role/CAddon';
import { isOwnHero, sideOf } from '../role/sideOf';
import { looksLikeBoss } from './looksLikeBoss';
import { FEET, NOTHING, RoleSprite } from './RoleSprite';
import { isStranger } from './strangers';

const FLATNESS = 0.42;
const CORNERS = 32;

const polygon = (radius: number, look: Pick<ShapePiece, 'fill' | 'line'>): ShapePiece => {
  const points = Array.from({ length: CORNERS }, (_, corner) => {
    const angle = (2 * Math.PI * corner) / CORNERS;
    return [FEET.x + radius * Math.cos(angle), FEET.y + radius * FLATNESS * Math.sin(angle)];
  }).flat();
  return { kind: 'shape', x: 0, y: 0, outline: { form: 'polygon', points }, ...look };
};

const ring = (radius: number, colour: number, width: number, strength = 1): ShapePiece =>
  polygon(radius, {
    fill: { colour, alpha: 0.35 * strength },
    line: { colour, width, alpha: 0.95 * strength },
  });

/** Grass is green and paths are yellow, so rings of these colours need a dark edge. */
const EDGE = { colour: 0x1d4a2c, wider: 3, alpha: 0.55 };
function ownRing(radius: number, colour: number, width: number, strength = 1): readonly Piece[] {
  const line = { colour: EDGE.colour, width: width + EDGE.wider, alpha: EDGE.alpha * strength };
  return [polygon(radius, { line }), ring(radius, colour, width, strength)];
}

const RED = 0xff4a38;
const OWN = { leader: [46, 0xffd94a, 4], companion: [38, 0x6dee72, 3] } as const;
/** Among heroes of others, and where only monsters are. */
const AMONG_HEROES = { leader: ownRing(...OWN.leader), companion: ownRing(...OWN.companion) };
const ALONE = { leader: ownRing(...OWN.leader, 0.8), companion: ownRing(...OWN.companion, 0.8) };
const RIVAL = [ring(38, RED, 3)];

const ringsOf = remember((line: number) => remember((radius: number) => [ring(radius, RED, line)]));
/** Monsters come in all sizes: some lie flat on the ground, others spread their wings. */
const RADIUS = { least: 26, step: 4, share: 0.64 };

/** So much smaller than its hero is whoever only follows him. */
const FOLLOWER = 0.85;
/** How strongly strangers are drawn who do not fight the player. */
const PALE = 0.6;

const isHeroOfOthers = (entity: Entity | undefined): boolean =>
  entity?.type === EType.hero && (entity.group === EGroup.other || entity.group === EGroup.enemy);

function ringOf(entity: Entity, sprite: RoleSprite): readonly Piece[] {
  const { leader, companion } = isMixed ? AMONG_HEROES : ALONE;
  // In the city nobody is on a side, but the player looks for himself.
  if (battlefield.kind.others === 'townsfolk') return entity.group === EGroup.main ? leader : NOTHING;
  if (entity.type === EType.monster) return ringUnderMonster(entity, sprite);
  if (entity.type !== EType.hero) return NOTHING;
  if (isOwnHero(entity)) return isLeader(entity) ? leader : companion;
  return !isBystander(entity) && isFoe(entity) ? RIVAL : NOTHING;
}

/** Where somebody else leads the heroes, the player still looks for his first one. */
function isLeader(entity: Entity): boolean {
  if (!battlefield.kind.isLedByGoddess) return entity.group === EGroup.main;
  const [first] = Game.getEntity('heroManagerEntity').getFightList();
  return first !== undefined && roleOf(entity)?.heroInfo?.id === first.id;
}

/**
 * It keeps the size of its first picture, however the monster moves, and stays below one that falls: many fall by their
 * first blow. A boss is seen without one.
 */
function ringUnderMonster(entity: Entity, sprite: RoleSprite): readonly Piece[] {
  if (!isFoe(entity) || sprite.hasBossBar) return NOTHING;
  if (sprite.mark !== NOTHING || !sprite.isReady) return sprite.mark;
  const { most, line } = battlefield.kind.sizes.ring;
  const radius = within(RADIUS.least, sprite.animation!.bodyWidth * RADIUS.share, most);
  return ringsOf(line)(Math.round(radius / RADIUS.step) * RADIUS.step);
}

function isFoe(entity: Entity): boolean {
  const role = roleOf(entity);
  return role !== undefined && sideOf(role) === 'foe';
}

/** A companion is as strange as its owner. */
const ownerOf = (entity: Entity): Entity => entity.getComponent<CAddon>(CpType.Addon)?.target ?? entity;

/** Among many players one misses only those whom one fights, and the owner of the boss. */
function isBystander(owner: Entity): boolean {
  if (battlefield.kind.others === 'townsfolk') return owner.type === EType.hero && !isOwnHero(owner);
  return isStranger(owner) && !roleOf(owner)?.isRival;
}

function shareOf(owner: Entity, isStrange: boolean): number {
  if (looksLikeBoss(owner)) return 1;
  const { heroes, strangers, monsters } = battlefield.kind.sizes;
  if (isStrange) return strangers;
  return owner.type === EType.monster ? monsters : heroes;
}

/** Pets and fairies come with their owner, and step back still farther than he. */
function strengthNow(owner: Entity, isStrange: boolean): number {
  if (owner.transform instanceof RoleSprite && owner.transform.isYetToCome) return 0;
  return isStrange && !roleOf(owner)?.isRival ? PALE : 1;
}

/** Whether heroes of others are on the map. */
let isMixed = false;

/**
 * Where people fight, rings tell the sides: gold is the player, green are companions, red is whom they fight, and
 * strangers have none. Companions who are whole have no bar, and heroes of others may look just the same. Strangers are
 * drawn smaller, and paler until they fight the player.
 */
export function markSides(everybody: readonly (Entity | undefined)[]): void {
  isMixed = everybody.some(isHeroOfOthers);
  for (const entity of everybody) {
    const sprite = entity?.transform;
    if (!entity || !(sprite instanceof RoleSprite)) continue;
    const owner = ownerOf(entity);
    const isStrange = isStranger(owner);
    const share = shareOf(owner, isStrange) * (owner === entity ? 1 : FOLLOWER);
    // Numbers are boxed when they are handed over, and hardly ever change.
    if (share !== sprite.drawnShare) sprite.drawnShare = share;
    const strength = strengthNow(owner, isStrange);
    sprite.drawnStrength = owner === entity ? strength : strength * strength;
    sprite.isBystander = isBystander(owner);
    sprite.mark = ringOf(entity, sprite);
  }
}

/** Who has just come stands on his ring at once, and no monster comes in full size and shrinks a moment later. */
export function markNewcomers(everybody: readonly (Entity | undefined)[]): void {
  for (let i = 0; i < everybody.length; i++) {
    const entity = everybody[i];
    const sprite = entity?.transform;
    if (!entity || !(sprite instanceof RoleSprite) || sprite.mark !== NOTHING) continue;
    if (entity.type === EType.monster) sprite.drawnShare = shareOf(entity, isStranger(entity));
    sprite.mark = ringOf(entity, sprite);
  }
}
