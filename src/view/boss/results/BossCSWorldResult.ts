/*
 * Shows the result of the world boss: place, damage, the names of the first and one joined list of
 * rewards. Personal and guild rewards are looked up separately for the boss, and either may be
 * absent. OK and autoPress both go back to normal battle and close the screen.
 */
import type { ResultRecord } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { BattleMgr } from '../../../battle/BattleMgr';
import { guildTierOf } from '../../../model/boss/world/rankRewards';
import { getCSWorldBossInfo } from '../../../rules/item/lootLists';
import { formatByWan } from '../../../rules/text/numbers';
import { BossCSWorldResultUI } from '../../../ui/zel';
import { orNobody } from '../bossTexts';
import { autoPress } from './autoPress';
import { showRewards } from './resultParts';

/** The end of the world boss, with what the player's place and that of his guild bring. */
export class BossCSWorldResult extends BossCSWorldResultUI {
  static url = screens.BossCSWorldResult.url;

  override onOpened(result: Partial<ResultRecord>): void {
    const { rank = -1, grank = -1, hurt = 0, rank1Name = '', rank1GuildName, bossNpcId = 0 } = result;
    const { rankReward, guildReward } = getCSWorldBossInfo(bossNpcId);
    // Places count from 0 but guildTierOf is given them from 1: grank 0 is looked up as 1.
    const ofGuild = grank >= 0 ? guildReward[guildTierOf(grank + 1)] : undefined;
    this.m_txt_Rank.text = orNobody(rank >= 0 ? String(rank + 1) : undefined);
    this.m_txt_DamageNum.text = formatByWan(hurt);
    this.m_txt_First.text = rank1Name;
    this.m_txt_GFirst.text = orNobody(rank1GuildName);
    // A rank of -1 finds no entry and adds nothing.
    showRewards(this.m_list_Reward, [...(rankReward[rank] ?? []), ...(ofGuild ?? [])]);
    autoPress(this.m_btn_OK, () => this.onClickBtnOK());
  }

  onClickBtnOK(): void {
    BattleMgr.backToNormalBattle();
    this.close();
  }
}
