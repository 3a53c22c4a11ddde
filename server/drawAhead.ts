import { availableParallelism, loadavg } from 'node:os';
import { setTimeout as sleep } from 'node:timers/promises';
import { PEOPLE } from '../art/cast';
import { drawAhead as draw } from '../art/files';
import { looseFiles } from '../art/kinds';
import { rowOf, rowsOf } from '../content/data';

const CITY = 1000;
/** Rest after a drawing, as a multiple of the time that it took. */
const REST = 2;
const BUSY_PAUSE = 10_000;

/** Starts of paths, in the order in which players come to need them. */
function needs(): string[] {
  const map = (id: number | undefined) => [`map/${id}.`, `map/${id}_`, `map/${id}/`];
  const copies = rowsOf('t_copy').sort((a, b) => a.id - b.id);
  const monsters = copies.flatMap(({ id, bossID, randMonsters }) => [
    ...((randMonsters ?? []) as number[]),
    bossID || id,
  ]);
  return [
    'atlas/',
    'ui_item/',
    ...map(CITY),
    ...PEOPLE.map(({ id }) => `monster/m${id}_`),
    ...copies.flatMap(({ displayID }) => map(displayID)),
    'effect/',
    'ue/',
    ...monsters.map((id) => `monster/m${rowOf('t_monster', id)?.displayID}_`),
    'role/',
  ];
}

const isMachineBusy = (): boolean => loadavg()[0] > availableParallelism() / 2;

/**
 * Draws what players will need next, one file at a time. It takes at most a third of one core, gives way to
 * every picture that somebody waits for, pauses on a busy machine, and does not keep the program alive.
 */
export async function drawAhead(): Promise<void> {
  // Sorted, an atlas stands beside its picture, and one drawing serves both.
  const all = looseFiles().sort();
  for (const start of new Set(needs())) {
    for (const path of all.filter((one) => one.startsWith(start))) {
      while (isMachineBusy()) await sleep(BUSY_PAUSE, undefined, { ref: false });
      const began = performance.now();
      await draw(path).catch((error: unknown) => console.warn(`${path} could not be drawn ahead:`, error));
      await sleep((performance.now() - began) * REST, undefined, { ref: false });
    }
  }
}
