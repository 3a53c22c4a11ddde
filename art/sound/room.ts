import type { Tape } from './Tape';
import { filter, RATE, silence } from './wave';

/** Ways of the echoes in seconds; none is a multiple of another. */
const WAYS = [0.0297, 0.0341, 0.0379, 0.0419, 0.0467, 0.0523, 0.0593, 0.0661];
const WALLS_SWALLOW = 5000;
/** Echoes of low notes would only be mud. */
const LOWEST = 180;

/** Puts what is on a tape into a room; `seconds` until its echo is gone. */
export function addRoom(tape: Tape, seconds: number, wet: number): void {
  const { left, right, loops } = tape;
  const lines = WAYS.map((way) => silence(way));
  const keep = WAYS.map((way) => 0.001 ** (way / seconds));
  const places = WAYS.map(() => 0);
  const dull = WAYS.map(() => 0);
  const slow = 1 - Math.exp((-2 * Math.PI * WALLS_SWALLOW) / RATE);
  const dry = [left, right].map((channel) => filter(channel.slice(), LOWEST, true));
  const rounds = loops ? 2 : 1;
  for (let round = 1; round <= rounds; round++) {
    for (let i = 0; i < left.length; i++) {
      let sum = 0;
      let [toLeft, toRight] = [0, 0];
      for (let n = 0; n < lines.length; n++) {
        dull[n] += slow * (lines[n][places[n]] * keep[n] - dull[n]);
        sum += dull[n];
        if (n % 2) toRight += n % 4 > 1 ? -dull[n] : dull[n];
        else toLeft += n % 4 > 1 ? -dull[n] : dull[n];
      }
      // every way hears all others, none of them louder than before
      sum *= 2 / lines.length;
      for (let n = 0; n < lines.length; n++) {
        lines[n][places[n]] = dull[n] - sum + dry[n % 2][i] * 0.35;
        if (++places[n] === lines[n].length) places[n] = 0;
      }
      // a loop starts with the echo of its own end
      if (round === rounds) {
        left[i] += toLeft * wet;
        right[i] += toRight * wet;
      }
    }
  }
}
