/*
 * Swells a picked-up picture, throws it aside and shrinks it into the bag, then destroys it; a new
 * start cuts short the flight before it.
 */
import { random } from '../platform/clock/random';
import { Timeline } from '../platform/clock/Timeline';
import type { Picture } from '../platform/controls/Picture';
import { showOverFight } from '../widgets/overFight';

const BAG = { x: 470, y: 1050 };

/** Lets what the player has picked up from the map fly into his bag, one thing at a time. */
export class Flight {
  private flying: { thing: Picture; way: Timeline } | undefined;

  start(thing: Picture): void {
    this.stop();
    thing.mouseEnabled = false;
    showOverFight(thing, thing.toStage({ x: 0, y: 0 }));
    const aside = { x: thing.x + random.whole(-200, 199), y: thing.y - random.whole(0, 99) };
    // The bag's place is given on the stage, but the tween moves the thing within its parent, so
    // the point is converted first.
    const bag = thing.parent!.fromStage({ ...BAG });
    const way = new Timeline()
      .to<Picture>(thing, { scaleX: 1.2, scaleY: 1.2 }, { ms: 400 })
      .to<Picture>(thing, { ...aside, scaleX: 1.5, scaleY: 1.5 }, { ms: 400, pause: 100 })
      .to<Picture>(thing, { ...bag, scaleX: 0.7, scaleY: 0.7 }, { ms: 700 });
    this.flying = { thing, way: way.play({ done: () => this.stop() }) };
  }

  /**
   * Serves both the end of a flight and its interruption, and does nothing when none is under way.
   */
  stop(): void {
    this.flying?.way.stop();
    this.flying?.thing.destroy();
    this.flying = undefined;
  }
}
