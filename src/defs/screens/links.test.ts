/*
 * Pins how links are packed into one number and read from chat text.
 */
import { expect, test } from 'vitest';
import { linkKey, parseChatLink } from './links';

test('a link without a sub id leads to sub id 0', () => {
  // 43 * 1000 + 4 gives 43004; undefined and null both add 0.
  expect([linkKey(43, 4), linkKey(43), linkKey(43, null)]).toEqual([43004, 43000, 43000]);
});

test('a chat line holds its link as four numbers', () => {
  expect(parseChatLink('43,4,0,1')).toEqual({ mainId: 43, subId: 4, param: 0, labelIndex: 1 });
});
