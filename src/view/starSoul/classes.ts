export { StarSoulChange } from './StarSoulChange';
export { StarSoulChangeItem } from './StarSoulChangeItem';
export { StarSoulCompItem } from './StarSoulCompItem';
export { StarSoulCompose } from './StarSoulCompose';
export { StarSoulItem } from './StarSoulItem';
export { StarTray } from './StarTray';
