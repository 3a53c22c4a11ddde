import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { clock } from '../../src/platform/clock/Clock';
import { random } from '../../src/platform/clock/random';
import { Fray } from '../fights/Fray';
import { startQuietGame } from '../fights/quietGame';

const LEVEL = 60;
/** A monster of the stage that players of the level fight in. */
const MONSTER = 10_701;
const MONSTERS = 30;
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const FRAME = 16;
const MB = 1e6;
const KB = 1e3;

/** How many times faster than a real one the fight goes, by the time of the processor alone. */
async function speedOf(fray: Fray): Promise<number> {
  await fray.run(MINUTE);
  const start = process.cpuUsage();
  await fray.run(5 * MINUTE);
  const { user, system } = process.cpuUsage(start);
  return (5 * MINUTE * 1000) / (user + system);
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

/** What fights cost without a screen: lines for the console. */
export async function fights(): Promise<string[]> {
  // The world tells of every lost fight.
  const { log } = console;
  console.log = () => {};
  try {
    return await measure();
  } finally {
    console.log = log;
  }
}

async function measure(): Promise<string[]> {
  setFlagsFromString('--expose_gc');
  const clean = runInNewContext('gc') as () => void;
  const memory = (): string => {
    clean();
    return (process.memoryUsage().heapUsed / MB).toFixed(1);
  };
  await startQuietGame(LEVEL);
  random.seed(7);
  const crowd = new Fray(MONSTER, MONSTERS, 20, LEVEL);
  const crowded = await speedOf(crowd);
  crowd.end();
  const fray = new Fray(MONSTER, MONSTERS);
  const speed = await speedOf(fray);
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
