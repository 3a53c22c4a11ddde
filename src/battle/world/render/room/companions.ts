import type { Entity } from '../../../../core/ecs/Entity';
import { CpType, EType } from '../../../../defs/enums/world';
import type { CAddon } from '../../role/CAddon';
import { drawnX, drawnY, RoleSprite } from '../RoleSprite';
import { crowd, Rank } from './crowd';

/** From the middle of a hero to that of his pet or fairy. */
const BESIDE = 66;
/** A pet sits at his feet. */
const FEET = 25;
/** Up to here a companion would lie on a long name. */
const NEXT_TO = 2 * BESIDE;
/** How near to a boss a hero covers him, and is at neither side of him. */
const NEAR = 220;
const MIDDLE = 40;

/** Draws a pet or a fairy beside its hero, on the side where it is, not on his face or back. */
export function stayBeside(companion: Entity, step: number): void {
  const owner = companion.getComponent<CAddon>(CpType.Addon)?.target?.transform;
  const sprite = companion.transform;
  if (!(owner instanceof RoleSprite) || !(sprite instanceof RoleSprite)) return;
  const x = sprite.x - owner.x;
  const way = awayFromBoss(owner);
  const isAtRight = way !== 0 ? way > 0 : Math.abs(x) < BESIDE ? x + sprite.asideX - owner.asideX > 0 : x > 0;
  const beside = isAtRight ? Math.max(x, BESIDE) : Math.min(x, -BESIDE);
  const right = owner.asideX + beside - x - sprite.asideX;
  const y = sprite.y - owner.y;
  const lower = companion.type === EType.pet && Math.abs(beside) < NEXT_TO ? Math.max(0, FEET - y) : 0;
  const down = owner.asideY + lower - sprite.asideY;
  const fast = Math.max(1, Math.sqrt(right * right + down * down) / step);
  sprite.standAside(sprite.asideX + right / fast, sprite.asideY + down / fast);
}

/** 1 for those who stand at the right of a boss, -1 at his left: on the other side of them a companion would cover him. */
function awayFromBoss(owner: RoleSprite): number {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) {
    const { rank, sprite } = figures[i];
    if (rank !== Rank.boss) continue;
    const x = drawnX(owner) - drawnX(sprite!);
    const y = drawnY(owner) - drawnY(sprite!);
    if (Math.abs(x) > MIDDLE && Math.abs(x) < NEAR && Math.abs(y) < NEAR) return Math.sign(x);
  }
  return 0;
}
