export { letters } from './letters';
export { picking } from './picking';
