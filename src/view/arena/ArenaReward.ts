/*
 * Lists the reward brackets of the arena: the dialog follows one property of the arena entity and
 * passes its brackets unchanged to the rows.
 */
import { prop_ArenaEntity } from '../../defs/models/arenaEntity';
import { screens } from '../../defs/screens/screens';
import type { Bracket } from '../../model/arena/ranking';
import { ArenaRewardUI } from '../../ui/zel';

/** What the places of the ladder bring each day. */
export class ArenaReward extends ArenaRewardUI {
  static url = screens.ArenaReward.url;

  override onAwake(): void {
    this.follow('arenaEntity', prop_ArenaEntity, 'cp_reward');
  }

  set cp_reward(brackets: Bracket[]) {
    this.m_list_Reward.array = brackets;
  }
}
