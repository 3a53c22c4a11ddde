/*
 * Draws the ranking with its first player apart from the list, and the player's own rank below its
 * own setter. The list arrives through cp_rankList, which keeps the first row for the battle
 * button; cp_myRank fills the player's line independently of it.
 */
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { prop_PkOutEntity } from '../../defs/models/pkOutEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import type { PkRankRow } from '../../model/fieldPk/ranking';
import { PKRankUI } from '../../ui/zel';
import { avatarOf, nameLine } from '../rank/players';
import { challenge, guildOf, mayChallenge, showPrizes } from './rankRows';

const row = dsConsts.Rank;

/** The players with the most trophies; the best three can be challenged. */
export class PKRank extends PKRankUI {
  static url = screens.PKRank.url;
  static info = screens.PKRank.info;

  private champion: PkRankRow | undefined;

  override onAwake(): void {
    this.follow('pkOutEntity', prop_PkOutEntity, 'cp_rankList');
  }

  /**
   * Splits the list: of four rows, the first fills the champion's part and three go to the list.
   * An empty list clears the champion, so the battle button does nothing, but leaves the drawn
   * rows as they are.
   */
  set cp_rankList([first, ...others]: PkRankRow[]) {
    this.champion = first;
    if (!first) return;
    const { rankData, reward } = first;
    this.m_list_Rank.array = others;
    this.m_img_CpRole.skin = avatarOf(rankData[row.iconId]);
    this.m_txt_CpName.text = nameLine(rankData, 2);
    this.m_txt_CpCup.text = rankData[row.killValue] ?? 0;
    this.m_txt_CpGuild.text = guildOf(rankData);
    this.m_txt_CpCombat.text = rankData[row.combat];
    this.m_btn_Battle.visible = mayChallenge(first);
    // Three places leave room for the title after stones and gold; the player's own line has two
    // and so shows no title.
    showPrizes(
      reward,
      [this.m_img_CpItem0, this.m_txt_CpItem0],
      [this.m_img_CpItem1, this.m_txt_CpItem1],
      [this.m_img_CpItem2, this.m_txt_CpItem2],
    );
  }

  set cp_myRank({ rank, killValue, reward }: Value<'pkOutEntity', 'cp_myRank'>) {
    this.m_txt_MyRank.text = rank;
    this.m_txt_MyCup.text = killValue;
    showPrizes(reward, [this.m_img_MyItem0, this.m_txt_MyItem0], [this.m_img_MyItem1, this.m_txt_MyItem1]);
  }

  onClickBattle(): void {
    if (this.champion) challenge(this.champion);
  }

  onClickRecord(): void {
    Scene.loadDialog(screens.PKRecord.url, false, { type: 1 });
  }
}
