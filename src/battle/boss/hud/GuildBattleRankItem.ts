/*
 * Fills one row of a ranking, for guilds or for players. The battle type picks the value that is
 * ranked, and the rank type picks which of two groups is visible. Texts are written whichever
 * group shows, so a reused row keeps nothing of its former record.
 */
import type { RankRow } from '../../../defs/protocol/battleMessages';
import { formatByWan } from '../../../rules/text/numbers';
import { GuildBattleRankItemUI } from '../../../ui/zel';

export const RankBattle = { guildBattle: 1, devilBattle: 2, csGuildBoss: 3 } as const;
export type RankBattle = (typeof RankBattle)[keyof typeof RankBattle];

export const RankType = { guilds: 1, players: 2 } as const;
export type RankType = (typeof RankType)[keyof typeof RankType];

export interface RankItem extends Partial<RankRow> {
  battleType: RankBattle;
  rankType: RankType;
}

/** A guild or a player in the ranks of a fight. */
export class GuildBattleRankItem extends GuildBattleRankItemUI {
  declare dataSource: RankItem;

  dataChanged(index: number): void {
    const { battleType, rankType, nickName = '', guildName = '', hurt, score = 0 } = this.dataSource;
    const isByDamage = battleType === RankBattle.devilBattle;
    this.m_grp_Guild.visible = rankType === RankType.guilds;
    this.m_grp_Player.visible = rankType === RankType.players;
    // The index counts from 0, so the first row shows 1.
    this.m_txt_Num.text = this.m_txt_Rank.text = String(index + 1);
    this.m_txt_Name.text = isByDamage ? nickName : guildName;
    // Only the devil battle ranks by damage; elsewhere the score loses its fraction, so 12.7 shows
    // as 12.
    this.m_txt_Score.text = this.m_txt_Score2.text = isByDamage
      ? formatByWan(hurt, 1)
      : String(Math.floor(score));
    this.m_txt_UserName.text = nickName;
    this.m_txt_GuildName.text = guildName;
  }
}
