import { CpType } from '../../defs/enums/world';
import { clock } from '../../platform/clock/Clock';
import type { Point } from '../../platform/node/geometry';
import { distance } from '../world/geometry';
import type { CMovement } from '../world/move/CMovement';
import { World } from '../world/World';

const REACH = 60;
const STEP_MS = 150;

/** Walks the main hero straight up to something on the map: a chest, a sword, a pillar. */
export class Approach {
  /** `goal` is asked at every step; when it gives nothing, the walk ends. */
  start(goal: () => Readonly<Point> | undefined, arrived: () => void): void {
    clock.timers.loop(STEP_MS, this, this.step, goal, arrived);
    this.step(goal, arrived);
  }

  stop(): void {
    clock.timers.clear(this, this.step);
  }

  private step(goal: () => Readonly<Point> | undefined, arrived: () => void): void {
    const hero = World.instance.getMainRole();
    const place = goal();
    if (!hero?.transform || !place) return this.stop();
    if (distance(hero.transform, place) >= REACH) {
      return hero.getComponent<CMovement>(CpType.Movement)?.pos(place.x, place.y);
    }
    this.stop();
    arrived();
  }
}
