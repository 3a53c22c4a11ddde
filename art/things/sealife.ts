import { beatOf } from '../monsters/beat';
import { crab } from '../monsters/crab';
import { dragon } from '../monsters/dragon/dragon';
import { eye } from '../monsters/parts';
import { GLOW, type Painter, material, tint } from '../toon/material';
import {
  HERE,
  type Matrix,
  type Point,
  DEG,
  at,
  hex,
  join,
  lerp,
  mix,
  move,
  scale,
  smoothstep,
  turnX,
  turnY,
  turnZ,
} from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import type { Thing } from './thing';

const WHITE = hex('#fffaf0');
const INK = hex('#3a1a34');
const REST = beatOf('idle', 1);
const SNAPPING = { ...beatOf('attack', 1.6), lean: 0, forward: 0, stretch: 1 };

interface FishLook {
  color: string;
  belly: string;
  fin: string;
  /** Half its height and its thickness; half its length is 0.6. */
  high: number;
  thick: number;
  pattern?: Painter;
  tails?: readonly number[];
  eye?: number;
  /** It sleeps. */
  shut?: boolean;
  /** Without fins on its back and below, and without gills. */
  plain?: boolean;
}

const LONG = 0.6;

const fan: [number, number][] = [
  [0.06, 0.05],
  [-0.12, 0.2],
  [-0.32, 0.3],
  [-0.4, 0.22],
  [-0.33, 0.08],
  [-0.3, 0],
  [-0.33, -0.08],
  [-0.4, -0.22],
  [-0.32, -0.3],
  [-0.12, -0.2],
  [0.06, -0.05],
];

/** Rays run through fins from their root. */
const rays =
  (color: string): Painter =>
  (x, y, _z, _u, _v, out) => {
    if (Math.abs(((Math.atan2(y, -x - 0.06) * 5 + 20) % 1) - 0.5) < 0.07)
      tint(out, mix(hex(color), INK, 0.4));
  };

/** Seen from its side, with its nose to the right. */
function fish(mesh: Mesh, look: FishLook) {
  const { color, belly, fin, high, thick, pattern, tails = [0], eye: size = 0.12, shut, plain } = look;
  const skin: Painter = (x, y, z, u, v, out) => {
    const low = y + 0.12 * high + 0.05 * Math.sin(x * 5);
    if (low < -0.1) tint(out, hex(belly));
    pattern?.(x, y, z, u, v, out);
    // the lid of the gills, and a smile
    if (!plain && Math.abs(Math.hypot(x - 0.44, y * 0.8) - 0.3) < 0.01 && x < 0.2) tint(out, INK, 0.45);
    if (x > 0.44 && Math.abs(y + 0.1 * high + 0.13 - (0.56 - x) ** 2 * 4.5) < 0.013) tint(out, INK, 0.9);
    if (shut && Math.abs(Math.hypot(x - 0.33, y - 0.16) - 0.07) < 0.011 && y < 0.15) tint(out, INK, 0.95);
  };
  const slim = ([x, y, z]: Point): Point => {
    const tail = 1 - 0.6 * smoothstep(0.05, -LONG, x);
    return [x, y * tail, z * lerp(1, tail, 0.8)];
  };
  const fins = (part: number) => material(fin, { part, paint: rays(fin) });
  for (const [i, tilt] of tails.entries())
    mesh.plate(
      fins(2 + i),
      join(move(-LONG + 0.04, 0, 0), turnZ(tilt), turnY(i * 26)),
      fan,
      0.022,
      [-0.14, 0],
      0.2,
    );
  if (!plain) {
    const back = [
      [0.24, 0],
      [0.1, 0.17],
      [-0.1, 0.2],
      [-0.3, 0.13],
      [-0.36, 0.02],
      [-0.1, -0.08],
    ];
    mesh.plate(fins(5), move(0, high * 0.88, 0), back, 0.022, [-0.05, 0], 0.2);
    const under = [
      [0.1, 0],
      [-0.02, -0.15],
      [-0.18, -0.14],
      [-0.2, 0],
      [-0.05, 0.06],
    ];
    mesh.plate(fins(6), move(-0.06, -high * 0.86, 0), under, 0.022, [-0.05, 0], 0.2);
  }
  mesh.ball(material(color, { part: 1, gloss: 0.35, paint: skin }), HERE, LONG, high, thick, slim, 24);
  const side = join(move(0.06, -high * 0.3, thick * 0.93), turnY(-24), turnZ(24), scale(0.62));
  mesh.plate(
    fins(7),
    side,
    fan.map(([x, y]) => [x - 0.04, y]),
    0.03,
    [-0.14, 0],
    0.2,
  );
  if (shut) return;
  eye(mesh, join(move(0.36, high * 0.26, thick * 0.74), turnY(22)), size, 1, { iris: '#2a3a6a' });
}

