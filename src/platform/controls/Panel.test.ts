/*
 * Puts a `Panel` on the shared stage and checks how its scroll range, fades and child layout
 * follow its size and content, and when a finger taps a button inside it or scrolls instead. Most
 * cases start from `column`, whose content is 100 higher than the panel, so expected positions can
 * be worked out from that.
 */
import { afterEach, expect, test } from 'vitest';
import { clock } from '../clock/Clock';
import { pointer } from '../input/Pointer';
import type { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';
import { Box } from './Box';
import { Button } from './Button';
import { Panel } from './Panel';
import { VBox } from './VBox';

afterEach(() => {
  stage.destroyChildren();
  // The screen is shared too; without this the small one of the last test would outlive it.
  stage.setScreen(640, 1136);
});

function block<T extends StageNode>(node: T, width: number, height: number): T {
  node.setSize(width, height);
  return node;
}

/**
 * Two blocks of 200 in a height of 300 leave 100 to scroll. The button is the upper block, so a
 * press at y 150 hits it.
 */
function column(): { panel: Panel; rows: VBox; button: Button } {
  const panel = stage.add(block(new Panel(), 200, 300));
  panel.vScrollBarSkin = 'bar.png';
  const rows = panel.add(new VBox());
  const button = rows.add(block(new Button(), 200, 200));
  rows.add(block(new Box(), 200, 200));
  return { panel, rows, button };
}

test('the way to scroll follows the content at once', () => {
  const { panel, rows } = column();
  panel.scrollTo(0, Infinity);
  expect(panel.vScrollBar!.value).toBe(100);
  // Content of 450 in 300 gives a range of 150. Removing the block must pull the panel back from
  // 150 to 100, and a height of 390 leaves only 10.
  const more = rows.add(block(new Box(), 200, 50));
  panel.scrollTo(0, Infinity);
  expect([panel.vScrollBar!.value, panel.inner.y]).toEqual([150, -150]);
  more.destroy();
  expect(panel.inner.y).toBe(-100);
  panel.height = 390;
  expect(panel.inner.y).toBe(-10);
});

test('the content fades at an edge until its end is reached', () => {
  const { panel } = column();
  const fades = (): number[] => [panel.softTop, panel.softBottom];
  expect(fades()).toEqual([0, 64]);
  panel.scrollTo(0, 60);
  // 60 are hidden above and 40 below, and each fade is 16 less than that. With all 100 hidden at
  // one side it is 64.
  expect(fades()).toEqual([44, 24]);
  panel.scrollTo(0, Infinity);
  expect(fades()).toEqual([64, 0]);
});

test('a strip that scrolls sideways fades at its left and right', () => {
  const strip = new Panel();
  strip.hScrollBarSkin = 'bar.png';
  strip.setSize(200, 40);
  strip.add(block(new Box(), 500, 40));
  strip.scrollTo(36, 0);
  // 36 are hidden at the left and 264 at the right. Without a vertical bar the top and bottom do
  // not fade.
  expect([strip.softLeft, strip.softRight, strip.softTop, strip.softBottom]).toEqual([40, 50, 0, 0]);
});

test('relative keys of the children mean the panel, not its content', () => {
  const { panel } = column();
  const child = panel.add(block(new Box(), 50, 20));
  child.right = 10;
  child.bottom = 0;
  // 200 - 50 - 10 = 140 and 300 - 20 = 280. Measured from the content, which is 400 high, the
  // child would stand at 380.
  expect([child.x, child.y]).toEqual([140, 280]);
  panel.width = 300;
  expect(child.x).toBe(240);
});

test('a button in a panel is tapped, unless the finger scrolls', () => {
  const { panel, button } = column();
  let taps = 0;
  button.on('click', undefined, () => taps++);
  pointer.press(50, 150);
  expect(button.pressed).toBe(true);
  // A move of 3 is still a tap: the button clicks and the content stays.
  pointer.move(50, 147);
  pointer.release(50, 147);
  expect([taps, button.pressed, panel.inner.y]).toEqual([1, false, 0]);

  pointer.press(50, 150);
  for (const y of [138, 120, 100]) {
    clock.step(16);
    pointer.move(50, y);
  }
  // The finger goes 50 and the content 40. The button is let go as soon as the panel scrolls,
  // before the release, so no click follows.
  expect([button.pressed, panel.inner.y]).toEqual([false, -40]);
  pointer.release(50, 100);
  expect(taps).toBe(1);
});

test('on a small phone a tap may roll as far as on a large one', () => {
  stage.setScreen(320, 568);
  const { panel, button } = column();
  let taps = 0;
  button.on('click', undefined, () => taps++);
  const roll = (way: number): void => {
    pointer.press(50, 150);
    // The way is doubled because the screen is half as wide as the usual 640. A roll of 9 moves
    // the pointer by 18 and still taps; 10 moves it by 20 and does not.
    pointer.move(50, 150 - way * 2);
    pointer.release(50, 150 - way * 2);
  };
  roll(9);
  expect([taps, panel.inner.y]).toEqual([1, 0]);
  roll(10);
  expect(taps).toBe(1);
});
