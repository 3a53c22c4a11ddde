/*
 * Shows a score together with the one reward it brings. The row's data fills the text and the item
 * cell, and a click on the reward passes its pointer notice on to ItemDetail, which shows the
 * item.
 */
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import type { ScoreReward } from '../../model/guild/war';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { GuildWarScoreItemUI } from '../../ui/zel';
import { ItemDetail } from '../../widgets/item/ItemDetail';
import { plainCell } from './rewardCells';

/** What a score in the war brings. */
export class GuildWarScoreItem extends GuildWarScoreItemUI {
  declare dataSource: ScoreReward;

  dataChanged(): void {
    this.m_txt_Score.text = getLang(Lang.warScore, this.dataSource.score);
    this.m_item_Reward.dataChanged(0, plainCell(this.dataSource.reward));
  }

  onClickReward(notice: PointerNotice): void {
    ItemDetail.showDetail(notice);
  }
}
