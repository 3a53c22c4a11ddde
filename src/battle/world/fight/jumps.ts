import { type Course, course } from './FlyTimeline';

/** How far a label rises on its way. It keeps that much room above itself. */
export const RISE = 12;

/** How a number jumps up, settles and fades. */
export interface Jump {
  readonly settled: number;
  readonly ways: Course;
}

/** Fades only in the last third of the time: a label that is half gone is hard to read, and still in the way. */
const vanish = (ms: number) => ({ alpha: 0, ms: ms / 3, pause: (2 * ms) / 3 });

const jumpOf = (high: number, settled: number, pause: number, fading: number): Jump => ({
  settled,
  ways: course(
    { scale: high, ms: 80 },
    { rise: RISE / 2, scale: settled, alpha: 1, ms: 200, pause },
    { rise: RISE, ...vanish(fading) },
  ),
});

/** How large numbers fly. */
const sizeOf = (number: number) => ({
  plain: jumpOf(1.12 * number, number, 50, 300),
  critical: jumpOf(1.5 * number, 1.35 * number, 50, 600),
  dodged: jumpOf(1.12 * number, number, 0, 300),
});
export type Size = ReturnType<typeof sizeOf>;

/** The more labels fly, the smaller they are, or they would hide the fight that they tell of. */
export const SIZES = [
  { upTo: 3, size: sizeOf(1) },
  { upTo: 7, size: sizeOf(0.8) },
  { upTo: Infinity, size: sizeOf(0.68) },
] as const;

/** However much flies, the boss is whom one looks at. */
export const OF_BOSS = sizeOf(0.95);

/** Smaller it could not be read. */
export const BONUS = jumpOf(0.8, 0.66, 50, 300);

/** What the own team suffers does not rise: higher up stand those whom it fights. */
const stayOf = (settled: number): Jump => ({
  settled,
  ways: course({ scale: 1.1 * settled, ms: 80 }, { scale: settled, ms: 200, pause: 50 }, vanish(300)),
});
export const SUFFERED = stayOf(0.82);
export const SUFFERED_BONUS = stayOf(0.6);

/** Whoever falls has one small number on his head. */
export const LAST: Jump = {
  settled: 0.66,
  ways: course(
    { scale: 0.74, ms: 80 },
    { rise: RISE / 2, scale: 0.66, ms: 140 },
    { rise: RISE, alpha: 0, ms: 180 },
  ),
};

/** Where teams hit each other, everybody has a bar and a name to keep in sight. */
export const IN_DUEL = sizeOf(0.66);

/** Words must not compete with numbers. Smaller they could not be read. */
const wordOf = (settled: number, pause: number): Jump => ({
  settled,
  ways: course(
    { scale: 1.12 * settled, ms: 150 },
    { scale: settled, ms: 100 },
    { rise: RISE, ms: 300, pause },
  ),
});
export const SAYING = wordOf(0.76, 100);
export const AFFIXES = wordOf(0.62, 300);
