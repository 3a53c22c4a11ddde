import type { CopyType } from '../../defs/enums/fights';
import { id_c_open } from '../../defs/tables/rowIds';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { COPY_OPENINGS } from '../../rules/copies';
import { player } from '../player';
import type { OpenResult } from '../user/unlocking';

/** Whether the player has come far enough for a kind of copies. */
export class Opening {
  checkCopyOpen(type: CopyType): OpenResult {
    const opening = COPY_OPENINGS[type];
    return player().checkOpen(opening === undefined ? null : getOpenConditon(id_c_open[opening]));
  }
}
