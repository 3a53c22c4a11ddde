/*
 * Checks the search for ways at three levels: the bare search on small drawn grids, the real grids
 * of the maps, and a role that walks in a running world. The last two share the static cell size
 * of `SPathFinder`, which each lookup of a map with blocks sets again. The walking tests share one
 * world, get a new role each time and move only when they advance the clock.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Entity } from '../../../core/ecs/Entity';
import { Action, CpType, State } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { battlefield } from '../battlefield';
import { CMovement } from '../move/CMovement';
import { part } from '../part';
import { CAnimRender } from '../render/CAnimRender';
import { CState, type StateValues } from '../state/CState';
import { PlainMap } from '../testing/PlainMap';
import { World } from '../World';
import { AStar2 } from './AStar2';
import { CPath } from './CPath';
import { Grid } from './Grid';
import { SPathFinder } from './SPathFinder';

/** A grid from a drawing: "#" is blocked, "s" the start and "e" the end. */
function draw(rows: readonly string[]): Grid {
  // The first row sets the width for all; a cell drawn beyond it would be clamped onto the edge
  // column.
  const grid = new Grid(rows[0].length, rows.length, 80);
  for (const [y, row] of rows.entries())
    for (const [x, cell] of row.split('').entries()) {
      if (cell === '#') grid.setWalkable(x, y, false);
      if (cell === 's') grid.setStartNode(x, y);
      if (cell === 'e') grid.setEndNode(x, y);
    }
  return grid;
}

// The expected cells are what `floyd` leaves. Past the corner, the step from 0,0 to 1,1 is refused
// because 1,0 is blocked, and the thinning keeps 0,1 because the straight line touches that same
// block.
test.each([
  ['straight on', ['s...e'], '0,0 4,0'],
  ['across the open', ['s....', '.....', '....e'], '0,0 4,2'],
  ['never past the corner of a block', ['s#', '.e'], '0,0 0,1 1,1'],
  ['around a wall', ['..#..', 's.#.e', '..#..', '.....'], '0,1 1,3 3,3 4,1'],
  ['nowhere', ['s.#e'], ''],
])('a way leads %s', (_name, rows, way) => {
  const finder = new AStar2();
  const found = finder.findPath(draw(rows));
  if (found) finder.floyd();
  expect(found ? finder.floyPath.map(({ x, y }) => `${x},${y}`).join(' ') : '').toBe(way);
});

// Ring 1 around 2,2 is blocked throughout, so the depth goes from 1 to 2 and ring 2, the edge of
// the drawing, supplies the cell. The start lies on that ring at distance 0 from itself, so it
// must win.
test.each([
  ['.....', '.###.', '.###.', '.###.', 's....'],
  ['.....', '.###.', '.###.', '.###.', '....s'],
])('a goal inside a block moves to the nearest ring, on the side of the start', (...rows) => {
  const grid = draw(rows);
  const replacer = grid.findReplacer(grid.startNode, grid.getNode(2, 2));
  expect(replacer).toBe(grid.startNode);
  expect(grid.getNode(2, 2).buriedDepth).toBe(2);
});

test.each([
  [1000, 48, 64, 1506, 160],
  [100, 24, 32, 312, 0],
  [101, 24, 32, 380, 0],
  [102, 24, 32, 295, 0],
  [104, 36, 48, 670, 0],
])('map %i: every open cell can be reached', (id, columns, rows, open, hidden) => {
  const finder = new SPathFinder();
  // Has to match the cell size that `getGrid` picks, or the grid gets other dimensions than the
  // table says.
  const size = id === 1000 ? 40 : 80;
  const grid = finder.getGrid(id, columns * size, rows * size)!;
  const nodes = Array.from({ length: columns * rows }, (_, i) =>
    grid.getNode(i % columns, (i / columns) | 0),
  );
  const free = nodes.filter(({ walkable }) => walkable);
  expect([free.length, nodes.filter(({ alphable }) => alphable).length]).toEqual([open, hidden]);
  const [{ x, y }] = free;
  // One start is enough: steps work in both directions, so cells that can be reached from it can
  // also reach each other.
  for (const node of free) {
    grid.setStartNode(x, y);
    grid.setEndNode(node.x, node.y);
    if (node !== free[0]) expect(finder.finder.findPath(grid), `${node.x},${node.y}`).toBe(true);
  }
});

test('cells have the size of the map that was searched last', () => {
  const to = (map: number) => SPathFinder.find({ x: 960, y: 800 }, { x: 1010, y: 1210 }, map, 1920, 2560);
  // Without blocks `getGrid` returns before it touches the cell size, so 80 is left from before.
  expect([to(103), SPathFinder.CellW]).toEqual([[], 80]);
  // The end 1010,1210 rounds to cell 25,30 at 40 pixels, but to 13,15 at 80.
  expect([to(1000).at(-1), SPathFinder.CellW]).toMatchObject([{ x: 25, y: 30 }, 40]);
  expect([to(100).at(-1), SPathFinder.CellW]).toMatchObject([{ x: 13, y: 15 }, 80]);
  // Both places round to cell 5,7, so there is nothing to walk.
  expect(SPathFinder.find({ x: 400, y: 560 }, { x: 430, y: 530 }, 100, 1920, 2560)).toEqual([]);
});

const world = World.create();
let walker: Entity;

beforeEach(() => {
  world.clearMap(false);
  world.run();
  battlefield.map = new PlainMap(100);
  walker = world.createEntity(
    part(CAnimRender, { prefix: '', id: 1, action: Action.idle, noPlay: true, x: 400, y: 560 }),
    part(CMovement, { speed: 0.4 }),
    part<StateValues>(CState, { state: State.idle }),
    part(CPath, {}),
  );
});

const pathOf = () => walker.getComponent<CPath>(CpType.Path)!;
const isPathing = () => walker.getComponent<CState>(CpType.State)!.isInState(State.pathing);

test('a role walks its way to the last cell and then stands', () => {
  const way = SPathFinder.find(walker.transform!, { x: 320, y: 1040 }, 100, 1920, 2560);
  // A set keeps one `true` however many frames pass; a single frame on a blocked cell would add
  // `false`.
  const seen = new Set<boolean>();
  pathOf().path = way;
  for (let i = 0; i < 600 && isPathing(); i++) {
    const { x, y } = walker.transform!;
    const grid = new SPathFinder().getGrid(100, 1920, 2560)!;
    seen.add(grid.getWalkable(Math.round(x / 80), Math.round(y / 80)));
    clock.advance(16);
  }
  const { x, y } = walker.transform!;
  // `SPath` counts a cell as reached within 5 pixels, so the role may stop that far off.
  expect([Math.abs(x - 320) <= 5, Math.abs(y - 1040) <= 5, [...seen]]).toEqual([true, true, [true]]);
  expect(walker.getComponent<CState>(CpType.State)!.isInState(State.idle)).toBe(true);
});

test('a way that is taken back leaves the role where it is', () => {
  pathOf().path = SPathFinder.find(walker.transform!, { x: 320, y: 1040 }, 100, 1920, 2560);
  clock.advance(500);
  // The setter reports a skip only while there is a current cell, so the walk must still be under
  // way here.
  pathOf().path = undefined;
  const { x, y } = walker.transform!;
  expect([isPathing(), y > 560]).toEqual([false, true]);
  clock.advance(500);
  expect([walker.transform!.x, walker.transform!.y]).toEqual([x, y]);
});
