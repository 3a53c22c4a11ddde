import { type Painter, material, tint } from '../toon/material';
import { type Point, hex, join, mix, move, turnX } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { block } from './solids';
import type { View } from '../toon/render';

const STONE = '#9d92cf';
const GOLD = '#ffc84e';
const INK = hex('#2a1426');

/** Half its width, and where its arch begins. */
const ARCH = { half: 0.5, foot: 1.12 };
const SIZE = { width: 1.42, height: 2.06, depth: 0.3 };

/** Leaf and frame lie over each other, so both are seen from the same place. */
export const gateView = (width: number, height: number): View => ({
  width,
  height,
  pivotX: width / 2,
  pivotY: height * 0.965,
  scale: height / 2.2,
  pitch: 5,
});

const isHole = (x: number, y: number, inset = 0): boolean => {
  const half = ARCH.half + inset;
  return Math.abs(x) < half && (y < ARCH.foot || Math.hypot(x, y - ARCH.foot) < half);
};

/** Stones around the arch point at its middle, those below lie in rows. */
const stones: Painter = (x, y, _z, _u, _v, out) => {
  const angle = Math.atan2(y - ARCH.foot, x) / Math.PI;
  const near = Math.hypot(x, y - ARCH.foot) < ARCH.half + 0.17;
  const joint =
    y > ARCH.foot
      ? near
        ? Math.abs(((angle * 7 + 1) % 1) - 0.5) > 0.485
        : Math.hypot(x, y - ARCH.foot) < ARCH.half + 0.185
      : (y / 0.28) % 1 < 0.05;
  if (joint) tint(out, hex('#4b3f86'), 0.8);
};

/** A stone arch that fills its picture; its leaf goes up behind it. */
export function gateFrame(mesh: Mesh, gem: string) {
  const { width, height, depth } = SIZE;
  const stone = material(STONE, { part: 1, paint: stones, clip: (x, y) => !isHole(x, y) });
  block(mesh, stone, move(0, 0, 0), [width, height - 0.1, depth]);
  // the inner side of the arch
  const inside = material('#7a6eb4', { part: 2 });
  const edge = (v: number): [number, number] => {
    if (v < 0.25) return [-ARCH.half, ARCH.foot * v * 4];
    if (v > 0.75) return [ARCH.half, ARCH.foot * (1 - v) * 4];
    const angle = Math.PI * (1 - (v - 0.25) * 2);
    return [Math.cos(angle) * ARCH.half, ARCH.foot + Math.sin(angle) * ARCH.half];
  };
  mesh.sheet(inside, move(0, 0, 0), 2, 48, (u, v) => [...edge(v), depth * (0.5 - u)] as Point);
  const gold = (part: number) => material(GOLD, { part, gloss: 0.7, metal: 0.3, unlit: 0.1 });
  const bow = Array.from({ length: 25 }, (_, i): Point => [...edge(i / 24), depth / 2] as Point);
  mesh.tube(
    gold(3),
    move(0, 0, 0),
    bow,
    bow.map(() => 0.032),
    { sides: 8 },
  );
  block(mesh, material(STONE, { part: 4 }), move(0, height - 0.13, 0), [width + 0.04, 0.13, depth + 0.14]);
  for (const side of [-1, 1])
    block(
      mesh,
      material(STONE, { part: 5 }),
      move(side * (width / 2 - 0.1), 0, 0),
      [0.22, 0.2, depth + 0.1],
      0.92,
    );
  const key = move(0, ARCH.foot + ARCH.half + 0.06, depth / 2 + 0.02);
  mesh.plate(
    gold(6),
    key,
    [
      [-0.12, 0.16],
      [0.12, 0.16],
      [0.08, -0.12],
      [-0.08, -0.12],
    ],
    0.05,
    [0, 0.02],
    0.2,
  );
  mesh.lathe(
    material(gem, { part: 7, facets: true, unlit: 0.4, glow: 0.1 }),
    join(key, move(0, 0.03, 0.05), turnX(90)),
    [ring(0, 0.05), ring(0.05, 0.045), ring(0.082, 0.01), ring(0, -0.01)],
    8,
  );
}

/** Two wings of boards that meet in a star. */
export function gateLeaf(mesh: Mesh, wood: string) {
  const boards: Painter = (x, _y, _z, _u, _v, out) => {
    const place = ((Math.abs(x) + 0.001) / 0.175) % 1;
    if (Math.abs(x) < 0.012) tint(out, INK, 0.9);
    else if (place < 0.08) tint(out, mix(hex(wood), INK, 0.55));
    else if (place > 0.88) tint(out, [1, 0.96, 0.84], 0.26);
  };
  const gold = (part: number) => material(GOLD, { part, gloss: 0.7, metal: 0.3, unlit: 0.1 });
  block(mesh, material(wood, { part: 1, paint: boards }), move(0, 0, 0), [1.1, 1.74, 0.08]);
  for (const [i, y] of [0.2, 1.22].entries())
    for (const side of [-1, 1]) {
      block(mesh, gold(2 + i), move(side * 0.3, y, 0.03), [0.48, 0.1, 0.08]);
      for (const x of [0.16, 0.44]) mesh.ball(gold(10), move(side * x, y + 0.05, 0.075), 0.024);
    }
  const star = Array.from({ length: 8 }, (_, i) => {
    const [angle, radius] = [(i * Math.PI) / 4, i % 2 ? 0.085 : 0.26];
    return [Math.sin(angle) * radius, Math.cos(angle) * radius];
  });
  mesh.ball(material(mix(hex(wood), INK, 0.45), { part: 5 }), move(0, 0.76, 0.05), 0.23, 0.23, 0.04);
  mesh.plate(material('#fff3cf', { part: 6, unlit: 0.3 }), move(0, 0.76, 0.11), star, 0.04, [0, 0], 0.9);
}
