/*
 * Shows the arena's fight records in a dialog: `onAwake` follows the record list of the arena
 * entity, and the setter hands each new list to the rows.
 */
import { prop_ArenaEntity } from '../../defs/models/arenaEntity';
import { screens } from '../../defs/screens/screens';
import type { FightRecord } from '../../model/arena/duels';
import { ArenaLogUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';

/** The last fights on the ladder, attacks and defences. */
export class ArenaLog extends ArenaLogUI {
  static url = screens.ArenaLog.url;

  override onAwake(): void {
    this.follow('arenaEntity', prop_ArenaEntity, 'cp_recordList');
  }

  /**
   * An empty list is passed on as well, so that the note can take its place.
   */
  set cp_recordList(records: FightRecord[]) {
    this.m_list_Log.array = records;
    noteWhenEmpty(this.m_list_Log, records.length === 0);
  }
}
