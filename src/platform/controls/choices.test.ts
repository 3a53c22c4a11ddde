/*
 * Drives tabs, check boxes and buttons on the real stage, by pointer taps and by setting their
 * properties, and checks which calls and events follow and what is drawn. Emptying the stage after
 * each test keeps its controls from catching the taps of the next one.
 */
import { afterEach, expect, test } from 'vitest';
import { files } from '../files/Files';
import { pointer } from '../input/Pointer';
import { stage } from '../stage/Stage';
import { Button } from './Button';
import { CheckBox } from './CheckBox';
import { Tab } from './Tab';

afterEach(() => stage.destroyChildren());

/**
 * Three buttons of 100 by 50 side by side, so a tap at x 150 meets "item1" and one at x 250 meets
 * "item2".
 */
function tab(): Tab {
  const row = new Tab();
  for (let i = 0; i < 3; i++) {
    const button = new Button();
    button.name = `item${i}`;
    button.setSize(100, 50);
    row.add(button);
  }
  return stage.add(row);
}

const chosen = (row: Tab): boolean[] => [0, 1, 2].map((i) => row.buttonAt(i)!.selected);

function tap(x: number, y: number): void {
  pointer.press(x, y);
  pointer.release(x, y);
}

test('a handler may set the index back; the last value stays', () => {
  const row = tab();
  const calls: number[] = [];
  // Setting the index inside the handler calls it again before the outer call ends, hence the
  // calls 2 and then 0 for one tap. Tapping the chosen button again makes no call, and neither
  // does setting -1, which only clears the choice.
  row.selectHandler = (index) => {
    calls.push(index);
    if (index === 2) row.selectedIndex = 0;
  };
  tap(150, 20);
  tap(150, 20);
  expect([calls, chosen(row)]).toEqual([[1], [false, true, false]]);
  tap(250, 20);
  expect([calls, row.selectedIndex, chosen(row)]).toEqual([[1, 2, 0], 0, [true, false, false]]);
  row.selectedIndex = -1;
  expect([calls.length, chosen(row)]).toEqual([3, [false, false, false]]);
});

test('a check box tells of every change, and taps beside its small mark count', () => {
  const box = stage.add(new CheckBox());
  box.setSize(40, 40);
  box.moveTo(100, 100);
  const changes: boolean[] = [];
  box.on('change', undefined, () => {
    changes.push(box.selected);
    // The third change is answered by a fourth from within the handler; the exact count keeps it
    // from answering itself again. Setting true right after the tap changes nothing and is not
    // told.
    if (changes.length === 3) box.selected = false;
  });
  // The box covers 100 to 140 both ways, so this tap lands 5 beyond its left and lower edges.
  tap(95, 145);
  box.selected = true;
  box.selected = false;
  box.selected = true;
  expect([changes, box.selected]).toEqual([[true, false, true, false], false]);
});

test('buttons of all colours wear the same grey while they rest', () => {
  const names = ['button_ember', 'button_violet', 'small_rose', 'mini_violet', 'button_grey', 'small_grey'];
  for (const name of names) {
    const path = `ui_comm1/${name}.png`;
    const page = { path, source: undefined };
    files.put(path, { page, frame: [0, 0, 200, 219], width: 200, height: 219 });
  }
  const worn = (name: string, disabled: boolean): string | undefined => {
    const button = stage.add(new Button());
    Object.assign(button, { skin: `ui_comm1/${name}.png`, stateNum: 3, disabled });
    const [face] = button.pieces;
    return face.kind === 'picture' ? face.texture?.page.path : undefined;
  };
  // Only the four coloured names are worn disabled: "button_" faces turn to the large grey
  // picture, "small_" and "mini_" both to the small one.
  expect(names.slice(0, 4).map((name) => worn(name, true))).toEqual([
    'ui_comm1/button_grey.png',
    'ui_comm1/button_grey.png',
    'ui_comm1/small_grey.png',
    'ui_comm1/small_grey.png',
  ]);
  expect(worn('button_ember', false)).toBe('ui_comm1/button_ember.png');
});
