import type { Entity } from '../../../../core/ecs/Entity';
import { CpType, EType } from '../../../../defs/enums/world';
import type { CAddon } from '../../role/CAddon';
import { drawnX, drawnY, RoleSprite } from '../RoleSprite';
import { crowd, HALF_A_BOSS, Rank } from './crowd';

/** From the middle of a hero to that of his companion, at most as far as it may stray. */
const BESIDE = { near: 58, far: 76 };
/** A pet sits at his feet, a fairy hovers at his shoulder. */
const HEIGHT = { pet: 22, fairy: -22 };
/** How near it comes to the middle of another fighter before it disappears behind him. */
const HIDDEN = { beside: 55, up: 80 };
/** It changes sides only where much more room is. */
const STAYS = 0.3;

/** How much more of it others would hide at the right than at the left. */
const hidden = { more: 0 };

/** Draws a pet or a fairy beside its hero, on the side where more of it shows, and not on his face or back. */
export function stayBeside(companion: Entity, step: number): void {
  const owner = companion.getComponent<CAddon>(CpType.Addon)?.target?.transform;
  const sprite = companion.transform;
  if (!(owner instanceof RoleSprite) || !(sprite instanceof RoleSprite)) return;
  const height = companion.type === EType.pet ? HEIGHT.pet : HEIGHT.fairy;
  const stray = Math.min(Math.max(Math.abs(sprite.x - owner.x), BESIDE.near), BESIDE.far);
  const isAtRight = drawnX(sprite) > drawnX(owner);
  hidden.more = 0;
  measureHidden(owner, stray, height, 1);
  measureHidden(owner, -stray, height, -1);
  const goesRight = hidden.more < (isAtRight ? STAYS : -STAYS);
  const right = drawnX(owner) + (goesRight ? stray : -stray) - drawnX(sprite);
  const down = drawnY(owner) + height - drawnY(sprite);
  sprite.moveAside(right, down, step);
}

/** Adds how much others would hide at a place beside a hero. */
function measureHidden(owner: RoleSprite, right: number, down: number, sign: 1 | -1): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) {
    const { rank, sprite, scale } = figures[i];
    if (sprite === owner) continue;
    const wide = HIDDEN.beside + (rank === Rank.boss ? HALF_A_BOSS * scale : 0);
    const x = Math.abs(drawnX(sprite!) - drawnX(owner) - right) / wide;
    const y = Math.abs(drawnY(sprite!) - drawnY(owner) - down) / HIDDEN.up;
    if (x < 1 && y < 1) hidden.more += (1 - x) * (1 - y) * sign;
  }
}
