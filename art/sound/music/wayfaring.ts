import type { Piece } from '../score';

/** The way through the fields, heard for hours: more walk than tune. */
export const wayfaring: Piece = {
  bar: 2.86,
  chords: `Dm9 G/D Dm9 G/D  Dm9 G Am7 Am7  Fmaj7 C/E Dm7 G  Fmaj7 C/E G G
    Am7 Fmaj7 C G  Am7 Fmaj7 Dm7 G  Dm9 G/D Dmadd9 Dmadd9`,
  room: 2.2,
  parts: [
    {
      plays: 'flute',
      line: `a4 - d5 - e5 - f5 - | e5 - - d5 b4 - - - | c5 - - - e5 - - - | a4 - - - - . . .
        | a5 - - g5 e5 - c5 - | g5 - - - e5 - - - | f5 - - e5 d5 - a4 - | b4 - - - d5 - - .
        | c5 - - d5 e5 - g5 - | e5 - - - - - . . | d5 - - c5 b4 - a4 - | g4 - - - - . . .`,
      level: -2,
      side: 0.1,
      bars: [5, 16],
    },
    {
      plays: 'bell',
      line: `. . e5 - - . g5 - | . . e5 - - . c5 - | . . d5 - - . g5 - | . . d5 - - . b4 -
        | . . e5 - - . a5 - | . . g5 - - . e5 - | . . f5 - - . a5 - | . . g5 - - . d5 -`,
      level: -3,
      side: 0.3,
      bars: [17, 24],
    },
    {
      plays: 'flute',
      line: 'a4 - d5 - e5 - f5 - | e5 - - d5 b4 - - - | d5 - - - - - . . | . . . .',
      level: -3,
      side: 0.1,
      bars: [25, 28],
    },
    { plays: 'mallet', line: '0 2 3 2 4 2 3 2', floor: 'a3', level: -7, side: 0.35, bars: [1, 16] },
    { plays: 'harp', line: '0 1 2 3 4 3 2 1', floor: 'a3', level: -6, side: -0.35, bars: [9, 26] },
    { plays: 'harp', line: '0 1 2 3 4 5 6 - | . . . .', floor: 'd3', level: -6, side: -0.35, bars: [27, 28] },
    { plays: 'strings', line: '0123 - - -', floor: 'a3', level: -10, side: 'wide', bars: [1, 27] },
    { plays: 'bass', line: 'r . . r r . . .', level: -7, bars: [1, 26] },
    { plays: 'drum', line: 'd2 . . . . d2 . .', level: -13, bars: [5, 26] },
    { plays: 'shaker', line: '. 0 . 0 . 0 . 0', level: -21, side: -0.5, bars: [9, 24] },
  ],
};
