export { AgeArmsItemOther } from './AgeArmsItemOther';
export { RoleSkillItemOther } from './RoleSkillItemOther';
export { RoleSkillOther } from './RoleSkillOther';
