import { type Painter, material } from '../toon/material';
import { type Matrix, type Point, at } from '../toon/math';
import { curve } from '../toon/mesh';
import { type Build, bands, crease, layers } from './body';
import type { Parts } from './hats';

/** The cloth's edge around the face: its top lies further forward than its foot, so that it shades the brow. */
const edge = (around: number, out = 0): Point => {
  const up = Math.cos(around);
  const narrow = up > 0 ? 1 - 0.1 * up * up : 1;
  return [
    Math.sin(around) * (0.5 + out) * narrow,
    -0.06 + up * (0.42 + out),
    0.25 + up * 0.16 - 0.05 * Math.abs(Math.sin(around)),
  ];
};

/** Creases that run from the edge towards the tip. */
const gathers: Painter = (_x, _y, _z, u, v, out) => {
  const fold = Math.abs(((u * 9 + Math.sin(v * 5) * 0.12 + 0.5) % 1) - 0.5);
  if (v > 0.1 && v < 0.85 && fold < 0.035 * Math.sin(v * 3.1)) crease(out, 0.2);
};

/** Wraps the head and runs out at the back to a tip that hangs down. */
export function drawHood({ mesh, trim, fine }: Build, head: Matrix, { color, side, back }: Parts) {
  // middle, half width and half height of each section behind the edge
  const sections: [middle: Point, wide: number, high: number][] = [
    [at(0, 0, 0.06), 0.575, 0.54],
    [at(0, 0.03, -0.2), 0.565, 0.54],
    [at(0, 0.06, -0.44), 0.42, 0.42],
    [at(side * 0.5, 0.1, -0.62 + back * 0.5), 0.22, 0.2],
    [at(0.04 + side * 2, 0.02, -0.78 + back), 0.13, 0.11],
    [at(0.1 + side * 3, -0.16, -0.84 + back * 2), 0.005, 0.005],
  ];
  const ends = bands((_x, _y, _z, _u, v) => (v > 0.86 ? 1 : 0), [trim]);
  const cloth = material(color, { part: 80, paint: layers(fine && gathers, ends) });
  const last = sections.length;
  mesh.grid(cloth, head, fine ? 60 : 28, last * (fine ? 6 : 3), (u, v) => {
    const around = u * 2 * Math.PI;
    const ringAt = (i: number): Point => {
      if (i === 0) return edge(around);
      const [[x, y, z], wide, high] = sections[i - 1];
      const peak = 1 + 0.07 * Math.max(0, Math.cos(around)) ** 13;
      return [x + Math.sin(around) * wide, y + Math.cos(around) * high * peak, z];
    };
    const i = Math.min(last - 1, Math.floor(v * last));
    return [0, 1, 2].map((k) => curve((j) => ringAt(j)[k], last, i, v * last - i)) as Point;
  });
  // begins under the chin and overlaps there: its ends would show as a cut
  const hem = Array.from({ length: 35 }, (_, i) => edge((i / 32 + 0.5) * 2 * Math.PI, 0.01));
  mesh.tube(
    material(trim, { part: 81 }),
    head,
    hem,
    hem.map(() => 0.045),
    { sides: 8, steps: 1, up: [0, 0, 1] },
  );
}
