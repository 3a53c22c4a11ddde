/*
 * Shows the possible rewards and the price of exploring, and starts the exploring on request. One
 * setter fills the list, the price and its icon from cp_guildExplore. The button sends
 * refreshExplore, and a successful answer replaces this dialog with the screen where the boxes are
 * opened.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { ResType } from '../../defs/consts/resources';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_iconId } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import { GuildWarExploreUI } from '../../ui/zel';
import { openScreen } from '../links/openScreen';
import { namedCells, showSelectedItem } from './rewardCells';

/** What the ruin may hold, and the price of a day's exploring. */
export class GuildWarExplore extends GuildWarExploreUI {
  static url = screens.GuildWarExplore.url;

  override onAwake(): void {
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildExplore');
  }

  set cp_guildExplore({ rewardItems, exploreCost }: Value<'guildEntity', 'cp_guildExplore'>) {
    this.m_list_Reward.array = namedCells(rewardItems);
    // The cost has to come with a number, and its item with an icon id, as both are used without a
    // fallback.
    this.m_txt_Cost.text = exploreCost.num!;
    this.m_img_Cost.skin = getResPath(ResType.rt_itemIcon, exploreCost.itemCfg[t_item_iconId]!);
  }

  onSelectReward(index: number): void {
    showSelectedItem(this.m_list_Reward, index);
  }

  onClickExplore(): void {
    exeCmd(cmdID.refreshExplore, undefined, this);
  }

  on_cmd_guild_refreshExplore({ errorId }: AnswerTo<'cmd_guild_refreshExplore'>): void {
    // After an error the dialog stays open, so the player can try again.
    if (errorId !== undefined) return;
    openScreen(screens.GuildWarExploreSuccess);
    this.close();
  }
}
