/*
 * Fills one row of the maze's reward table with the points needed, the picture of the rank and the
 * rewards.
 */
import { ResFolder, ResType } from '../../../defs/consts/resources';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import type { MazeRanking } from '../../../model/user/maze';
import { MazeAwardItemUI } from '../../../ui/zel';
import { showRewards } from '../../../widgets/controls/rewardCells';

export class MazeAwardItem extends MazeAwardItemUI {
  declare dataSource: MazeRanking['rankAwardList'][number];

  dataChanged(index: number): void {
    const { needScore, rewardArr } = this.dataSource;
    // The row's index picks both the score and the picture: row 2 reads needScore[2] and shows
    // mz_ra2.
    this.m_txt_Score.text = getLang(Lang.mazePointsNeeded, needScore[index]);
    this.m_img_Rank.skin = getResPath(ResType.rt_commRes, `mz_ra${index}`, ResFolder.ui_limit);
    showRewards(this.m_grp_Reward, rewardArr, 0.75, true);
  }
}
