/*
 * Shifts effects by as much as their bearer's drawn position has changed since the last call, so
 * their offset from him stays; giveBearer sets the position from which the first shift counts.
 */
import { clock } from '../../../platform/clock/Clock';
import type { StageNode } from '../../../platform/node/StageNode';
import { Effect } from '../../../widgets/anim/Effect';
import { drawnX, drawnY } from '../render/RoleSprite';

const GOES_OUT = 150;

export function giveBearer(effect: Effect, bearer: StageNode): void {
  effect.bearer = bearer;
  effect.bearerX = drawnX(bearer);
  effect.bearerY = drawnY(bearer);
}

/** Moves effects with those on whom they are seen. Where nobody is any more they soon go out. */
export function moveWithBearers(): void {
  const { views } = Effect;
  // Runs backwards so that none is skipped if close() takes an effect out of the list.
  for (let i = views.length - 1; i >= 0; i--) {
    const effect = views[i];
    const { bearer } = effect;
    if (!bearer) continue;
    if (bearer.destroyed) {
      // With a delta of 15, alpha falls by 0.1.
      effect.alpha -= clock.delta / GOES_OUT;
      if (effect.alpha <= 0) effect.close();
      continue;
    }
    const x = drawnX(bearer);
    const y = drawnY(bearer);
    if (x === effect.bearerX && y === effect.bearerY) continue;
    effect.moveTo(effect.x + x - effect.bearerX, effect.y + y - effect.bearerY);
    effect.bearerX = x;
    effect.bearerY = y;
  }
}
