import type { MapEntry } from '../cast';
import { type Terrain, cellOf } from './terrain';

/** A point where somebody enters the map; it looks in a direction from 0 (up) clockwise-right to 7. */
export interface Place {
  name: string;
  x: number;
  y: number;
  aspect: number;
}

type Point = readonly [x: number, y: number];

const UP = 0;
const DOWN = 4;
/** Down-right, right, up-right on one side, their mirror images on the other. */
const EAST = [1, 2, 3];
const WEST = [5, 6, 7];

const SIDES: readonly Point[] = [
  [0, -1],
  [1, 0],
  [0, 1],
  [-1, 0],
  [1, -1],
  [1, 1],
  [-1, 1],
  [-1, -1],
];

function aspectTo([x, y]: Point, [toX, toY]: Point): number {
  const steep = Math.abs(toX - x) < Math.abs(toY - y) * 0.4;
  if (steep) return toY > y ? DOWN : UP;
  const slope = (toY - y) / Math.abs(toX - x);
  return (toX > x ? EAST : WEST)[slope < -0.5 ? 0 : slope > 0.5 ? 2 : 1];
}

/** The shortest way from step to step over open ground. */
function wayOver(isOpen: (x: number, y: number) => boolean, from: Point, to: Point, step: number): Point[] {
  const before = new Map<string, Point | undefined>([[String(from), undefined]]);
  const reached = [from];
  for (const at of reached) {
    if (before.has(String(to))) break;
    for (const [right, down] of SIDES) {
      const next: Point = [at[0] + right * step, at[1] + down * step];
      if (before.has(String(next)) || !isOpen(...next)) continue;
      before.set(String(next), at);
      reached.push(next);
    }
  }
  const way: Point[] = [];
  for (let at: Point | undefined = to; at; at = before.get(String(at))) way.unshift(at);
  return way;
}

/** Where the walk around a map turns. */
const TURNS = 6;
/** From where one wave fell, the next one is in view. */
const STRIDE = { x: 160, y: 220 };

/** Places with room for a wave, in the order of a walk around the map. */
function roundOf({ id, width, height }: MapEntry, { open }: Terrain): Point[] {
  const cell = cellOf(id);
  const step = cell / 2;
  const roomAt = (x: number, y: number) => -open(x, y + 50);
  const wide: [x: number, y: number, room: number][] = [];
  for (let y = cell * 3; y < height - cell * 3; y += step)
    for (let x = cell * 2; x < width - cell; x += step) {
      const room = roomAt(x, y);
      if (room > 90) wide.push([x, y, Math.min(room, 220)]);
    }
  type Wide = (typeof wide)[number];
  const best = (worth: (one: Wide) => number) =>
    wide.reduce((held, one) => (worth(one) > worth(held) ? one : held));

  const turns = [best(([, , room]) => room)];
  while (turns.length < TURNS)
    turns.push(best(([x, y, room]) => Math.min(...turns.map(([a, b]) => Math.hypot(a - x, b - y))) + room));
  const angle = ([x, y]: Wide) => Math.atan2(y - height / 2, x - width / 2);
  turns.sort((a, b) => angle(a) - angle(b));

  const walk = turns.flatMap(([x, y], i) => {
    const [toX, toY] = turns[(i + 1) % TURNS];
    return wayOver((...at) => roomAt(...at) > step, [x, y], [toX, toY], step);
  });
  const places = [walk[0]];
  for (const [x, y] of walk) {
    const [lastX, lastY] = places.at(-1)!;
    if (Math.hypot((x - lastX) / STRIDE.x, (y - lastY) / STRIDE.y) >= 1) places.push([x, y]);
  }
  return places.map(([x, y]) => {
    const [a, b] = best((one) => -Math.hypot(one[0] - x, one[1] - y));
    return [a, b];
  });
}

/** The team arrives below the boss and to one side, or it would hide him, and so near that it sees him whole. */
const ARRIVAL = { x: 120, y: 220 };
/** Below this width a map is one room. */
const WIDE = 1000;

/** The lord of an abyss has rows of minions below him, and the team arrives behind them. */
const ABYSS = { lord: 420, x: 60, y: 440 };

/** Experience trials put the team at this place of their den, whatever the map says. */
const DEN: Point = [365, 1200];

/** The boss has room all around, the team where it arrives. */
function duel(map: MapEntry, { open }: Terrain): [boss: Point, player: Point] {
  const cell = cellOf(map.id);
  const middle = [map.width / 2, map.height / 2] as const;
  if (map.region.endsWith('Abyss'))
    return [
      [middle[0], ABYSS.lord],
      [middle[0] - ABYSS.x, ABYSS.lord + ABYSS.y],
    ];
  if (map.region === 'slimeDen') return [[DEN[0] + ARRIVAL.x, DEN[1] - ARRIVAL.y], DEN];
  // Bosses come to the team, so in a narrow room it is the team that needs the middle.
  if (map.width < WIDE)
    return [
      [middle[0] + ARRIVAL.x, middle[1] - 120],
      [middle[0], middle[1] - 120 + ARRIVAL.y],
    ];
  let best: [Point, Point] = [middle, [middle[0] - ARRIVAL.x, middle[1] + ARRIVAL.y]];
  let most = -Infinity;
  for (let y = cell * 4; y + ARRIVAL.y < map.height - cell * 3; y += cell)
    for (let x = cell * 2; x < map.width - cell; x += cell)
      for (const side of [-ARRIVAL.x, ARRIVAL.x]) {
        const player: Point = [x + side, y + ARRIVAL.y];
        if (player[0] < cell * 2 || player[0] > map.width - cell * 2) continue;
        const room = Math.min(-open(x, y + 50), 280) * 1.6 + Math.min(-open(player[0], player[1] + 50), 120);
        const off = Math.hypot(x + side / 2 - middle[0], y + ARRIVAL.y / 2 - middle[1]) * 0.12;
        if (room - off <= most) continue;
        most = room - off;
        best = [[x, y], player];
      }
  return best;
}

/**
 * Two teams see each other from their first step, also while the camera is on the outermost of the others. At the last
 * place a rival has a boss in the middle of his team.
 */
const FACING: Point[] = [
  [600, 560],
  [820, 660],
  [530, 715],
];

export function placesOf(map: MapEntry, terrain: Terrain): Place[] {
  if (map.use === 'city') return [];
  const arena = map.use === 'arena';
  const round = arena ? FACING : roundOf(map, terrain);
  const [boss, player] = arena
    ? ([
        [630, 885],
        [600, 1020],
      ] as const)
    : duel(map, terrain);
  const born = round.map((point, i): Place => {
    const before = round[(i + round.length - 1) % round.length];
    return { name: `pt_${i}`, x: point[0], y: point[1], aspect: arena ? DOWN : aspectTo(point, before) };
  });
  return [
    ...born,
    { name: 'pt_boss', x: boss[0], y: boss[1], aspect: aspectTo(boss, player) },
    { name: 'pt_player', x: player[0], y: player[1], aspect: aspectTo(player, boss) },
  ];
}
