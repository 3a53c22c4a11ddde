/*
 * Checks the written constants as text: neighbouring places count as one value, `%s%s` giving
 * `TextId<1>`, and a repeated name throws with both ids.
 */
import { expect, test } from 'vitest';
import { namesFile } from './makeTexts';

test('a name tells how many values its text takes, and belongs to one text', () => {
  expect(namesFile({ 4: 'unnamed', 7: ['rank', '%s of %s'], 8: ['price', '<b>%s%s</b>'] })).toContain(
    'rank = 7 as TextId<2>;\n/** <b>%s%s</b> */\nexport const price = 8 as TextId<1>;',
  );
  expect(() => namesFile({ 7: ['rank', 'a'], 9: ['rank', 'b'] })).toThrow(
    'Texts 7 and 9 are both named rank',
  );
});
