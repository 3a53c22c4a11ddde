export { Chests, work } from './work';
export { Gifts, gifts } from './gifts';
export { management } from './management';
export { membership } from './membership';
export { Titles, titles } from './titles';
export { Treasury, treasury } from './treasury';
export { War, war } from './war';
