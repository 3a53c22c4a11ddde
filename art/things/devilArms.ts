import { GLOW, type Painter, material, tint } from '../toon/material';
import { type Matrix, type Point, at, hex, join, mix, move, turnX, turnZ } from '../toon/math';
import { ring } from '../toon/mesh';
import { type Arm, INK, dark, gem, gold, grip, held, wrapped } from './armParts';
import { swordInStone } from './swordInStone';
import type { Thing } from './thing';

/** One side of a blade bright and the other dark, with fire in its cracks. */
const burning: Painter = (x, y, _z, _u, _v, out) => {
  for (let k = 0; k < 3; k++) out[k] *= x > 0 ? 0.8 : 1.12;
  const crack = Math.abs(x - 0.05 * Math.sin(y * 13) - 0.02 * Math.sin(y * 31));
  if (crack > 0.022 + 0.02 * Math.sin(y * 9) || y > 1.5) return;
  tint(out, hex(crack < 0.014 ? '#fff0a8' : '#ff8a2e'));
  out[GLOW] = 0.3;
};

/** The city burner: a jagged slab of a sword. */
const sword: Arm = (mesh, hand) => {
  const edge: [number, number][] = [
    [0.15, 0.16],
    [0.2, 0.45],
    [0.3, 0.5],
    [0.22, 0.62],
    [0.24, 0.9],
    [0.34, 0.96],
    [0.25, 1.08],
    [0.27, 1.32],
    [0.2, 1.56],
    [0, 1.86],
  ];
  const outline = [
    ...edge,
    ...edge
      .slice(0, -1)
      .map(([x, y]) => [-x, y])
      .toReversed(),
  ];
  mesh.plate(
    material('#a83a44', { part: 1, unlit: 0.3, gloss: 0.4, paint: burning }),
    hand,
    outline,
    0.05,
    [0, 0.9],
    0.24,
  );
  for (const side of [-1, 1])
    mesh.tube(
      gold(2),
      hand,
      [at(0, 0.12, 0), at(side * 0.2, 0.1, 0), at(side * 0.38, 0.18, 0), at(side * 0.46, 0.36, 0)],
      [0.08, 0.075, 0.06, 0.008],
      { sides: 10 },
    );
  mesh.tube(grip(3), hand, [at(0, 0.1, 0), at(0, -0.4, 0)], [0.05, 0.05], { sides: 10 });
  mesh.ball(gold(4), join(hand, move(0, -0.45, 0)), 0.085);
  mesh.ball(gem('#ffb02e', 5), join(hand, move(0, 0.13, 0.07)), 0.07, 0.07, 0.05);
};

/** The eater of dreams: an eye that never shuts, between two horns. */
const staff: Arm = (mesh, hand) => {
  const rod: Point[] = [at(0, -1, 0), at(0.03, -0.5, 0), at(-0.03, 0, 0), at(0, 0.5, 0)];
  mesh.tube(material('#6a4a9c', { part: 1, paint: wrapped }), hand, rod, [0.035, 0.045, 0.05, 0.07], {
    sides: 10,
  });
  for (const side of [-1, 1])
    mesh.tube(
      dark(2),
      hand,
      [at(0, 0.46, 0), at(side * 0.3, 0.56, 0), at(side * 0.42, 0.9, 0), at(side * 0.2, 1.22, 0)],
      [0.08, 0.095, 0.07, 0.006],
      { sides: 10 },
    );
  mesh.lathe(
    gold(3),
    join(hand, move(0, 0.46, 0)),
    [ring(0.06, 0.07), ring(0.11, 0.03), ring(0.11, -0.03), ring(0.06, -0.07)],
    18,
  );
  const eye: Painter = (x, y, z, _u, _v, out) => {
    if (z < 0) return;
    const far = Math.hypot(x, y * 0.8);
    if (Math.hypot(x / 0.035, y / 0.13) < 1) tint(out, INK);
    else if (far < 0.14) tint(out, mix(hex('#ffe27a'), hex('#ff9a3d'), far / 0.14));
  };
  const orb = material('#b77bf2', { part: 4, gloss: 0.8, unlit: 0.25, glow: 0.18, paint: eye });
  mesh.ball(orb, join(hand, move(0, 0.86, 0)), 0.23, 0.23, 0.23, undefined, 24);
  mesh.ball(gold(5), join(hand, move(0, -1.02, 0)), 0.055);
};

