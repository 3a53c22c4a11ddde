import { type Instrument, instruments } from './instruments';
import { hertzOf, keyOf } from './notes';
import { addRoom } from './room';
import { Tape } from './Tape';
import { things } from './things';
import { speak, type SpeakerName, type Words } from './voices';

const players: Readonly<Record<string, Instrument>> = { ...instruments, ...things };

interface Figure {
  plays: keyof typeof instruments | keyof typeof things;
  /** One after the other; "d4+a4" together. */
  notes: string;
  /** Seconds from one to the next, and before the first. */
  every?: number;
  from?: number;
  /** Seconds that a lasting tone is held. */
  lasts?: number;
  gain?: number;
  side?: number;
}

interface Effect {
  figures: readonly Figure[];
  /** Against other sounds, in decibels. */
  level?: number;
  room?: number;
}

const says = (speaker: SpeakerName, words: Words) => ({ speaker, words });
type Speech = ReturnType<typeof says>;

const RISE = 'd4 f4 g4 a4 c5 d5 f5 g5 a5 c6 d6';

/** Names as the client knows them; the others are there for whoever needs them. */
export const EFFECTS: Readonly<Record<string, Effect | Speech>> = {
  start: {
    figures: [
      { plays: 'harp', notes: 'd4 a4 d5', every: 0.09 },
      { plays: 'bell', notes: 'f5 a5', every: 0.14, from: 0.27, gain: 0.8 },
    ],
  },
  end: {
    figures: [
      { plays: 'mallet', notes: 'f4 a4 c5', every: 0.11, gain: 0.9 },
      { plays: 'bell', notes: 'f5+a5', from: 0.34 },
      { plays: 'horn', notes: 'f4+c5', from: 0.34, lasts: 0.7, gain: 0.16 },
      { plays: 'bass', notes: 'f2', from: 0.34, gain: 0.7 },
    ],
    room: 1.8,
  },
  sound_026: {
    figures: [
      { plays: 'mallet', notes: 'c5 f5 e5 g5', every: 0.12, gain: 0.8 },
      { plays: 'bell', notes: 'a5+c6', from: 0.5 },
      { plays: 'harp', notes: 'f3+c4+a4', from: 0.5, gain: 0.9 },
    ],
    room: 1.8,
  },
  sound_029: {
    figures: [
      { plays: 'horn', notes: 'c4 f4 a4', every: 0.17, lasts: 0.13, gain: 0.3 },
      { plays: 'horn', notes: 'c5', from: 0.51, lasts: 0.6, gain: 0.3 },
      { plays: 'harp', notes: 'f4 a4 c5 f5', every: 0.06, from: 0.51, gain: 0.8 },
      { plays: 'drum', notes: 'd2', from: 0.51, gain: 0.5 },
    ],
    room: 1.8,
  },
  sound_022: {
    figures: [
      { plays: 'drum', notes: 'd2 d2 a2', every: 0.24, gain: 0.9 },
      { plays: 'horn', notes: 'd3+a3', from: 0.5, lasts: 0.35, gain: 0.4 },
      { plays: 'horn', notes: 'f3+d4', from: 0.9, lasts: 0.9, gain: 0.4 },
    ],
    room: 2.2,
  },
  offLineAward: {
    figures: [
      { plays: 'harp', notes: RISE, every: 0.045, gain: 0.8 },
      { plays: 'coin', notes: 'd6 a6 f6 c6 e6', every: 0.075, from: 0.5, gain: 0.35 },
      { plays: 'bell', notes: 'd5+a5', from: 0.55 },
    ],
    room: 1.8,
  },
  sound_001: { figures: [{ plays: 'knock', notes: 'd5' }], level: -6, room: 0.4 },
  sound_020: {
    figures: [{ plays: 'coin', notes: 'd6 a6 f6 c7', every: 0.07 }],
    level: -4,
    room: 0.7,
  },
  sound_021: {
    figures: [
      { plays: 'harp', notes: RISE, every: 0.05, gain: 0.7 },
      { plays: 'strings', notes: 'd4+a4+f5', from: 0.1, lasts: 0.7, gain: 0.12 },
      { plays: 'bell', notes: 'd6+a5', from: 0.58 },
    ],
    room: 2.2,
  },
  sound_032: {
    figures: [
      { plays: 'harp', notes: 'a4 f4 d4 a3', every: 0.2, gain: 0.9 },
      { plays: 'strings', notes: 'd3+a3+f4', from: 0.5, lasts: 0.8, gain: 0.18 },
    ],
    level: -2,
    room: 2.2,
  },
  hit_sword: {
    figures: [
      { plays: 'rush', notes: 'a5', gain: 0.7 },
      { plays: 'blade', notes: 'e5', from: 0.07 },
    ],
    level: -5,
    room: 0.5,
  },
  hit_staff: {
    figures: [
      { plays: 'rush', notes: 'd5', gain: 0.4 },
      { plays: 'bell', notes: 'a5 e6 b5', every: 0.035, from: 0.04, gain: 0.8 },
    ],
    level: -5,
    room: 0.9,
  },
  hit_bow: {
    figures: [
      { plays: 'bass', notes: 'a3', gain: 0.8 },
      { plays: 'rush', notes: 'e6', from: 0.02, gain: 0.5 },
      { plays: 'knock', notes: 'g4', from: 0.13 },
    ],
    level: -5,
    room: 0.5,
  },
  hit_lance: {
    figures: [
      { plays: 'rush', notes: 'e5', gain: 0.6 },
      { plays: 'drum', notes: 'a2', from: 0.08 },
      { plays: 'blade', notes: 'a4', from: 0.08, gain: 0.6 },
    ],
    level: -5,
    room: 0.5,
  },
  godness1: says('goddess', 'care'),
  godness3: says('goddess', 'plea'),
  sound_024: says('elder', 'tale'),
  sound_025: says('elder', 'question'),
  sound_027: says('man4', 'tale'),
  sound_033: says('maid', 'question'),
  sound_034: says('man4', 'cheer'),
  sound_039: says('maid', 'welcome'),
};

/** Seconds that a struck sound and its echo need. */
const TAIL = 1.9;

export function makeEffect(effect: Effect | Speech): Tape {
  if ('speaker' in effect) return speak(effect.speaker, effect.words);
  const { figures, room = 1.2 } = effect;
  const times = figures.map(
    ({ notes, every = 0, from = 0, lasts = 0 }) => from + notes.split(' ').length * every + lasts,
  );
  const tape = new Tape(Math.max(...times) + TAIL);
  for (const { plays, notes, every = 0, from = 0, lasts = 0.1, gain = 1, side = 0 } of figures) {
    notes.split(' ').forEach((together, i) => {
      for (const note of together.split('+'))
        tape.lay(players[plays](hertzOf(keyOf(note)), lasts, 0.8, i), from + i * every, gain, side);
    });
  }
  addRoom(tape, room, 0.35);
  return tape;
}
