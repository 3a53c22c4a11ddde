/*
 * Checks with worked positions how rows, columns and labels keep their layout right when something
 * in them changes. The tests read places and sizes straight after each change, with no wait or
 * update call between. They build their nodes unattached to the stage, but the font meter and the
 * file store are shared with whatever else runs here.
 */
import { expect, test } from 'vitest';
import type { StageNode } from '../node/StageNode';
import { textMeter } from '../text/TextMeter';
import { Box } from './Box';
import { files } from '../files/Files';
import { HBox } from './HBox';
import { Label } from './Label';
import { remeasure } from './remeasure';
import { VBox } from './VBox';

function block(width: number, height: number): Box {
  const box = new Box();
  box.setSize(width, height);
  return box;
}

const places = (box: StageNode): number[][] => box.children.map(({ x, y }) => [x, y]);

test('a row follows every change of its children at once', () => {
  const row = new HBox();
  row.space = 10;
  row.align = 'middle';
  const first = row.add(block(50, 20));
  const text = row.add(new Label('12'));
  text.fontSize = 20;
  const last = row.add(block(30, 40));
  expect(places(row)).toEqual([
    [0, 10],
    [60, 10],
    [90, 0],
  ]);
  expect([row.width, row.height]).toEqual([120, 40]);

  // The text is now 40 wide, and the hidden first child still takes its place: 50 + 10 + 40 + 10 =
  // 110. Doubling the first child's scale makes it 100 wide and 40 high, so the last moves to 160
  // and the first fills the row's height at y 0.
  text.text = '1234';
  first.visible = false;
  expect(last.x).toBe(110);
  first.scale = 2;
  expect([last.x, first.y]).toEqual([160, 0]);
  first.layoutEnabled = false;
  text.destroy();
  expect([last.x, row.height]).toEqual([0, 40]);
});

test('a column that hangs on its parent keeps its children aligned', () => {
  const holder = block(200, 100);
  const column = new VBox();
  column.align = 'right';
  column.left = column.right = 0;
  column.add(block(50, 20));
  // The anchor puts the pivot at 40 of 80, so a right edge at 200 means x = 200 - 80 + 40 = 160.
  column.add(block(80, 20)).anchorX = 0.5;
  holder.add(column);
  expect(places(column)).toEqual([
    [150, 0],
    [160, 20],
  ]);
  holder.width = 300;
  expect(places(column)).toEqual([
    [250, 0],
    [260, 20],
  ]);
});

// Six characters of 20 and a left padding of 10 make 130; one line with 3 above and 4 below makes
// 27. At a width of 70 only three characters fit a line, so two lines and the leading give 20 + 5
// + 20 + 7 = 52.
test('a wrapped label grows with its text and shrinks with more room', () => {
  const label = new Label('一二三四五六');
  label.fontSize = 20;
  label.leading = 5;
  label.padding = '3,0,4,10';
  expect([label.width, label.height]).toEqual([130, 27]);
  label.wordWrap = true;
  label.width = 70;
  expect(label.height).toBe(52);
  label.width = 130;
  expect(label.height).toBe(27);
  label.text = '一二三四五六七';
  expect(label.height).toBe(52);
});

test('a row follows when its texts are measured with another font', () => {
  const row = new HBox();
  row.add(new Label('一二')).fontSize = 20;
  const last = row.add(block(10, 10));
  expect(last.x).toBe(40);
  // The meter is shared, so its own function is kept here, called by the replacement and put back
  // before the result is checked.
  const { width } = textMeter;
  textMeter.width = (text, style) => width(text, style) * 1.5;
  remeasure(row);
  textMeter.width = width;
  expect(last.x).toBe(60);
});

test('digits of a picture font shrink by a fifth at most to fit into their label', () => {
  const digits = new Map([...'0123456789'].map((digit) => [digit, { advance: 10 }]));
  files.put('font/digits.fnt', { size: 20, lineHeight: 20, glyphs: digits });
  const label = new Label('12345678');
  label.font = 'digits';
  expect(label.textWidth).toBe(80);
  label.width = 70;
  expect(label.textWidth).toBe(70);
  // Eight digits need 80, so a width of 40 would take half the size; shrinking stops at four
  // fifths, which is 64.
  label.width = 40;
  expect(label.textWidth).toBe(64);
});
