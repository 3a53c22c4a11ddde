import { type Material, type Painter, material, tint } from '../toon/material';
import { DEG, type Matrix, at, hex, join, lerp, move, turnY, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import type { Thing } from './thing';

/** What arms are put together from. All point up in the frame of the hand that holds them. */
export type Arm = (mesh: Mesh, hand: Matrix) => void;

/** Leans as if somebody held it. */
export const held =
  (arm: Arm, tilt: number): Thing =>
  (mesh) =>
    arm(mesh, turnZ(tilt));

export const INK = hex('#24122c');

export const gold = (part: number) => material('#ffc84e', { part, gloss: 0.7, metal: 0.3, unlit: 0.12 });
export const dark = (part: number) => material('#4a3a68', { part, gloss: 0.5, metal: 0.2 });
export const gem = (color: string, part: number, glow = 0.3) =>
  material(color, { part, gloss: 1, unlit: 0.4, glow });

/** Straps cross on whatever a hand holds. */
export const wrapped: Painter = (_x, y, _z, u, _v, out) => {
  if (Math.abs(((y * 9 + u) % 1) - 0.5) < 0.12) tint(out, INK, 0.5);
};
export const grip = (part: number, color = '#8a4a52') => material(color, { part, paint: wrapped });

/** One side of a blade lies in the light; its edges are ground. */
export const blade = (color: string, part: number, edge = '#ffffff'): Material => {
  const ground = hex(edge);
  return material(color, {
    part,
    noShade: true,
    unlit: 0.5,
    paint: (_x, _y, _z, u, v, out) => {
      const isBright = u > 0.25;
      for (let k = 0; k < 3; k++) out[k] = Math.min(1, out[k] * (isBright ? 1.08 : 0.78));
      if (Math.abs(u - 0.25) > 0.18) tint(out, ground, isBright ? 0.85 : 0.5);
      else if (Math.abs(((v * 2.4 + u * 2) % 1) - 0.5) < 0.06) tint(out, ground, 0.5);
    },
  });
};

/** Where the middle of a blade runs, and half its width. */
type Way = (v: number) => readonly [x: number, y: number, half: number];

/** A blade with a ridge along its middle, however it bends. */
export function forged(mesh: Mesh, steel: Material, hand: Matrix, way: Way, ridge = 0.05) {
  mesh.grid(steel, hand, 4, 40, (u, v) => {
    const [x, y, half] = way(v);
    const [before, after] = [way(Math.max(0, v - 0.01)), way(Math.min(1, v + 0.01))];
    const [dx, dy] = [after[0] - before[0], after[1] - before[1]];
    const length = Math.hypot(dx, dy) || 1;
    const side = [1, 0, -1, 0][Math.round(u * 4) % 4] * half;
    const depth = [0, 1, 0, -1][Math.round(u * 4) % 4] * Math.min(ridge, half);
    return [x + (dy / length) * side, y - (dx / length) * side, depth];
  });
}

/** A blade that is bent like the moon, with its horns up; `breadth` is half of its widest place. */
export const crescent = (mesh: Mesh, steel: Material, frame: Matrix, radius: number, breadth: number) =>
  forged(
    mesh,
    steel,
    frame,
    (v) => {
      const angle = lerp(-54, 234, v) * DEG;
      const half = breadth * Math.sin(Math.PI * v) ** 0.75;
      return [-Math.cos(angle) * (radius - half / 2), -Math.sin(angle) * (radius - half / 2), half];
    },
    breadth * 0.4,
  );

/** Runs to its point over the last `share` of its length. */
export const pointed = (v: number, share = 0.2) => 1 - Math.max(0, (v - 1 + share) / share) ** 1.7;

export function handle(mesh: Mesh, hand: Matrix, from: number, to: number, color?: string, part = 30) {
  mesh.tube(grip(part, color), hand, [at(0, to, 0), at(0, from, 0)], [0.05, 0.05], { sides: 10 });
  mesh.ball(gold(part + 1), join(hand, move(0, from - 0.04, 0)), 0.08);
}

/** A bar that ends in two points, `rise` above its middle. */
export function guard(mesh: Mesh, metal: Material, hand: Matrix, half: number, rise: number) {
  mesh.tube(
    metal,
    hand,
    [
      at(-half, rise, 0),
      at(-half * 0.45, rise * 0.2, 0),
      at(0, 0, 0),
      at(half * 0.45, rise * 0.2, 0),
      at(half, rise, 0),
    ],
    [0.015, 0.055, 0.08, 0.055, 0.015],
    { sides: 10 },
  );
}

export const collar = (mesh: Mesh, metal: Material, frame: Matrix, radius: number, tall = 0.08) =>
  mesh.lathe(
    metal,
    frame,
    [
      ring(radius * 0.7, tall / 2),
      ring(radius, tall / 4),
      ring(radius, -tall / 4),
      ring(radius * 0.7, -tall / 2),
    ],
    18,
  );

/** A cut stone that stands on its point. */
export const cut = (mesh: Mesh, color: string, part: number, frame: Matrix, radius: number, tall: number) =>
  mesh.lathe(
    material(color, { part, facets: true, unlit: 0.4, glow: 0.2, gloss: 0.8 }),
    frame,
    [ring(0, tall * 0.5), ring(radius, tall * 0.12), ring(0, tall * -0.5)],
    6,
  );

/** Corners of a star, the first one at the top. */
export const starShape = (points: number, outer: number, inner: number): number[][] =>
  Array.from({ length: points * 2 }, (_, i) => {
    const radius = i % 2 ? inner : outer;
    const angle = (i * Math.PI) / points;
    return [Math.sin(angle) * radius, Math.cos(angle) * radius];
  });

/** Feathers that spread to one side, the longest on top. */
export function plumage(mesh: Mesh, color: string, part: number, frame: Matrix, side: number, size = 1) {
  for (let i = 3; i >= 0; i--) {
    const feather = material(color, {
      part: part + i,
      unlit: 0.2,
      paint: (_x, _y, _z, u, v, out) => {
        if (v > 0.7) tint(out, [1, 1, 1], 0.25);
        if (Math.abs(u - 0.25) < 0.03) tint(out, INK, 0.35);
      },
    });
    const long = lerp(0.66, 0.3, i / 3) * size;
    const way = join(frame, move(0, -0.05 * i * size, 0.012 * i), turnZ(side * lerp(-30, -84, i / 3)));
    mesh.tube(
      feather,
      way,
      [at(0, 0, 0), at(side * -0.03, long * 0.5, 0), at(0, long, 0)],
      [0.05 * size, 0.1 * size, 0.006],
      { sides: 10, flat: 0.3 },
    );
  }
}

/** A ribbon with two loops and two ends. */
export function bow(mesh: Mesh, color: string, part: number, frame: Matrix, size = 1) {
  const silk = (place: number) => material(color, { part: part + place, gloss: 0.4, unlit: 0.2 });
  for (const side of [-1, 1]) {
    const loop = join(frame, move(side * 0.15 * size, 0.03 * size, 0), turnY(side * -14), turnZ(side * 24));
    mesh.ball(silk(0), loop, 0.16 * size, 0.09 * size, 0.06 * size);
    mesh.tube(
      silk(1),
      frame,
      [at(0, 0, 0), at(side * 0.1 * size, -0.14 * size, 0), at(side * 0.13 * size, -0.34 * size, 0)],
      [0.03 * size, 0.05 * size, 0.06 * size],
      { sides: 8, flat: 0.3 },
    );
  }
  mesh.ball(silk(2), join(frame, move(0, 0, 0.04 * size)), 0.065 * size);
}

/** Both limbs of a bow from its grip outwards, and the cord between their ends. */
export function strung(
  mesh: Mesh,
  limb: Material,
  hand: Matrix,
  way: readonly (readonly [x: number, y: number, radius: number])[],
  cord = '#fffbe6',
) {
  for (const side of [-1, 1])
    mesh.tube(
      limb,
      hand,
      way.map(([x, y]) => at(x, side * y, 0)),
      way.map(([, , radius]) => radius),
      { sides: 12, flat: 0.6 },
    );
  const [x, y] = way[way.length - 1];
  mesh.tube(
    material(cord, { part: 29, unlit: 0.8, glow: 0.15 }),
    hand,
    [at(x, -y + 0.04, 0), at(x, y - 0.04, 0)],
    [0.013, 0.013],
    { sides: 6 },
  );
  mesh.tube(grip(28), hand, [at(way[0][0], -0.16, 0), at(way[0][0], 0.16, 0)], [0.07, 0.07], { sides: 10 });
  for (const end of [-1, 1]) collar(mesh, gold(27), join(hand, move(way[0][0], end * 0.18, 0)), 0.095, 0.07);
}

/** It lies on the bow, ready to be drawn. */
export function arrow(mesh: Mesh, hand: Matrix, color: string, from: number, to: number) {
  const along = join(hand, turnZ(-90));
  mesh.tube(
    material('#e8cf9a', { part: 24, unlit: 0.3 }),
    along,
    [at(0, from, 0.05), at(0, to, 0.05)],
    [0.02, 0.02],
    {
      sides: 8,
    },
  );
  const head = join(along, move(0, to, 0.05));
  mesh.plate(
    material(color, { part: 25, unlit: 0.4, glow: 0.15 }),
    head,
    [
      [0, 0.24],
      [0.09, -0.05],
      [0, 0],
      [-0.09, -0.05],
    ],
    0.03,
    [0, 0.05],
    0.4,
  );
  for (const side of [-1, 1])
    mesh.plate(
      material(color, { part: 26, unlit: 0.3 }),
      join(along, move(side * 0.04, from + 0.06, 0.05)),
      [
        [0, 0.14],
        [side * 0.06, 0.06],
        [side * 0.06, -0.1],
        [0, -0.04],
      ],
      0.012,
      [side * 0.03, 0],
    );
}

const SHIELD: readonly (readonly [number, number])[] = [
  [0, 0.86],
  [0.34, 0.76],
  [0.68, 0.8],
  [0.72, 0.3],
  [0.6, -0.24],
  [0.34, -0.66],
  [0, -0.96],
];
export const shieldShape = (size = 1): number[][] =>
  [
    ...SHIELD,
    ...SHIELD.slice(1, -1)
      .toReversed()
      .map(([x, y]) => [-x, y]),
  ].map(([x, y]) => [x * size, y * size]);
