/*
 * Drives a real `List` of 100 by 50 cells on the shared stage and checks which records its cells
 * hold, where they stand and how often cells are made, drawn and woken. A fresh list before each
 * test gets a factory and a render handler that log into `made` and `drawn`, and the helpers read
 * results from the cells in view. Gestures go through the pointer, and movement that takes time is
 * read after the test itself has advanced the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { pointer } from '../input/Pointer';
import type { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';
import { Box } from './Box';
import { List } from './List';

let list: List;
let made: Cell[];
let drawn: number[];

class Cell extends Box {
  wakes = 0;

  constructor() {
    super();
    this.setSize(100, 50);
    this.mouseEnabled = true;
    const mark = this.add(new Box());
    // The list finds the mark by this name and sets its `visible` when it draws the cell or the
    // selection changes.
    mark.name = 'selectBox';
    // Counts the cell that the list makes just to measure its size; that one is kept as a spare
    // and shown later.
    made.push(this);
  }

  override onEnable(): void {
    this.wakes++;
  }
}

/**
 * Record 4 is 40, so a mix-up of index and record shows in the results.
 */
const numbers = (count: number): number[] => Array.from({ length: count }, (_, i) => i * 10);
const records = (): unknown[] => list.cells.map((cell) => cell.dataSource);
/**
 * Reads the selection from what the cells show, so a selected index out of view gives an empty
 * result.
 */
const marked = (): unknown[] =>
  list.cells.filter((cell) => cell.childNamed('selectBox')!.visible).map((cell) => cell.dataSource);

beforeEach(() => {
  made = [];
  drawn = [];
  list = new List();
  list.cellFactory = () => new Cell();
  // Looks up `drawn` at each call, so a test can assign a new array to forget earlier draws.
  list.renderHandler = (_cell, index) => drawn.push(index);
});

// The stage outlives a test; a list left on it would still be there for the next one's pointer.
afterEach(() => stage.destroyChildren());

/**
 * Room for four rows of 50. A list with a bar keeps one line more than fits, as rows can be cut at
 * both edges, which makes five cells.
 */
function scrolling(count: number): void {
  list.vScrollBarSkin = 'bar.png';
  list.setSize(100, 200);
  stage.add(list);
  list.array = numbers(count);
}

/**
 * Each way is added to y from 100 on, so negative ways push the finger up and scroll forwards. The
 * clock steps before each move to give the drag a speed.
 */
function drag(ways: number[]): void {
  let y = 100;
  pointer.press(50, y);
  for (const way of ways) {
    clock.step(16);
    pointer.move(50, (y += way));
  }
  pointer.release(50, y);
}

test('records that come off the stage are drawn by cells that woke before', () => {
  list.repeatX = 2;
  list.array = numbers(3);
  // Size is known before anything is drawn: two columns make 200, and three records need two rows,
  // 100.
  expect([list.width, list.height, drawn]).toEqual([200, 100, []]);
  let wakes = 0;
  // Notes the count at the moment of drawing; 1 means that `onEnable` ran before the handler.
  list.renderHandler = () => (wakes = made[0].wakes);
  stage.add(list);
  expect([wakes, records()]).toEqual([1, [0, 10, 20]]);
  expect(list.cells.map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [100, 0],
    [0, 50],
  ]);
  list.array = [7];
  // The two cells no longer needed must leave the stage, not just the view.
  expect([records(), made.filter((cell) => cell.staged).length]).toEqual([[7], 1]);
});

test('columns and rows are as many as fit, and follow the size at once', () => {
  list.spaceX = 10;
  list.setSize(230, 100);
  stage.add(list);
  list.array = numbers(9);
  // (230 + 10) / (100 + 10) gives two whole columns, and two rows of 50 fit in 100. At a width of
  // 320 it is 330 / 110, three columns.
  expect(records()).toEqual([0, 10, 20, 30]);
  list.width = 320;
  expect(records()).toEqual([0, 10, 20, 30, 40, 50]);
});

