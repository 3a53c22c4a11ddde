/*
 * Plays real fights without a screen and checks their course and what they leave in memory. One
 * quiet game is started for both tests, and they share its clock, stage and random numbers. The
 * first test reads the story of a `CopyRun` and plays it again with the same and with another
 * seed; the second lets a `Fray` run and compares heap, nodes and timers before and after.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { beforeAll, expect, test, vi } from 'vitest';
import { remove } from '../../src/core/base/pool';
import { EGroup, EType } from '../../src/defs/enums/world';
import { clock } from '../../src/platform/clock/Clock';
import { random } from '../../src/platform/clock/random';
import { stage } from '../../src/platform/stage/Stage';
import { Animation } from '../../src/widgets/anim/Animation';
import { Effect } from '../../src/widgets/anim/Effect';
import { LootItem } from '../../src/widgets/loot/LootItem';
import { CopyRun } from './CopyRun';
import { Fray } from './Fray';
import { plainPlayer, startQuietGame } from './quietGame';

const LEVEL = 40;
const COPY = 20;
const MINUTE = 60_000;
const DEATH = 400;

beforeAll(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  await startQuietGame(plainPlayer(LEVEL));
});

test('four heroes fight a copy from the first wave to the last loot, and with the same luck once more', () => {
  const story = new CopyRun(COPY).play(3);
  const all = (what: string) => story.filter(([, told]) => told === what);
  expect(all('wave').map(([, , wave]) => wave)).toEqual([1, 2, 3, 4]);
  const beaten = all('die').filter(([, , group]) => group === EGroup.enemy);
  // Three waves of five make 15 monsters, and the boss must be the last to die. With one loot
  // each, 16 lie there when the picking starts and none at the end.
  expect(beaten.map(([, , , type]) => type)).toEqual([...Array<EType>(15).fill(EType.monster), EType.boss]);
  expect([all('loot')[0].slice(2), story.at(-1)!.slice(1)]).toEqual([[16], ['won', 0]]);

  // Whoever comes next waits until the last one has faded.
  for (const [place, [at, what]] of story.entries()) {
    // The first wave has no entry before it. For the others the entry just before must be a death,
    // 400 to 449 ms earlier.
    if (place === 0 || (what !== 'wave' && what !== 'loot')) continue;
    const [died, fate] = story[place - 1];
    expect([fate, at - died >= DEATH, at - died < DEATH + 50]).toEqual(['die', true, true]);
  }

  // Everybody took part.
  const attackers = new Set(
    all('hurt').map(([, , attacker, target]) => `${String(attacker)} ${String(target)}`),
  );
  expect(attackers).toContain(`${EGroup.main} ${EGroup.enemy}`);
  expect(attackers).toContain(`${EGroup.friend} ${EGroup.enemy}`);
  expect(attackers).toContain(`${EGroup.enemy} ${EGroup.main}`);

  // The whole story is compared, milliseconds included, so anything that one run leaves behind and
  // the next one feels shows up here. Seed 4 proves that luck matters at all.
  expect(new CopyRun(COPY).play(3)).toEqual(story);
  expect(new CopyRun(COPY).play(4)).not.toEqual(story);
});

/** Memory that is still needed, in megabytes. */
function memory(): number {
  // The flag reaches only contexts made after it is set, which is why `gc` is fetched from a new
  // one.
  setFlagsFromString('--expose_gc');
  const collect = runInNewContext('gc') as () => void;
  collect();
  collect();
  return process.memoryUsage().heapUsed / 1_000_000;
}

test('an hour of fighting leaves nothing behind', async () => {
  random.seed(3);
  // What still flies from the last fight comes down.
  clock.advance(MINUTE / 6);
  // Both numbers are taken before the `Fray` adds its map, as they are what the end must come back
  // to.
  const nodes = stage.children.length;
  const waiting = clock.waiting;
  const fray = new Fray(10_201, 6, 1, LEVEL);
  // Until then programs and pools still grow.
  await fray.run(35 * MINUTE);
  const early = memory();
  await fray.run(50 * MINUTE);
  expect(memory() - early).toBeLessThan(1.5);
  // A field on which nobody dies would pass the memory check as well, so the fight has to prove
  // that it was busy.
  expect(fray.kills).toBeGreaterThan(1000);

  fray.end();
  // After `end` this only moves the clock, six seconds for effects and timers to run out.
  await fray.run(MINUTE / 10);
  remove();
  expect([Effect.views, LootItem.views, stage.children.length, clock.waiting]).toEqual([
    [],
    [],
    nodes,
    waiting,
  ]);
  // Entries may stay in the map, but none may still count a user.
  expect([...Animation.urlRefMap].filter(([, users]) => users > 0)).toEqual([]);
});
