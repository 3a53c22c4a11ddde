import type { Accounts } from '../services/Accounts';
import { Refusal } from '../services/refuse';
import { SERVERS } from '../services/servers';
import { StartError } from '../services/StartError';
import { type Career, live } from './careers';
import type { Players } from './Players';

/** Has just finished the tutorial. */
export const NOVICE: Career = {
  level: 8,
  magicLevel: 0,
  stage: 5,
  heroes: 2,
  quality: 2,
  strength: 4,
  star: 0,
  starBreak: 0,
  gem: 0,
  enchant: 0,
  isRich: false,
};

/** Everything is open for him. */
export const MASTER: Career = {
  level: 200,
  magicLevel: 50,
  stage: 205,
  heroes: 4,
  quality: 5,
  strength: 180,
  star: 18,
  starBreak: 2,
  gem: 40,
  enchant: 15,
  isRich: true,
};

const CAREERS = [NOVICE, MASTER];

const HOW_TO_WRITE =
  'GUESTS is not understood. Give one or two players as in novice:<password>,master:<password>, with names of up to ' +
  '32 letters and digits.';

/**
 * Makes players for trying things out, unless they are there already. The setting has a name and a password for
 * each of them: "novice:secret,master:other".
 */
export async function welcomeGuests(
  setting: string,
  { accounts, players }: { accounts: Accounts; players: Players },
  now: number,
): Promise<void> {
  const guests = setting.split(',').filter(Boolean);
  if (guests.length > CAREERS.length) throw new StartError(HOW_TO_WRITE);
  for (const [i, guest] of guests.entries()) {
    const [name, password = ''] = guest.split(/:(.*)/s);
    if (accounts.find(name)) continue;
    const account = await accounts.register(name, password).catch((reason: unknown) => {
      throw reason instanceof Refusal ? new StartError(HOW_TO_WRITE) : reason;
    });
    const player = players.create(account.id, SERVERS, now);
    live(player, CAREERS[i]);
    player.settle();
    accounts.played(account, SERVERS);
  }
}
