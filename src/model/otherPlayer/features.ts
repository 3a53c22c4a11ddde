export { shown } from './shown';
