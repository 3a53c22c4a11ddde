import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { OfflineGain } from './OfflineGain';
import { OfflineItem } from './OfflineItem';
import { Welcome } from './Welcome';

/** What greets the player in the game. */
export const greetingClasses: Readonly<Record<string, NodeClass>> = { OfflineGain, OfflineItem, Welcome };
