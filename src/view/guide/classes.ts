export { NpcGuide } from './NpcGuide';
