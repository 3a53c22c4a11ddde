import { crowd } from './bench/crowd';
import { entrance } from './bench/entrance';
import { headless } from './bench/headless';
import type { Figure } from '../pages/bench/measure';
import { crowdedFight, crowdedRooms } from './bench/rooms';
import { runBuilt } from './bench/runBuilt';

console.log(`Fights without a screen\n${await runBuilt('tools/bench/fights.ts')}\n`);

console.log('A first visit in a browser');
await entrance(console.log);
console.log(`\nBosses\n${await crowdedRooms()}\n${await crowdedFight()}\n`);

/** What the platform costs, in milliseconds. */
const figures: Figure[] = [...(await crowd()), ...headless()];

console.log(`${''.padEnd(50)}platform     bare    times`);
for (const { what, platform, bare, goal, note } of figures) {
  const times = platform / bare;
  const columns = [platform.toFixed(3), bare.toFixed(3), times.toFixed(2)].map((text) => text.padStart(9));
  const verdict = goal && `${times <= goal ? 'within' : 'over'} the goal of ${goal}`;
  console.log(`${what.padEnd(49)}${columns.join('')}   ${verdict ?? note ?? ''}`);
}
process.exit(0);
