/*
 * Checks which wrapped lines a multiline TextInput puts into its pieces once the text needs more
 * lines than the height holds.
 */
import { expect, test } from 'vitest';
import { TextInput } from './TextInput';

/**
 * A width of 100 without padding holds five characters of size 20.
 */
const field = (height: number, text: string): TextInput =>
  Object.assign(new TextInput(), { multiline: true, fontSize: 20, padding: '0', width: 100, height, text });

test.each([
  ['a short text', 44, '一二三', '一二三'],
  ['the last line of a long one', 44, '一二三四五六七', '六七'],
  ['no blank line at its end', 44, '一二三\n', '一二三'],
  ['as many lines as have room', 72, '一二三四五六七八九十甲乙丙丁戊己', '六七八九十\n甲乙丙丁戊\n己'],
])('a field for long texts shows %s, uncut', (_what, height, text, shown) => {
  expect(field(height, text).pieces).toEqual([expect.objectContaining({ text: shown })]);
});
