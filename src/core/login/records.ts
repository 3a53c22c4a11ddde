import { dsConsts } from '../../defs/protocol/dsConsts';

const answer = dsConsts.ExAccount;
const account = dsConsts.AccountEntity;
const server = dsConsts.ServerInfoEntity;

export interface ServerInfo {
  [server.id]: number;
  [server.name]: string;
  [server.area]: string;
  [server.host]: string;
  /** Empty for the usual one, which depends on encryption. */
  [server.port]: number | '';
  [server.serverId]: number;
  [server.indexId]: number;
  /** 1 while the server is under maintenance. */
  [server.isClose]?: number;
}

export interface Account {
  [account.id]: number;
  [account.name]: string;
  [account.status]?: number;
  [account.sdkData]?: object;
  [account.userServers]?: readonly unknown[];
}

/** What the account service answers to a login or a registration. */
export interface ExAccount {
  [answer.account]: Account;
  [answer.loginKey]: string;
  [answer.serverInfo]?: ServerInfo;
  [answer.serverCount]?: number;
  [answer.vKey]: string;
  /** The player has not been in any server yet. */
  isNew?: boolean;
}

/** Whoever is trusted may talk from the first level. */
export const AccountStatus = { banned: 1, bannedToo: 2, white: 3, trusted: 4 } as const;
