export { MagicSchool } from './MagicSchool';
