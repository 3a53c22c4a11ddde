/*
 * Shows a server as its name and area joined by a hyphen, using the keys that `dsConsts` gives for
 * these fields.
 */
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { ServerInfo } from '../../core/login/records';
import { ServerItemUI } from '../../ui/zel';

const { name, area } = dsConsts.ServerInfoEntity;

/** A server in the list. */
export class ServerItem extends ServerItemUI {
  declare dataSource: ServerInfo;

  dataChanged(): void {
    this.m_txt_Name.text = `${this.dataSource[name]}-${this.dataSource[area]}`;
  }
}
