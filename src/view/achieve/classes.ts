export { Achievement } from './Achievement';
export { AchievementDetail } from './AchievementDetail';
export { AchieveSkill } from './AchieveSkill';
