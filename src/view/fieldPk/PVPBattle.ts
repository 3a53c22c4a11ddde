/*
 * Shows an enemy's name, picture, gains and strength before a fight, and starts that fight on a
 * tap. Opening stores the enemy's id, which is all that the battle button needs later.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { BattleType, PvpBattleType } from '../../defs/enums/battle';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import type { Enemy } from '../../model/fieldPk/enemies';
import { PVPBattleUI } from '../../ui/zel';
import { avatarOf } from '../rank/players';
import { enemyCombat, enemyName } from './enemyTexts';

const row = dsConsts.PkOutUserData;

/** An enemy from near, before the fight. */
export class PVPBattle extends PVPBattleUI {
  static url = screens.PVPBattle.url;

  private enemyId = 0;

  override onOpened({ pkUserData: enemy }: { pkUserData: Enemy }): void {
    this.enemyId = enemy[row.userId];
    this.m_txt_Name.text = enemyName(enemy);
    this.m_img_Role.skin = avatarOf(enemy[row.iconId]);
    this.m_txt_Gold.text = enemy[row.gold];
    this.m_txt_Exp.text = enemy[row.expc];
    // For an enemy with isTreasure set this is ??? instead of a number.
    this.m_txt_Battle.text = enemyCombat(enemy);
  }

  onClickBattle(): void {
    const { pk } = PvpBattleType;
    BattleMgr.startBattle(BattleType.pvp, pk, { enemyId: this.enemyId, fightType: pk, isRevenge: 0 });
  }
}
