/*
 * Fills one row of the maze's ranking: place, name, points, head, and either the rewards or a note
 * that there are none.
 */
import { dsConsts } from '../../../defs/protocol/dsConsts';
import type { MazeRankRow } from '../../../model/user/maze';
import { MazeRankItemUI } from '../../../ui/zel';
import { showRewards } from '../../../widgets/controls/rewardCells';
import { headOf, showPlace } from '../../rank/players';
import { walkerName, walkerScore } from './walkerTexts';

const BADGES = 3;

/** The list begins with the second place. */
export class MazeRankItem extends MazeRankItemUI {
  declare dataSource: MazeRankRow;

  dataChanged(index: number): void {
    const { rankData, rewardArr } = this.dataSource;
    // Index 0 is place 2: one step because places count from 1, one because the leader is not in
    // this list.
    showPlace(this, index + 2, BADGES);
    this.m_txt_Name.text = walkerName(rankData);
    this.m_txt_Score.text = walkerScore(rankData);
    this.m_img_Role.skin = headOf(rankData[dsConsts.Rank.iconId]);
    // Only a missing list counts as no reward; an empty one still shows the group.
    this.m_grp_HasAward.visible = rewardArr !== undefined;
    this.m_txt_NoAward.visible = !rewardArr;
    showRewards(this.m_grp_Reward, rewardArr ?? [], 0.56);
  }
}
