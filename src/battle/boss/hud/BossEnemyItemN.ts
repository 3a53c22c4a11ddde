/*
 * Draws a player who can be attacked, and a tap on the background makes that player the running
 * fight's target.
 */
import { RoleType } from '../../../defs/enums/world';
import { BossEnemyItemNUI } from '../../../ui/zel';
import { BossBattle, running } from '../BossBattle';
import { aimAt, type RoleInfo } from '../roles';
import { avatar, shortName } from './panels';

/** A player who can be attacked. */
export class BossEnemyItemN extends BossEnemyItemNUI {
  declare dataSource: RoleInfo;

  dataChanged(): void {
    const { name = '', guildName = '', iconId } = this.dataSource;
    this.m_txt_Name.text = shortName(name);
    this.m_txt_Extra.text = guildName;
    this.m_img_Head.skin = avatar(iconId);
  }

  onClickImgBg(): void {
    // Both ids go into the target. If no boss fight is running, the tap does nothing.
    const { id, mhId } = this.dataSource;
    running(BossBattle)?.syncTarget(aimAt(id, RoleType.player, mhId));
  }
}
