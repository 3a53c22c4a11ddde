export { DamageRewards, damageRewards } from './damageRewards';
export { Fight, fight } from './fight';
export { rankRewards } from './rankRewards';
export { ranks } from './ranks';
