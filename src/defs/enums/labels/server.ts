// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { serverArrTypeKey, serverTypeKey, GameEventTypeKey } from '../server';
import type { LabelsOf } from '../members';

/**
 * A number other than 1 reads as undefined.
 */
export const serverArrType: LabelsOf<typeof serverArrTypeKey> = {
  1: 'the grouping of servers for cross-server chat',
};

/**
 * A value in serverTypeKey without a label here fails to compile, while an outside number such as
 * 8 reads as undefined.
 */
export const serverType: LabelsOf<typeof serverTypeKey> = {
  1: 'main service',
  2: 'game server',
  3: 'cross-server battle server',
  4: 'centre server',
  5: 'rank server',
  6: 'log server',
  7: 'gateway server',
};

/**
 * Numbering starts at 1, so 0 has no label.
 */
export const GameEventType: LabelsOf<typeof GameEventTypeKey> = {
  1: 'a partner was obtained',
  2: 'a payment went through',
  3: 'skills were gained',
};
