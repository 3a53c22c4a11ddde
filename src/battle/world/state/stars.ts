import { Direction } from '../../../defs/enums/world';
import { within } from '../../../platform/node/geometry';
import type { Effect } from '../../../widgets/anim/Effect';
import { createEffect } from '../effect/createEffect';
import { FEET, type RoleSprite } from '../render/RoleSprite';

const STARS = 241;
/** From the top of a body down to where they circle, in shares of its height. */
const DOWN = 0.14;
/** They suit a body of this height, and grow with larger ones up to a point. */
const HEIGHT = 90;
const LARGEST = 2;

/** The stars of a head. A new map takes them all away, and they may circle around somebody else by now. */
const starsOf = (sprite: RoleSprite): Effect | undefined => {
  const stars = shown.get(sprite);
  return stars?.parent === sprite ? stars : undefined;
};
const shown = new WeakMap<RoleSprite, Effect>();

/** Lets stars circle around a stunned head. */
export function showStars(sprite: RoleSprite): void {
  if (starsOf(sprite) || !sprite.isReady) return;
  const height = FEET.y - sprite.animTop;
  const stars = createEffect({
    id: STARS,
    aspect: Direction.up,
    loop: true,
    parent: sprite,
    y: sprite.animTop + DOWN * height - sprite.pivotY,
    scale: within(1, height / HEIGHT, LARGEST),
    interval: 70,
  });
  stars.alpha = 1;
  shown.set(sprite, stars);
}

export const hideStars = (sprite: RoleSprite): void => starsOf(sprite)?.close();
