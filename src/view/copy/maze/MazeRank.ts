/*
 * Shows the maze's ranking on two pages, chosen by tab. The data arrive through one setter, which
 * splits them: the leader gets a box of his own, the others go to the list, and the player's own
 * place and rewards are filled in apart.
 */
import * as Lang from '../../../defs/lang';
import { prop_UserEntity } from '../../../defs/models/userEntity';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { MazeRanking } from '../../../model/user/maze';
import { MazeRankUI } from '../../../ui/zel';
import { showRewards } from '../../../widgets/controls/rewardCells';
import { avatarOf } from '../../rank/players';
import { walkerName, walkerScore } from './walkerTexts';

const SCALE = 0.56;

/** The rewards of the maze's week, and who has the most points. */
export class MazeRank extends MazeRankUI {
  static url = screens.MazeRank.url;
  static info = screens.MazeRank.info;

  override onAwake(): void {
    this.m_tab_Rank.selectedIndex = 0;
    this.follow('userEntity', prop_UserEntity, 'cp_getMazeRankData');
  }

  onSelectRank(page: number): void {
    this.m_stk_Main.selectedIndex = page;
  }

  set cp_getMazeRankData({ rankAwardList, rankList, myRankData: { myRank = 0, myScore = 0 } }: MazeRanking) {
    const [first, ...others] = rankList;
    // Ranks count from 1, so rank 3 reads index 2. Rank 0 reads index -1, which is undefined and
    // means no reward.
    const mine = rankList[myRank - 1]?.rewardArr;
    this.m_list_Award.array = rankAwardList;
    this.m_list_Rank.array = others;
    this.m_txt_MyScore.text = myScore;
    // A rank of 0 is shown as unranked.
    this.m_txt_Myrank.text = myRank || getLang(Lang.unranked);
    this.m_grp_HasAward.visible = mine !== undefined;
    this.m_grp_NoAward.visible = !mine;
    showRewards(this.m_grp_Reward, mine ?? [], SCALE);

    this.m_grp_ChInfo.visible = first !== undefined;
    // With an empty ranking the leader's box is hidden and its contents are left as they were.
    if (!first) return;
    const { rankData, rewardArr } = first;
    this.m_txt_Name.text = walkerName(rankData);
    this.m_txt_Score.text = walkerScore(rankData);
    this.m_img_Role.skin = avatarOf(rankData[dsConsts.Rank.iconId]);
    this.m_grp_FHasoAward.visible = rewardArr !== undefined;
    this.m_txt_Fnoaward.visible = !rewardArr;
    showRewards(this.m_grp_ChReward, rewardArr ?? [], SCALE);
  }
}