const clownStripes: Painter = (x, y, _z, _u, _v, out) => {
  const bend = x - 0.05 * Math.cos(y * 6);
  const off = Math.min(Math.abs(bend - 0.16) - 0.075, Math.abs(bend + 0.2) - 0.06, Math.abs(x + 0.52) - 0.04);
  if (off < 0) tint(out, WHITE);
  else if (off < 0.02) tint(out, INK);
};

const koiSpots: Painter = (x, y, z, _u, _v, out) => {
  if (
    Math.hypot(x - 0.08, y - 0.24) < 0.2 ||
    Math.hypot(x + 0.32, y - 0.06) < 0.13 ||
    Math.hypot(x - 0.5, y - 0.12, z * 0.5) < 0.1
  )
    tint(out, hex('#f2563a'));
};

const embers: Painter = (x, y, _z, _u, _v, out) => {
  const crack = Math.abs(Math.sin(x * 9 + Math.sin(y * 11) * 1.3) * Math.cos(y * 10 + x * 4));
  if (crack > 0.1 || x > 0.22) return;
  tint(out, hex('#ffb02e'));
  out[GLOW] = 0.25;
};

/** Both eyes look up from the same side, and a fringe runs around it. */
function flatfish(mesh: Mesh) {
  const spots: Painter = (x, y, _z, _u, _v, out) => {
    if (Math.sin(x * 16 + 1) * Math.sin(y * 15 + 0.6) > 0.55) tint(out, hex('#b98a55'));
    if (x > 0.42 && Math.abs(y + 0.17 - (0.54 - x) ** 2 * 5) < 0.012) tint(out, INK, 0.9);
  };
  const lying = join(turnX(-34), turnZ(8));
  const oval = Array.from({ length: 120 }, (_, i) => {
    const angle = (i / 120) * 2 * Math.PI;
    const wave = 1 + 0.022 * Math.sin(angle * 15);
    return [Math.cos(angle) * 0.6 * wave, Math.sin(angle) * 0.47 * wave];
  });
  mesh.plate(material('#c98f4e', { part: 2 }), lying, oval, 0.02);
  mesh.plate(
    material('#c98f4e', { part: 3, paint: rays('#c98f4e') }),
    join(lying, move(-0.54, 0, 0)),
    fan,
    0.022,
    [-0.14, 0],
    0.2,
  );
  mesh.ball(
    material('#e8c07e', { part: 1, gloss: 0.4, paint: spots }),
    lying,
    0.56,
    0.37,
    0.13,
    undefined,
    24,
  );
  for (const [x, y, side] of [
    [0.37, 0.12, 1],
    [0.27, -0.09, -1],
  ])
    eye(mesh, join(lying, move(x, y, 0.12), turnX(20)), 0.1, side, { iris: '#3a5a2a' });
}

