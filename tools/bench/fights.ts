import { clock } from '../../src/platform/clock/Clock';
import { random } from '../../src/platform/clock/random';
import { Fray } from '../fights/Fray';
import { startQuietGame } from '../fights/quietGame';
import { typical } from '../../pages/bench/measure';

const LEVEL = 60;
/** A monster of the stage that players of the level fight in. */
const MONSTER = 10_701;
const MONSTERS = 30;
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const FRAME = 16;
const ROUNDS = 16;
const MB = 1e6;
const KB = 1e3;

/**
 * How many times faster than a real one a fight goes, by the time of the processor. The same minute is fought
 * again and again, since only the fastest runs had the machine for themselves.
 */
async function speedOf(teams: number): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    random.seed(7);
    const fray = new Fray(MONSTER, MONSTERS, teams, LEVEL);
    await fray.run(5 * SECOND);
    const start = process.cpuUsage();
    await fray.run(MINUTE);
    const { user, system } = process.cpuUsage(start);
    times.push((user + system) / 1000);
    fray.end();
  }
  return MINUTE / typical(times);
}

/** Bytes that a frame leaves behind. */
function leftovers(frames: number): number {
  let bytes = 0;
  let before = process.memoryUsage().heapUsed;
  for (let frame = 0; frame < frames; frame++) {
    clock.step(FRAME);
    const now = process.memoryUsage().heapUsed;
    bytes += Math.max(0, now - before);
    before = now;
  }
  return bytes / frames;
}

async function measure(): Promise<string[]> {
  const memory = (): string => {
    globalThis.gc!();
    return (process.memoryUsage().heapUsed / MB).toFixed(1);
  };
  await startQuietGame(LEVEL);
  const speed = await speedOf(0);
  const crowded = await speedOf(20);
  const fray = new Fray(MONSTER, MONSTERS, 0, LEVEL);
  await fray.run(5 * MINUTE);
  const early = memory();
  const bytes = leftovers(3000);
  await fray.run(55 * MINUTE);
  const late = memory();
  fray.end();
  return [
    `4 heroes against 30 monsters: ${speed.toFixed(0)} times as fast as a real fight (goal 300)`,
    `the same among 20 other teams: ${crowded.toFixed(0)} times (goal 30)`,
    `memory after 5 minutes of fighting ${early} MB, after an hour ${late} MB`,
    `a frame leaves ${(bytes / KB).toFixed(1)} kB behind`,
  ];
}

// The world tells of every lost fight.
const { log } = console;
console.log = () => {};
const lines = await measure();
log(lines.join('\n'));
process.exit(0);
