import type { Piece } from '../score';

/** Before the game: the moon rises. */
export const moonrise: Piece = {
  bar: 3.8,
  chords: `Dm9 Bbmaj7 Fadd9 C/E  Dm9 Bbmaj7 Gm9 A7sus4
    Bbmaj7 C Am7 Dm7  Gm9 Bbmaj7 Dmadd9 Dmadd9`,
  room: 3.4,
  parts: [
    {
      plays: 'bell',
      line: `a4 - - - d5 - e5 - | f5 - - - e5 - d5 - | c5 - - - - - a4 - | g4 - - - - - . .
        | a4 - - - d5 - e5 - | f5 - - - g5 - a5 - | g5 - - - f5 - d5 - | e5 - - - - - . .
        | f5 - - e5 d5 - - - | e5 - - d5 c5 - - - | c5 - - d5 e5 - - - | f5 - - e5 d5 - - -
        | bb4 - - c5 d5 - - - | d5 - c5 - a4 - g4 - | a4 - - - - - - - | . . . .`,
      side: 0.15,
    },
    {
      plays: 'flute',
      line: `f4 - - - - - - - | e4 - - - - - - - | e4 - - - - - - - | f4 - - - a4 - - -
        | d4 - - - - - f4 - | f4 - - - d4 - - .`,
      level: -6,
      side: 0.4,
      bars: [9, 14],
    },
    {
      plays: 'harp',
      line: '0 2 3 4 6 4 3 2 | 0 2 3 4 5 4 3 .',
      floor: 'd3',
      level: -5,
      side: -0.35,
      bars: [1, 14],
    },
    { plays: 'harp', line: '0 1 2 3 4 5 6 - | . . . .', floor: 'd3', level: -5, side: -0.35, bars: [15, 16] },
    { plays: 'strings', line: '0123 - - -', floor: 'a3', level: -8, side: 'wide', bars: [1, 15] },
    { plays: 'bass', line: 'r . . .', level: -7, bars: [1, 15] },
  ],
};
