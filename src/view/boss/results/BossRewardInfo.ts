/*
 * Fills a window with two lists of loot for one boss: the owner's share and everyone else's. The
 * boss's id selects the loot, and the subtype picks which of two boxes shows.
 */
import { BossBattleType as kind } from '../../../defs/enums/battle';
import { screens } from '../../../defs/screens/screens';
import { getBossRewardInfo } from '../../../rules/item/lootLists';
import { BossRewardInfoUI } from '../../../ui/zel';
import type { ChanceItem } from './BossItemIcon';

/** What a boss gives to his owner and to all others. */
export class BossRewardInfo extends BossRewardInfoUI {
  static url = screens.BossRewardInfo.url;

  override onOpened({ bossId, subType = kind.zhongLi }: { bossId: number; subType?: number }): void {
    const { ownerReward, joinReward } = getBossRewardInfo(bossId);
    this.m_box_QMBoss.visible = subType === kind.quanMing;
    this.m_box_ZLBoss.visible = subType !== kind.quanMing;
    // Object.assign writes the two fields into the items that came from the lookup, not into
    // copies. The join list gets no such fields.
    this.m_list_Owner.array = ownerReward.map((item): ChanceItem =>
      Object.assign(item, { isOwner: true, subType }),
    );
    this.m_list_Join.array = joinReward;
  }
}
