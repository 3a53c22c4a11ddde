/*
 * Checks the text helpers, from parsing and markup to labels, badges and scaled pictures. Most
 * cases call a function and compare its result; the controls are built without a stage and read
 * directly. The language texts set before each test supply the unit signs and the badge's wording.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { RichText } from '../../platform/controls/RichText';
import { files } from '../../platform/files/Files';
import { StageNode } from '../../platform/node/StageNode';
import { readMarkup } from '../../platform/text/markup';
import { setLangTexts } from '../../defs/util/lang';
import { getTextHeight } from '../../defs/util/textSize';
import { useTables } from '../../rules/testing/useTables';
import { insert, memorize } from '../../rules/text/functions';
import { changeNum, createBox, createHBox, getNameColorByPkValue } from './labels';
import { showNeed } from './needs';
import { writeLine } from './styleText';
import { formatByWan } from '../../rules/text/numbers';
import { readGroups, readNumbers, stringFormat, strToArrInArr, strToObj } from '../../rules/text/parameters';
import { resetImgScale, showBuff } from './pictures';
import { getPropHtmlString } from '../../rules/text/properties';
import { link, span } from '../../rules/text/spans';
import { getStringLength, isChinese } from '../../rules/text/strings';

beforeEach(() => {
  setLangTexts({ 3115: 'W', 3116: 'Y', 7046: 'pray+%s' });
});

// The results are computed while this table is built, before `beforeEach` runs, so these cases
// cannot use language texts. They show that full-width separators work like plain ones, that a
// closing semicolon adds no group, that -5 stays a string, and that a key without a value gets
// NaN.
test.each<[string, unknown, unknown]>([
  ['numbers', readNumbers('2,5,8'), [2, 5, 8]],
  ['a single number', readNumbers(7), [7]],
  ['no list', readNumbers(undefined), []],
  ['groups', readGroups('100,7001;300,7002;'), [[100, 7001], [300, 7002]]], // prettier-ignore
  ['groups by other signs', readGroups('8:1,99:500', ',', ':'), [[8, 1], [99, 500]]], // prettier-ignore
  ['mixed groups', strToArrInArr('a, 1.5；3'), [['a', 1.5], [3]]],
  ['no plain number', strToArrInArr('-5,'), [['-5', '']]],
  ['no groups', strToArrInArr(''), []],
  ['a map', strToObj('1:2，3：4x,,5'), { 1: 2, 3: 4, 5: NaN }],
  ['placeholders', stringFormat('%s/%d/%s %% %x', [3, '7.9']), '3/7/ %% %x'],
])('parameters: %s', (_case, read, expected) => {
  expect(read).toEqual(expected);
});

// Two Chinese characters and three letters make 2 * 2 + 3 = 7. `isChinese` wants every character
// to be Chinese, and is false for an empty string.
test('lengths count Chinese characters twice', () => {
  expect(['会长abc', '', 'a 1!'].map(getStringLength)).toEqual([7, 0, 4]);
  expect(['会长', '会a', ''].map(isChinese)).toEqual([true, false, false]);
});

test('lists and functions', () => {
  const list = [1, 2, 3];
  insert(list, 0, 0);
  // The list has four entries by now, so this one lands beyond its end and makes it six long.
  insert(list, 5, 5);
  expect([list.length, list[0], list[5]]).toEqual([6, 0, 5]);
  const add = vi.fn((a: number, b: number) => a - b);
  const known = memorize(add, undefined);
  // The pairs 1, 23 and 12, 3 would look alike if the arguments were simply strung together; their
  // different results show that they are kept apart.
  expect([known(1, 23), known(12, 3), known(12, 3), known(4, 4), known(4, 4)]).toEqual([-22, 9, 9, 0, 0]);
  // One call for each of the first two pairs, none for the repeated 12, 3, but two for 4, 4: a
  // result of 0 is computed again.
  expect(add).toHaveBeenCalledTimes(4);
});

test('what players write cannot become markup', () => {
  const text = '<img src="x.png"> & "me"';
  // Each part carries signs that could end a tag or an attribute. The text and the link's target
  // come back unchanged, and a colour that is none is dropped.
  const runs = readMarkup(span(text, 204) + span('b', '"><br>') + link('go', 'a">', 'red'));
  expect(runs).toEqual([
    { kind: 'text', text, look: { colour: '#ff0000' }, href: undefined },
    { kind: 'text', text: 'b', look: {}, href: undefined },
    { kind: 'text', text: 'go', look: { colour: '#ff0000' }, href: 'a">' },
  ]);
});

test('property lines', () => {
  const text = (plus: boolean, ...properties: [number, number][]): string[] =>
    readMarkup(getPropHtmlString(properties, plus)).map((run) => (run.kind === 'text' ? run.text : ''));
  expect(text(true, [3, 500])).toEqual(['攻击：', '+500', '\n']);
  // This property is shown as a percentage, with 100 to the percent: 1500 becomes 15.0%. Index 1
  // is the run after the name.
  expect(text(false, [2, 1500])[1]).toBe('15.0%');
  expect(getPropHtmlString(undefined)).toBe('');
});

// W counts ten thousands and Y hundred millions. The unit is chosen before rounding, so 99,999
// becomes 10.0W, and numbers below 10,000 get no unit.
test.each([
  [12_345, undefined, '1.2W'],
  [99_999, undefined, '10.0W'],
  [320_000_000, 2, '3.20Y'],
  [9999, undefined, '9999'],
  [12.6, 0, '13'],
  [undefined, undefined, ''],
])('%s with %s decimals is %s', (value, decimals, text) => {
  expect(formatByWan(value, decimals)).toBe(text);
});

test('a need is red until it is met', () => {
  const [held, needed] = [new Label(), new Label()];
  // The same labels are written twice, so the texts checked below are those of the second round,
  // while both colours are kept.
  const colours = [4, 5].map((num) => {
    showNeed(held, needed, { num, needNum: 5 }, 303);
    return held.color;
  });
  expect([held.text, needed.text, ...colours]).toEqual(['5', '/5', '#ff0000', '#ce7200']);
});

test('labels in rows', () => {
  const word = 'x'.repeat(15);
  const box = createBox(400, [word, word, word], ['#ffffff', '#ffffff', '#ffffff'], 20);
  // A word is 150 wide and the gap 25, so the second starts at 175. The third would reach from 350
  // to 500, beyond 400, and begins a new row.
  expect(box.children.map(({ x, y }) => [x, y])).toEqual([[0, 0], [175, 0], [0, 30]]); // prettier-ignore
  const row = createHBox(['a', 'b b b b'], ['#ff0000', '#00ff00'], 20, 0, 'top', [100, 40]);
  // The second label is too narrow for its text and breaks it into two lines of 20, which
  // `getTextHeight` must work out alike.
  expect(row.children.map(({ x, width, height }) => [x, width, height])).toEqual([
    [0, 100, 20],
    [100, 40, 40],
  ]);
  expect(getTextHeight('b b b b', 40, 20)).toBe(40);
});

test('a line that is longer than its room is smaller, and a short one in its place is not', () => {
  const text = Object.assign(new RichText(), { width: 100 });
  // One control is used for all lines, so the scale of the long one must not stay. For an empty
  // line the division by a width of 0 gives Infinity, which `Math.min` brings down to 1.
  const sizes = ['x'.repeat(200), 'x', ''].map((line) => {
    writeLine(text, line);
    return [
      text.contentWidth * text.scale <= 100,
      text.contentHeight <= text.style.fontSize,
      text.scale === 1,
    ];
  });
  expect(sizes).toEqual([[true, true, false], [true, true, true], [true, true, true]]); // prettier-ignore
});

test('a label counts up to its final value', () => {
  const label = new Label('0');
  changeNum(label, 0, 3, 10, 4);
  const shown = Array.from({ length: 4 }, () => {
    clock.step(50);
    return label.text;
  });
  // The last step writes the final value itself, not 3 * 4 = 12.
  expect(shown).toEqual(['3', '6', '9', '10']);
});

test.each([
  [60, 40],
  [40, 60],
])('a picture of %i x %i is scaled by its shorter side', (width, height) => {
  files.configure({ density: 1, pages: {}, sizes: { 'a.png': [width, height], 'b.png': [10, 10] } });
  const image = new Picture();
  resetImgScale(image, 'a.png');
  // The shorter side is 40 in both cases and is brought to the default of 30: 30 / 40 = 0.75.
  expect(image.scale).toBe(0.75);
});

test('one badge of each kind', () => {
  const screen = new StageNode() as StageNode & { buffs?: Record<string, StageNode> };
  // The second badge of the same kind destroys the first, which leaves two on the screen.
  for (const kind of ['wingStrength', 'wingStrength', 'petUpStar']) showBuff({ [kind]: 20 }, [5, 6], screen);
  expect(screen.children.map((badge) => [(badge.children[0] as Label).text, badge.x, badge.scale])).toEqual([
    ['pray+20', 5, 1.3],
    ['', 5, 1],
  ]);
});

test('names turn yellow, then red', () => {
  // The limits are read at index 5 and 6 of the row, and reaching one is enough: 50 is yellow
  // already, 100 red.
  useTables({ c_game: { 11: [0, 0, 0, 0, 0, 50, 100] } });
  expect([49, 50, 100].map(getNameColorByPkValue)).toEqual(['#ffffff', '#fff000', '#ff0000']);
});
