export { RoleRune } from './RoleRune';
