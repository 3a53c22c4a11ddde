export { enemies } from './enemies';
export { fights } from './fights';
export { Halidoms, halidoms } from './halidoms';
export { ranking } from './ranking';
export { records } from './records';
