/*
 * Draws one place of a guild ranking, with pictures and colours of their own for the first three.
 */
import { color } from '../../defs/consts/colors';
import { rankTypeKey } from '../../defs/enums/ranks';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import type { RankedUser } from '../../model/rank/RankEntity';
import { levelText } from '../../rules/text/levelText';
import { formatByWan } from '../../rules/text/numbers';
import { GuildRankItemUI } from '../../ui/zel';
import { guildPicture } from './words';

const { userId, userName, rankValue } = dsConsts.UserRankEntity;
/**
 * Colours of the first places. The length also decides how many places count as best, so a change
 * here needs matching pictures.
 */
const BEST = [301, 151, 106];

/**
 * GuildRank builds these; rankType travels along so that the row knows how to write its value.
 */
export interface GuildRankRecord {
  rankData: RankedUser;
  rankType: number;
  guildName: string;
}

export class GuildRankItem extends GuildRankItemUI {
  declare dataSource: GuildRankRecord;

  dataChanged(index: number): void {
    const { rankData, rankType, guildName } = this.dataSource;
    const value = rankData[rankValue];
    const isBest = index < BEST.length;
    // Places after the third share one background: index 0 takes picture 1, index 2 picture 3, and
    // index 3 or 10 picture 4.
    this.m_img_Bg.skin = guildPicture(`gu_rank_bg_${Math.min(index, BEST.length) + 1}`);
    this.m_img_Rank.skin = isBest ? guildPicture(`gu_m_rank_${index + 1}`) : '';
    this.m_img_Place.visible = !isBest;
    // Either the medal picture or the number is shown: index 2 has the picture, index 3 reads 4.
    this.m_txt_Rank.text = isBest ? '' : index + 1;
    this.m_txt_Name.text = guildName;
    // Past the end of BEST the lookup is undefined, and 205 is used.
    this.m_txt_Name.color = color[BEST[index] ?? 205]!;
    this.m_txt_GuildId.text = getLang(Lang.guildId, rankData[userId]);
    this.m_txt_Chairman.text = getLang(Lang.chairmanName, rankData[userName]);
    // In the guild ranking the value is a level; the other lists rank by combat power.
    this.m_txt_ExtValue.text =
      rankType === rankTypeKey.guildRank ? levelText(value) : getLang(Lang.rankCombat, formatByWan(value));
  }
}
