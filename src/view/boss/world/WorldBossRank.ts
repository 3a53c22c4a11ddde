/*
 * Shows two rankings, players and guilds, with the viewer's own place and damage below. During a
 * boss fight each tab asks the battle for its own ranking; the battle's event brings the data,
 * which is passed on to the world boss commands. Outside a fight one command asks for the ranks.
 * Either way the lists are written in one place, the cp_bossRank setter.
 */
import { exeCmd } from '../../../core/model/commands';
import type { Value } from '../../../core/model/inferred';
import { BattleEvent } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { cmdID as battleCommand } from '../../../defs/models/battleEntity';
import { cmdID, prop_WorldBossEntity } from '../../../defs/models/worldBossEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { BattleMgr } from '../../../battle/BattleMgr';
import type { RankData } from '../../../model/boss/world/ranks';
import { formatByWan } from '../../../rules/text/numbers';
import { WorldBossRankUI } from '../../../ui/zel';
import { noteWhenEmpty } from '../../../widgets/controls/emptyNote';

/** What each page asks of a running fight. */
const QUESTIONS = {
  own: [battleCommand.userRankView, battleCommand.guildRankAllView],
  across: [battleCommand.csuserRankView, battleCommand.csguildRankAllView],
} as const;

/** Nothing for who is not ranked. */
const exactly = (damage?: number): string => formatByWan(damage, 2, 1);

/** The best players and guilds: of the running fight, or else of the last one. */
export class WorldBossRank extends WorldBossRankUI {
  static url = screens.WorldBossRank.url;
  static info = screens.WorldBossRank.info;

  override onAwake(): void {
    this.watch('worldBossEntity', prop_WorldBossEntity);
    // The listener is added before the first request, so that a quick answer is not missed.
    BattleMgr.on(BattleEvent.evt_world_rank_info, this.readyForCmd, this);
    this.onRefresh();
  }

  override onRefresh(): void {
    this.onSelectRank(this.m_tab_Rank.selectedIndex);
    // Outside a fight one request serves both tabs, so changing the tab sends nothing more.
    if (!BattleMgr.isBossBattle) exeCmd(cmdID.getRank);
  }

  override onDestroy(): void {
    // BattleMgr outlives this view, so the listener must be taken off with the same method and
    // owner.
    BattleMgr.off(BattleEvent.evt_world_rank_info, this.readyForCmd, this);
    super.onDestroy();
  }

  onSelectRank(index: number): void {
    // The index picks the question, so each pair must follow the order of the tabs: in a battle
    // across servers, tab 1 sends csguildRankAllView.
    if (BattleMgr.isBossBattle) exeCmd(QUESTIONS[BattleMgr.isCSBattle ? 'across' : 'own'][index]);
    this.m_stk_Rank.selectedIndex = index;
  }

  private readyForCmd(data: RankData): void {
    // The raw data is not shown from here; it goes through the command first, so that both sources
    // end in the same shape.
    exeCmd(cmdID.getRankInBattle, data);
  }

  /**
   * Both rankings come together and both pages are filled, whichever one is showing. Only the
   * guild list has a note for when it is empty.
   */
  set cp_bossRank({ personalData: own, guildData: guild }: Value<'worldBossEntity', 'cp_bossRank'>) {
    this.m_list_Personal.array = own.rankArr;
    this.m_txt_SelfRank.text = getLang(Lang.devilMyRank, own.rank);
    this.m_txt_SelfDamage.text = getLang(Lang.myDamage, exactly(own.damage));
    this.m_list_Guild.array = guild.rankArr;
    noteWhenEmpty(this.m_list_Guild, guild.rankArr.length === 0);
    this.m_txt_GuildRank.text = getLang(Lang.devilGuildRank, guild.rank);
    this.m_txt_GuildDamage.text = getLang(Lang.guildDamage, exactly(guild.damage));
  }
}
