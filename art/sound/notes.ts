const STEPS: Readonly<Record<string, number>> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };
const SIGNS: Readonly<Record<string, number>> = { '#': 1, b: -1 };

/** Keys counted in half tones, 69 for the a of the tuning fork. */
export function keyOf(note: string): number {
  const [, step, sign = '', octave] = /^([a-g])([#b]?)(\d)$/.exec(note) ?? [];
  if (!step) throw new Error(`"${note}" is no note`);
  return 12 * (Number(octave) + 1) + STEPS[step] + (SIGNS[sign] ?? 0);
}

export const hertzOf = (key: number): number => 440 * 2 ** ((key - 69) / 12);
export const pitch = (note: string): number => hertzOf(keyOf(note));

const KINDS: Readonly<Record<string, readonly number[]>> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  m9: [0, 2, 3, 7, 10],
  add9: [0, 2, 4, 7],
  madd9: [0, 2, 3, 7],
  6: [0, 4, 7, 9],
  sus4: [0, 5, 7],
  '7sus4': [0, 5, 7, 10],
};

export interface Chord {
  bass: number;
  /** Which of the twelve half tones belong to it. */
  tones: readonly number[];
}

/** Reads "Dm9" or "C/E". */
export function readChord(name: string): Chord {
  const [, root, sign, kind, low = root + sign] = /^([A-G])([#b]?)([^/]*)(?:\/(.+))?$/.exec(name) ?? [];
  const intervals = KINDS[kind];
  if (!intervals) throw new Error(`"${name}" is no chord`);
  const tone = (text: string) => keyOf(`${text.toLowerCase()}0`) % 12;
  return { bass: tone(low), tones: intervals.map((interval) => (tone(root + sign) + interval) % 12) };
}

/** The key of a tone that is next above a floor. */
export const above = (tone: number, floor: number): number => floor + ((((tone - floor) % 12) + 12) % 12);

/** The chord's tones from a floor upwards; neighbouring chords thus stay close together. */
export function climb({ tones }: Chord, floor: number, count: number): number[] {
  const first = tones.map((tone) => above(tone, floor)).sort((a, b) => a - b);
  return Array.from({ length: count }, (_, i) => first[i % first.length] + 12 * Math.floor(i / first.length));
}
