import { typical } from './measure';
import { drawCrowd } from './crowd';
import { plainCrowd } from './plainCrowd';
import { platformCrowd } from './platformCrowd';

/** The browser makes the program fast while it runs. */
const WARM_UP = 1000;
const ROUNDS = 200;

const newCanvas = (): HTMLCanvasElement => document.body.appendChild(document.createElement('canvas'));

/** Two frames, in which the graphics card finishes what it was given. */
const pause = (): Promise<void> =>
  new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(() => done())));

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
  for (let round = 0; round < WARM_UP; round++) {
    platform();
    plain();
    if (round % 10 === 0) await pause();
  }
  const times = { platform: [] as number[], bare: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    await pause();
    times.platform.push(time(platform));
    await pause();
    times.bare.push(time(plain));
  }
  return { platform: typical(times.platform), bare: typical(times.bare) };
}

Object.assign(globalThis, { measure });
