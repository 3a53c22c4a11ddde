export { Claims, claims } from './claims';
export { draws } from './draws';
export { Mirror, mirror } from './mirror';
export { ShowLists, showLists } from './showLists';
