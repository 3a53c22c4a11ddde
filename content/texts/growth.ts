import { tint, type Texts } from './text';

/** The ways to grow stronger, the rating of the party, and noble ranks. */
export const growth: Texts = {
  6: ['growth', '提升'],
  1003: ['ratingNow', '当前评级：%s'],
  1004: ['ratingNext', '提升后：'],
  1014: ['briberyLeft', `今日可买${tint()}次`],
  1020: ['teamRating', '小队评级'],
  2074: ['noble', '贵族'],
  2075: ['noblePointPrice', '每消费%s'],
  2076: ['nobleUnreached', '未达成'],
  3271: ['noblePoints', '贵族经验：%s'],
  4036: ['nobleRises', '贵族晋升'],
  7023: ['growRoles', '角色'],
  7024: ['growCafe', '女仆咖啡厅'],
  7025: ['growRolesGain', '解锁新的职业，人多好吃饭'],
  7026: ['growMagicGain', '翻开魔法书，研究高深的魔导'],
  7027: ['growPetsGain', '喂饱它们，它们就会咬魔物'],
  7028: ['growFairyGain', '精灵越开心，角色越厉害'],
  7029: ['growTitlesGain', '收集称号，走路都带风'],
  7030: ['growRatingGain', '通过评审，提升全队的加成'],
  7031: ['growStarsGain', '和星灵签约，点亮夜空'],
  7032: ['growCafeGain', '经营咖啡厅，躺着收经验'],
};
