import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { AgeArmsItemOther } from './AgeArmsItemOther';
import { RoleSkillItemOther } from './RoleSkillItemOther';
import { RoleSkillOther } from './RoleSkillOther';

/** What others see of a player's heroes. */
export const otherPlayerClasses: Readonly<Record<string, NodeClass>> = {
  AgeArmsItemOther,
  RoleSkillItemOther,
  RoleSkillOther,
};
