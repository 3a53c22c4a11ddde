/*
 * Fills two reward lists for a boss, one for his owner and one for those who joined the fight.
 * Outside a boss battle it leaves both lists as they are.
 */
import { screens } from '../../../defs/screens/screens';
import { BattleMgr } from '../../../battle/BattleMgr';
import { getBossRewardInfo } from '../../../rules/item/lootLists';
import { BossFieldRewardInfoUI } from '../../../ui/zel';

/** What the guild boss gives in each of his two forms. */
export class BossFieldRewardInfo extends BossFieldRewardInfoUI {
  static url = screens.BossFieldRewardInfo.url;

  override onOpened(bossId: number): void {
    if (!BattleMgr.isBossBattle) return;
    const { ownerReward, joinReward } = getBossRewardInfo(bossId);
    this.m_list_Owner.array = ownerReward;
    this.m_list_Join.array = joinReward;
  }
}
