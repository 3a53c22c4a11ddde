/*
 * Fills the skill list for the hero looked at. The value is followed from the start and asked for
 * again when the hero changes; each answer replaces the whole array, and the rows draw themselves
 * from it.
 */
import { getEntityInfo } from '../../core/model/commands';
import { prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { SkillPlace } from '../../model/hero/skills';
import { RoleSkillOtherUI } from '../../ui/otherPlayer';

/** The skills of another player's hero. */
export class RoleSkillOther extends RoleSkillOtherUI {
  static url = screens.RoleSkillOther.url;
  static info = screens.RoleSkillOther.info;

  override onAwake(): void {
    this.follow('enemyManagerEntity', prop_EnemyManagerEntity, 'cp_heroSkill');
  }

  set cp_heroChange(_index: number) {
    getEntityInfo('enemyManagerEntity', 'cp_heroSkill');
  }

  set cp_heroSkill({ skList }: { skList: SkillPlace[] }) {
    this.m_list_Skill.array = skList;
  }
}
