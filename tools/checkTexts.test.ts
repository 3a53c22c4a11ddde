import { expect, it, test } from 'vitest';
import { texts } from '../content/texts';
import { sourceFaults, textFaults } from './checkTexts';

it('finds every text that the program, its screens and its data ask for', () => {
  expect(textFaults()).toEqual([]);
}, 30_000);

const known = { 1: 'plain', 2: 'one %s', 3: '%s of %s', 4: '<span color="%s">%s</span>' };

test.each([
  ['getLang(9)', ['text 9 is missing']],
  ['getLang(1) + getLang(2, name(a, b))', []],
  ['getLang(2)', ['text 2 takes 1 values and gets 0: one %s']],
  ['getLang(3, left)', ['text 3 takes 2 values and gets 1: %s of %s']],
  ['getLang(1, left)', ['text 1 takes 0 values and gets 1: plain']],
  ["getLang(4, '#fff', f('a, b)', [1, 2]))", []],
  ["getLang(1, '')", []],
  ['getLang(3, ...counts)', []],
  ['format(getLang(2) + getLang(3), a, b, c)', []],
  ['getLang(isOpen ? 1 : 9)', ['text 9 is missing']],
  ['const LANG = { closed: 9, open: 1 }; getLang(LANG.open); getLang(LANG.closed)', ['text 9 is missing']],
  ['getLang(row[t_item_name] ?? 0)', []],
])('reads %s', (source, faults) => {
  expect(sourceFaults(source, known)).toEqual(faults);
});

it('refuses a text that stands in two places', () => {
  expect(() => texts({ forge: { 5: 'a' }, pets: { 5: 'b' } })).toThrow('Text 5 stands in forge and in pets');
});
