/*
 * Draws a row of the enemy list in one of two forms: an enemy with name, strength and avatar, or a
 * countdown to the next one. When a countdown ends, the row asks for the whole list again. The
 * time it ends is kept on the entry itself, so redrawing the row does not start the wait afresh.
 */
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/pkOutEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { Enemies, Enemy } from '../../model/fieldPk/enemies';
import { addSeconds } from '../../rules/time/serverDays';
import { getTimeStr } from '../../rules/time/timeTexts';
import { PKRoleItemUI } from '../../ui/zel';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { getNameColorByPkValue } from '../../widgets/text/labels';
import { combatText, headOf } from '../rank/players';
import { enemyCombat, enemyName } from './enemyTexts';

const row = dsConsts.PkOutUserData;
/** A server that is late is not asked more often. */
const LEAST_WAIT = 3;

/** An enemy, or the wait for the next one. */
export class PKRoleItem extends PKRoleItemUI {
  declare dataSource: Enemies['enemyList'][number] & { due?: Date };

  dataChanged(): void {
    const entry = this.dataSource;
    // The two kinds of entry are told apart by whether refreshTime is present, even if it is 0.
    const isWaiting = 'refreshTime' in entry;
    this.m_grp_NoRole.visible = isWaiting;
    this.m_grp_Role.visible = !isWaiting;
    // A refreshTime of 10 gives a wait of 11 seconds; 0 gives 1, which is raised to 3.
    if (isWaiting) {
      // The row is drawn anew whenever it scrolls into view.
      entry.due ??= addSeconds(null, Math.max(LEAST_WAIT, entry.refreshTime + 1));
      countDown(
        this.m_txt_Time,
        entry.due,
        (ms) => getLang(Lang.nextEnemyIn, getTimeStr(ms)),
        () => getEntityInfo('pkOutEntity', 'cp_enemyList'),
      );
      return;
    }
    // The row may have shown a wait before. Left running, that countdown would go on writing its
    // text and ask for the list at its end.
    stopCountDown(this.m_txt_Time);
    this.m_txt_RoleName.text = enemyName(entry);
    this.m_txt_RoleName.color = getNameColorByPkValue(entry[row.pkValue]);
    this.m_txt_RoleBattle.text = combatText(enemyCombat(entry));
    this.m_txt_KeyGet.visible = Boolean(entry[row.isTreasure]);
    this.m_img_Avatar.skin = headOf(entry[row.iconId]);
  }

  onClickBattle(): void {
    // The cast holds only for an entry that is an enemy, not for one that waits.
    Scene.loadDialog(screens.PVPBattle.url, false, { pkUserData: this.dataSource as Enemy });
  }

  onClickSecretAgent(): void {
    exeCmd(cmdID.refreshEnemy);
  }
}
