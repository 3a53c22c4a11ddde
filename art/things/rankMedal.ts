import { type Painter, material } from '../toon/material';
import { type Matrix, at, join, lerp, move, turnX, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { cut, plumage, shieldShape, starShape } from './armParts';
import type { Thing } from './thing';

interface Rank {
  metal: string;
  enamel: string;
  chevrons?: number;
  stars?: number;
  /** Points around the shield. */
  rays?: number;
  laurels?: boolean;
  crown?: boolean;
  wings?: boolean;
}

const [BRONZE, STEEL, GOLD] = ['#dc9a62', '#ccd5f2', '#ffcb58'];

/** From the recruit to the god of war. */
const RANKS: readonly Rank[] = [
  { metal: BRONZE, enamel: '#a8643a', chevrons: 1 },
  { metal: BRONZE, enamel: '#5a6cb4', chevrons: 2 },
  { metal: STEEL, enamel: '#3f9e62', chevrons: 3 },
  { metal: STEEL, enamel: '#2f7fe0', stars: 1, laurels: true },
  { metal: STEEL, enamel: '#8348d0', stars: 2, laurels: true },
  { metal: GOLD, enamel: '#d0334b', stars: 3, laurels: true },
  { metal: GOLD, enamel: '#e8662c', stars: 1, rays: 12, laurels: true },
  { metal: GOLD, enamel: '#3a5fd0', stars: 2, rays: 12, crown: true },
  { metal: GOLD, enamel: '#1fa3a0', stars: 3, wings: true, crown: true },
  { metal: GOLD, enamel: '#7a3fd8', stars: 1, rays: 16, wings: true, crown: true },
];

const halves: Painter = (x, _y, _z, _u, _v, out) => {
  for (let k = 0; k < 3; k++) out[k] = Math.min(1, out[k] * (x > 0 ? 0.84 : 1.1));
};

const chevron = [
  [0, 0.15],
  [0.26, -0.03],
  [0.26, -0.15],
  [0, 0.03],
  [-0.26, -0.15],
  [-0.26, -0.03],
];

/** Where up to three stars stand. */
const STARS = [
  [[0, -0.02, 0.34]],
  [
    [-0.17, 0.1, 0.2],
    [0.15, -0.14, 0.2],
  ],
  [
    [0, 0.19, 0.19],
    [-0.2, -0.12, 0.17],
    [0.2, -0.12, 0.17],
  ],
];

function wreath(mesh: Mesh, frame: Matrix, metal: string) {
  for (const side of [-1, 1])
    for (let i = 0; i < 9; i++) {
      const angle = lerp(0.22, 2.35, i / 8);
      const stem = move(side * Math.sin(angle) * 0.68, -Math.cos(angle) * 0.72 - 0.02, -0.02);
      for (const spread of [-30, 34]) {
        const turn = side * ((angle * 180) / Math.PI + 90 + spread);
        const leaf = material(spread > 0 ? '#fff0b0' : metal, {
          part: 30 + i * 2 + (spread > 0 ? 1 : 0),
          gloss: 0.4,
        });
        mesh.ball(leaf, join(frame, stem, turnZ(turn), move(0, 0.1, 0)), 0.06, 0.14, 0.035);
      }
    }
}

function crown(mesh: Mesh, frame: Matrix, metal: string) {
  const gold = (part: number) => material(metal, { part, gloss: 0.7, metal: 0.25, unlit: 0.15 });
  for (let i = 0; i < 5; i++) {
    const x = (i - 2) * 0.16;
    const tall = [0.2, 0.25, 0.34, 0.25, 0.2][i];
    const tip = join(frame, move(x, 0.02, 0.02), turnZ(-x * 42));
    mesh.plate(
      gold(70 + i),
      tip,
      [
        [-0.1, 0],
        [0, tall],
        [0.1, 0],
      ].toReversed(),
      0.03,
      [0, 0.06],
      0.3,
    );
    mesh.ball(material('#fff6dd', { part: 76 + i, unlit: 0.3 }), join(tip, move(0, tall + 0.02, 0)), 0.042);
  }
  mesh.tube(gold(82), frame, [at(-0.4, 0.02, 0), at(0, -0.03, 0.07), at(0.4, 0.02, 0)], [0.06, 0.07, 0.06], {
    sides: 12,
  });
  cut(mesh, '#f2566a', 83, join(frame, move(0, 0, 0.13)), 0.05, 0.15);
}

/** A shield that tells the rank, upright on a small foot. */
const rankMedal = (rank: Rank): Thing => {
  const { metal, enamel, chevrons = 0, stars = 0, rays, laurels, crown: crowned, wings } = rank;
  const bright = (part: number) => material(metal, { part, gloss: 0.7, metal: 0.25, unlit: 0.12 });
  return (mesh) => {
    const stand = join(move(0, 0.86, 0), turnX(-6));
    mesh.lathe(
      bright(1),
      move(0, 0, 0),
      [ring(0, 0.16), ring(0.16, 0.15), ring(0.26, 0.07), ring(0.34, 0.05), ring(0.34, 0)],
      32,
    );
    mesh.tube(bright(2), move(0, 0, -0.04), [at(0, 0.1, 0), at(0, 0.4, 0)], [0.06, 0.06], { sides: 12 });
    if (wings)
      for (const side of [-1, 1])
        plumage(mesh, '#f8f4ff', side < 0 ? 20 : 25, join(stand, move(side * 0.36, 0.24, -0.1)), side, 1.15);
    if (rays)
      mesh.plate(bright(3), join(stand, move(0, 0, -0.05)), starShape(rays, 0.82, 0.6), 0.03, [0, 0], 0.1);
    if (laurels) wreath(mesh, stand, metal);
    mesh.plate(bright(4), stand, shieldShape(0.68), 0.07, [0, 0], 0.08);
    mesh.plate(
      material(enamel, { part: 5, unlit: 0.2, paint: halves }),
      join(stand, move(0, 0, 0.055)),
      shieldShape(0.57),
      0.04,
      [0, 0],
      0.05,
    );
    for (let i = 0; i < chevrons; i++)
      mesh.plate(
        material('#fff0c2', { part: 6 + i, unlit: 0.3, gloss: 0.3 }),
        join(stand, move(0, 0.02 + (i - (chevrons - 1) / 2) * -0.2, 0.12)),
        chevron.toReversed(),
        0.025,
        [0, 0.06],
        0.12,
      );
    for (const [i, [x, y, size]] of (STARS[stars - 1] ?? []).entries())
      mesh.plate(
        material('#fff0c2', { part: 6 + i, unlit: 0.3, gloss: 0.3 }),
        join(stand, move(x, y, 0.12)),
        starShape(5, size, size * 0.44),
        0.04,
        [0, 0],
        0.8,
      );
    if (crowned) crown(mesh, join(stand, move(0, 0.62, 0.02)), metal);
  };
};

/** By the numbers of their pictures. */
export const RANK_MEDALS: Readonly<Record<string, Thing>> = Object.fromEntries(
  RANKS.map((rank, i) => [i + 1, rankMedal(rank)]),
);
