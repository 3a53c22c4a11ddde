/*
 * Draws one row of the ranking from its record: place, plate, player, trophies and prizes. The
 * battle button shows only where mayChallenge allows it.
 */
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { PkRankRow } from '../../model/fieldPk/ranking';
import { PKRankItemUI } from '../../ui/zel';
import { combatText, headOf, nameLine, namePlate, showPlace } from '../rank/players';
import { challenge, guildOf, mayChallenge, showPrizes } from './rankRows';

const row = dsConsts.Rank;
/**
 * Ranks 2 and 3 have plates of their own; for other ranks the lookup gives undefined, which is
 * passed on to namePlate.
 */
const PLATES: Readonly<Record<number, string>> = { 2: 'ti_d4', 3: 'ti_d2' };

export class PKRankItem extends PKRankItemUI {
  declare dataSource: PkRankRow;

  dataChanged(): void {
    const { rankData, reward } = this.dataSource;
    showPlace(this, rankData[row.rank]);
    this.m_img_NameBg.skin = namePlate(PLATES[rankData[row.rank]]);
    this.m_img_Avatar.skin = headOf(rankData[row.iconId]);
    this.m_txt_Name.text = nameLine(rankData, 2);
    this.m_txt_Guild.text = guildOf(rankData);
    this.m_txt_Combat.text = combatText(rankData[row.combat]);
    this.m_txt_Cup.text = rankData[row.killValue] ?? 0;
    this.m_btn_BattleItem.visible = mayChallenge(this.dataSource);
    // Two places take the stones and the gold, and the title is cut off.
    showPrizes(reward, [this.m_img_Item0, this.m_txt_Item0], [this.m_img_Item1, this.m_txt_Item1]);
  }

  onClickBattleItem(): void {
    challenge(this.dataSource);
  }
}
