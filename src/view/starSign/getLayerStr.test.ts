/*
 * Checks the wording of layers where it changes: below ten, at ten, and on both sides of twenty.
 */
import { afterEach, expect, test } from 'vitest';
import { setLangTexts } from '../../defs/util/lang';
import { getLayerStr } from './getLayerStr';

// The texts are shared by the whole module, so they are emptied after the test.
afterEach(() => setLangTexts({}));

test('layers are told in words', () => {
  setLangTexts({ 169: '零,一,二,三,四,五,六,七,八,九,十', 172: '第%s层' });
  const told = [1, 9, 10, 11, 20, 21, 99].map(getLayerStr).join(' ');
  expect(told).toBe('第一层 第九层 第十层 第十一层 第二十层 第二十一层 第九十九层');
});
