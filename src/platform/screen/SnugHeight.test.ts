/*
 * Checks the heights that a dialog and its parts take once its lists have rows. Each test shows a
 * dialog, fills it with cells 100 high and moves the shared clock on before it reads a size. In
 * the dialog declared here both lists reach from 80 to 480, so at most 280 can be taken out of it:
 * their 400 less the 120 that a list keeps.
 */
import { expect, test } from 'vitest';
import { clock } from '../clock/Clock';
import { Box } from '../controls/Box';
import { Label } from '../controls/Label';
import { List } from '../controls/List';
import { Panel } from '../controls/Panel';
import { VBox } from '../controls/VBox';
import type { StageNode } from '../node/StageNode';
import { buildLayout } from '../layout/buildLayout';
import { BaseDialog } from './BaseDialog';
import { dialogs } from './dialogs';
import { SnugHeight } from './SnugHeight';

/** 600 high: a frame, a card from 60 to 500 with a list in a box on it, words for an empty list, a button. */
class Offers extends BaseDialog {
  declare frame: Box;
  declare card: Box;
  declare list: List;
  declare other: List;
  declare words: Label;
  declare button: Box;

  protected override createChildren(): void {
    const node = (type: string, name: string, y: number, height: number, props = {}, child = []) => ({
      type,
      props: { var: name, y, width: 100, height, ...props },
      child,
    });
    const list = (name: string) => node('List', name, 20, 400, { vScrollBarSkin: 'bar.png' });
    // Both lists stand on the same spot. The hidden one has a say too, because the check for
    // visibility begins at the list's parent, and it is cut by the same amount.
    const inside = [list('list'), { ...list('other'), props: { ...list('other').props, visible: false } }];
    buildLayout(
      this,
      {
        type: 'Dialog',
        props: { width: 100, height: 600, isSnug: true },
        child: [
          node('Box', 'frame', 0, 600),
          node('Box', 'card', 60, 440, {}, inside as never),
          node('Label', 'words', 260, 40),
          node('Box', 'button', 520, 60),
        ],
      },
      'Offers',
    );
    for (const rows of [this.list, this.other]) rows.cellFactory = () => cell();
  }
}

function cell(): StageNode {
  const box = new Box();
  box.setSize(100, 100);
  return box;
}

function open(count: number): Offers {
  const dialog = new Offers();
  dialogs.show(dialog);
  fill(dialog, count);
  return dialog;
}

/**
 * The step is needed: new rows ask for a fit through callLater, so sizes read before it would
 * still be the old ones.
 */
function fill(dialog: Offers, count: number): void {
  dialog.list.array = Array.from({ length: count }, (_, i) => i);
  clock.step(16);
}

const shape = ({ height, frame, card, list, other, words, button }: Offers): number[] => [
  height,
  frame.height,
  card.height,
  list.height,
  other.height,
  words.y,
  button.y,
];

// One row leaves 300 free, but 280 go: 600 becomes 320 and the button moves from 520 to 240. The
// words stand within the list's span and move by half, from 260 to 120. Nine rows leave nothing
// free, so nothing changes.
test.each([
  ['one row', 1, [320, 320, 160, 120, 120, 120, 240]],
  ['two rows', 2, [400, 400, 240, 200, 200, 160, 320]],
  ['more rows than there is room for', 9, [600, 600, 440, 400, 400, 260, 520]],
])('a dialog with %s ends below them', (_, count, expected) => {
  const dialog = open(count);
  expect(shape(dialog)).toEqual(expected);
  dialog.close();
});

test('a list on a page that is not open yet has its room too', () => {
  const dialog = new Offers();
  dialogs.show(dialog);
  // Filled before the step, so that the first fit sees both lists. Three rows leave 100 free here,
  // and this smaller room wins over the 280 of the other list.
  dialog.other.array = [1, 2, 3];
  fill(dialog, 1);
  expect(dialog.other.height).toBe(300);
  dialog.close();
});

test('an open dialog grows with its list, up to its full height, but never shrinks', () => {
  const dialog = open(0);
  const centre = dialog.y + dialog.height / 2;
  // The empty list was cut to 120. Three rows lack 180, which come back: 320 becomes 500. One row
  // would free 180 again, but after the first fit a gain counts as 0. Fifty rows get the last 100
  // back and no more.
  fill(dialog, 3);
  expect(shape(dialog)).toEqual([500, 500, 340, 300, 300, 210, 420]);
  expect(dialog.y + dialog.height / 2).toBe(centre);
  fill(dialog, 1);
  expect(dialog.height).toBe(500);
  fill(dialog, 50);
  expect(shape(dialog)).toEqual([600, 600, 440, 400, 400, 260, 520]);
  dialog.close();
});

test('a panel counts the rows that code adds to the box in it', () => {
  const dialog = new BaseDialog();
  const panel = dialog.add(new Panel());
  panel.vScrollBarSkin = 'bar.png';
  panel.setSize(100, 500);
  dialog.setSize(100, 600);
  const rows = panel.add(new VBox());
  // Must come after the skin is set: the constructor gathers the lists, and passes over a panel
  // that has no vertical bar.
  new SnugHeight(dialog).follow();
  dialogs.show(dialog);
  rows.add(cell());
  rows.add(cell());
  clock.step(16);
  expect([dialog.height, panel.height]).toEqual([300, 200]);
  dialog.close();
});
