import { grid_alphas, grid_blocks } from '../../../defs/consts/walkGrids';
import type { Point } from '../../../platform/node/geometry';
import { AStar2 } from './AStar2';
import { Grid } from './Grid';
import type { NodePoint } from './NodePoint';

const CITY = 1000;
const CELL = 80;
const CITY_CELL = 40;

type Place = Readonly<Point>;

/** Finds ways on the maps that have a walk grid. */
export class SPathFinder {
  /** Size of a cell on the map of the last search, by which roles turn cells into places. */
  static CellW = CELL;
  static CellH = CELL;

  private static instance: SPathFinder | undefined;

  readonly finder = new AStar2();
  private readonly m_grids = new Map<number, Grid>();

  /** The cells to walk to one after the other; none when the way is free of obstacles or there is nothing to walk. */
  static find(spos: Place, epos: Place, mapId: number, width: number, height: number): NodePoint[] {
    SPathFinder.instance ??= new SPathFinder();
    return SPathFinder.instance.search(spos, epos, mapId, width, height);
  }

  /** The grid of a map, if things stand in the way there. */
  static gridOf(mapId: number, width: number, height: number): Grid | undefined {
    SPathFinder.instance ??= new SPathFinder();
    return SPathFinder.instance.getGrid(mapId, width, height);
  }

  search(spos: Place, epos: Place, mapId: number, width: number, height: number): NodePoint[] {
    const grid = this.getGrid(mapId, width, height);
    if (!grid) return [];
    const start = cellAt(spos);
    const wished = cellAt(epos);
    const end = grid.getNode(wished.x, wished.y);
    const goal = grid.findReplacer(grid.getNode(start.x, start.y), end);
    const { x, y } = !goal || goal === end ? wished : goal;
    if (x === start.x && y === start.y) return [];
    grid.setStartNode(start.x, start.y);
    grid.setEndNode(x, y);
    // Without a way the role tries to go straight.
    if (!this.finder.findPath(grid)) return [end];
    this.finder.floyd();
    return this.finder.floyPath.slice(1);
  }

  /** The grid of a map, which is built once. */
  getGrid(id: number, width: number, height: number): Grid | undefined {
    const blocks = grid_blocks[id];
    if (!blocks) return undefined;
    const cell = id === CITY ? CITY_CELL : CELL;
    SPathFinder.CellW = SPathFinder.CellH = cell;
    let grid = this.m_grids.get(id);
    if (grid) return grid;
    grid = new Grid(Math.round(width / cell), Math.round(height / cell), cell);
    for (const [x, y] of blocks) grid.setWalkable(x, y, false);
    for (const [x, y] of grid_alphas[id] ?? []) grid.setAlphable(x, y, true);
    this.m_grids.set(id, grid);
    return grid;
  }
}

const cellAt = ({ x, y }: Place): Point => ({
  x: Math.round(x / SPathFinder.CellW),
  y: Math.round(y / SPathFinder.CellH),
});
