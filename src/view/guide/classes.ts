import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { NpcTalk } from '../../battle/screens/NpcTalk';
import { NpcGuide } from './NpcGuide';

export const guideClasses: Readonly<Record<string, NodeClass>> = { NpcGuide, NpcTalk };
