/*
 * Runs the benches named on the command line, or the whole table when none is named. The names are
 * checked before anything starts, so a misspelt last one does not cost a long run. The benches
 * then go one after the other, so that they do not compete for the processor.
 */
import { dots } from './bench/dots';
import { entrance } from './bench/entrance';
import { platform } from './bench/platform';
import { crowdedFight, crowdedRooms } from './bench/rooms';
import { runBuilt } from './bench/runBuilt';
import { screens } from './bench/screens';

const { log } = console;

/** `npm run bench -- [name …]` measures these, or all of them. */
const BENCHES: Readonly<Record<string, readonly [title: string, run: () => Promise<void>]>> = {
  fights: [
    'Fights without a screen, by the time of the processor',
    async () => log(await runBuilt('tools/bench/fights.ts', ['plain', 'companions'])),
  ],
  entrance: ['A first visit in a browser', () => entrance(log)],
  rooms: ['Bosses in the services', async () => log(await crowdedRooms())],
  teams: ['A boss in a browser', async () => log(await crowdedFight())],
  dots: ['Red dots', async () => log(await dots())],
  screens: ['Script time of opening a screen', () => screens(log)],
  platform: ['What the platform costs, in milliseconds', () => platform(log)],
};

const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(BENCHES);
/**
 * Looks at own keys only, or "toString" would pass as a bench.
 */
const unknown = names.find((name) => !Object.hasOwn(BENCHES, name));
if (unknown) {
  console.error(`There is no bench "${unknown}". There are: ${Object.keys(BENCHES).join(' ')}`);
  process.exit(1);
}
for (const name of names) {
  const [title, run] = BENCHES[name];
  log(`\n${title}`);
  await run();
}
// Ends the process even if a bench has left something open.
process.exit(0);
