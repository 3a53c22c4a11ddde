/*
 * Shows four tabs of rankings and rewards, each fed by its own property of the guild entity.
 * Opening, choosing a tab and refreshing all lead to onSelectAncient, which turns to the page and
 * requests the property that belongs to it. The value comes back through the setter of the same
 * name, which fills the lists of that page.
 */
import { getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { quietly } from '../../core/screen/binding';
import * as Lang from '../../defs/lang';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { WarRank } from '../../model/guild/war';
import { GuildWarRankRewardUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { showItems } from '../../widgets/controls/itemStrip';
import { explainItems } from '../../widgets/controls/rewardCells';
import { namedCells } from './rewardCells';

/**
 * The order must match that of the tabs and of the stacked pages, since one index serves all
 * three; GuildWarMain also relies on 2 being cp_guildReward.
 */
const TABS = ['cp_guildLastRank', 'cp_guildPersonalRank', 'cp_guildReward', 'cp_personReward'] as const;

/** The rankings of the last war, and what each place brings. */
export class GuildWarRankReward extends GuildWarRankRewardUI {
  static url = screens.GuildWarRankReward.url;
  static info = screens.GuildWarRankReward.info;

  override onAwake(): void {
    explainItems(this.m_grp_LordReward);
    this.watch('guildEntity', prop_GuildEntity);
  }

  override onOpened(params?: { index?: number }): void {
    const index = params?.index ?? 0;
    quietly(() => (this.m_tab_Ancient.selectedIndex = index));
    // Called directly so that the request is made whether or not setting the tab changed its
    // index.
    this.onSelectAncient(index);
  }

  override onRefresh(): void {
    this.onSelectAncient(this.m_tab_Ancient.selectedIndex);
  }

  onSelectAncient(index: number): void {
    this.m_stk_Ancient.selectedIndex = index;
    getEntityInfo('guildEntity', TABS[index]);
  }

  set cp_guildLastRank(guilds: WarRank[]) {
    // Takes the first entry for the champion, so the guilds must come best first; an empty ranking
    // shows the text for none.
    this.m_txt_Champion.text = guilds.at(0)?.guildName ?? getLang(Lang.none);
    this.m_list_LastRank.array = guilds;
    noteWhenEmpty(this.m_list_LastRank, guilds.length === 0);
  }

  set cp_guildPersonalRank(players: WarRank[]) {
    this.m_list_PersonalRank.array = players;
    noteWhenEmpty(this.m_list_PersonalRank, players.length === 0);
  }

  set cp_guildReward({ rewardTop, rewardRank }: Value<'guildEntity', 'cp_guildReward'>) {
    showItems(this.m_grp_LordReward, namedCells(rewardTop));
    this.m_list_GuildReward.array = rewardRank;
  }

  set cp_personReward({ rankReward, scoreReward }: Value<'guildEntity', 'cp_personReward'>) {
    this.m_list_PersonReward.array = rankReward;
    this.m_list_ScoreReward.array = scoreReward;
  }
}
