/*
 * Shows three rankings behind tabs, with the player's own place and value. Choosing a tab or
 * refreshing asks rankEntity for that tab's rankType. The answer reaches the cp_rankList setter,
 * which drops it if another tab is open by then, and otherwise builds the records that
 * GuildRankItem draws.
 */
import { getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { rankTypeKey } from '../../defs/enums/ranks';
import * as Lang from '../../defs/lang';
import { prop_RankEntity } from '../../defs/models/rankEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { formatByWan } from '../../rules/text/numbers';
import { GuildRankUI } from '../../ui/zel';
import { welcomeBy } from '../../widgets/controls/welcomeBy';
import type { GuildRankRecord } from './GuildRankItem';

const field = dsConsts.ExUserRankData;
const { userId, rankValue } = dsConsts.UserRankEntity;

/** By tab, with the captions of the own place and the own value. */
const LISTS = [
  { rankType: rankTypeKey.guildRank, place: Lang.myGuildRank, value: Lang.guildLevel },
  { rankType: rankTypeKey.guildCombatRank, place: Lang.myGuildRank, value: Lang.guildCombat },
  { rankType: rankTypeKey.chairmanCombatRank, place: Lang.myChairmanRank, value: Lang.chairmanCombat },
];

/** The server's guilds by level, by combat power, and by that of their chairmen. */
export class GuildRank extends GuildRankUI {
  static url = screens.GuildRank.url;
  static info = screens.GuildRank.info;

  override onAwake(): void {
    welcomeBy(this.m_list_Rank, this.m_img_Host, this.m_img_Castle);
    // Watching starts before the first request, so the setter is in place when the answer comes.
    this.watch('rankEntity', prop_RankEntity);
    this.onRefresh();
  }

  override onRefresh(): void {
    this.onSelectRank(this.m_tab_Rank.selectedIndex);
  }

  /**
   * The index picks from LISTS, so the tabs must stand in the same order as its entries.
   */
  onSelectRank(index: number): void {
    getEntityInfo('rankEntity', 'cp_rankList', { rankType: LISTS[index].rankType });
  }

  set cp_rankList({ data }: Value<'rankEntity', 'cp_rankList'>) {
    const list = LISTS[this.m_tab_Rank.selectedIndex];
    // It may be late, and belong to a tab that was left.
    if (list.rankType !== data[field.rankType]) return;
    // A missing list gives an empty one, which clears the rows of the tab before. Guild names come
    // in a separate table under the entry's userId, and a name not found there becomes empty text.
    this.m_list_Rank.array = (data[field.userRankList] ?? []).map((rankData): GuildRankRecord => ({
      rankData,
      rankType: list.rankType,
      guildName: data[field.guildName]?.[rankData[userId]] ?? '',
    }));
    // The captions change together with the rows and not on the tap, so they don't run ahead of
    // the data on view.
    this.m_txt_Title.text = getLang(list.place);
    this.m_txt_LvlTitle.text = getLang(list.value);
    // Without a place of one's own the label is empty.
    this.m_txt_Rank.text = data[field.userRank] ?? '';
    this.m_txt_Lvl.text = formatByWan(data[field.userRankData]?.[rankValue]);
  }
}
