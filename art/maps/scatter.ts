import type { MapEntry } from '../cast';
import { WALK_GRIDS } from '../../src/defs/consts/walkGrids';
import { random } from '../toon/noise';
import { type Growth, grows } from './growth';
import { placesOf } from './places';
import { REGIONS } from './regions';
import { EMBLEMS, RESERVED } from './settings';
import type { Terrain } from './terrain';

/** Something that stands on the map; its foot is at x, y. */
export interface Standing extends Growth {
  x: number;
  y: number;
  seed: number;
}

/** How much room a thing takes: height above its foot, half its width, and room to its neighbours. */
const SIZES: Record<string, readonly [height: number, aside: number, gap: number]> = {
  tower: [250, 76, 150],
  gate: [190, 130, 220],
  fountain: [90, 80, 150],
  house: [182, 104, 150],
  oak: [128, 66, 62],
  palm: [126, 60, 60],
  pine: [112, 44, 46],
  tent: [86, 54, 74],
  deadTree: [104, 44, 56],
  obelisk: [104, 22, 80],
  brazier: [68, 18, 76],
  banner: [104, 20, 70],
  planter: [40, 20, 40],
  cake: [38, 22, 44],
  chest: [30, 22, 50],
  lamp: [94, 10, 70],
  column: [80, 20, 44],
  cactus: [82, 34, 44],
  stalag: [60, 34, 40],
  crystal: [54, 30, 46],
  grave: [42, 20, 36],
  rock: [36, 34, 44],
  barrel: [34, 16, 30],
  crate: [34, 22, 34],
  shroom: [16, 14, 26],
  bush: [28, 30, 38],
  stump: [24, 20, 40],
};

/** In map pixels. */
export const heightOf = (name: string): number => SIZES[name][0];

/** What people have built to be seen; a cover in front of it would leave a scrap. */
const SHOWN = new Set(['tent', 'fountain']);

const hides = (front: Standing, back: Standing): boolean => {
  const [height, aside] = SIZES[front.name];
  const [, width] = SIZES[back.name];
  const below = front.y - back.y;
  return (
    SHOWN.has(back.name) && below > 0 && below < height + 20 && Math.abs(front.x - back.x) < aside + width
  );
};

const SHAPES = 3;
/** Two of the same shape that are farther apart do not look like copies. */
const APART = 260;

/** Most things have three shapes. One is chosen by chance, but not that of a neighbour if another is free. */
function shapeAt(placed: readonly Standing[], name: string, x: number, y: number, index: number): number {
  const nearest = Array<number>(SHAPES).fill(APART);
  for (const other of placed)
    if (other.name === name)
      nearest[other.seed - 1] = Math.min(nearest[other.seed - 1], Math.hypot(other.x - x, other.y - y));
  const first = Math.floor(random(index, 9) * SHAPES);
  let best = first;
  for (let i = 1; i < SHAPES; i++) {
    const shape = (first + i) % SHAPES;
    if (nearest[shape] > nearest[best]) best = shape;
  }
  return best + 1;
}

/** Of the colours of what people have built, the one that is farthest away. */
function unlikeNeighbours(variants: readonly Growth[], placed: readonly Standing[], x: number, y: number) {
  const distanceOf = ({ name, color }: Growth) =>
    placed
      .filter((other) => other.name === name && other.color === color)
      .reduce((least, other) => Math.min(least, Math.hypot(other.x - x, other.y - y)), Infinity);
  return variants.reduce((best, next) => (distanceOf(next) > distanceOf(best) ? next : best));
}

const CELL = 34;
/** The tallest thing that roles may walk over. */
const LOW = 54;
/**
 * Fighters make room for each other, and some are then drawn beside the ground where they walk. They would stand on
 * treetops if anything tall grew so near to it.
 */
const VERGE = { field: 84, copy: 84, boss: 140, arena: 2, city: 2 };
/** Around the emblem of a square, where a whole server may fight one boss, they need much more. */
const SQUARE = 430;
/** The share of the low things that stay there. */
const SPARSE = 0.3;

