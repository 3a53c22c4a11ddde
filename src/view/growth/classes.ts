export { GrowItem } from './GrowItem';
export { GrowMain } from './GrowMain';
export { LvlUpWay } from './LvlUpWay';