/** The reaper among bows: its arms are blades. */
const bow: Arm = (mesh, hand) => {
  const steel: Painter = (_x, _y, _z, u, _v, out) => {
    if (u < 0.3 || u > 0.8) tint(out, hex('#e6fbff'), 0.75);
  };
  const blade = material('#4da6ee', { part: 1, unlit: 0.25, gloss: 0.4, paint: steel });
  for (const side of [-1, 1]) {
    const arm: Point[] = [
      at(0.1, side * 0.1, 0),
      at(0.2, side * 0.42, 0),
      at(0.06, side * 0.84, 0),
      at(-0.34, side * 1.14, 0),
    ];
    mesh.tube(blade, hand, arm, [0.08, 0.15, 0.12, 0.005], { sides: 10, flat: 0.3 });
    for (const [x, y] of [
      [0.32, 0.36],
      [0.24, 0.74],
    ])
      mesh.tube(
        dark(2),
        hand,
        [at(x - 0.1, side * y, 0), at(x + 0.03, side * (y + 0.07), 0), at(x + 0.09, side * (y + 0.2), 0)],
        [0.06, 0.045, 0.004],
        { sides: 8 },
      );
  }
  mesh.tube(grip(3), hand, [at(0.09, -0.17, 0), at(0.11, 0, 0), at(0.09, 0.17, 0)], [0.06, 0.065, 0.06], {
    sides: 10,
  });
  for (const side of [-1, 1])
    mesh.lathe(
      gold(4),
      join(hand, move(0.1, side * 0.18, 0)),
      [ring(0.06, 0.04), ring(0.1, 0.02), ring(0.1, -0.02), ring(0.06, -0.04)],
      16,
    );
  const cord = material('#eafcff', { part: 5, unlit: 0.8 });
  mesh.tube(cord, hand, [at(-0.31, -1.11, 0), at(-0.31, 1.11, 0)], [0.012, 0.012], { sides: 6 });
  mesh.ball(gem('#bff4ff', 6), join(hand, move(0.13, 0, 0.07)), 0.05, 0.07, 0.04);
};

/** Revenge has three points. */
const trident: Arm = (mesh, hand) => {
  const metal = material('#e0465c', { part: 1, gloss: 0.8, metal: 0.25, unlit: 0.15 });
  mesh.tube(dark(2), hand, [at(0, -1.05, 0), at(0, 0.4, 0)], [0.04, 0.045], { sides: 10 });
  mesh.tube(grip(3), hand, [at(0, -0.5, 0), at(0, -0.05, 0)], [0.055, 0.055], { sides: 10 });
  const point = (frame: Matrix, tall: number) =>
    mesh.plate(
      metal,
      frame,
      [
        [0, tall],
        [0.11, tall * 0.42],
        [0.045, tall * 0.3],
        [0.045, 0],
        [-0.045, 0],
        [-0.045, tall * 0.3],
        [-0.11, tall * 0.42],
      ],
      0.045,
      [0, tall * 0.4],
      0.5,
    );
  point(join(hand, move(0, 0.5, 0)), 0.82);
  for (const side of [-1, 1]) {
    const arm = [at(0, 0.48, 0), at(side * 0.2, 0.46, 0), at(side * 0.33, 0.6, 0), at(side * 0.34, 0.78, 0)];
    mesh.tube(metal, hand, arm, [0.06, 0.06, 0.05, 0.05], { sides: 10 });
    point(join(hand, move(side * 0.34, 0.74, 0), turnZ(side * -5)), 0.5);
  }
  mesh.lathe(
    gold(4),
    join(hand, move(0, 0.42, 0)),
    [ring(0.05, 0.12), ring(0.1, 0.07), ring(0.12, 0), ring(0.05, -0.12)],
    18,
  );
  mesh.ball(gem('#ffb02e', 5), join(hand, move(0, 0.47, 0.09)), 0.065, 0.08, 0.05);
  mesh.lathe(
    gold(6),
    join(hand, move(0, -1.06, 0), turnX(180)),
    [ring(0, 0.14), ring(0.06, 0.02), ring(0, -0.03)],
    12,
  );
};

/** None, and then one for each job. */
export const DEVIL_ARMS: readonly Thing[] = [
  swordInStone,
  held(sword, -38),
  held(staff, -34),
  held(bow, -24),
  held(trident, -38),
];
