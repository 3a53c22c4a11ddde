export { chests } from './chests';
export { entrusts } from './entrusts';
export { lists } from './lists';
