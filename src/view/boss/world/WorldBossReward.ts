/*
 * Shows three pages of rewards, for guilds, for the best players and for damage, one per tab.
 * Choosing a tab turns the page and asks only for that page's data, which arrives in the setter of
 * the same name. The damage page takes a second step: its rows are listed first, and then the
 * flags that mark its cells are requested.
 */
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import type { Value } from '../../../core/model/inferred';
import { prop_WorldBossEntity } from '../../../defs/models/worldBossEntity';
import { screens } from '../../../defs/screens/screens';
import type { DamageRow } from '../../../model/boss/world/damageRewards';
import type { RewardRow } from '../../../model/boss/world/rankRewards';
import { WorldBossRewardUI } from '../../../ui/zel';
import { showItems } from '../../../widgets/controls/itemStrip';
import { hangDots } from '../../../widgets/controls/redDots';
import { explainItems } from '../../../widgets/controls/rewardCells';
import { welcomeBy } from '../../../widgets/controls/welcomeBy';
import { asShellLikes, countedCell } from '../bossCells';
import { markCells, showMarked } from './markCells';

/**
 * The tab's index picks the name here, so the order must be that of the tabs and of the pages in
 * the stack.
 */
const PAGES = ['cp_guildReward', 'cp_outputReward', 'cp_damageReward'] as const;
/**
 * Works out as 2 and follows along if the pages are reordered.
 */
const DAMAGE = PAGES.indexOf('cp_damageReward');

/** What the world boss pays to guilds, to the best players, and for the damage of a day. */
export class WorldBossReward extends WorldBossRewardUI {
  static url = screens.WorldBossReward.url;
  static info = screens.WorldBossReward.info;

  override onAwake(): void {
    const { m_tab_Reward: tabs } = this;
    // The dot is held back while the damage page itself is open, as the condition is false then.
    hangDots(this, { rd_worldBossDamageReward: tabs.buttonAt(DAMAGE) }, () => tabs.selectedIndex !== DAMAGE);
    explainItems(this.m_grp_Luck);
    welcomeBy(this.m_list_Guild, this.m_img_Host);
    this.watch('worldBossEntity', prop_WorldBossEntity);
    // Comes last, after the watch, so that the answers to this first request find their setters.
    this.onRefresh();
  }

  override onRefresh(): void {
    this.onSelectReward(this.m_tab_Reward.selectedIndex);
  }

  onSelectReward(index: number): void {
    this.m_stk_Reward.selectedIndex = index;
    getEntityInfo('worldBossEntity', PAGES[index]);
    // Asked for on every change of tab, because the dot's condition depends on which tab is open.
    getEntityPoint(['rd_worldBossDamageReward']);
  }

  set cp_guildReward({ rewardArr, luckReward }: Value<'worldBossEntity', 'cp_guildReward'>) {
    this.m_list_Guild.array = rewardArr;
    // Each lucky reward becomes a new cell with name and count, and only then goes to the
    // platform's hook, which may change the finished texts.
    showItems(this.m_grp_Luck, luckReward.map(countedCell).map(asShellLikes));
  }
  set cp_outputReward(rows: RewardRow[]) {
    this.m_list_Output.array = rows;
  }
  set cp_damageReward(rows: DamageRow[]) {
    showMarked(this.m_list_Damage, rows);
    // The flags belong to the rows just listed, so they are asked for again with each new set.
    getEntityPoint(['rd_worldBossDamageRewardList']);
  }
  set rd_worldBossDamageRewardList(flags: readonly boolean[]) {
    markCells(this.m_list_Damage, flags);
  }
}
