import { randomInt } from 'node:crypto';
import { join } from 'node:path';
import { languageTable } from '../../content/texts';
import { ReqNetRes } from '../../src/defs/consts/scale';
import { Random } from '../../src/platform/clock/random';
import { features } from '../features';
import { JsonFolder } from '../players/JsonFolder';
import { Players } from '../players/Players';
import { Mishaps } from '../testing/Mishaps';
import { queryOf, type WebServer } from '../web/WebServer';
import { accountService } from './accountService';
import { Accounts } from './Accounts';
import { GameService } from './GameService';
import { sendJson } from './sendJson';
import { daysLater } from './serverDay';

export interface ServiceOptions {
  /** Where accounts and players are kept; without it they are gone with the program. */
  folder?: string;
  /** Makes all chances come out the same again. */
  seed?: number;
  now?: () => number;
  /** Lets players of channels in without a check. Only for tests with a stand-in shell. */
  trustsChannels?: boolean;
}

export interface Services {
  accounts: Accounts;
  players: Players;
  /** For tests: what goes wrong. */
  mishaps: Mishaps;
  /** For tests: the latest steps that clients have reported. */
  steps: URLSearchParams[];
  /** Done when everything is saved. */
  close(): Promise<void>;
}

const PROTOCOL = 'perMessageDeflate';
const STEPS = 1000;

/** Things that open after the first days are open from the start. */
const AGE = 3;

/** What answers clients beside the files: version, accounts, games, traces and single rows of tables. */
export function startServices(web: WebServer, options: ServiceOptions = {}): Services {
  const { folder, seed = randomInt(2 ** 32), now = Date.now, trustsChannels = false } = options;
  const inFolder = (name: string): string | undefined => folder && join(folder, name);
  const random = new Random(seed);
  const accounts = new Accounts(inFolder('accounts'));
  const players = new Players(random, inFolder('players'));
  const world = new JsonFolder(inFolder('world'));
  let [calendar] = world.readAll() as { openedAt: number }[];
  if (!calendar) {
    calendar = { openedAt: daysLater(now(), -AGE) };
    void world.write('calendar', JSON.stringify(calendar));
  }
  const mishaps = new Mishaps();
  const game = new GameService({ accounts, players, random, mishaps, now, ...calendar }, features);
  const steps: URLSearchParams[] = [];

  web.handle('/', accountService(accounts, now, trustsChannels), 'r');
  web.handleSocket(PROTOCOL, (request, socket, head) => game.open(request, socket, head));
  web.handle('/info', (_request, response) => void sendJson(response, {}));
  // All services are at the page's own address.
  web.handle('/settings.json', (_request, response) => void sendJson(response, {}));
  web.handle('/step', (request, response) => {
    steps.push(queryOf(request));
    if (steps.length > STEPS) steps.shift();
    void sendJson(response, {});
  });
  web.handle('/data', (request, response) => {
    const query = queryOf(request);
    void sendJson(response, rowOfTexts(query.get('name'), query.get('id')));
  });

  return {
    accounts,
    players,
    mishaps,
    steps,
    async close() {
      game.close();
      await Promise.all([accounts.settled(), players.settled(), world.settled()]);
    },
  };
}

let texts: ReturnType<typeof languageTable> | undefined;

function rowOfTexts(table: string | null, id: string | null): object {
  texts ??= languageTable();
  if (table !== ReqNetRes.lang || id === null || !Object.hasOwn(texts, id)) return {};
  return { [id]: texts[Number(id)] };
}
