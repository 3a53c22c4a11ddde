import type { HeapProfiler } from 'node:inspector';
import { Session } from 'node:inspector/promises';
import { rowOf } from '../../content/data';
import { typical } from '../../pages/bench/measure';
import { MASTER } from '../../server/players/guests';
import { Playground } from '../../server/testing/Playground';
import { EType } from '../../src/defs/enums/world';
import { random } from '../../src/platform/clock/random';
import { STAGE_BASE } from '../../src/rules/copies';
import { MINUTE, SECOND } from '../../src/rules/time/serverDays';
import { FRAME, Fray } from '../fights/Fray';
import { plainPlayer, startQuietGame } from '../fights/quietGame';

const LEVEL = 60;
/** A monster of the stage that players of the level fight in. */
const MONSTER = 10_701;
const MONSTERS = 30;
const TEAMS = 20;
const ROUNDS = 16;
/**
 * The code that places figures runs only while somebody looks, and is slow and wasteful until it has run for a while.
 */
const WARMS_UP = 6 * MINUTE;
/** The world sweeps its pools every two minutes, and a shorter watch would meet that or miss it. */
const WATCHED = 4 * MINUTE;
const MB = 1e6;
const KB = 1e3;

/**
 * How many times faster than a real one a fight goes, by the time of the processor. The same minute is fought
 * again and again, since only the fastest runs had the machine for themselves.
 */
async function speedOf(begin: () => Fray): Promise<string> {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    random.seed(7);
    const fray = begin();
    await fray.run(5 * SECOND);
    const start = process.cpuUsage();
    await fray.run(MINUTE);
    const { user, system } = process.cpuUsage(start);
    times.push((user + system) / 1000);
    fray.end();
  }
  return (MINUTE / typical(times)).toFixed(0);
}

/** Without what the profiler needs to hand over its result. */
const bytesOf = ({ callFrame, selfSize, children }: HeapProfiler.SamplingHeapProfileNode): number =>
  callFrame.url === 'node:inspector' ? 0 : children.reduce((sum, child) => sum + bytesOf(child), selfSize);

/**
 * What a frame that somebody looks at allocates, with the monsters and the loot that come and go, by the sampling heap
 * profiler.
 */
async function leftovers(fray: Fray): Promise<string> {
  const session = new Session();
  session.connect();
  const everything = { includeObjectsCollectedByMajorGC: true, includeObjectsCollectedByMinorGC: true };
  const { world } = fray;
  world.isLookedAt = true;
  await fray.run(WARMS_UP);
  const { kills } = fray;
  await session.post('HeapProfiler.startSampling', { samplingInterval: 2048, ...everything });
  await fray.run(WATCHED);
  const { profile } = await session.post('HeapProfiler.stopSampling');
  session.disconnect();
  world.isLookedAt = false;
  const kB = bytesOf(profile.head) / (WATCHED / FRAME) / KB;
  return `a frame leaves ${kB.toFixed(1)} kB behind (goal 2), while ${fray.kills - kills} monsters fall in ${WATCHED / MINUTE} minutes`;
}

function memory(): string {
  globalThis.gc!();
  return (process.memoryUsage().heapUsed / MB).toFixed(1);
}

async function plain(): Promise<string[]> {
  await startQuietGame(plainPlayer(LEVEL));
  const begin = (teams = 0) => new Fray(MONSTER, MONSTERS, teams, LEVEL);
  const speed = await speedOf(begin);
  const crowded = await speedOf(() => begin(TEAMS));
  const fray = begin();
  await fray.run(5 * MINUTE);
  const early = memory();
  const left = await leftovers(fray);
  await fray.run(55 * MINUTE - WARMS_UP - WATCHED);
  return [
    `4 heroes of level ${LEVEL} against ${MONSTERS} monsters: ${speed} times as fast as a real fight (goal 300)`,
    `  ${left}`,
    `  memory after 5 minutes of fighting ${early} MB, after an hour ${memory()} MB`,
    `  among ${TEAMS} other teams: ${crowded} times (goal 30)`,
  ];
}

/** The richest player in his own stage: fairy, pet, devil arms and all the skills that they give. */
async function companions(): Promise<string[]> {
  await startQuietGame(new Playground(0).join(MASTER).player.state);
  const [monster] = rowOf('t_copy', STAGE_BASE + MASTER.stage)!.randMonsters as number[];
  const begin = () => new Fray(monster, MONSTERS);
  const speed = await speedOf(begin);
  const fray = begin();
  if (fray.world.findEntitiesByType([EType.angel, EType.pet]).length < 2)
    throw new Error('the fairy or the pet has stayed at home');
  await fray.run(5 * MINUTE);
  return [
    `4 heroes of level ${MASTER.level} with all their companions against ${MONSTERS} monsters: ${speed} times (goal 300)`,
    `  ${await leftovers(fray)}`,
  ];
}

// The world tells of every lost fight.
const { log } = console;
console.log = () => {};
const lines = await (process.argv[2] === 'companions' ? companions() : plain());
log(lines.join('\n'));
process.exit(0);
