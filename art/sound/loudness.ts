import type { Tape } from './Tape';
import { RATE, type Wave } from './wave';

/** What ears make of a wave: highs count more, lows less. */
function heard(wave: Wave): Wave {
  const out: Wave = wave.slice();
  const shelf = section('shelf', 1681.97, 0.7072);
  const pass = section('high', 38.135, 0.5003);
  for (const [b0, b1, b2, a1, a2] of [shelf, pass]) {
    let [x1, x2, y1, y2] = [0, 0, 0, 0];
    for (let i = 0; i < out.length; i++) {
      const x = out[i];
      const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
      [x2, x1, y2, y1] = [x1, x, y1, y];
      out[i] = y;
    }
  }
  return out;
}

function section(kind: 'shelf' | 'high', hertz: number, width: number): readonly number[] {
  const k = Math.tan((Math.PI * hertz) / RATE);
  const a0 = 1 + k / width + k * k;
  const back = [(2 * (k * k - 1)) / a0, (1 - k / width + k * k) / a0];
  if (kind === 'high') return [1, -2, 1, ...back];
  const lift = 10 ** (3.99984 / 20);
  const middle = lift ** 0.4996667;
  return [
    (lift + (middle * k) / width + k * k) / a0,
    (2 * (k * k - lift)) / a0,
    (lift - (middle * k) / width + k * k) / a0,
    ...back,
  ];
}

const MOMENT = 0.4;
const STEP = 0.1;
const SILENT = -70;
const QUIET = 10;

const level = (power: number) => -0.691 + 10 * Math.log10(power || 1e-12);
const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Loudness in the usual measure (LUFS): quiet moments do not count. */
export function loudness({ left, right }: Tape): number {
  const channels = [heard(left), heard(right)];
  const size = Math.round(MOMENT * RATE);
  const moments: number[] = [];
  for (let start = 0; start === 0 || start + size <= left.length; start += Math.round(STEP * RATE)) {
    let power = 0;
    for (const channel of channels)
      for (let i = start; i < Math.min(start + size, channel.length); i++) power += channel[i] ** 2;
    moments.push(power / size);
  }
  const audible = moments.filter((power) => level(power) > SILENT);
  if (audible.length === 0) return SILENT;
  const gate = level(mean(audible)) - QUIET;
  return level(mean(audible.filter((power) => level(power) > gate)));
}

/** Peaks bend from here on, so that nothing is cut off. */
const KNEE = 0.7;
const TOP = 0.92;

const bend = (value: number) => {
  const size = Math.abs(value);
  if (size <= KNEE) return value;
  return Math.sign(value) * (KNEE + (TOP - KNEE) * Math.tanh((size - KNEE) / (TOP - KNEE)));
};

/** Makes a tape as loud as wanted. */
export function setLoudness(tape: Tape, wanted: number): void {
  const gain = 10 ** ((wanted - loudness(tape)) / 20);
  for (const channel of [tape.left, tape.right])
    for (let i = 0; i < channel.length; i++) channel[i] = bend(channel[i] * gain);
}
