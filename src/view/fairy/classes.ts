export { FairyAwaken } from './FairyAwaken';
export { FairyItem } from './FairyItem';
export { FairyMain } from './FairyMain';
export { FairyPray } from './FairyPray';
export { FairySkillInfo } from './FairySkillInfo';
export { FairySkillItem } from './FairySkillItem';
export { FairyTrain } from './FairyTrain';
