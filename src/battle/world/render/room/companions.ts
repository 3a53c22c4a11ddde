import type { Entity } from '../../../../core/ecs/Entity';
import { CpType, EType } from '../../../../defs/enums/world';
import type { StageNode } from '../../../../platform/node/StageNode';
import type { CAddon } from '../../role/CAddon';
import { drawnX, drawnY, RoleSprite } from '../RoleSprite';
import { BOSS } from './body';
import { crowd, Rank } from './crowd';

/**
 * From the middle of a hero to that of his companion, who likes one side best. A pet sits at his feet, clear of his
 * weapon, and a fairy hovers farther out at his head.
 */
const PLACE = {
  pet: { side: -1, beside: 58, down: 22 },
  fairy: { side: 1, beside: 82, down: -46 },
} as const;
/** Its own size, and how near it comes to the middle of another fighter before he covers some of it. */
const SIZE = 40;
const HIDDEN = { beside: 55, up: 80 };
/** It changes sides only where so much more of it shows. */
const KEEPS_SIDE_FOR = 0.35;
/** Before it changes sides it stays hidden for so many milliseconds, since others often just pass. */
const PATIENCE = 1200;
/** Pixels per millisecond. */
const PACE = 0.5;
/** To share a side with another companion of the same hero is as bad as to be hidden so much. */
const COST_OF_SHARED_SIDE = 0.4;

/** Used again in every frame. */
const companions: Entity[] = [];

/** How much more of it others hide at the right than at the left. */
const hidden = { more: 0 };

/** Draws pets and fairies beside their heroes, on the side where more of them shows, and not on a face or a back. */
export function placeCompanions(everybody: readonly (Entity | undefined)[], ms: number): void {
  let count = 0;
  for (let i = 0; i < everybody.length; i++) {
    const entity = everybody[i];
    if (entity?.type === EType.angel || entity?.type === EType.pet) companions[count++] = entity;
  }
  if (companions.length > count) companions.length = count;
  for (let i = 0; i < count; i++) stayBeside(companions[i], ms);
}

const ownerOf = (companion: Entity): StageNode | undefined =>
  companion.getComponent<CAddon>(CpType.Addon)?.target?.transform;

function stayBeside(companion: Entity, ms: number): void {
  const owner = ownerOf(companion);
  const sprite = companion.transform;
  if (!(owner instanceof RoleSprite) || !(sprite instanceof RoleSprite)) return;
  // Whoever follows no more goes his own way.
  if (!companion.getComponent(CpType.Follow))
    return sprite.moveAside(-sprite.asideX, -sprite.asideY, PACE * ms);
  const { side, beside, down } = companion.type === EType.pet ? PLACE.pet : PLACE.fairy;
  if (sprite.side === 0) {
    sprite.side = side;
    // Nobody has seen it there yet.
    sprite.hiddenFor = PATIENCE;
  }
  // Nobody looks for those of strangers, of whom there may be dozens.
  if (!owner.isBystander) findSide(companion, owner, beside, down, ms);
  // Whoever dashes at a foe is back before they could follow.
  const right = owner.x + owner.asideX + beside * sprite.side - drawnX(sprite);
  sprite.moveAside(right, owner.y + owner.asideY + down - drawnY(sprite), PACE * ms);
}

function findSide(companion: Entity, owner: RoleSprite, beside: number, down: number, ms: number): void {
  const sprite = companion.transform as RoleSprite;
  hidden.more = 0;
  measureHidden(owner, beside, down, 1);
  measureHidden(owner, -beside, down, -1);
  measureSharing(companion, owner);
  if (hidden.more * sprite.side <= KEEPS_SIDE_FOR) {
    sprite.hiddenFor = 0;
  } else if ((sprite.hiddenFor += ms) > PATIENCE) {
    sprite.side = sprite.side === 1 ? -1 : 1;
    sprite.hiddenFor = 0;
  }
}

/** Adds that there are other companions of the same hero at a side. */
function measureSharing(companion: Entity, owner: RoleSprite): void {
  for (let i = 0; i < companions.length; i++) {
    const { transform: other } = companions[i];
    if (companions[i] !== companion && other instanceof RoleSprite && ownerOf(companions[i]) === owner)
      hidden.more += COST_OF_SHARED_SIDE * other.side;
  }
}

/** Adds how much others would hide at a place beside a hero. */
function measureHidden(owner: RoleSprite, right: number, down: number, sign: 1 | -1): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) {
    const { rank, sprite, scale } = figures[i];
    if (sprite === owner) continue;
    const wide = HIDDEN.beside + (rank === Rank.boss ? BOSS.beside * scale : 0);
    const x = wide - Math.abs(drawnX(sprite!) - drawnX(owner) - right);
    const y = HIDDEN.up - Math.abs(drawnY(sprite!) - drawnY(owner) - down);
    if (x > 0 && y > 0) hidden.more += Math.min(x / SIZE, 1) * Math.min(y / SIZE, 1) * sign;
  }
}
