/*
 * Shows one place of a ranking with the rewards it brings. The title and cells are filled anew
 * whenever the row gets other data.
 */
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { RankReward } from '../../../model/boss/bossLists';
import { DevilRewardItemUI } from '../../../ui/zel';
import { showItems } from '../../../widgets/controls/itemStrip';
import { explainItems, rewardCell } from '../../../widgets/controls/rewardCells';

/** What a place in the fight against the guild boss brings. */
export class DevilRewardItem extends DevilRewardItemUI {
  declare dataSource: RankReward;

  override onAwake(): void {
    // Done once here, as the group stays the same while dataChanged replaces what is in it.
    explainItems(this.m_grp_Reward);
  }

  dataChanged(): void {
    const { rank, rewardArr } = this.dataSource;
    this.m_txt_Title.text = getLang(Lang.placeReward, rank);
    showItems(
      this.m_grp_Reward,
      rewardArr.map((reward) => rewardCell(reward)),
    );
  }
}
