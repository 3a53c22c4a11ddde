/*
 * Runs inkOn and styleOn against the tone of each surface. Colours that already read well must
 * come back unchanged, each colour of four game tables must reach a contrast of 4.5, and red on
 * paper must stay apart from brown.
 */
import { expect, test } from 'vitest';
import { achieveColor, ciZhuiColor, color, rebirthColor } from '../../defs/consts/colors';
import { theme } from '../controls/theme';
import { colourNumber } from './colour';
import { contrast, inkOn, styleOn } from './ink';

const TONES = { paper: 0xe8d3a6, facts: 0xe8d3a6, night: 0x3a2f78 };

test.each([
  ['paper', ['#5c411f', '#360a0a']],
  ['night', ['#ffffff', '#ffd574']],
] as const)('on %s good colours stay', (surface, good) => {
  for (const colour of good) expect(inkOn(surface, colour)).toBe(colour);
});

test.each([
  ['night', 0],
  ['night', 6],
  ['paper', 0],
  ['facts', 0],
] as const)('on %s with an outline of %d every colour of the game can be read', (surface, stroke) => {
  const written = [color, ciZhuiColor, rebirthColor, achieveColor].flatMap((table) => Object.values(table));
  // Guards the loop below, which would pass without checking anything if the tables were empty.
  expect(written.length).toBeGreaterThan(80);
  for (const colour of written as string[]) {
    const { colour: ink } = styleOn(surface, { ...theme.text, colour, stroke });
    expect(contrast(colourNumber(ink), TONES[surface]), colour).toBeGreaterThanOrEqual(4.5);
  }
});

test.each([
  ['paper', '#ff643a', false],
  ['paper', '#ff0000', true],
  ['facts', '#ff0000', false],
] as const)('on %s %s reads as red: %s', (surface, colour, isRed) => {
  const ink = colourNumber(inkOn(surface, colour));
  const [red, green] = [ink >> 16, (ink >> 8) & 255];
  // Darkening keeps the hue, so pure red keeps a green of 0, while brown keeps about half its red.
  expect(green < red / 4).toBe(isRed);
});
