/*
 * Checks rich text by the pieces it would draw: their words, looks and places, read straight from
 * the node without a screen. Nodes get a font size of 20 and a leading of 4, so a full-width sign
 * is 20 wide and lines start 24 apart. Only the tap test puts its node on the shared stage.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { TextPiece } from '../draw/pieces';
import { pointer } from '../input/Pointer';
import { stage } from '../stage/Stage';
import { escapeMarkup } from '../text/markup';
import { RichText } from './RichText';

// The stage is shared by the tests, so a node left on it could take taps meant for a later one.
afterEach(() => stage.destroyChildren());

function text(markup: string, fontSize = 20): RichText {
  const node = new RichText();
  Object.assign(node.style, { fontSize, color: '#ffffff', leading: 4 });
  node.innerHTML = markup;
  return node;
}

const shown = (node: RichText): string[] => node.pieces.map((piece) => (piece as TextPiece).text);

test.each([
  ['a foreign tag', '<b>重要</b>', ['<b>重要</b>']],
  ['a tag that never ends', '价格 < 100 <span', ['价格 < 100 <span']],
  ['a span that is not closed', '甲<span color="#ff0000">乙', ['甲', '乙']],
  ['an end without a start', '甲</span>乙', ['甲', '乙']],
  ['entities, of which an unknown one stays', '&lt;br&gt; &amp;nbsp; &copy;', ['<br> &nbsp; &copy;']],
  ['line breaks in any spelling', '一<br>二<BR/>三</br>四<br />', ['一', '二', '三', '四']],
])('%s', (_, markup, lines) => {
  // Faulty markup is reported through `console.warn`; the spy keeps that out of the test output.
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect(shown(text(markup))).toEqual(lines);
  warn.mockRestore();
});

test('words of players stay words, also when the server has written some signs as entities', () => {
  const name = '<span color="#ff0000">&[x]';
  expect(shown(text(escapeMarkup(name)))).toEqual([name]);
  expect(shown(text(escapeMarkup('a&amp;&brkl;b&brkr;')))).toEqual(['a&[b]']);
});

test('spans change what they name, nonsense leaves the look around it', () => {
  const inner = '<span style="font-size:10px; stroke:2; color:url(x)">小</span>';
  // The inner span inherits red because `url(x)` is no colour, yet its size and stroke count.
  // After it ends, size 20 and stroke 0 return.
  const node = text(`<span color="#f00" bold="false">大${inner}大</span>常`);
  const looks = node.pieces.map((piece) => (piece as TextPiece).style);
  expect(looks.map(({ colour, size, stroke, bold }) => [colour, size, stroke, bold])).toEqual([
    ['#ff0000', 20, 0, false],
    ['#ff0000', 10, 2, false],
    ['#ff0000', 20, 0, false],
    ['#ffffff', 20, 0, true],
  ]);
});

test('the size of the content is known at once, whatever the width of the area', () => {
  const node = text('一二三四<br/>五六');
  node.width = 500;
  // Four signs of 20 make 80, and two lines make 20 + 4 + 20 = 44. At a width of 60 the fourth
  // sign wraps, which gives three lines and 68.
  expect([node.contentWidth, node.contentHeight, node.height]).toEqual([80, 44, 44]);
  node.style.width = 60;
  expect([node.contentWidth, node.contentHeight, node.width]).toEqual([60, 68, 500]);
  node.style.align = 'center';
  expect(node.pieces.map(({ x }) => x)).toEqual([0, 20, 10]);
});

test('a link goes to the next line whole, and a blank that hangs over the edge opens none', () => {
  const lines = (markup: string): number[] => {
    const node = text(markup);
    node.style.width = 80;
    return node.pieces.map(({ y }) => y / 24);
  };
  expect(lines('一二三<span href="go">前往</span>')).toEqual([0, 1]);
  // Seven signs need 140 and fit no line of 80, so this link is broken after all: one sign beside
  // the first 60 pixels, then four, then two.
  expect(lines('一二三<span href="go">前往很远的地方</span>')).toEqual([0, 0, 1, 2]);
  expect(lines('一二三<span>四 </span><br/>五')).toEqual([0, 0, 1]);
});

test('a tap on a link tells its target before the click; beside it lies what is behind', () => {
  const heard: string[] = [];
  stage.on('click', heard, (notice: { target: unknown }) =>
    heard.push(notice.target === node ? 'text' : 'stage'),
  );
  const node = stage.add(text('攻击<span color="#53C253" href="go">前往</span>'));
  node.on('link', heard, (href: string) => heard.push(href));
  // The link covers x from 40 to 80. A tap at 10 is outside even its border of 10 pixels.
  const tap = (x: number): void => (pointer.press(x, 10), pointer.release(x, 10));
  tap(60);
  tap(10);
  node.mouseEnabled = true;
  tap(10);
  expect(heard).toEqual(['go', 'text', 'stage', 'text']);
  // Destroying the children leaves the listener on the stage itself, so it is taken off here.
  stage.offAll();
});