// Three columns of 110 fit by `repeatX`. Four cells need two rows and are shared as two and two,
// each indented by (3 - 2) * 110 / 2 = 55. Thirteen would need five rows where four fit, so
// nothing is centred and twelve are shown.
test.each([
  [1, [110]],
  [2, [55, 165]],
  [4, [55, 165, 55, 165]],
  [5, [0, 110, 220, 55, 165]],
  // As many as scroll fill their rows.
  [13, [0, 110, 220, 0, 110, 220, 0, 110, 220, 0, 110, 220]],
])('%d cells of a centred list', (count, places) => {
  list.centred = true;
  list.spaceX = 10;
  list.repeatX = 3;
  list.setSize(400, 200);
  stage.add(list);
  list.array = numbers(count);
  expect(list.cells.map(({ x }) => x)).toEqual(places);
});

test('a thousand rows are scrolled with the cells of the first screenful', () => {
  scrolling(1000);
  const first = made.length;
  expect(first).toBe(5);
  const bar = list.scrollBar!;
  // Steps of 0.7 and 2.3 rows stop between rows and sometimes skip some, so cells change ends one
  // or several at a time.
  for (let row = 0; row < 1000; row += 0.7) bar.value = row * 50;
  expect(list.cells.at(-1)!.dataSource).toBe(9990);
  for (let row = 1000; row > 0; row -= 2.3) bar.value = row * 50;
  bar.value = 0;
  expect(records()).toEqual([0, 10, 20, 30, 40]);
  expect(list.cells.map((cell) => cell.y)).toEqual([0, 50, 100, 150, 200]);
  expect(made).toHaveLength(first);
  // A cell that leaves one end is taken again for the other before spares are detached. Detaching
  // it first would wake it once more.
  expect(made.every((cell) => cell.wakes === 1)).toBe(true);
});

// 200 records in threes fill 67 lines. With 100 left there are 34 lines, 1700 high, so the bar
// must fall back to 1500 and the last cell ends at 200, the lower edge. Five records fill two
// lines, so the bar is at 0 and the last cell ends at 100.
test.each([
  [100, 990, 200],
  [5, 40, 100],
])('a scrolled list that has only %i records left shows the last one', (count, last, lowerEdge) => {
  list.repeatX = 3;
  scrolling(200);
  list.scrollTo(199);
  list.array = numbers(count);
  const cell = list.cells.at(-1)!;
  expect([cell.dataSource, cell.y + cell.height - list.scrollBar!.value]).toEqual([last, lowerEdge]);
});

test('one new record draws its cell only and keeps place and selection', () => {
  scrolling(100);
  list.selectedIndex = 42;
  list.scrollTo(40);
  drawn = [];
  list.setRecord(41, 'new');
  list.setRecord(3, 'far away');
  // Index 100 is not in the array, so the record is dropped and the length stays 100.
  list.setRecord(100, 'beyond the end');
  expect([drawn, records()[1], list.recordAt(3), list.length]).toEqual([[41], 'new', 'far away', 100]);
  expect([list.scrollBar!.value, marked()]).toEqual([2000, [420]]);
});

// 100 rows of 50 in a height of 200 can move by 4800 at most. Row -5 would be -250 and row 99
// would be 4950, so both stop at the ends.
test.each([
  [-5, 0],
  [7, 350],
  [99, 4800],
])('scrolling to row %i moves by %i', (row, moved) => {
  scrolling(100);
  list.scrollTo(50);
  list.scrollTo(row, 300);
  clock.advance(400);
  expect(list.scrollBar!.value).toBe(moved);
});

test('a changed selection calls its handler, by a tap or by code; clearing it is silent', () => {
  const chosen: number[] = [];
  scrolling(100);
  list.selectEnable = true;
  list.selectHandler = (index) => chosen.push(index);
  const tap = (): void => (pointer.press(50, 60), pointer.release(50, 60));
  tap();
  // The second tap hits the same row, and setting an equal index returns before the handler is
  // called.
  tap();
  expect([chosen, marked()]).toEqual([[1], [10]]);
  list.selectedIndex = -1;
  tap();
  // An index beyond the records is kept and reported, though no cell can be marked.
  list.selectedIndex = 500;
  list.array = numbers(2);
  expect([chosen, marked(), list.selectedIndex]).toEqual([[1, 1, 500], [], 500]);
});

