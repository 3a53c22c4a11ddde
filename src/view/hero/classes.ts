import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { RoleMain } from './RoleMain';
import { RoleProperty } from './RoleProperty';
import { RoleSkill } from './RoleSkill';
import { RoleSkillItem } from './RoleSkillItem';
import { UnlockAlice } from './UnlockAlice';
import { UnlockJob } from './UnlockJob';

/** The player's heroes, what they can do, and how new ones join. */
export const roleClasses: Readonly<Record<string, NodeClass>> = {
  RoleMain,
  RoleProperty,
  RoleSkill,
  RoleSkillItem,
  UnlockAlice,
  UnlockJob,
};
