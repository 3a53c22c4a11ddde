/*
 * Compares the script time of two ways to draw the same crowd, one through the platform and one
 * without it, and offers the measurement as a global function.
 */
import { typical } from '../../tools/bench/measure';
import { drawCrowd } from './crowd';
import { plainCrowd } from './plainCrowd';
import { platformCrowd } from './platformCrowd';

const WARM_UP = 120;
const ROUNDS = 400;

const newCanvas = (): HTMLCanvasElement => document.body.appendChild(document.createElement('canvas'));

const pause = (): Promise<void> => new Promise((done) => requestAnimationFrame(() => done()));

/**
 * Covers synchronous work only; what the browser does after run has returned is not counted.
 */
function time(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

/** Script time of a frame in milliseconds; both crowds take turns, so that both have the same machine. */
async function measure(): Promise<{ platform: number; bare: number }> {
  const crowd = drawCrowd();
  const platform = await platformCrowd(crowd, newCanvas());
  const plain = await plainCrowd(crowd, newCanvas());
  const times = { platform: [] as number[], bare: [] as number[] };
  for (let round = 0; round < WARM_UP + ROUNDS; round++) {
    // Each run gets an animation frame of its own, so a round takes two.
    await pause();
    const first = time(platform);
    await pause();
    const second = time(plain);
    // The first 120 rounds run in full but are not recorded, which leaves 400 times for each
    // crowd.
    if (round < WARM_UP) continue;
    times.platform.push(first);
    times.bare.push(second);
  }
  return { platform: typical(times.platform), bare: typical(times.bare) };
}

// A module keeps its names to itself, so the function is put where a caller outside can reach it.
Object.assign(globalThis, { measure });
