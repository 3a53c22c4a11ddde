export { info } from './info';
