import type { SkillPlace } from '../../model/hero/skills';
import { RoleSkillItemOtherUI } from '../../ui/otherPlayer';
import { MAGIC, showSkill } from '../hero/skillRow';

/** A skill of another player's hero. */
export class RoleSkillItemOther extends RoleSkillItemOtherUI {
  declare dataSource: SkillPlace;

  /** The list has given the row its skill. */
  dataChanged(): void {
    const { skillLv } = this.dataSource;
    showSkill(this, this.dataSource, skillLv >= MAGIC, skillLv);
  }
}
