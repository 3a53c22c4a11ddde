import { screens } from '../../../defs/screens/screens';
import type { ListedBoss } from '../../../model/boss/ListedBoss';
import { BossTipsUI } from '../../../ui/zel';

/** Bosses whose return the player may be told of. */
export class BossTips extends BossTipsUI {
  static url = screens.BossTips.url;

  override onOpened(bosses: readonly ListedBoss[] = []): void {
    this.m_list_Boss.array = bosses.toSorted((a, b) => a.npcId - b.npcId);
    this.m_list_Boss.visible = bosses.length > 0;
  }
}
