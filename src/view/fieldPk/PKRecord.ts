/*
 * Shows one of two lists of past fights in the same dialog; the type given on opening decides the
 * title and which property is followed.
 */
import * as Lang from '../../defs/lang';
import { prop_PkOutEntity } from '../../defs/models/pkOutEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { PkRecord } from '../../model/fieldPk/records';
import { PKRecordUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';

/** Past fights: of type 0 those in the field, else the duels for the ranks. */
export class PKRecord extends PKRecordUI {
  static url = screens.PKRecord.url;

  override onOpened(params?: { type?: number }): void {
    // Opening without parameters, or with type 0, shows the fights in the field.
    const isDuels = Boolean(params?.type);
    this.m_txt_Title.text = getLang(isDuels ? Lang.duelRecord : Lang.fieldPkRecord);
    this.follow('pkOutEntity', prop_PkOutEntity, isDuels ? 'cp_compareRecordList' : 'cp_battleRecordList');
  }

  set cp_battleRecordList(records: PkRecord[]) {
    this.m_list_Record.array = records;
    noteWhenEmpty(this.m_list_Record, records.length === 0);
  }

  set cp_compareRecordList(records: PkRecord[]) {
    // Passes the duels to the other setter, so both kinds share the list and its note for no
    // records.
    this.cp_battleRecordList = records;
  }
}
