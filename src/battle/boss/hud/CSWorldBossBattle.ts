/*
 * Shows the three best guilds, the player's own damage and a red dot for waiting rewards, and
 * opens the result dialog when the fight ends. The base screen passes own records to
 * updateSelfInfo, while each guild rank that arrives redraws the top three. The same rank event
 * starts a chain: it asks for cp_damageReward, whose setter asks for the red dot's value, whose
 * setter lights or clears the dot.
 */
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { BattleEvent } from '../../../defs/enums/battle';
import { prop_PointEntity } from '../../../defs/models/pointEntity';
import { prop_WorldBossEntity } from '../../../defs/models/worldBossEntity';
import type { GuildRankRow, OwnRecord, ResultRecord } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { formatByWan } from '../../../rules/text/numbers';
import { CSWorldBossBattleUI } from '../../../ui/battle';
import { CrowdHud } from './CrowdHud';
import { showTopThree } from './panels';

const { rd_worldBossFightReward: REWARD_DOT } = prop_PointEntity;

/** The screen of the world boss: the best guilds, and the ways to the ranks and the rewards of the day. */
export class CSWorldBossBattle extends CrowdHud(CSWorldBossBattleUI) {
  override get resultUrl(): string {
    return screens.BossCSWorldResult.url;
  }

  override onAwake(): void {
    // The base already calls updateSelfInfo in here, so the override below runs before any of the
    // listeners of this class exist.
    super.onAwake();
    this.hear(BattleEvent.evt_boss_damage_rank, this.updateRank);
    this.hear(BattleEvent.evt_battle_result, (result: ResultRecord) =>
      Scene.loadDialog(screens.BossCSWorldResult.url, false, result),
    );
    this.setupRedMap([{ key: REWARD_DOT, pos: [55, 0], parent: this.m_img_Damage }]);
    this.watch('worldBossEntity', prop_WorldBossEntity);
    this.watch('pointEntity', prop_PointEntity);
  }

  override updateSelfInfo(record: OwnRecord): void {
    super.updateSelfInfo(record);
    // The base may pass an empty record when the screen opens, so a missing ghurt counts as 0.
    this.m_txt_MyDamage.text = formatByWan(record.ghurt ?? 0, 1, 1);
  }

  private updateRank(guilds: readonly GuildRankRow[]): void {
    showTopThree(
      this,
      guilds.map(({ guildName, hurt }) => [guildName, formatByWan(hurt, 1, 1)]),
    );
    getEntityInfo('worldBossEntity', 'cp_damageReward');
  }

  /**
   * The value itself is not used. Its arrival is just the moment to ask for the red dot again.
   */
  set cp_damageReward(_rewards: unknown) {
    getEntityPoint(['rd_worldBossFightReward']);
  }

  set rd_worldBossFightReward(isLit: boolean) {
    this.setupRedPoint(REWARD_DOT, isLit);
  }

  onClickImgDamage(): void {
    Scene.loadView(screens.WBossDamageReward.url, screens.WBossDamageReward.info);
  }

  onClickImgMvp(): void {
    Scene.loadView(screens.WorldBossRank.url, screens.WorldBossRank.info);
  }
}
