/*
 * Checks where lines break and how a too wide text shrinks, using the meter that works without a
 * browser, so widths follow from character codes and font size alone.
 */
import { expect, test } from 'vitest';
import { breakLines } from './breakLines';
import { fittedText } from './fitText';
import type { TextStyle } from './TextStyle';

const PLAIN_TEXT: TextStyle = {
  font: '',
  size: 20,
  colour: '#000000',
  bold: false,
  italic: false,
  underline: false,
  underlineColour: '',
  struck: false,
  glossy: false,
  stroke: 0,
  strokeColour: '#000000',
  align: 'left',
  leading: 0,
};

// Full-width characters are 20 wide, others 10.
test.each([
  ['between any two full-width characters', '勇者斗恶龙', 60, ['勇者斗', '恶龙']],
  ['between words, whose blank may hang over', 'one two six', 70, ['one two', 'six']],
  ['a number stays whole', '攻击提升12850点', 100, ['攻击提升', '12850点']],
  ['a number or a percentage keeps the mark behind it', '提高50%，快', 70, ['提高', '50%，快']],
  ['only a word wider than the line is cut', 'ab abcdefgh', 50, ['ab', 'abcde', 'fgh']],
  ['own breaks stay, also empty lines', '一\n\n二三四', 40, ['一', '', '二三', '四']],
  ['a sign of two code units is one character', '😀😀😀', 40, ['😀😀', '😀']],
])('lines break %s', (_, text, room, lines) => {
  // In the second row "one " takes 40 and "two " would reach 80, but without its blank it ends at
  // 70 and still fits.
  expect(breakLines(text, PLAIN_TEXT, room)).toEqual(lines);
});

test('a text too long for its place shrinks by a fifth at most, then ends in an ellipsis', () => {
  // 120 wide at size 20, so the scale is 100 / 120 and the size is rounded down to 16: 6 × 16 =
  // 96.
  expect(fittedText('一二三四五六', PLAIN_TEXT, 100)).toMatchObject({ text: '一二三四五六', width: 96 });
  // 200 wide, so the scale stops at 0.8. Five characters and the full-width ellipsis take 96 at
  // size 16; a sixth would make 112.
  expect(fittedText('一二三四五六七八九十', PLAIN_TEXT, 100)).toMatchObject({
    text: '一二三四五…',
    width: 96,
  });
});
