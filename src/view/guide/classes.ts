export { NpcTalk } from '../../battle/screens/NpcTalk';
export { NpcGuide } from './NpcGuide';
