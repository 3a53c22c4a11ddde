/** Samples of a second. */
export const RATE = 44_100;

/** One channel; 1 is as loud as a file can hold. */
export type Wave = Float32Array<ArrayBuffer>;

export const silence = (seconds: number): Wave => new Float32Array(Math.ceil(seconds * RATE));

/** Air, breath and skins. */
export function noise(seconds: number, seed = 0): Wave {
  const wave = silence(seconds);
  let state = (seed + 1) * 747_796_405;
  for (let i = 0; i < wave.length; i++) {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    wave[i] = state / 2 ** 31;
  }
  return wave;
}

/** Takes away what is higher than a pitch, or lower with `high`. The wave itself changes. */
export function filter(wave: Wave, hertz: number, high = false): Wave {
  const slow = 1 - Math.exp((-2 * Math.PI * hertz) / RATE);
  let first = 0;
  let second = 0;
  for (let i = 0; i < wave.length; i++) {
    first += slow * (wave[i] - first);
    second += slow * (first - second);
    wave[i] = high ? wave[i] - first : second;
  }
  return wave;
}

/** Rises to full strength, stays, and fades in the last `fall` seconds. */
export function swell(wave: Wave, rise: number, fall: number): Wave {
  const [up, down] = [Math.max(1, rise * RATE), Math.max(1, fall * RATE)];
  for (let i = 0; i < wave.length; i++) {
    const edge = Math.min(1, i / up, (wave.length - i) / down);
    if (edge < 1) wave[i] *= edge * edge * (3 - 2 * edge);
  }
  return wave;
}

/** Dies away like something struck; `seconds` until nothing can be heard. */
export function fade(wave: Wave, seconds: number): Wave {
  const step = 0.001 ** (1 / (seconds * RATE));
  for (let i = 0, strength = 1; i < wave.length; i++, strength *= step) wave[i] *= strength;
  return wave;
}

export function blend(...waves: readonly (readonly [wave: Wave, gain: number])[]): Wave {
  const sum: Wave = new Float32Array(Math.max(...waves.map(([wave]) => wave.length)));
  for (const [wave, gain] of waves) for (let i = 0; i < wave.length; i++) sum[i] += wave[i] * gain;
  return sum;
}
