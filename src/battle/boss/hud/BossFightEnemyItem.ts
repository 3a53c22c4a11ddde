/*
 * Draws the cells for what stands on the field and turns a tap into an attack or a pick-up.
 * EnemyCell keeps the label beating while a cell is enabled; BossFightEnemyItem fills the cell
 * from the live role and the row's info. Monsters are simply targeted, whereas for a sword the
 * holder decides what happens.
 */
import { Game } from '../../../core/app/Game';
import { RoleType } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import { GatherStatus } from '../../../defs/protocol/battleMessages';
import { t_monster_danger } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import type { Timeline } from '../../../platform/clock/Timeline';
import { BossFightEnemyItemUI } from '../../../ui/zel';
import { BattleMgr } from '../../BattleMgr';
import { roleOf } from '../../world/fight/componentsOf';
import { BossBattle, running } from '../BossBattle';
import { CSGuildBattle } from '../CSGuildBattle';
import { aimAt, bossInfo, ownTarget, rolesOf } from '../roles';
import { type EnemyRow, monsterHead } from './panels';
import { pulse } from './pulse';

const MARGIN = 10;

/** What the cells of monsters and of chests have in common. */
export class EnemyCell extends BossFightEnemyItemUI {
  private beating: Timeline | undefined;

  override onEnable(): void {
    this.beating = pulse(this.m_txt_Attack);
  }

  override onDisable(): void {
    this.beating?.stop();
  }
}

/** The boss, a monster or a sword. */
export class BossFightEnemyItem extends EnemyCell {
  declare dataSource: EnemyRow;

  dataChanged(): void {
    const { id, info } = this.dataSource;
    const role = roleOf(rolesOf(id)[0]);
    // Hidden before the role is checked, so a reused cell whose role is gone does not keep the
    // label of its former row.
    this.m_txt_Attack.visible = false;
    if (!role) return;
    const isMonster = info.type === RoleType.monster;
    const isTarget = isMonster && ownTarget()?.id === id;
    // The status alone is not enough: without an end time the label stays hidden.
    const isGathered = info.gatherStatus === GatherStatus.gathering && Boolean(info.gatherStatusEndTime);
    const kind = isMonster ? role.monsterInfo?.[t_monster_danger]?.[1] : undefined;
    this.m_txt_Name.text = role.name ?? '';
    this.m_img_Boss.skin = monsterHead(role.clothesID);
    this.m_txt_Attack.text = getLang(isMonster ? Lang.enemyAttacking : Lang.enemyRobbing);
    this.m_txt_Attack.visible = isTarget || isGathered;
    this.m_img_Select.visible = isTarget;
    this.m_txt_Type.visible = Boolean(kind);
    if (kind) this.m_txt_Type.text = getLang(kind);
    const isBoss = id === bossInfo()?.id;
    this.frame(isMonster, isBoss);
    // The boss's own frame looks much like that of the target.
    this.m_img_Bg.gray = isBoss && !isTarget;
  }

  private frame(isMonster: boolean, isBoss: boolean): void {
    const frame = this.m_img_Bg;
    frame.visible = isMonster;
    frame.skin = `ui_fight/boss_bg${isBoss ? 3 : 2}.png`;
    // The boss's frame fills the cell, and those of other monsters are drawn in by 10 on each
    // side. Setting both cases matters, as a cell can change its row.
    frame.left = frame.right = frame.top = frame.bottom = isBoss ? 0 : MARGIN;
  }

  onClickBoxEnemy(): void {
    const { id, info } = this.dataSource;
    // Monsters end here; what follows concerns swords, which exist for the guild battle alone.
    if (info.type === RoleType.monster) return running(BossBattle)?.syncTarget(aimAt(id, RoleType.monster));
    const battle = running(CSGuildBattle);
    if (!battle || info.holdingUserId === BattleMgr.userId) return;
    // The old target is dropped even if the tap then ends in the comrade message.
    battle.clearTargets();
    // The first test keeps a sword without a guild from matching a player who has none either.
    if (info.holdingGId && info.holdingGId === BattleMgr.guildId)
      return Game.instance.error(getLang(Lang.comradeHolds));
    const holder = battle.getListInBattle().find((one) => one.id === info.holdingUserId);
    // A holder who is still gathering is attacked; if he is not in the battle's list or the
    // gathering is over, the sword itself is tried.
    if (holder && info.gatherStatus === GatherStatus.gathering)
      battle.syncTarget(aimAt(holder.id, RoleType.player, holder.mhId));
    else battle.checkDisToSword(this.dataSource);
  }
}
