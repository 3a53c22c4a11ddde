export { MagicStone } from './MagicStone';
export { RoleMain } from './RoleMain';
export { RoleProperty } from './RoleProperty';
export { RoleSkill } from './RoleSkill';
export { RoleSkillItem } from './RoleSkillItem';
export { UnlockAlice } from './UnlockAlice';
export { UnlockJob } from './UnlockJob';
