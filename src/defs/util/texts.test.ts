/*
 * Checks the filling of text places, the lookup of texts by id and the helpers that build on them
 * for names, hours, rates and chat. The texts are set once before the tests, and the last test
 * sets its own, so expected strings depend on those entries as much as on the code under test.
 */
import { beforeAll, expect, test } from 'vitest';
import * as Lang from '../lang';
import { format, getLang, setLangTexts } from './lang';
import {
  checkSensitiveWord,
  formatHour,
  getRandomName,
  ratePercent,
  replaceSensitiveWord,
  tranStrigToUBB,
} from './texts';

beforeAll(() => {
  // The gap after Bob is needed below: filler name 2 is an empty string, which falls back to Ann
  // just as index 7 past the end does.
  setLangTexts({
    7000: 'd',
    7001: 'h',
    7002: 'now',
    19078: 'Ann,Bob,,Dan',
    9023: 'shadowed',
    50: '%s of %s',
    [Lang.paymentCancelled]: 'cancelled',
  });
});

test.each([
  ['one value for a run of two places', '%s%s!', [1, 2], '1!'],
  ['places in order, further values ignored', '%s-%s', [1, 20, 3], '1-20'],
  ['values that look like patterns', 'a%s', ['$&%s'], 'a$&%s'],
  ['places without a value', '%s/%s', [1], '1/%s'],
])('format fills %s', (_case, text, values, filled) => {
  expect(format(text, ...values)).toBe(filled);
});

test.each([
  ['a text of the table', [50, 1, 2], '1 of 2'],
  ['a text without arguments as it is', [9001], '%s-%s服'],
  ["the program's own text first", [9023], '确定'],
  ['what the table lacks from the program', [Lang.guildFromLevel, 7], '7级可加入'],
  ['a translation of that from the table', [Lang.paymentCancelled], 'cancelled'],
  ['nothing for an unknown id', [51, 1], ''],
] as [string, [number, ...unknown[]], string][])('getLang gives %s', (_case, args, text) => {
  expect(getLang(...args)).toBe(text);
});

// 25.5 hours leave 1.5 after one day. 48 leave 0, and 1/60 is not above the limit of one minute,
// so both end in the text for no hours.
test.each([
  [25.5, '1d1.50h'],
  [48, '2dnow'],
  [1 / 60, 'now'],
  [0.5, '0.50h'],
])('%f hours are shown as %s', (hours, text) => {
  expect(formatHour(hours)).toBe(text);
});

test.each([
  [1, 'Bob'],
  [2, 'Ann'],
  [7, 'Ann'],
])('filler name %i is %s', (index, name) => {
  expect(getRandomName(index)).toBe(name);
});

test('sensitive words are found, and their first occurrence becomes one star', () => {
  expect(checkSensitiveWord('a plain line', ['', 'bad'])).toBe(false);
  expect(checkSensitiveWord('not bad', ['', 'bad'])).toBe(true);
  expect(replaceSensitiveWord('bad, bad luck', ['', 'bad', 'luck'])).toBe('*, bad *');
});

test('chat text keeps its own ampersands apart from the entities', () => {
  // The ampersand has to be replaced first; done last, it would turn the new &brkl; into
  // &amp;brkl;.
  expect(tranStrigToUBB('a&[b]')).toBe('a&amp;&brkl;b&brkr;');
  expect(tranStrigToUBB(5)).toBe('5');
});

// 1234 makes 123.4 tenths of a percent, rounded to 123; 5 makes 0.5, which rounds up to 1.
test.each([
  [1234, '12.3%'],
  [10000, '100.0%'],
  [5, '0.1%'],
])('rate %i is %s', (rate, text) => {
  expect(ratePercent(rate)).toBe(text);
});

test('fills a named text only with as many values as it takes', () => {
  setLangTexts({ [Lang.bag]: 'Bag', [Lang.nameAndCount]: '%s×%s' });
  expect(getLang(Lang.nameAndCount, 'Gold', 5)).toBe('Gold×5');
  // @ts-expect-error a value is missing
  expect(getLang(Lang.nameAndCount, 'Gold')).toBe('Gold×%s');
  // @ts-expect-error it takes none
  expect(getLang(Lang.bag, 5)).toBe('Bag');
  // @ts-expect-error only names are written by hand
  expect(getLang(7)).toBe('Bag');
});
