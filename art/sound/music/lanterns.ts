import type { Piece } from '../score';

/** The city in the evening, a slow dance. */
export const lanterns: Piece = {
  bar: 2.04,
  chords: `F C/E Dm7 Am7  Bbmaj7 F/A Gm7 C7  F C/E Dm7 Am7  Bbmaj7 F/A C7 F
    Bbmaj7 C Am7 Dm7  Gm7 C7 F6 F6  Bbmaj7 C Am7 Dm7  Gm9 C7sus4 F6 F6`,
  room: 1.9,
  parts: [
    {
      plays: 'mallet',
      line: `a4 - c5 | g4 - c5 | f4 g4 a4 | c5 - - | d5 - c5 | a4 - f4 | bb4 a4 g4 | e4 - -
        | a4 - c5 | g4 - c5 | f4 g4 a4 | e5 - - | d5 - f5 | c5 - a4 | bb4 a4 g4 | f4 - -`,
      side: 0.2,
      bars: [1, 16],
    },
    {
      plays: 'flute',
      line: `f5 - d5 | e5 - c5 | e5 d5 c5 | a4 - - | bb4 c5 d5 | e5 - g5 | f5 - - | c5 - .
        | d5 - f5 | g5 - e5 | e5 d5 c5 | d5 - a4 | bb4 a4 g4 | c5 - g4 | a4 - - | . . .`,
      level: -1,
      side: 0.25,
      bars: [17, 32],
    },
    { plays: 'mallet', line: '. 3 4 5 4 3', floor: 'f4', level: -10, side: 0.5, bars: [17, 30] },
    { plays: 'bell', line: '. . . . 5 . | . . . . . .', floor: 'f4', level: -11, side: -0.6, bars: [1, 30] },
    { plays: 'harp', line: '. 012 123', floor: 'f3', level: -8, side: -0.4, bars: [1, 30] },
    { plays: 'harp', line: '0 1 2 3 4 5 | . . .', floor: 'f3', level: -6, side: -0.4, bars: [31, 32] },
    { plays: 'strings', line: '012 - -', floor: 'g3', level: -12, side: 'wide', bars: [9, 30] },
    { plays: 'bass', line: 'r . .', level: -6, bars: [1, 31] },
    { plays: 'shaker', line: '. 0 0', level: -20, side: 0.55, bars: [9, 30] },
  ],
};
