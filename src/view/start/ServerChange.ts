/*
 * Lets the player choose a server from one list that two sources fill: the servers played on, or
 * those of a number group. The selected state of the history button tells which source is in
 * force. Taps set it and request data, and the setters use it to decide whether an answer is still
 * wanted. The dialog opens with the history.
 */
import * as Lang from '../../defs/lang';
import { cmdID, prop_ServerInfoEntity } from '../../defs/models/serverInfoEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import type { ServerInfo } from '../../core/login/records';
import type { ServerGroup } from '../../core/login/ServerInfoEntity';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { ServerChangeUI } from '../../ui/zel';
import { selectRow } from '../../widgets/controls/rows';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';

const NONE = -1;

/** The player picks a server, from a group of numbers or from those where he has played. */
export class ServerChange extends ServerChangeUI {
  static url = screens.ServerChange.url;

  override onOpened(): void {
    this.watch('serverInfoEntity', prop_ServerInfoEntity);
    this.onClickHistory();
    getEntityInfo('serverInfoEntity', 'cp_serverGroup');
  }

  onClickHistory(): void {
    if (this.m_btn_History.selected) return;
    getEntityInfo('serverInfoEntity', 'cp_loginedList');
    this.m_btn_History.selected = true;
    // History and groups exclude each other, so the group's mark and the list's own index both go.
    selectRow(this.m_list_Group, NONE);
    this.m_list_Group.selectedIndex = NONE;
  }

  onSelectGroup(index: number): void {
    const group = this.m_list_Group.recordAt(index) as ServerGroup | undefined;
    if (!group) return;
    this.m_btn_History.selected = false;
    selectRow(this.m_list_Group, index);
    // The group's own `index` is sent, which need not be its row in the list.
    getEntityInfo('serverInfoEntity', 'cp_selectedList', { index: group.index });
  }

  onSelectServer(index: number): void {
    const server = this.m_list_Server.recordAt(index) as ServerInfo | undefined;
    if (!server) return;
    exeCmd(cmdID.chooseServer, { serverId: server[dsConsts.ServerInfoEntity.id] });
    // Closes at once, without waiting for an answer to the command.
    this.close();
  }

  set cp_serverGroup(groups: ServerGroup[]) {
    this.m_list_Group.array = groups;
  }

  set cp_loginedList(servers: ServerInfo[]) {
    // Both sources share one list, so a history that arrives after a group was picked is dropped;
    // `cp_selectedList` does the reverse.
    if (this.m_btn_History.selected) this.showServers(servers);
  }

  set cp_selectedList(servers: ServerInfo[]) {
    if (!this.m_btn_History.selected) this.showServers(servers);
  }

  private showServers(servers: ServerInfo[]): void {
    this.m_list_Server.selectedIndex = NONE;
    this.m_list_Server.array = servers;
    noteWhenEmpty(
      this.m_list_Server,
      servers.length === 0,
      this.m_btn_History.selected ? Lang.neverPlayedServers : undefined,
    );
  }
}
