/*
 * Lists the players attacking the player and lets the caption pulse while there are some;
 * Attackers supplies their ids.
 */
import type { Timeline } from '../../../platform/clock/Timeline';
import { GrpBeAttackedUI } from '../../../ui/battle';
import { infoOf, rolesOf } from '../roles';
import { pulse } from './pulse';

declare module '../../../ui/Parts' {
  interface Parts {
    GrpBeAttacked: GrpBeAttacked;
  }
}

/** Those who attack the player. */
export class GrpBeAttacked extends GrpBeAttackedUI {
  private beating: Timeline | undefined;

  updateAttackedList(ids: readonly number[]): void {
    // Ids whose role or info is not found are dropped, so the panel can hide although ids were
    // given.
    const records = ids.flatMap((id) => infoOf(rolesOf(id)[0]) ?? []);
    this.m_list_BeAttacked.array = records;
    this.visible = records.length > 0;
    // The old pulse must stop before a new one starts, or each update would leave another running
    // on the same text.
    this.beating?.stop();
    if (this.visible) this.beating = pulse(this.m_txt_BeAttack);
  }

  override onDestroy(): void {
    this.beating?.stop();
    super.onDestroy();
  }
}
