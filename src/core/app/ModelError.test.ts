/*
 * Checks, through App.error, the text that ModelError builds for a known and an unknown code.
 */
import { expect, test, vi } from 'vitest';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../../rules/testing/useTables';
import { App } from './App';
import { presenters } from './presenters';

test.each([
  ['markup in its arguments stays text', 7, '&lt;img src=&quot;x&quot;&gt; has 3'],
  ['a code that no row explains is shown itself', 8, '错误 8'],
])('a message: %s', (_name, id, text) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Code 7 has a text but no kind, so msgBox takes its default branch and the text reaches fly.
  useTables({ c_msgCode: { 7: { text: 900 } } });
  setLangTexts({ 900: '%s has %s' });
  const fly = (presenters.fly = vi.fn());
  new App().error({ id, data: ['<img src="x">', 3] });
  expect(fly.mock.calls).toEqual([[text]]);
});
