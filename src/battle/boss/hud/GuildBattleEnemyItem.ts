/*
 * Fills one enemy row of the guild war from a role record and turns a tap on it into an attack.
 * Filling and tapping both ask for the running controller anew, since a row can outlive the battle
 * it was drawn for. Names come from the record, while the capturing state is worked out from the
 * controller's pillars.
 */
import { Game } from '../../../core/app/Game';
import { RoleType } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { GuildBattleEnemyItemUI } from '../../../ui/zel';
import { roleOf } from '../../world/fight/componentsOf';
import { running } from '../BossBattle';
import { GuildBattle as Controller } from '../GuildBattle';
import { aimAt, type RoleInfo, rolesOf } from '../roles';
import { headOf, shortName } from './panels';

/** A player of another guild, or the guards of the ruin. */
export class GuildBattleEnemyItem extends GuildBattleEnemyItemUI {
  declare dataSource: RoleInfo;

  dataChanged(): void {
    const { id, type, name = '', guildName = '' } = this.dataSource;
    // Without a running war this is empty, so nobody counts as capturing and the guild name shows.
    const pillars = [...(running(Controller)?.pillars.values() ?? [])];
    const [role] = rolesOf(id);
    // When no role is found for the id, the picture keeps the skin it had.
    if (role) this.m_img_Enemy.skin = headOf(role);
    this.m_txt_Name.text = type === RoleType.monster ? (roleOf(role)?.name ?? '') : shortName(name);
    this.m_txt_guildName.text = guildName;
    // While he captures a pillar, that shows in place of his guild.
    const isCapturing = pillars.some(({ isHeld, info }) => isHeld && info.holdingUserId === id);
    this.m_txt_Pillar.visible = isCapturing;
    this.m_txt_guildName.visible = !isCapturing;
  }

  onClickImgBg(): void {
    const { id, type, mhId } = this.dataSource;
    const war = running(Controller);
    if (!war?.isGuildStart) Game.instance.error(getLang(Lang.warNotBegun));
    else if (type === RoleType.monster) war.attackNearestMonster();
    else war.syncTarget(aimAt(id, RoleType.player, mhId));
  }
}
