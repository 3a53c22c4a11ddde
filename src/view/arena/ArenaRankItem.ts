/*
 * Draws one player of the ranking below the leader, from the pair of player and reward that
 * `ArenaRank` puts into its list.
 */
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { RankedPlayer } from '../../model/rank/rankRows';
import type { RewardItem } from '../../rules/item/rewards';
import { ArenaRankItemUI } from '../../ui/zel';
import { headOf, nameLine, showPlace } from '../rank/players';
import { showPay } from './showPay';

const row = dsConsts.Rank;

/** The list begins with the second place. */
export class ArenaRankItem extends ArenaRankItemUI {
  declare dataSource: { userData: RankedPlayer; rewardData: RewardItem[] };

  dataChanged(index: number): void {
    const { userData, rewardData } = this.dataSource;
    // Row 0 is place 2. `ArenaRank` uses the same offset to look up the reward, so the two must
    // change together.
    showPlace(this, index + 2);
    this.m_img_Avatar.skin = headOf(userData[row.iconId]);
    this.m_txt_Name.text = nameLine(userData, 3);
    this.m_txt_Conbat.text = userData[row.combat];
    showPay(this.m_txt_Item1, this.m_txt_Item2, rewardData);
  }
}
