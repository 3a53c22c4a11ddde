/*
 * Shows the arena ranking with the first player set apart in large and the others in a list. One
 * setter takes the whole answer, splits off the leader and pairs each other player with the reward
 * of his place. The player's own rank and reward stand beside them.
 */
import { Scene } from '../../core/screen/Scene';
import { prop_ArenaEntity } from '../../defs/models/arenaEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import type { ArenaRanking } from '../../model/arena/ranking';
import { ArenaRankUI } from '../../ui/zel';
import { avatarOf, nameLine } from '../rank/players';
import { showPay } from './showPay';

const row = dsConsts.Rank;

/** The top of the ladder, and what each place brings. */
export class ArenaRank extends ArenaRankUI {
  static url = screens.ArenaRank.url;
  static info = screens.ArenaRank.info;

  override onAwake(): void {
    this.follow('arenaEntity', prop_ArenaEntity, 'cp_rankList');
  }

  /**
   * `rewardMap` is keyed by place, counted from 1. The leader is taken out of the list, so index 0
   * of `others` is place 2 and takes `rewardMap[2]`.
   */
  set cp_rankList({ rankList: [first, ...others], rewardMap, myRank, myReward }: ArenaRanking) {
    this.m_list_Rank.array = others.map((userData, index) => ({
      userData,
      rewardData: rewardMap[index + 2],
    }));
    this.m_txt_MyRank.text = myRank;
    showPay(this.m_txt_MyItem1, this.m_txt_MyItem2, myReward);
    // An empty ranking has no leader to draw; the player's own line is already filled by then.
    if (!first) return;
    this.m_img_Role.skin = avatarOf(first[row.iconId]);
    this.m_txt_Name.text = nameLine(first, 1);
    this.m_txt_Combat.text = first[row.combat];
    showPay(this.m_txt_Item1, this.m_txt_Item2, rewardMap[1]);
  }

  onClickInfo(): void {
    Scene.loadDialog(screens.ArenaReward.url);
  }
}