/** The lamp lights the way into its mouth. */
function lanternFish(mesh: Mesh) {
  fish(mesh, {
    color: '#6a4ab0',
    belly: '#8f74d0',
    fin: '#4a3290',
    high: 0.46,
    thick: 0.38,
    plain: true,
    eye: 0.13,
  });
  const jaw = join(move(0.36, -0.17, 0.13), turnY(32), turnZ(6));
  mesh.ball(material('#3a1438', { part: 10, noShade: true }), jaw, 0.22, 0.1, 0.17);
  for (let i = 0; i < 5; i++)
    for (const side of [-1, 1])
      mesh.tube(
        material('#fff6e0', { part: 11 }),
        join(jaw, turnY(-50 + i * 25), move(0, side * 0.075, 0.165)),
        [at(0, 0, 0), at(0, -side * 0.085, 0.004)],
        [0.03, 0.003],
        { sides: 6 },
      );
  const rod: Point[] = [at(0.16, 0.42, 0.05), at(0.26, 0.72, 0.1), at(0.52, 0.8, 0.16), at(0.66, 0.62, 0.2)];
  mesh.tube(material('#4a3290', { part: 12 }), HERE, rod, [0.035, 0.028, 0.022, 0.02], { sides: 8 });
  mesh.ball(material('#ffe27a', { part: 13, unlit: 0.7, glow: 0.6 }), move(0.67, 0.53, 0.2), 0.1);
}

function jellyfish(mesh: Mesh) {
  const bell = move(0, 0.86, 0);
  const arm = (angle: number, long: number, part: number, color: string, thick: number) => {
    const [x, z] = [Math.sin(angle) * 0.3, Math.cos(angle) * 0.26];
    const points = [0, 0.25, 0.5, 0.75, 1].map((t): Point => [
      x * (1 + t * 0.25) + Math.sin(t * 7 + angle * 3) * 0.06,
      0.06 - t * long,
      z,
    ]);
    mesh.tube(material(color, { part }), bell, points, [thick, thick, thick * 0.8, thick * 0.6, 0.006], {
      sides: 7,
    });
  };
  for (let i = 0; i < 9; i++)
    arm(i * 40 * DEG, 0.6 + (i % 3) * 0.12, 10 + i, i % 2 ? '#c99af2' : '#9a5fe0', 0.045);
  const glass: Painter = (x, y, _z, u, _v, out) => {
    if (y < 0.1) tint(out, hex('#e6c8ff'), 0.7);
    else if (Math.abs(((u * 8 + 0.5) % 1) - 0.5) < 0.05 && Math.abs(x) > 0.16) tint(out, hex('#d9b4ff'), 0.6);
  };
  mesh.lathe(
    material('#a566ea', { part: 1, gloss: 0.5, unlit: 0.1, paint: glass }),
    bell,
    [ring(0, 0.62), ring(0.26, 0.56), ring(0.44, 0.36), ring(0.5, 0.12), ring(0.47, 0.02), ring(0.3, 0.04)],
    32,
    (around, v) => 1 + (v > 0.72 ? 0.05 * Math.cos(around * 10) : 0),
  );
  for (const side of [-1, 1])
    eye(mesh, join(bell, turnY(side * 19), move(0, 0.25, 0.46), turnX(-12)), 0.085, side, {
      iris: '#5a2a8a',
    });
  mesh.tube(
    material(INK, { part: 3, noShade: true }),
    bell,
    [at(-0.05, 0.14, 0.5), at(0, 0.115, 0.505), at(0.05, 0.14, 0.5)],
    [0.008, 0.012, 0.008],
    { sides: 6 },
  );
}

function whale(mesh: Mesh) {
  const pleats: Painter = (x, y, _z, _u, _v, out) => {
    if (y > -0.14 || x < -0.2) return;
    tint(out, WHITE);
    if ((y * 15 + 30) % 1 < 0.18) tint(out, hex('#b8c8e8'));
  };
  const look = { color: '#4a8ae0', belly: '#eaf2ff', fin: '#3a70c4', high: 0.44, thick: 0.42 };
  fish(mesh, { ...look, pattern: pleats, plain: true, shut: true, tails: [34] });
  const drops = material('#bfeaff', { part: 20, gloss: 1, unlit: 0.4 });
  for (const side of [-1, 1])
    mesh.tube(
      drops,
      move(0.08, 0.42, 0.05),
      [at(0, 0, 0), at(side * 0.03, 0.2, 0), at(side * 0.16, 0.31, 0), at(side * 0.28, 0.2, 0)],
      [0.03, 0.045, 0.055, 0.02],
      { sides: 9, round: true },
    );
}

