/*
 * Answers login requests over HTTP: each request passes `reply`, which counts it against its
 * sender's limit, reads route and arguments from the query and hands both to the route table. The
 * handlers check what was sent, leave names and passwords to `Accounts`, and describe servers by
 * the address under which the client reached this service. An answer is `{ m: null, v }`, a
 * refusal `{ m: code }`; any other error goes on to `sendJson`, which logs it and sends status
 * 500.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { AccountStatus, type ExAccount, type ServerInfo } from '../../src/core/login/records';
import { isPlainObject } from '../../src/core/base/values';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { queryOf } from '../web/WebServer';
import type { Account, Accounts } from './Accounts';
import { text, whole } from './input';
import { RateLimit } from './RateLimit';
import { Refusal, refuse } from './refuse';
import { type Answers, RouteTable } from './RouteTable';
import { sendJson } from './sendJson';
import { type Address, isServer, serverRecord, SERVERS, serversOfGroup } from './servers';

const answer = dsConsts.ExAccount;
const field = dsConsts.AccountEntity;

/** Nobody needs more tries in this span but somebody who guesses passwords. */
const TRIES = 40;
const SPAN = 20_000;

/** Where the account has played, or else the server on which it will begin. */
function serversOf(account: Account): number[] {
  // Ids outside 1 to `SERVERS` are dropped here, though `enter` still sends the stored list whole.
  // With 13 places of two areas each, an account without a valid server gets `[26]`.
  const played = account.servers.filter(isServer);
  return played.length > 0 ? played : [SERVERS];
}

/** Phones add a blank when they complete a word. */
const nameOf = (sent: unknown): string => text(sent).trim();

/** Registration, login and the list of servers. Nobody here can check what a channel says about its players. */
export function accountService(
  accounts: Accounts,
  now: () => number,
  trustsChannels: boolean,
): (request: IncomingMessage, response: ServerResponse) => void {
  // Counted by remote address, so players behind one address share the 40 tries in 20 seconds,
  // whatever the route.
  const limit = new RateLimit<string | undefined>(TRIES, SPAN);

  async function enter(account: Account, address: Address): Promise<ExAccount> {
    const { loginKey, linkKey } = await accounts.giveKeys(account);
    const [last] = serversOf(account);
    return {
      [answer.account]: {
        [field.id]: account.id,
        [field.name]: account.name,
        [field.status]: account.status || AccountStatus.trusted,
        [field.userServers]: account.servers,
      },
      [answer.loginKey]: loginKey,
      [answer.serverInfo]: serverRecord(last!, address),
      [answer.serverCount]: SERVERS,
      [answer.vKey]: linkKey,
    };
  }

  const answers: Answers<Address> = {
    async h_account_register(address, { name, pwd }) {
      return enter(await accounts.register(nameOf(name), text(pwd, 1000)), address);
    },
    async h_account_login(address, { name, pwd }) {
      // Without this check a missing name would be refused by `text` as `paramsError`.
      if (!name || !pwd) refuse('loginNotNull');
      return enter(await accounts.login(nameOf(name), text(pwd, 1000)), address);
    },
    h_account_loginBySdk(address, { channelId, sdkData }) {
      if (!trustsChannels || !isPlainObject(sdkData)) refuse('loginFalse');
      return enter(accounts.ofChannel(whole(channelId), text(sdkData.id)), address);
    },
    // Groups hold 20 ids: `idx` 0 gives 1 to 20, 1 gives 21 to 26, and higher ones give an empty
    // list.
    h_serverInfo_getServerList: (address, { idx }): ServerInfo[] =>
      serversOfGroup(whole(idx)).map((id) => serverRecord(id, address)),
    h_serverInfo_getUserServers(address, { accountId }): ServerInfo[] {
      const account = accounts.get(whole(accountId));
      return account ? serversOf(account).map((id) => serverRecord(id, address)) : [];
    },
  };
  const routes = new RouteTable<Address>();
  routes.add(answers);

  async function reply(request: IncomingMessage): Promise<object> {
    try {
      if (!limit.allows(request.socket.remoteAddress, now())) refuse('tooFrequently');
      const query = queryOf(request);
      const args = readArgs(query.get('a'));
      // The `await` has to stay inside the `try`: a refusal from an asynchronous handler would
      // otherwise miss the `catch`.
      return { m: null, v: await routes.answer(query.get('r') ?? '', addressOf(request), args) };
    } catch (error) {
      if (error instanceof Refusal) return { m: error.code };
      throw error;
    }
  }

  return (request, response) => void sendJson(response, reply(request));
}

/**
 * A missing `a`, or JSON that is no plain object, counts as no arguments; only broken JSON is
 * refused.
 */
function readArgs(sent: string | null): Record<string, unknown> {
  try {
    const args: unknown = JSON.parse(sent ?? 'null');
    return isPlainObject(args) ? args : {};
  } catch {
    return refuse('paramsError');
  }
}

const HOST = /^(\[[\da-f:]+\]|[\w.-]+)(?::(\d+))?$/i;

/** Where the player found this service. Behind a proxy that is another port than the service's own. */
function addressOf({ headers }: IncomingMessage): Address {
  // A missing or unreadable header gives `localhost`. Without a port the text stays empty, since
  // `Number('')` would make it 0.
  const [, host = 'localhost', port = ''] = HOST.exec(headers.host ?? '') ?? [];
  return { host, port: port && Number(port) };
}
