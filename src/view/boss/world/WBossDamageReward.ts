/*
 * Lists the damage rewards and marks their cells with flags. The rows arrive first through
 * cp_damageReward, which then asks for the flags; these come in through the second setter and are
 * laid over the same list.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { prop_PointEntity } from '../../../defs/models/pointEntity';
import { prop_WorldBossEntity } from '../../../defs/models/worldBossEntity';
import { screens } from '../../../defs/screens/screens';
import type { DamageRow } from '../../../model/boss/world/damageRewards';
import { WBossDamageRewardUI } from '../../../ui/zel';
import { markCells, showMarked } from './markCells';

/** The rewards for the day's damage, during the fight. */
export class WBossDamageReward extends WBossDamageRewardUI {
  static url = screens.WBossDamageReward.url;
  static info = screens.WBossDamageReward.info;

  override onAwake(): void {
    this.watch('pointEntity', prop_PointEntity);
    this.follow('worldBossEntity', prop_WorldBossEntity, 'cp_damageReward');
  }

  set cp_damageReward(rows: DamageRow[]) {
    showMarked(this.m_list_Reward, rows);
    // Asked for only after the rows are in the list, since the flags are matched to its cells.
    // Each new set of rows asks again.
    getEntityPoint(['rd_worldBossFightRewardList']);
  }
  set rd_worldBossFightRewardList(flags: readonly boolean[]) {
    markCells(this.m_list_Reward, flags);
  }
}
