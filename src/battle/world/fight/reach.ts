import { CellSize } from '../../../defs/consts/world';
import { heroJobKey } from '../../../defs/enums/heroes';
import { t_monster_range } from '../../../defs/tables/columns';
import type { CRole } from '../role/CRole';
import type { Skill } from './Skill';

const HALF_CELL = 0.5;

/** Radius of a role's body in cells. */
export const radiusOf = (role: CRole | undefined): number =>
  role?.monsterInfo?.[t_monster_range] || HALF_CELL;

export function strikesNearBy(role: CRole | undefined): boolean {
  const job = role?.attackType;
  return job === heroJobKey.zs || job === heroJobKey.ys;
}

/** How far a role's skill reaches, in pixels, with both bodies when the target is known. */
export function getAttackDistance(role: CRole, skill: Skill, target?: CRole): number {
  const bodies = radiusOf(role) + (target ? radiusOf(target) : 0);
  return (role.spr_atk_distance * skill.attackDistance + bodies) * CellSize;
}

/** Radius in pixels of the area that a skill hits around its target. */
export function getDamageRange(role: CRole, skill: Skill): number {
  return role.spr_range * skill.range * CellSize;
}
