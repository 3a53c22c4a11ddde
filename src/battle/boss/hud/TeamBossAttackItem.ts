/*
 * Fills a row with the head, name and guild of one role record, and turns a tap on the row into a
 * request to attack that player. A monster's row takes head and name from the boss on the map.
 */
import { RoleType } from '../../../defs/enums/world';
import { TeamBossAttackItemUI } from '../../../ui/zel';
import { roleOf } from '../../world/fight/componentsOf';
import { BossBattle, running } from '../BossBattle';
import { aimAt, bossEntity, type RoleInfo } from '../roles';
import { avatar, monsterHead } from './panels';

/** One who attacks the player; a tap strikes back. */
export class TeamBossAttackItem extends TeamBossAttackItemUI {
  declare dataSource: Partial<RoleInfo>;

  dataChanged(): void {
    const { type, iconId, name, guildName } = this.dataSource;
    // With no boss on the map a monster's row falls back to the record's avatar and name.
    const boss = type === RoleType.monster ? roleOf(bossEntity()) : undefined;
    this.m_img_Head.skin = boss ? monsterHead(boss.tempId) : avatar(iconId);
    this.m_txt_Name.text = (boss ? boss.name : name) ?? '';
    this.m_txt_Guild.text = guildName ?? '';
  }

  onClickBoxEnemy(): void {
    const { id = 0, mhId } = this.dataSource;
    running(BossBattle)?.syncTarget(aimAt(id, RoleType.player, mhId));
  }
}
