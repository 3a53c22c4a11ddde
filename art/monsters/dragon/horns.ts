import { type Material, material, tint } from '../../toon/material';
import { type Color, type Matrix, type Point, at, join, move, turnZ } from '../../toon/math';
import type { Mesh } from '../../toon/mesh';
import { type PerSide, spike } from './parts';

const IVORY = '#fff0cf';

/** A flash with sharp corners; curves would make a worm of it. */
const bolt = (mesh: Mesh, look: Material, frame: Matrix, points: Point[], width: number) =>
  mesh.tube(
    look,
    frame,
    points,
    points.map((_, i) => (i === points.length - 1 ? 0.004 : width * (1 - (0.5 * i) / points.length))),
    { sides: 4, steps: 1, flat: 0.5 },
  );

const horn = (
  mesh: Mesh,
  head: Matrix,
  side: number,
  points: readonly Point[],
  radii: number[],
  color: string | Color = IVORY,
) =>
  mesh.tube(
    material(color, {
      part: 30 + side,
      paint: (_x, _y, _z, _u, v, out) => {
        if (Math.abs(((v * 4) % 1) - 0.5) < 0.1) tint(out, [0.7, 0.55, 0.4]);
      },
    }),
    head,
    points.map(([x, y, z]) => at(side * x, y, z)),
    radii,
    { sides: 8 },
  );

export const straight: PerSide = ({ mesh, look }, head, side) => {
  horn(
    mesh,
    head,
    side,
    [at(0.15, 0.2, -0.06), at(0.26, 0.38, -0.16), at(0.27, 0.54, -0.34)],
    [0.075, 0.06, 0.004],
  );
  if (!look.boss) return;
  for (const q of [0, 1])
    mesh.tube(
      material(IVORY, { part: 40 }),
      head,
      [
        at(side * (0.22 + q * 0.06), 0.1 - q * 0.12, -0.1),
        at(side * (0.42 + q * 0.06), 0.2 - q * 0.14, -0.22),
        at(side * (0.5 + q * 0.04), 0.34 - q * 0.18, -0.36),
      ],
      [0.06, 0.045, 0.004],
      { sides: 7 },
    );
};

/** Out to the side and up again, like those of a bull. */
export const bull: PerSide = ({ mesh }, head, side) =>
  horn(
    mesh,
    head,
    side,
    [at(0.2, 0.12, -0.04), at(0.5, 0.15, -0.06), at(0.66, 0.36, -0.02), at(0.55, 0.62, 0.02)],
    [0.11, 0.11, 0.08, 0.004],
  );

/** Both together are a moon that lies on its back. */
export const crescent: PerSide = ({ mesh }, head, side) =>
  horn(
    mesh,
    head,
    side,
    [at(0.04, 0.22, -0.04), at(0.3, 0.28, -0.06), at(0.4, 0.48, -0.06), at(0.2, 0.7, -0.04)],
    [0.09, 0.1, 0.08, 0.004],
    '#ffe9a8',
  );

export const flash: PerSide = ({ mesh, third }, head, side) =>
  bolt(
    mesh,
    material(third, { part: 30 + side, unlit: 0.4, facets: true }),
    head,
    [
      at(side * 0.14, 0.18, -0.06),
      at(side * 0.36, 0.38, -0.1),
      at(side * 0.25, 0.4, -0.1),
      at(side * 0.52, 0.68, -0.14),
    ],
    0.085,
  );

export const antler: PerSide = ({ mesh }, head, side) => {
  const wood = '#c89a62';
  horn(
    mesh,
    head,
    side,
    [at(0.13, 0.2, -0.06), at(0.3, 0.36, -0.1), at(0.36, 0.54, -0.12), at(0.28, 0.7, -0.1)],
    [0.055, 0.05, 0.04, 0.004],
    wood,
  );
  horn(
    mesh,
    head,
    side,
    [at(0.3, 0.36, -0.1), at(0.47, 0.42, -0.08), at(0.58, 0.58, -0.06)],
    [0.045, 0.035, 0.004],
    wood,
  );
  horn(
    mesh,
    head,
    side,
    [at(0.36, 0.52, -0.12), at(0.44, 0.6, -0.1), at(0.47, 0.72, -0.1)],
    [0.035, 0.03, 0.004],
    wood,
  );
};

/** Slender and golden, over a tuft of feathers on each cheek. */
export const gilded: PerSide = ({ mesh, beat }, head, side) => {
  horn(
    mesh,
    head,
    side,
    [at(0.13, 0.2, -0.02), at(0.25, 0.36, -0.1), at(0.42, 0.44, -0.18), at(0.48, 0.62, -0.2)],
    [0.065, 0.055, 0.04, 0.004],
    '#ffd65a',
  );
  for (const q of [0, 1])
    mesh.tube(
      material('#fffdf4', { part: 40 + q }),
      head,
      [
        at(side * 0.24, 0.04 - q * 0.1, -0.02),
        at(side * 0.4, 0.0 - q * 0.14, -0.08),
        at(side * (0.54 - q * 0.06), 0.06 - q * 0.2 + beat.lag * 0.03, -0.16),
      ],
      [0.05, 0.08, 0.006],
      { flat: 0.35, sides: 8 },
    );
};

/** Icicles on the cheeks. */
export const icicles: PerSide = ({ mesh, third }, head, side) => {
  const ice = material(third, { part: 30 + side, facets: true, gloss: 0.8, unlit: 0.3 });
  [
    [100, 0.34],
    [132, 0.26],
  ].forEach(([angle, length]) =>
    spike(mesh, ice, join(head, turnZ(-side * angle), move(0, 0.24, -0.06)), length, 0.07),
  );
};
