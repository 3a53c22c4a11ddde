/*
 * Shows loot that falls around an entity, lies there, flies to it and ends in a glow. play,
 * collect and finish follow each other through timers bound to this object, and loots holds the
 * items in between. Since stop clears those timers as well as the items, it can break off the show
 * at any stage, and then done is not called.
 */
import type { Entity } from '../../core/ecs/Entity';
import { Direction } from '../../defs/enums/world';
import type { ResultRecord } from '../../defs/protocol/battleMessages';
import { clock } from '../../platform/clock/Clock';
import { random } from '../../platform/clock/random';
import { stopTweens, tween } from '../../platform/clock/Tween';
import type { Point } from '../../platform/node/geometry';
import { LootItem } from '../../widgets/loot/LootItem';
import { BattleMgr } from '../BattleMgr';
import { MapView } from '../MapView';
import { createEffect } from '../world/effect/createEffect';
import { TORSO } from '../world/effect/createFlyEffect';

const PER_ROW = 4;
const APART = 150;
const LIES = 2000;
const FLIGHT = { ms: 450, latest: 66 };
const GLOW = { id: 7, ms: 600 };

/** Where each of some items lands, from their owner. */
export function dropPlaces(count: number): Point[] {
  // Six items make four columns and two rows, with x at -300, -150, 0 and 150 and y at -37.5 and
  // 37.5. An even number of columns is shifted half a step to the left, so one of them lies on the
  // owner's own x. Three items lie at -150, 0 and 150.
  const columns = Math.min(count, PER_ROW);
  const rows = Math.ceil(count / PER_ROW);
  return Array.from({ length: count }, (_, i) => ({
    x: ((i % columns) - (columns - 1) / 2 + ((columns % 2) - 1) / 2) * APART,
    y: ((Math.floor(i / columns) - (rows - 1) / 2) * APART) / 2,
  }));
}

/** A boss's drop falls around its owner and flies back to him. `done` comes once, also when he is not there. */
export class DropShow {
  private loots: LootItem[] = [];

  play(owner: Entity | undefined, items: ResultRecord['items'], done: () => void): void {
    this.stop();
    if (!owner?.transform || items.length === 0) return done();
    const { x, y } = owner.transform;
    const { width, height } = MapView.instance!;
    this.loots = dropPlaces(items.length).map((place, i) => {
      const loot = LootItem.get(items[i], false, LootItem.picType.none, BattleMgr.userLvl);
      // Keeps the landing place inside the right and lower edges of the map.
      loot.playDrop(Math.min(x + place.x, width), Math.min(y + place.y, height), x, y);
      return loot;
    });
    clock.timers.once(LIES, this, this.collect, owner, done);
  }

  private collect(owner: Entity, done: () => void): void {
    // The owner may have lost his transform while the items lay there. finish then puts them away
    // and calls done at once.
    if (!owner.transform) return this.finish(owner, done);
    const { x, y } = owner.transform;
    for (const loot of this.loots)
      tween(loot, { x, y }, { ms: FLIGHT.ms, delay: random.whole(0, FLIGHT.latest) });
    // The latest item starts after 66 ms and flies for 450, so after 516 ms all have arrived.
    clock.timers.once(FLIGHT.ms + FLIGHT.latest, this, this.finish, owner, done);
  }

  private finish({ transform: parent }: Entity, done: () => void): void {
    // Must come before the glow's timer is set, because it clears every timer of this object.
    this.stop();
    if (!parent) return done();
    createEffect({ id: GLOW.id, aspect: Direction.up, parent, y: TORSO });
    clock.timers.once(GLOW.ms, this, done);
  }

  stop(): void {
    clock.timers.clearAll(this);
    // splice empties the list while handing out its items, so a second call finds nothing to hide.
    for (const loot of this.loots.splice(0)) {
      stopTweens(loot);
      loot.hide();
    }
  }
}
