/*
 * Lists the rewards held in the guild entity's cp_guildmasterReward and passes a selected cell to
 * the helper that shows it. Following the property from onAwake feeds the setter, which replaces
 * the whole list with each value it gets.
 */
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import type { RewardItem } from '../../rules/item/rewards';
import { GuildWarChairmanRewardUI } from '../../ui/zel';
import { namedCells, showSelectedItem } from './rewardCells';

/** What the chairman of the winning guild gets. */
export class GuildWarChairmanReward extends GuildWarChairmanRewardUI {
  static url = screens.GuildWarChairmanReward.url;

  override onAwake(): void {
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildmasterReward');
  }

  set cp_guildmasterReward(rewards: RewardItem[]) {
    this.m_list_Reward.array = namedCells(rewards);
  }

  onSelectReward(index: number): void {
    showSelectedItem(this.m_list_Reward, index);
  }
}
