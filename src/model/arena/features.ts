export { ranking } from './ranking';
