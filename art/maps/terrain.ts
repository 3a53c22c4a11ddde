import type { MapEntry } from '../cast';
import { clamp } from '../toon/math';
import { layeredNoise, noise } from '../toon/noise';
import { WALK_GRIDS } from '../../src/defs/consts/walkGrids';
import { REGIONS } from './regions';

/** Distance to a shape in map pixels, below 0 inside. */
export type Shape = (x: number, y: number) => number;

/** A role's place is the middle of its body; its feet are this far below. */
const FEET = 50;
const STEP = 20;
const FAR = 300;

export const cellOf = (map: number) => (map === 1000 ? 40 : 80);

/** Walkable ground of a map with a grid, as a smooth shape. */
function fromGrid({ id, width, height }: MapEntry, grid: readonly string[]): Shape {
  const cell = cellOf(id);
  const columns = Math.ceil(width / STEP) + 1;
  const rows = Math.ceil(height / STEP) + 1;
  const isOpen = (column: number, row: number) => {
    const x = Math.round((column * STEP) / cell);
    const y = Math.round((row * STEP - FEET) / cell);
    return (grid[y]?.[x] ?? '#') !== '#';
  };
  const open = new Uint8Array(columns * rows);
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++)
      open[row * columns + column] = isOpen(column, row) ? 1 : 0;
  const distances = new Float32Array(columns * rows);
  const reach = FAR / STEP;
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++) {
      const own = open[row * columns + column];
      let nearest = reach * reach;
      const last = Math.min(rows - 1, row + reach);
      for (let j = Math.max(0, row - reach); j <= last; j++) {
        const down = (j - row) * (j - row);
        if (down >= nearest) continue;
        const end = Math.min(columns - 1, column + reach);
        for (let i = Math.max(0, column - reach); i <= end; i++)
          if (open[j * columns + i] !== own) nearest = Math.min(nearest, down + (i - column) * (i - column));
      }
      distances[row * columns + column] = (Math.sqrt(nearest) - 0.5) * STEP * (own ? -1 : 1);
    }
  return (x, y) => {
    const u = clamp(x / STEP, 0, columns - 1.001);
    const v = clamp(y / STEP, 0, rows - 1.001);
    const i = Math.floor(u);
    const j = Math.floor(v);
    const start = j * columns + i;
    const above = distances[start] + (distances[start + 1] - distances[start]) * (u - i);
    const below =
      distances[start + columns] + (distances[start + columns + 1] - distances[start + columns]) * (u - i);
    return above + (below - above) * (v - j);
  };
}

/** Without a grid nothing stands in the way: one clearing with an uneven edge, wide where many players meet. */
function clearing({ id, width, height, use }: MapEntry): Shape {
  const half = use === 'field' || use === 'copy' ? Math.min(width / 2 - 60, 500) : width / 2 - 20;
  return (x, y) => {
    const across = (x - width / 2) / half;
    const down = (y - FEET - height / 2) / (height / 2 - 150);
    const away = (Math.abs(across) ** 2.6 + Math.abs(down) ** 2.6) ** (1 / 2.6);
    const bays = (layeredNoise(x * 0.004 + id, y * 0.005, 2) - 0.5) * 0.16;
    return (away - 0.95 + bays) * half;
  };
}

/** What lies where. All shapes are in map pixels. */
export interface Terrain {
  /** Where roles walk. */
  open: Shape;
  path: Shape;
  /** Where most of them walk. */
  worn: Shape;
  water: Shape;
  /** Raised land; its lower edge is a cliff. */
  high: Shape;
  /** How deep raised land reaches where its cliff begins, and where that is full. Narrow land would show scraps. */
  ledge: readonly [none: number, full: number];
}

export const CLIFF = 50;

export function terrainOf(map: MapEntry): Terrain {
  const grid = WALK_GRIDS[map.id];
  const open = grid ? fromGrid(map, grid) : clearing(map);
  const { kind, wet } = REGIONS[map.region];
  const { id } = map;
  const paved = kind === 'paved';
  // Between ways and streets the land is narrow and flat, and where people fight nobody should stand in a pond.
  const [shore, rise, ledge] = grid
    ? [map.use === 'city' ? 54 : 84, 130, [24, 52] as const]
    : [34, 42, [5, 17] as const];
  const water = withoutPuddles(map, (x, y) => {
    const low = layeredNoise(x * 0.0032 + id * 1.7, y * 0.0045 + id * 0.3, 2);
    return both(shore - open(x, y), (low - 0.28 - wet * 0.42) * 620);
  });
  /** Grids have straight sides, cliffs have not. */
  const bent: Shape = (x, y) =>
    open(
      x + (noise(x * 0.011 + 3, y * 0.013 + id) - 0.5) * 56,
      y + (noise(x * 0.012 + id, y * 0.01 + 9) - 0.5) * 30,
    );
  const lane: Shape = (x, y) => {
    const wander = (noise(x * 0.0035 + id, y * 0.004) - 0.5) * 60;
    return open(x, y) + 96 + wander;
  };
  const worn: Shape = grid ? lane : (x, y) => crossing(map, x, y);
  return {
    open,
    water,
    worn,
    ledge,
    path: paved ? (x, y) => open(x, y) + 8 : worn,
    high: (x, y) => both(both(rise - bent(x, y), rise + 2 - bent(x, y + CLIFF + 14)), 56 - water(x, y)),
  };
}

/** Where the painter's waves do not reach any more, and things grow. */
const DRY = 20;
/** The least depth of a pond, half its width. */
const POND = 34;

/** Where water could only be a narrow strip it would become a row of puddles: there it stays dry. */
function withoutPuddles({ width, height }: MapEntry, water: Shape): Shape {
  const columns = Math.ceil(width / STEP) + 1;
  const rows = Math.ceil(height / STEP) + 1;
  const depths = Float32Array.from(
    { length: columns * rows },
    (_, i) => -water((i % columns) * STEP, Math.floor(i / columns) * STEP),
  );
  const isPond = new Uint8Array(depths.length);
  const found = [...depths.keys()].filter((i) => depths[i] >= POND);
  for (const i of found) isPond[i] = 1;
  for (let i = found.pop(); i !== undefined; i = found.pop()) {
    const column = i % columns;
    const beside = [i - columns, i + columns, column > 0 ? i - 1 : -1, column < columns - 1 ? i + 1 : -1];
    for (const next of beside) {
      if (isPond[next] !== 0 || depths[next] < -DRY) continue;
      isPond[next] = 1;
      found.push(next);
    }
  }
  return (x, y) => {
    const column = clamp(Math.round(x / STEP), 0, columns - 1);
    const row = clamp(Math.round(y / STEP), 0, rows - 1);
    const value = water(x, y);
    return isPond[row * columns + column] ? value : Math.max(value, DRY);
  };
}

/** Inside two shapes at once, with a rounded edge where they meet: no slivers remain. */
const both = (a: number, b: number, round = 60) =>
  Math.max(a, b) + Math.max(0, round - Math.abs(a - b)) ** 2 / (4 * round);

/** A worn road through the clearing. */
function crossing({ id, width, height }: MapEntry, x: number, y: number) {
  const bend = Math.sin(y * 0.0042 + id) * width * 0.13 + Math.sin(y * 0.011 + id * 2) * 26;
  const wide = 62 + 70 * Math.exp(-(((y - height / 2) / (height * 0.2)) ** 2));
  return Math.abs(x - width / 2 - bend) - wide;
}
