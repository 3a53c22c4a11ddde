import type { Entity } from '../../core/ecs/Entity';
import { Direction, EType } from '../../defs/enums/world';
import { tm } from '../../rules/time/TimeManager';
import { giveBearer } from '../world/effect/bearers';
import { createEffect } from '../world/effect/createEffect';
import { drawnX, drawnY } from '../world/render/RoleSprite';
import { World } from '../world/World';

const LIGHT = 2;
const ABOVE = 60;
const PAUSE = 1200;

/** Shows that somebody has just come onto the map. */
export function createEnterEffect(entities: readonly Entity[]): void {
  for (const { transform: sprite } of entities) {
    if (sprite)
      giveBearer(
        createEffect({ id: LIGHT, aspect: Direction.up, x: drawnX(sprite), y: drawnY(sprite) - ABOVE }),
        sprite,
      );
  }
}

/** The same for all heroes, or for those given. With the flag nobody acts for a moment. */
export function playTranslateEffect(controlAI: boolean, entities?: readonly Entity[]): void {
  const world = World.instance;
  if (controlAI) {
    world.enableAI(false);
    tm.later(() => world.enableAI(true), undefined, PAUSE);
  }
  createEnterEffect(entities ?? world.findEntitiesByType(EType.hero));
}
