import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { NpcGuide } from './NpcGuide';
import { NpcTalk } from './NpcTalk';

export const guideClasses: Readonly<Record<string, NodeClass>> = { NpcGuide, NpcTalk };