/** Closed land fills up with what grows there; nothing tall hides the ground where roles walk. */
export function scatter(
  map: MapEntry,
  terrain: Terrain,
  seesThrough: (x: number, y: number) => boolean,
  landmarks: readonly Standing[] = [],
) {
  const { open, water, high } = terrain;
  const { props } = REGIONS[map.region];
  const placed: Standing[] = [...landmarks];
  const verge = WALK_GRIDS[map.id] ? VERGE[map.use] : 2;
  const [squareX, squareY] = EMBLEMS[map.id] ?? [Infinity, Infinity];
  const reserved = RESERVED[map.id];
  const isReserved = (x: number, y: number) =>
    reserved && x > reserved.left && x < reserved.right && y > reserved.top && y < reserved.bottom;
  const isFree = (x: number, y: number, aside: number, room: number) =>
    [-0.7, 0, 0.7].every((part) => open(x + part * aside, y) > room || seesThrough(x + part * aside, y));
  const fits = (name: string, x: number, y: number) => {
    const [height, aside, gap] = SIZES[name];
    if (name === 'house' && (open(x, y) < 62 || open(x, y - 60) < 20 || water(x, y) < 76)) return false;
    const isTall = height > LOW;
    if (isTall && (isReserved(x, y) || Math.hypot(x - squareX, y - squareY) < SQUARE)) return false;
    for (let up = 0; up <= height; up += 24) if (!isFree(x, y - up, aside, isTall ? verge : 2)) return false;
    const thing: Standing = { name, x, y, seed: 1, weight: 1 };
    return placed.every((other) => {
      const room = (gap + SIZES[other.name][2]) / 2;
      if (Math.hypot(other.x - x, (other.y - y) * 1.35) <= room) return false;
      return !hides(thing, other) && !hides(other, thing);
    });
  };
  // large things first, and stalls before trees: they need the room
  const need = (name: string) => SIZES[name][0] + (SHOWN.has(name) ? 50 : 0);
  const names = [...new Set(props.map(({ name }) => name))].sort((a, b) => need(b) - need(a));
  names.forEach((name, kind) => {
    const variants = props.filter((growth) => growth.name === name);
    const weight = variants.reduce((sum, growth) => sum + growth.weight, 0);
    const pick = (chance: number) => {
      let left = chance * weight;
      return variants.find((growth) => (left -= growth.weight) <= 0) ?? variants[0];
    };
    for (let row = 0; row * CELL < map.height + 60; row++)
      for (let column = -1; column * CELL < map.width + CELL; column++) {
        const index = column * 131 + row * 733 + kind * 17;
        if (random(index, map.id) > weight * 0.08) continue;
        const x = (column + random(index, map.id + 1)) * CELL;
        const y = (row + random(index, map.id + 2)) * CELL;
        if (open(x, y) < 16 || water(x, y) < 20) continue;
        if (open(x, y) < verge && random(index, map.id + 6) > SPARSE) continue;
        // the face of a cliff carries nothing
        if (high(x, y) > -10 && high(x, y - 54) < 6) continue;
        if (!fits(name, x, y)) continue;
        const growth = SHOWN.has(name) ? unlikeNeighbours(variants, placed, x, y) : pick(random(index, 8));
        placed.push({ ...growth, x, y, seed: shapeAt(placed, name, x, y, index) });
      }
  });
  if (!WALK_GRIDS[map.id]) {
    if (map.use === 'field' || map.use === 'copy') dot(map, terrain, placed);
    if (REGIONS[map.region].kind === 'paved' && map.use !== 'field') flank(map, placed);
  }
  return placed.sort((a, b) => a.y - b.y);
}

/** From the middle of a hall, to both sides: around the ground where teams stand at a boss or face each other. */
const FLANKS = [
  ['first', 150, -480],
  ['banner', 245, -430],
  ['second', 325, -310],
  ['planter', 335, -130],
  ['first', 350, 60],
  ['planter', 335, 250],
  ['banner', 325, 410],
  ['second', 230, 560],
] as const;
/** In a narrower hall they stand closer. */
const HALL = 1080;

/** A paved hall would be bare: its two commonest things stand in turn around the fight, with banners and flowers. */
function flank({ region, width, height }: MapEntry, placed: Standing[]): void {
  const { props, banner, moss, flower } = REGIONS[region];
  const growths = {
    first: props[0],
    second: props[1],
    banner: grows('banner', 1, banner),
    planter: moss && grows('planter', 1, moss, flower?.[0]),
  };
  const spread = Math.min(1, width / HALL);
  for (const [name, aside, down] of FLANKS) {
    const growth = growths[name];
    if (!growth) continue;
    const y = height / 2 + down * spread;
    for (const side of [-1, 1]) placed.push({ ...growth, x: width / 2 + side * aside * spread, y, seed: 1 });
  }
}

const DOT_CELL = 170;
/** What lies behind somebody would seem to grow out of his head. */
const BEHIND = 40;
/** Room around those who arrive, and around the middle of a dungeon, where heroes stand guard on all sides. */
const ROOM = { arrival: 160, guard: 290 };

/**
 * A wide clearing would be bare: low things stand here and there beside its road, but not where fights begin, and none
 * that glows, for it would look like a foe.
 */
function dot(map: MapEntry, terrain: Terrain, placed: Standing[]): void {
  const { open, path } = terrain;
  const free = placesOf(map, terrain).map(({ x, y }) => ({ x, y, room: ROOM.arrival }));
  if (map.use === 'copy') free.push({ x: map.width / 2, y: map.height / 2, room: ROOM.guard });
  const inTheWay = (x: number, y: number) =>
    free.some((place) => Math.hypot(place.x - x, place.y - BEHIND - y) < place.room);
  const low = REGIONS[map.region].props.filter(({ name }) => SIZES[name][0] <= LOW && name !== 'crystal');
  for (let row = 0; row * DOT_CELL < map.height; row++)
    for (let column = 0; column * DOT_CELL < map.width; column++) {
      const index = column * 211 + row * 389;
      const x = (column + 0.15 + 0.7 * random(index, map.id + 3)) * DOT_CELL;
      const y = (row + 0.15 + 0.7 * random(index, map.id + 4)) * DOT_CELL;
      if (random(index, map.id + 5) > 0.7 || open(x, y) > -20 || path(x, y) < 60) continue;
      if (inTheWay(x, y)) continue;
      const growth = low[Math.floor(random(index, 8) * low.length)];
      placed.push({ ...growth, x, y, seed: shapeAt(placed, growth.name, x, y, index) });
    }
}
