/*
 * Keeps the servers learned so far and the chosen one, and builds the connection address from it.
 * `initData` has to run first, because loading and grouping use its account, status and count.
 * Lists from the account service pass through `learn`, which fills the map from which `choose`
 * picks. A new choice goes through `setServerInfo`, which stores, remembers and publishes it.
 */
import { LocalKeys } from '../../defs/consts/storage';
import { cmdID, prop_ServerInfoEntity } from '../../defs/models/serverInfoEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { Game } from '../app/Game';
import { localStore } from '../base/localStore';
import { platform } from '../bridge/platform';
import type { Feature, Later } from '../model/Feature';
import { FeatureModel } from '../model/FeatureModel';
import type { ConnectOptions } from '../net/WsClient';
import { CONNECT_TIMEOUT } from '../net/timeouts';
import { awaitAccountService } from './accountService';
import { AccountStatus, type ServerInfo } from './records';

declare module '../model/Models' {
  interface Models {
    serverInfoEntity: ServerInfoEntity;
  }
}

const field = dsConsts.ServerInfoEntity;

/** Servers are shown in groups of this many. */
const GROUP = 20;

/**
 * Used when the count is missing or 0. It still gives one group, 1 to 20.
 */
const DEFAULT_COUNT = 10;

/** A group of servers by their numbers. The dialog adds which one is selected. */
export interface ServerGroup {
  /**
   * Counts from 0, while `start` and `end` count from 1 and are both inclusive: index 1 is 21 to
   * 40.
   */
  index: number;
  start: number;
  end: number;
  selected?: boolean;
}

const choosing = {
  values: {
    cp_serverInfo: (servers: ServerInfoEntity) => servers.serverInfo,
    cp_serverGroup: (servers: ServerInfoEntity) => servers.getGroups(),
    // The result type is what screens get later through `tell`. The step itself returns nothing,
    // so nothing is published before the answer comes.
    cp_selectedList: (servers: ServerInfoEntity, { index }: { index: number }): Later<ServerInfo[]> =>
      servers.loadGroup(index),
    cp_loginedList: (servers: ServerInfoEntity): Later<ServerInfo[]> => servers.loadPlayedOn(),
  },

  commands: {
    [cmdID.chooseServer]: (servers: ServerInfoEntity, { serverId }: { serverId: number }) =>
      servers.choose(serverId),
  },
} satisfies Feature<'serverInfoEntity'>;

/** The game servers, and the one that the player will enter. */
export class ServerInfoEntity extends FeatureModel('serverInfoEntity', prop_ServerInfoEntity, { choosing }) {
  private m_serverInfo: ServerInfo | undefined;
  /**
   * Keyed by `field.id`, which differs from `field.serverId`. The argument of `choose` is this id
   * too.
   */
  private readonly m_serverDict = new Map<number, ServerInfo>();
  /**
   * Undefined until loaded for the current account. An empty array counts as loaded, so an account
   * without servers is not asked about again.
   */
  private m_loginedList: ServerInfo[] | undefined;
  private m_serverCount = DEFAULT_COUNT;
  private m_accountId = 0;
  private m_accountStatus = 0;

  /** Takes over what a login or a registration brought. */
  initData(server: ServerInfo | undefined, accountId: number, status = 0, count = 0): void {
    // Must compare before the id is overwritten, or the next account would be shown the servers of
    // the previous one.
    if (accountId !== this.m_accountId) this.m_loginedList = undefined;
    this.m_accountId = accountId;
    this.m_accountStatus = status;
    this.m_serverCount = count || DEFAULT_COUNT;
    if (server) this.setServerInfo(server);
  }

  get serverInfo(): ServerInfo | undefined {
    return this.m_serverInfo;
  }

  get serverIndex(): number | undefined {
    return this.m_serverInfo?.[field.indexId];
  }

  get serverId(): number | undefined {
    return this.m_serverInfo?.[field.serverId];
  }

  /** The chosen server is closed for now. */
  get maintain(): boolean {
    // False as well when no server is chosen or the field is absent.
    return this.m_serverInfo?.[field.isClose] === 1;
  }

  get isWhiteUser(): boolean {
    return this.m_accountStatus === AccountStatus.white;
  }

  getServerInfoById(id: number): ServerInfo | undefined {
    return this.m_serverDict.get(id);
  }

  /** How the chosen server is reached. */
  getOptions(): ConnectOptions {
    // Needs a chosen server. An empty port leaves a colon at the end of the address, which URL
    // parsing reads as the default port: 443 for wss, 80 for ws.
    const { sslEnable, connectTimeout } = Game.instance.config;
    const server = this.m_serverInfo;
    return {
      url: `${sslEnable ? 'wss' : 'ws'}://${server?.[field.host]}:${server?.[field.port]}`,
      connectTimeout: connectTimeout ?? CONNECT_TIMEOUT,
    };
  }

  private setServerInfo(server: ServerInfo): void {
    // Set before `tell`, so that whoever reacts to the value and reads `serverInfo` finds the same
    // server.
    this.m_serverInfo = server;
    localStore.set(LocalKeys.serverIndexId, server[field.indexId]);
    localStore.set(LocalKeys.serverId, server[field.serverId]);
    platform.curServerId = server[field.id];
    this.tell('cp_serverInfo', server);
  }

  choose(serverId: number): void {
    const server = this.m_serverDict.get(serverId);
    // An unknown id or the one already chosen changes nothing, and nothing is stored or published.
    if (server && serverId !== this.m_serverInfo?.[field.id]) this.setServerInfo(server);
  }

  /** The group with the highest numbers comes first. */
  getGroups(): ServerGroup[] {
    const groups: ServerGroup[] = [];
    // With 45 servers, ceil(45 / 20) is 3, so the groups are 41 to 60, 21 to 40 and 1 to 20. The
    // end is not clipped to the count.
    for (let index = Math.ceil(this.m_serverCount / GROUP) - 1; index >= 0; index--) {
      groups.push({ index, start: index * GROUP + 1, end: (index + 1) * GROUP });
    }
    return groups;
  }

  loadGroup(index: number): void {
    // The group index is shifted by the configured start: with `startServerIndex` 5, group 2 asks
    // for `idx` 7.
    const args = {
      isTest: this.isWhiteUser ? 1 : 0,
      idx: index + (Game.instance.config.startServerIndex ?? 0),
    };
    awaitAccountService('h_serverInfo_getServerList', args, (value) => {
      this.tell('cp_selectedList', this.learn(value).toReversed());
    });
  }

  /** The servers on which the account has played. */
  loadPlayedOn(): void {
    if (this.m_loginedList) return this.tell('cp_loginedList', this.m_loginedList);
    awaitAccountService('h_serverInfo_getUserServers', { accountId: this.m_accountId }, (value) => {
      this.m_loginedList = this.learn(value);
      this.tell('cp_loginedList', this.m_loginedList);
    });
  }

  /**
   * Anything but an array counts as an empty list, and a later record replaces an earlier one with
   * the same id. Renewing the chosen record here does not publish `cp_serverInfo`.
   */
  private learn(list: unknown): ServerInfo[] {
    const servers = Array.isArray(list) ? (list as ServerInfo[]) : [];
    for (const server of servers) {
      this.m_serverDict.set(server[field.id], server);
      // The chosen one may have opened again meanwhile.
      if (server[field.id] === this.m_serverInfo?.[field.id]) this.m_serverInfo = server;
    }
    return servers;
  }
}
