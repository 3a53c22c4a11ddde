import { drawCrowd } from './crowd';
import { plainCrowd } from './plainCrowd';
import { platformCrowd } from './platformCrowd';

const WARM_UP = 120;
const ROUNDS = 400;

const newCanvas = (): HTMLCanvasElement => document.body.appendChild(document.createElement('canvas'));

const pause = (): Promise<void> => new Promise((done) => requestAnimationFrame(() => done()));

function time(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

/** The mean of the faster half: the rest is the machine's own business. */
function typical(times: number[]): number {
  const faster = times.sort((a, b) => a - b).slice(0, times.length / 2);
  return faster.reduce((sum, ms) => sum + ms, 0) / faster.length;
}

/** Script time of a frame in milliseconds; both crowds take turns, so that both have the same machine. */
async function measure(): Promise<{ platform: number; plain: number }> {
  const crowd = drawCrowd();
  const platform = await platformCrowd(crowd, newCanvas());
  const plain = await plainCrowd(crowd, newCanvas());
  const times = { platform: [] as number[], plain: [] as number[] };
  for (let round = 0; round < WARM_UP + ROUNDS; round++) {
    await pause();
    const first = time(platform);
    await pause();
    const second = time(plain);
    if (round < WARM_UP) continue;
    times.platform.push(first);
    times.plain.push(second);
  }
  return { platform: typical(times.platform), plain: typical(times.plain) };
}

Object.assign(globalThis, { measure });
