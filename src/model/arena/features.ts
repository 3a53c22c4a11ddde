export { challenging } from './challenging';
export { ladder } from './ladder';
export { ranking } from './ranking';
