import { Direction } from '../../../defs/enums/world';
import type { Effect } from '../../../widgets/anim/Effect';
import { createEffect } from '../effect/createEffect';
import type { RoleSprite } from '../render/RoleSprite';

const STARS = 241;
/** From the top of a head down to where they circle. */
const DOWN = 10;

/** The stars of a head. A new map takes them all away, and they may circle around somebody else by now. */
const starsOf = (sprite: RoleSprite): Effect | undefined => {
  const stars = shown.get(sprite);
  return stars?.parent === sprite ? stars : undefined;
};
const shown = new WeakMap<RoleSprite, Effect>();

/** Lets stars circle around a stunned head. */
export function showStars(sprite: RoleSprite): void {
  if (starsOf(sprite) || !sprite.isReady) return;
  const y = sprite.animTop - sprite.pivotY + DOWN;
  const stars = createEffect({
    id: STARS,
    aspect: Direction.up,
    loop: true,
    parent: sprite,
    y,
    interval: 70,
  });
  stars.alpha = 1;
  shown.set(sprite, stars);
}

export const hideStars = (sprite: RoleSprite): void => starsOf(sprite)?.close();
