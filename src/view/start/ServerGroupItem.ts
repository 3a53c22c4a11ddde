/*
 * Labels a group's button with its first and last server number and marks it while the group is
 * selected.
 */
import type { ServerGroup } from '../../core/login/ServerInfoEntity';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { ServerGroupItemUI } from '../../ui/zel';

/** A range of server numbers. */
export class ServerGroupItem extends ServerGroupItemUI {
  declare dataSource: ServerGroup;

  dataChanged(): void {
    const { start, end, selected } = this.dataSource;
    this.m_btn_Group.label = getLang(Lang.serverRange, start, end);
    // A missing `selected` counts as not selected.
    this.m_btn_Group.selected = selected === true;
  }
}
