/*
 * Draws one row of a fish ranking. The player's name, fish and weight are read from userData by
 * the keys in dsConsts.Rank, while the item row, the kind and the rewards lie beside it.
 */
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { FishRanking } from '../../model/user/fishing';
import { rankWeightText } from '../../rules/activity/fish';
import { itemName } from '../../rules/text/cellText';
import { FishRankItemUI } from '../../ui/zel';
import { itemCell } from '../activity/shared/items';
import { showPlace } from '../rank/players';
import { fishPicture } from './fishPicture';

const { name, weight, fishId } = dsConsts.Rank;

const PICTURED = 3;

export class FishRankItem extends FishRankItemUI {
  declare dataSource: FishRanking['ranklist'][number];

  dataChanged(place: number): void {
    const { userData, fishItemCfg, fishType, rewardArr } = this.dataSource;
    // place counts from 0, so the first row passes 1.
    showPlace(this, place + 1, PICTURED);
    this.m_txt_UserName.text = userData[name];
    this.m_img_Fish.skin = fishPicture(userData[fishId]);
    this.m_txt_FishInfo.text = `${itemName(fishItemCfg)}:${rankWeightText(fishType, userData[weight])}`;
    // An amount of 0 becomes undefined and is not passed on as a number.
    this.m_list_Rewards.array = rewardArr.map(({ id, num }) => itemCell(id, num || undefined));
  }
}
