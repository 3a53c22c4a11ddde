export { StarChange } from './StarChange';
export { StarChangeItem } from './StarChangeItem';
export { StarDetail } from './StarDetail';
export { StarItem } from './StarItem';
export { StarSprite } from './StarSprite';
