/*
 * Draws one chest of the illusion boss in an enemy cell and handles the tap on it. The chest's
 * owner id drives both: it shows whether someone is robbing the chest, and it decides between
 * attacking that player and walking to the chest.
 */
import { RoleType } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import { type ChestRecord, ChestStatus } from '../../../defs/protocol/battleMessages';
import { getLang } from '../../../defs/util/lang';
import { BattleMgr } from '../../BattleMgr';
import { running } from '../BossBattle';
import { HJBossBattle } from '../HJBossBattle';
import { aimAt } from '../roles';
import { EnemyCell } from './BossFightEnemyItem';
import { monsterHead } from './panels';

const HEAD = 584;

/** A chest of the illusion boss: a tap walks up to it, or attacks who is picking it. */
export class HJBossBoxItem extends EnemyCell {
  declare dataSource: ChestRecord;

  dataChanged(): void {
    const { ownerId } = this.dataSource;
    this.m_txt_Name.text = getLang(Lang.chestMonster);
    this.m_img_Boss.skin = monsterHead(HEAD);
    this.m_txt_Attack.text = getLang(Lang.enemyRobbing);
    this.m_txt_Attack.visible = Boolean(ownerId);
    // Marks the chest the player himself is picking.
    this.m_img_Select.visible = ownerId === BattleMgr.userId;
  }

  onClickBoxEnemy(): void {
    const battle = running(HJBossBattle);
    const { status, ownerId } = this.dataSource;
    // Leaves before any target is touched, so tapping his own or a taken chest does not disturb
    // what the player is doing.
    if (!battle || status === ChestStatus.taken || ownerId === BattleMgr.userId) return;
    if (ownerId) return battle.syncTarget(aimAt(ownerId, RoleType.player));
    battle.clearTargets();
    battle.checkDisToBox(this.dataSource);
  }
}
