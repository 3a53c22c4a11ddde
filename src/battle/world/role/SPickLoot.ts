import { System } from '../../../core/ecs/System';
import { CpType, PickEvent, pickWay } from '../../../defs/enums/world';
import { distance } from '../geometry';
import type { CPickLoot } from './CPickLoot';

const NEAR = 10;
/** What lies this near comes along. */
const AROUND = 300;

/** Leads a hero from one piece of loot to the next, in the order in which they fell. */
export class SPickLoot extends System<CPickLoot> {
  constructor() {
    super(CpType.PickLoot, -4);
  }

  override execute(picker: CPickLoot): boolean {
    const { loots, transform: sprite } = picker;
    const [next] = loots;
    if (!next || !sprite) {
      System.broadcast(picker, PickEvent.end);
      return false;
    }
    if (distance(next, sprite) > NEAR) {
      System.broadcast(picker, PickEvent.move, next);
      return true;
    }
    const around =
      picker.pickWay === pickWay.moreByonce
        ? loots.filter((loot) => loot !== next && !loot.isPicking && distance(loot, sprite) <= AROUND)
        : [];
    next.playPick();
    for (const loot of around) loot.playPick();
    return true;
  }
}