test('a drag scrolls, runs on, and is no tap', () => {
  const heard: string[] = [];
  scrolling(1000);
  list.selectEnable = true;
  list.mouseHandler = (notice) => heard.push(notice.kind);
  drag([-10, -30, -30, -30]);
  const bar = list.scrollBar!;
  // The finger goes 100 but the list 90; the first 10 are used up before it scrolls.
  expect(bar.value).toBe(90);
  expect(heard.filter((kind) => kind === 'release' || kind === 'click')).toEqual([]);
  clock.advance(3000);
  expect(bar.value).toBeGreaterThan(200);
  // After the run-on the value must stay put, so a second wait may not change it.
  const rest = bar.value;
  clock.advance(1000);
  expect([bar.value, list.selectedIndex]).toEqual([rest, -1]);
});

test('a list pulled beyond its end comes back', () => {
  scrolling(1000);
  list.scrollBar!.elasticDistance = 100;
  drag([20, 50, 50, 50, 50]);
  // The finger pulls 220 downwards at the top, yet the bar may go no further than its elastic
  // distance of 100 below zero.
  expect(list.scrollBar!.value).toBeLessThan(-20);
  expect(list.scrollBar!.value).toBeGreaterThanOrEqual(-100);
  clock.advance(1000);
  expect([list.scrollBar!.value, records()[0]]).toEqual([0, 0]);
});

test('a handler may change the list while it is drawn', () => {
  stage.add(list);
  list.renderHandler = (cell: StageNode) => {
    // The first cell's draw replaces the records and starts a nested fill. The outer round sees
    // that `fills` has moved on and stops, so the other two old records never get a cell.
    if (cell.dataSource === 'old') list.array = ['new', 'new'];
  };
  list.array = ['old', 'old', 'old'];
  expect([records(), made.filter((cell) => cell.staged).length]).toEqual([['new', 'new'], 2]);
});

test('the mouse wheel scrolls to the end and no further; a list at its end leaves it to what holds it', () => {
  scrolling(10);
  const bar = list.scrollBar!;
  const outer = vi.spyOn(stage, 'turnWheel');
  pointer.wheel(50, 60, 100);
  pointer.wheel(50, 60, 80);
  clock.advance(200);
  // Both turns come before the clock moves, so 180 shows that they add up.
  expect(bar.value).toBe(180);
  pointer.wheel(50, 60, 1000);
  clock.advance(200);
  // Ten rows of 50 in a height of 200 end at 300, where the large turn stops without reaching the
  // stage.
  expect([bar.value, outer.mock.calls.length]).toEqual([bar.max, 0]);
  pointer.wheel(50, 60, 10);
  expect(outer).toHaveBeenCalledTimes(1);
});

// Cells of 100 with gaps of 10 repeat every 110. At 60 the left cell has 40 in sight, which is its
// whole fade; the right one has 60 in sight, and another limit brings its fade down to 48. The
// list stays off the stage, since fades need only the bar and the measured cell.
test.each([
  ['whole cells', 220, 0, [0, 0]],
  ['whole cells, turned by one', 220, 110, [0, 0]],
  ['the last one in sight is cut', 260, 0, [0, 40]],
  ['both are cut', 220, 60, [40, 48]],
  ['the end', 260, 170, [40, 0]],
  ['pulled beyond the end', 220, 260, [0, 0]],
])('sideways only a cell that is cut fades: %s', (_name, width, at, fades) => {
  list.hScrollBarSkin = 'bar.png';
  list.elasticEnabled = true;
  list.spaceX = 10;
  list.repeatY = 1;
  list.setSize(width, 50);
  list.array = numbers(4);
  list.hScrollBar!.value = at;
  expect([list.softLeft, list.softRight]).toEqual(fades);
});
