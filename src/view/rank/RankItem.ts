/*
 * Draws one row of the ranking from a player's entry and the type of the ranking. Rank has already
 * taken out the first player, so the row's index runs two behind the place.
 */
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { RankedUser } from '../../model/rank/RankEntity';
import { levelText } from '../../rules/text/levelText';
import { RankItemUI } from '../../ui/zel';
import { headOf, namePlate, showPlace } from './players';
import { guildLine, showHeroesOf, showRankValue } from './rankTexts';

const row = dsConsts.UserRankEntity;
const PLATES = ['ti_d4', 'ti_d3'];

/** The list begins with the second place. */
export class RankItem extends RankItemUI {
  declare dataSource: { rankData: RankedUser; rankType: number };

  dataChanged(index: number): void {
    const { rankData, rankType } = this.dataSource;
    // Index 0 is place 2, index 3 is place 5.
    showPlace(this, index + 2);
    this.m_img_Avatar.skin = headOf(rankData[row.iconId]);
    // Only places 2 and 3 have plates of their own; a later index yields undefined, and namePlate
    // falls back to its default.
    this.m_img_NameBg.skin = namePlate(PLATES[index]);
    this.m_txt_Name.text = rankData[row.userName];
    this.m_txt_Lvl.text = levelText(rankData[row.userLvl]);
    this.m_txt_Guild.text = guildLine(rankData);
    showRankValue(this.m_txt_Des, this.m_txt_Value, rankType, rankData);
  }

  onClickBg(): void {
    showHeroesOf(this.dataSource.rankData);
  }
}
