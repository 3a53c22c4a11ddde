export { info } from './info';
export { PetCombat } from './combat';
export { composing } from './composing';
export { PetLists, lists } from './lists';
export { pages } from './pages';
export { PetChecks, raising } from './raising';
