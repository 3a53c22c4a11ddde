/*
 * Keeps the id of the player it was opened for, and closes itself before it shows that player's
 * details or starts a fight with him.
 */
import { Scene } from '../../core/screen/Scene';
import { BattleType, PvpBattleType } from '../../defs/enums/battle';
import { screens } from '../../defs/screens/screens';
import { CityRoleUI } from '../../ui/zel';
import { battle } from '../../rules/battle';

/** The menu of actions for another player in the city. */
export class CityRole extends CityRoleUI {
  private userId = 0;

  dataChanged({ userId }: { userId: number }): void {
    this.userId = userId;
  }

  onClickInfo(): void {
    // Read before `close`, so that what follows does not depend on the closed menu.
    const { userId } = this;
    this.close();
    Scene.loadView(screens.RoleMainOther.url, screens.RoleMainOther.info, { userId });
  }

  onClickPk(): void {
    const { userId } = this;
    this.close();
    const { qiecuo } = PvpBattleType;
    battle.startBattle(BattleType.pvp, qiecuo, { enemyId: userId, fightType: qiecuo });
  }
}
