import type { Piece } from '../score';

/** A boss stands in the way. */
export const emberGate: Piece = {
  bar: 2.08,
  chords: `Dm Dm Bb C  Dm Bb F C  Dm Bb Gm A7  Bb C Dm Dm  Bb C F A7
    Dm Gm9 Gm9 Dm  Bb F Gm A7sus4  Dm Bb Dm`,
  room: 1.8,
  parts: [
    {
      plays: 'horn',
      line: `a3 - d4 - e4 - f4 - | f4 - - e4 d4 - - - | c4 - f4 - g4 - a4 - | g4 - - f4 e4 - - -
        | f4 - - e4 d4 - a3 - | bb3 - - c4 d4 - f4 - | g4 - - f4 d4 - bb3 - | a3 - - - c#4 - e4 -`,
      side: -0.15,
      bars: [5, 12],
    },
    {
      plays: 'flute',
      line: `d5 - - - f5 - - - | e5 - - - g5 - - - | f5 - e5 - d5 - c5 - | d5 - - - a4 - - -
        | bb4 - - - d5 - f5 - | e5 - - - c5 - e5 - | f5 - - - a5 - - - | g5 - - - e5 - c#5 -`,
      level: -1,
      side: 0.2,
      bars: [13, 20],
    },
    {
      plays: 'horn',
      line: `d4 - f4 - | e4 - g4 - | f4 - - - | d4 - - . | d4 - f4 - | e4 - c4 - | c4 - f4 - | e4 - a3 -`,
      level: -5,
      side: -0.2,
      bars: [13, 20],
    },
    {
      plays: 'bell',
      line: `. . a5 - - - f5 - | . . d5 - - - . . | . . bb5 - - - g5 - | . . f5 - - - . .
        | . . d5 - - - f5 - | . . c5 - - - a4 - | . . bb4 - - - d5 - | . . e5 - - - - -`,
      level: -3,
      bars: [21, 28],
    },
    {
      plays: 'horn',
      line: 'a3 - d4 - e4 - f4 - | f4 - - e4 d4 - - - | d4 - - - . . . .',
      side: -0.15,
      bars: [29, 31],
    },
    { plays: 'harp', line: '0 1 2 3 4 3 2 1', floor: 'a3', level: -6, side: 0.35, bars: [21, 28] },
    { plays: 'harp', line: '0246 . . .', floor: 'd3', level: -5, side: 0.35, bars: [31, 31] },
    { plays: 'bows', line: '0 0 1 0 2 0 1 0', floor: 'd3', level: -5, side: 'wide', bars: [1, 20] },
    { plays: 'bows', line: '0 . 1 . 2 . 1 .', floor: 'd3', level: -10, side: 'wide', bars: [21, 28] },
    { plays: 'bows', line: '0 0 1 0 2 0 1 0', floor: 'd3', level: -5, side: 'wide', bars: [29, 30] },
    { plays: 'strings', line: '012 - - -', floor: 'a3', level: -11, side: 'wide', bars: [5, 30] },
    { plays: 'bass', line: 'r . . r . . r .', level: -6, bars: [1, 30] },
    { plays: 'bass', line: 'r', level: -6, bars: [31, 31] },
    { plays: 'drum', line: 'd2 . . a2 . . d2 . | d2 . . a2 . d2 a2 .', level: -8, bars: [1, 20] },
    { plays: 'drum', line: 'd2 . . .', level: -13, bars: [21, 28] },
    { plays: 'drum', line: 'd2 . . a2 . . d2 . | d2 . a2 . d2 . d2 . | d2 . . .', level: -8, bars: [29, 31] },
    { plays: 'shaker', line: '. . 0 . . . 0 0', level: -20, side: 0.5, bars: [5, 20] },
  ],
};
