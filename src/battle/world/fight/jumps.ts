import { type Course, course } from './FlyTimeline';

/** How a number jumps up, settles and fades. */
export interface Jump {
  readonly settled: number;
  readonly ways: Course;
}

const jumpOf = (high: number, settled: number, pause: number, fading: number): Jump => ({
  settled,
  ways: course(
    { scale: high, ms: 80 },
    { rise: 10, scale: settled, alpha: 1, ms: 200, pause },
    { rise: 20, alpha: 0.4, ms: fading },
  ),
});

/** How large everything flies. Words are smaller than names, but can still be read. */
const sizeOf = (number: number, word: number) => ({
  plain: jumpOf(1.3 * number, number, 50, 300),
  critical: jumpOf(1.5 * number, 1.35 * number, 50, 600),
  dodged: jumpOf(1.2 * number, number, 0, 300),
  wordScale: word,
  word: course({ scale: word / 0.75, ms: 150 }, { scale: word, ms: 100 }, { rise: 30, ms: 300, pause: 100 }),
});
export type Size = ReturnType<typeof sizeOf>;

/** The more labels fly, the smaller they are, or they would hide the fight that they tell of. */
export const SIZES = [
  { upTo: 3, size: sizeOf(1, 0.56) },
  { upTo: 7, size: sizeOf(0.8, 0.5) },
  { upTo: Infinity, size: sizeOf(0.68, 0.44) },
] as const;

/** However much flies, the boss is whom one looks at. */
export const OF_BOSS = sizeOf(0.95, 0.5);

/** Smaller it could not be read. */
export const BONUS = jumpOf(0.8, 0.66, 50, 300);

/** What the own team suffers sinks from its feet: over its heads stand those whom it fights. */
const sinkOf = (settled: number): Jump => ({
  settled,
  ways: course(
    { scale: 1.1 * settled, ms: 80 },
    { rise: -4, scale: settled, ms: 200, pause: 50 },
    { rise: -8, alpha: 0.4, ms: 300 },
  ),
});
export const SUFFERED = sinkOf(0.66);
export const SUFFERED_BONUS = sinkOf(0.56);

/** Whoever falls takes his numbers along. */
const lastOf = (high: number, settled: number): Jump => ({
  settled,
  ways: course(
    { scale: high * settled, ms: 80 },
    { rise: 10, scale: settled, ms: 140 },
    { rise: 20, alpha: 0, ms: 180 },
  ),
});
export const LAST = lastOf(1.3, 0.75);
export const LAST_BONUS = lastOf(1.2, BONUS.settled);

/** What older numbers and words do when new ones come. */
export const OLD = course({ rise: 20, scale: 0.5, alpha: 0, ms: 140 });
/** What they do when somebody falls, whose last numbers come all at once. */
export const GONE = course({ alpha: 0, ms: 50 });

/** Where teams hit each other, everybody has a bar and a name to keep in sight. */
export const IN_DUEL = { size: sizeOf(0.66, 0.5), bonus: jumpOf(0.66, 0.56, 50, 300), aside: 8 };
export const AFFIX_SIZE = 0.5;
export const AFFIXES = course(
  { scale: 0.64, ms: 150 },
  { scale: AFFIX_SIZE, ms: 100 },
  { rise: 30, ms: 400, pause: 300 },
);

/** Strangers name their devil arms all the time, and nobody reads it. */
export const STRANGE_AFFIXES = course({ scale: 0.5, alpha: 0, ms: 150 });
