import { Component } from '../../../core/ecs/Component';
import { CpType, pickWay, type PickWay } from '../../../defs/enums/world';
import type { LootItem } from '../../../widgets/loot/LootItem';

const NOTHING: readonly LootItem[] = [];

/** What a hero collects after a won fight. */
export class CPickLoot extends Component {
  override type = CpType.PickLoot;

  /** The live list of the map: pieces leave it when they are picked. */
  get loots(): readonly LootItem[] {
    return this.get('loots') ?? NOTHING;
  }
  set loots(loots: readonly LootItem[]) {
    this.markDirty('loots', loots);
  }

  get pickWay(): PickWay {
    return this.get('pickWay') ?? pickWay.oneByonce;
  }
  set pickWay(way: PickWay) {
    this.markDirty('pickWay', way);
  }

  get isPicking(): boolean {
    return this.loots.length > 0;
  }
}
