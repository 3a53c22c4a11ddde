/*
 * Collects the seven guild features into one list, in a fixed order from membership to ruin.
 */
import { dungeon } from './dungeon';
import { envelopes } from './envelopes';
import { management } from './management';
import { membership } from './membership';
import { ruin } from './ruin';
import { welfare } from './welfare';
import { work } from './work';

export const guildFeatures = [membership, management, work, welfare, envelopes, dungeon, ruin];
