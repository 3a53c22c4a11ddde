import { type Breath, type Cycle, cycle, hum, type Overtone, ring } from './tones';
import { blend, fade, filter, noise, RATE, silence, swell, type Wave } from './wave';

/** Plays one note. Strength goes from 0 to 1; `take` gives another player's version of the same note. */
export type Instrument = (hertz: number, seconds: number, strength: number, take?: number) => Wave;

/** Low strings ring longer than high ones. */
const length = (hertz: number, seconds: number) => seconds * (330 / hertz) ** 0.35;

const struck =
  (overtones: readonly Overtone[], rise?: number): Instrument =>
  (hertz, _, strength) => {
    const bright = 0.5 + 0.7 * strength;
    const heard = overtones.map(([ratio, gain, seconds]): Overtone => {
      const soft = ratio === 1 ? 1 : bright;
      return [ratio, gain * strength * soft, length(hertz, seconds)];
    });
    return ring(hertz, heard, rise);
  };

const WHERE_PLUCKED = 0.38;

const plucked = (seconds: number, darkness: number, overtones: number) =>
  struck(
    Array.from({ length: overtones }, (_, i): Overtone => {
      const n = i + 1;
      return [n, Math.sin(Math.PI * n * WHERE_PLUCKED) / n ** darkness, seconds / (1 + 0.3 * i)];
    }),
    0.003,
  );

interface Tone extends Breath {
  gain: (overtone: number, hertz: number) => number;
}

/** Bowed and blown. Cycles of the same note are made once. */
function lasting({ gain, ...breath }: Tone): Instrument {
  const cycles = new Map<number, Cycle>();
  return (hertz, seconds, strength, take = 0) => {
    const known = cycles.get(hertz) ?? cycle(hertz, gain);
    cycles.set(hertz, known);
    const wave = hum(hertz, seconds, known, { ...breath, take });
    return blend([wave, strength]);
  };
}

const softer = (hertz: number, edge: number) => 1 / (1 + (hertz / edge) ** 2);

const pipe = lasting({
  gain: (n) => [0, 1, 0.42, 0.24, 0.1, 0.06, 0.03][n] ?? 0,
  rise: 0.07,
  fall: 0.16,
  vibrato: 12,
});

/** A drum whose skin is tight for a moment. */
function skin(hertz: number, seconds: number, strength: number): Wave {
  const wave = silence(seconds);
  for (let i = 0, turn = 0; i < wave.length; i++) {
    turn += (2 * Math.PI * hertz * (1 + 0.7 * Math.exp(-i / RATE / 0.025))) / RATE;
    wave[i] = Math.sin(turn);
  }
  return blend([fade(wave, seconds), strength]);
}

export const instruments = {
  harp: plucked(2.4, 1.15, 22),
  /** Plucked low, like a double bass. */
  bass: plucked(1.5, 1.5, 14),
  mallet: struck([
    [1, 1, 1.1],
    [3.93, 0.32, 0.26],
    [9.5, 0.12, 0.08],
  ]),
  bell: struck([
    [1, 1, 2.6],
    [2.01, 0.2, 1.7],
    [3.02, 0.16, 0.9],
    [5.2, 0.08, 0.4],
    [8.1, 0.04, 0.15],
  ]),
  flute: (hertz, seconds, strength, take) => {
    const air = swell(filter(filter(noise(seconds + 0.1, take), hertz * 3), hertz, true), 0.03, 0.1);
    return blend([pipe(hertz, seconds, strength, take), 1], [air, 0.25 * strength]);
  },
  strings: lasting({
    gain: (n, hertz) => softer(hertz, 2800) / n,
    rise: 0.5,
    fall: 0.9,
    vibrato: 7,
    players: 5,
    apart: 7,
  }),
  /** The same players with short bows. */
  bows: lasting({
    gain: (n, hertz) => softer(hertz, 2400) / n,
    rise: 0.025,
    fall: 0.14,
    players: 3,
    apart: 6,
  }),
  horn: lasting({
    gain: (n, hertz) => Math.exp(-hertz / 800) * (n === 1 ? 0.8 : 1),
    rise: 0.09,
    fall: 0.22,
    vibrato: 5,
    players: 2,
    apart: 3,
  }),
  drum: (hertz, _, strength) =>
    blend(
      [skin(hertz, 0.7, strength), 1],
      [fade(filter(noise(0.12), 500 + 900 * strength), 0.1), 1.6 * strength],
    ),
  /** Seeds in a gourd; it has no pitch. */
  shaker: (_, __, strength, take) =>
    blend([swell(fade(filter(filter(noise(0.11, take), 7000), 3500, true), 0.16), 0.018, 0.04), strength]),
} satisfies Record<string, Instrument>;
