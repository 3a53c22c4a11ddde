import { random } from '../toon/noise';
import { type Instrument, instruments } from './instruments';
import { above, type Chord, climb, hertzOf, keyOf, readChord } from './notes';
import { loudness } from './loudness';
import { addRoom } from './room';
import { Tape } from './Tape';

export interface Part {
  plays: keyof typeof instruments;
  /**
   * Bars between "|", each cut into steps of one length: "a4" is a note, "-" holds it, "." rests. Digits are
   * tones of the bar's chord, counted from `floor`, "024" three of them together; "r" is its bass. The line
   * starts anew when it is over.
   */
  line: string;
  floor?: string;
  /** First and last bar, counted from 1. */
  bars?: readonly [first: number, last: number];
  /** Loudness against the leading voice, in decibels. */
  level?: number;
  /** From -1, left, to 1, right; "wide" puts two takes at the sides. */
  side?: number | 'wide';
}

export interface Piece {
  /** Seconds of a bar. */
  bar: number;
  /** One chord for each bar. */
  chords: string;
  parts: readonly Part[];
  room?: number;
}

interface Note {
  keys: readonly number[];
  /** Both in bars. */
  at: number;
  length: number;
}

const FLOOR = 'c4';
const BASS_FLOOR = 'd2';

function keysOf(token: string, chord: Chord, floor: number): readonly number[] {
  if (token === 'r') return [above(chord.bass, floor)];
  if (!/^\d+$/.test(token)) return [keyOf(token)];
  const ladder = climb(chord, floor, 10);
  return Array.from(token, (digit) => ladder[Number(digit)]);
}

function notesOf({ line, floor, bars }: Part, chords: readonly Chord[]): Note[] {
  const lines = line.split('|').map((bar) => bar.trim().split(/\s+/));
  const [first, last] = bars ?? [1, chords.length];
  const notes: Note[] = [];
  for (let bar = first - 1; bar < last; bar++) {
    const steps = lines[(bar - first + 1) % lines.length];
    const lowest = keyOf(floor ?? (steps.includes('r') ? BASS_FLOOR : FLOOR));
    steps.forEach((token, i) => {
      const length = 1 / steps.length;
      if (token === '-') notes[notes.length - 1].length += length;
      else if (token !== '.')
        notes.push({ keys: keysOf(token, chords[bar], lowest), at: bar + i * length, length });
    });
  }
  return notes;
}

/** Nobody plays like a clock: seconds behind the beat. */
const LOOSE = 0.012;
/** Tones of a chord follow each other like fingers. */
const ROLL = 0.014;

const LEADING = -20;
const SIDES = [-0.75, 0.75];

/** One part alone, as loud as it should be. */
function play(part: Part, index: number, bar: number, harmony: readonly Chord[]): Tape {
  const tape = new Tape(harmony.length * bar, true);
  const instrument: Instrument = instruments[part.plays];
  const sides = part.side === 'wide' ? SIDES : [part.side ?? 0];
  notesOf(part, harmony).forEach(({ keys, at, length }, n) => {
    const accent = at % 1 < 0.01 ? 0.85 : 0.72;
    const strength = accent + (random(n, index) - 0.5) * 0.16;
    const start = at * bar + random(n, index + 50) * LOOSE;
    keys.forEach((key, finger) => {
      sides.forEach((side, take) => {
        const wave = instrument(hertzOf(key), length * bar, strength, take + n * 2);
        tape.lay(wave, start + finger * ROLL, 1, side);
      });
    });
  });
  tape.amplify(LEADING + (part.level ?? 0) - loudness(tape));
  return tape;
}

/** Plays a piece that can be repeated without end. */
export function perform({ bar, chords, parts, room = 2.4 }: Piece): Tape {
  const harmony = chords.trim().split(/\s+/).map(readChord);
  const tape = new Tape(harmony.length * bar, true);
  parts.forEach((part, i) => tape.mix(play(part, i, bar, harmony)));
  addRoom(tape, room, 0.5);
  return tape;
}