/** A gentleman in a top hat. */
function octopus(mesh: Mesh) {
  for (let i = 0; i < 8; i++) {
    const angle = (i * 45 + 22) * DEG;
    const out = (far: number, y: number): Point => [Math.sin(angle) * far, y, Math.cos(angle) * far * 0.8];
    const curl = i % 2 ? 0.2 : 0.1;
    mesh.tube(
      material(i % 2 ? '#e0566a' : '#ee6a7a', { part: 10 + i, gloss: 0.4 }),
      HERE,
      [out(0.12, 0.2), out(0.34, 0.09), out(0.55, 0.04), out(0.68, curl), out(0.58, curl + 0.1)],
      [0.14, 0.1, 0.075, 0.05, 0.02],
      { sides: 10, round: true },
    );
  }
  const cheeks: Painter = (x, y, z, _u, _v, out) => {
    if (z > 0 && Math.hypot(Math.abs(x) - 0.24, (y + 0.12) * 1.4) < 0.06) tint(out, hex('#ffb0a8'));
    if (z > 0 && Math.abs(y + 0.14 - x * x * 2.4) < 0.011 && Math.abs(x) < 0.08) tint(out, INK, 0.9);
  };
  const head = move(0, 0.56, 0);
  mesh.ball(
    material('#ee6a7a', { part: 1, gloss: 0.7, paint: cheeks }),
    head,
    0.38,
    0.42,
    0.36,
    undefined,
    24,
  );
  for (const side of [-1, 1])
    eye(mesh, join(head, turnY(side * 23), move(0, 0.03, 0.345)), 0.09, side, { iris: '#3a2a6a' });
  const hat: Matrix = join(head, move(0.08, 0.36, 0), turnZ(-12));
  const felt = (part: number) => material('#4a3a78', { part, gloss: 0.3 });
  mesh.lathe(felt(30), hat, [ring(0, 0.035), ring(0.3, 0.03), ring(0.31, 0), ring(0, -0.01)], 28);
  mesh.lathe(felt(31), hat, [ring(0, 0.36), ring(0.2, 0.35), ring(0.18, 0.2), ring(0.185, 0.02)], 28);
  mesh.lathe(material('#ffc84e', { part: 32 }), hat, [ring(0.2, 0.1), ring(0.2, 0.04)], 28);
}

/** What lives in the three waters, by the number of its kind. */
export const SEA_LIFE: readonly Thing[] = [
  (mesh) =>
    fish(mesh, {
      color: '#ff8a2e',
      belly: '#ffa04a',
      fin: '#f0701e',
      high: 0.36,
      thick: 0.26,
      pattern: clownStripes,
    }),
  flatfish,
  lanternFish,
  (mesh) =>
    fish(mesh, {
      color: '#6a3448',
      belly: '#8a3a3a',
      fin: '#ff8a2e',
      high: 0.31,
      thick: 0.24,
      pattern: embers,
    }),
  (mesh) =>
    fish(mesh, {
      color: '#fff4ea',
      belly: '#ffffff',
      fin: '#ff9a7a',
      high: 0.33,
      thick: 0.26,
      pattern: koiSpots,
      tails: [30, -30],
    }),
  jellyfish,
  (mesh) => dragon(mesh, { color: '#3fa6c8', second: '#eafcf0', third: '#ffd05a', eye: '#2a6ae0' }, REST),
  whale,
  (mesh) => crab(mesh, { color: '#e5463c', second: '#ffe0c0' }, SNAPPING),
  octopus,
];
