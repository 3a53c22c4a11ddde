import type { WarRank } from '../../model/guild/war';
import { GuildWarRankItemUI } from '../../ui/zel';

/** A guild or a player in the rankings of the last war. */
export class GuildWarRankItem extends GuildWarRankItemUI {
  declare dataSource: WarRank;

  dataChanged(index: number): void {
    const { guildName, nickName, chairmanName = '', score } = this.dataSource;
    this.m_txt_Rank.text = index + 1;
    this.m_txt_Name.text = guildName;
    this.m_txt_LeaderName.text = nickName ?? chairmanName;
    this.m_txt_Score.text = score;
  }
}
