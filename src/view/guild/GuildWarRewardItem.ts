/*
 * Shows one place of the war's ranking with its rewards, the first three places as a picture and
 * later ones as text.
 */
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { RankReward } from '../../model/guild/war';
import { GuildWarRewardItemUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';
import { explainItems } from '../../widgets/controls/rewardCells';
import { namedCells } from './rewardCells';

const MEDALS = 3;

/** What a place in the war brings. */
export class GuildWarRewardItem extends GuildWarRewardItemUI {
  declare dataSource: RankReward;

  override onAwake(): void {
    explainItems(this.m_grp_Reward);
  }

  dataChanged(): void {
    const { rank, reward } = this.dataSource;
    // Rank 3 still gets its picture, rank 4 the text. Both properties are written either way, so a
    // row given new data keeps nothing of its former rank.
    this.m_img_Rank.skin = rank <= MEDALS ? getResPath(ResType.rt_guildAncientRank, rank) : '';
    this.m_txt_Rank.text = rank <= MEDALS ? '' : getLang(Lang.place, rank);
    showItems(this.m_grp_Reward, namedCells(reward));
  }
}
