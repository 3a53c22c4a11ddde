import { randomInt } from 'node:crypto';
import { Random, random as chanceOfFormulas } from '../../src/platform/clock/random';
import { ReqNetRes } from '../../src/defs/consts/scale';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Settings } from '../../src/core/bridge/Settings';
import { GIVEN_UP } from '../../src/core/net/timeouts';
import { longTexts } from '../../content/tables/words';
import { languageTable } from '../../content/texts';
import { features as allFeatures } from '../features';
import type { Feature } from '../features/Feature';
import { Players } from '../players/Players';
import { Saves } from '../saves/Saves';
import { Mishaps } from '../testing/Mishaps';
import { queryOf, type WebServer } from '../web/WebServer';
import { Accounts } from './Accounts';
import { accountService } from './accountService';
import { GameService } from './GameService';
import { sendJson } from './sendJson';
import { ServiceClock } from './ServiceClock';
import { SharedRecords } from './SharedRecords';

export interface ServiceOptions {
  /** Where accounts and players are kept, see `openSaves`; without them they are gone with the program. */
  saves?: Saves;
  /** Makes all chances come out the same again. */
  seed?: number;
  /** What the services' clock runs by. */
  now?: () => number;
  /** Where their clock starts, unless the saves have seen a later time. */
  startAt?: number;
  /** Whether browsers get stand-ins for paying, sharing and the home screen; they do unless this is false. */
  practice?: boolean;
  /** Milliseconds of silence after which a link is ended. With `Infinity` it never is. */
  givenUp?: number;
  /** For tests: other features than those of the game. */
  features?: readonly Feature[];
  /** Lets players of channels in without a check. Only for tests with a stand-in shell. */
  trustsChannels?: boolean;
}

export interface Services {
  accounts: Accounts;
  players: Players;
  game: GameService;
  clock: ServiceClock;
  /** For tests: what goes wrong. */
  mishaps: Mishaps;
  /** For tests: the latest steps that clients have reported. */
  steps: URLSearchParams[];
  /** Done when everything is saved. */
  close(): Promise<void>;
}

const PROTOCOL = 'perMessageDeflate';
const STEPS = 1000;

const { lastUpdateTime } = dsConsts.UserEntity;

/** What answers clients beside the files: version, accounts, games, traces and single rows of tables. */
export function startServices(web: WebServer, options: ServiceOptions = {}): Services {
  const { saves = new Saves(), seed = randomInt(2 ** 32), startAt, features = allFeatures } = options;
  const { trustsChannels = false, practice = true, givenUp = GIVEN_UP } = options;
  const random = new Random(seed);
  // Formulas that the services share with the client draw from that one.
  chanceOfFormulas.seed(seed);
  const players = new Players(random, features, saves);
  const accounts = new Accounts(saves, players.accountIds());
  const seenAt = [...players.all()].reduce((latest, { user }) => Math.max(latest, user[lastUpdateTime]), 0);
  const clock = new ServiceClock({
    saves,
    source: options.now ?? Date.now,
    startAt,
    seenAt,
  });
  const { now, openedAt } = clock;
  const records = new SharedRecords(saves);
  const mishaps = new Mishaps();
  const game = new GameService(
    { saves, accounts, players, records, random, mishaps, now, openedAt, practice, givenUp },
    features,
  );
  const steps: URLSearchParams[] = [];

  web.handle('/', accountService(accounts, now, trustsChannels), 'r');
  web.handleSocket(PROTOCOL, (request, socket, head) => game.open(request, socket, head));
  web.handle('/info', (_request, response) => void sendJson(response, {}));
  // All services are at the page's own address.
  web.handle(
    '/settings.json',
    (_request, response) => void sendJson(response, { practice } satisfies Settings),
  );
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
    game,
    clock,
    mishaps,
    steps,
    async close() {
      game.stop();
      clock.close();
      try {
        await saves.close();
      } finally {
        game.hangUp();
      }
    },
  };
}

let texts: ReturnType<typeof languageTable> | undefined;

function rowOfTexts(table: string | null, id: string | null): object {
  texts ??= { ...languageTable(), ...longTexts() };
  if (table !== ReqNetRes.lang || id === null || !Object.hasOwn(texts, id)) return {};
  return { [id]: texts[Number(id)] };
}
