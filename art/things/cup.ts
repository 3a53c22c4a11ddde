import { type Material, type Painter, material, tint } from '../toon/material';
import { HERE, type Point, hex, join, move, scale, turnX, turnZ } from '../toon/math';
import { type Mesh, type Ring, ring } from '../toon/mesh';
import { block } from './solids';

interface CupLook {
  metal: string;
  trim: string;
  gem: string;
  /** Rings of the bowl from its rim down. */
  bowl: readonly (readonly [radius: number, height: number])[];
  handles?: boolean;
  laurels?: boolean;
  lid?: boolean;
}

const BOWLS = {
  wide: [
    [0.47, 1.5],
    [0.46, 1.42],
    [0.43, 1.2],
    [0.33, 0.95],
    [0.16, 0.78],
    [0.07, 0.72],
  ],
  round: [
    [0.4, 1.5],
    [0.4, 1.42],
    [0.45, 1.2],
    [0.4, 0.95],
    [0.2, 0.78],
    [0.07, 0.72],
  ],
  deep: [
    [0.45, 1.56],
    [0.43, 1.47],
    [0.39, 1.2],
    [0.34, 0.92],
    [0.18, 0.74],
    [0.07, 0.68],
  ],
} as const;

/** The higher the collector, the finer his cup. */
export const CUPS: Readonly<Record<string, CupLook>> = {
  1: { metal: '#d58f58', trim: '#f3c79a', gem: '#fff0b0', bowl: BOWLS.wide, handles: true },
  2: { metal: '#c3cdec', trim: '#ffffff', gem: '#56bdf5', bowl: BOWLS.wide, handles: true },
  3: { metal: '#ffc23e', trim: '#ffe79a', gem: '#f2566a', bowl: BOWLS.deep, handles: true },
  4: { metal: '#4da6ee', trim: '#ffd05a', gem: '#f6c0ff', bowl: BOWLS.round, handles: true },
  5: { metal: '#9a5fe0', trim: '#ffd05a', gem: '#7fe6e0', bowl: BOWLS.deep, laurels: true },
  6: {
    metal: '#ff8438',
    trim: '#ffe08a',
    gem: '#9fe8ff',
    bowl: BOWLS.round,
    handles: true,
    laurels: true,
    lid: true,
  },
};

const rings = (list: CupLook['bowl']): Ring[] => list.map(([radius, height]) => ring(radius, height));

/** Two twigs that meet below the bowl and reach up behind it. */
function wreath(mesh: Mesh) {
  for (const side of [-1, 1]) {
    const stem = (angle: number): Point => [
      side * Math.sin(angle) * 0.6,
      1.04 - Math.cos(angle) * 0.62,
      0.12 - angle * 0.16,
    ];
    const twig = [0.1, 0.6, 1.1, 1.6, 2.1, 2.5].map(stem);
    mesh.tube(material('#4a8a3c', { part: 20 }), HERE, twig, [0.02, 0.025, 0.025, 0.02, 0.02, 0.01], {
      sides: 6,
    });
    for (let i = 0; i < 16; i++) {
      const angle = 0.25 + Math.floor(i / 2) * 0.3;
      const spread = i % 2 ? 38 : -38;
      const leaf = material(i % 2 ? '#8fe07a' : '#5cbf5c', { part: 21 + i + (side > 0 ? 16 : 0) });
      const along = side * ((angle * 180) / Math.PI + 90) + side * spread;
      mesh.ball(leaf, join(move(...stem(angle)), turnZ(along), move(0, 0.11, 0)), 0.055, 0.13, 0.03);
    }
  }
}

/** A prize on a dark foot, with a gem in front. */
export function cup(mesh: Mesh, { metal, trim, gem, bowl, handles, laurels, lid }: CupLook) {
  const of = (color: string, part: number, paint?: Painter): Material =>
    material(color, { part, gloss: 0.8, metal: 0.22, unlit: 0.14, paint });
  const rimAt = bowl[0][1];
  const foot = material('#6a4a9c', { part: 1 });
  block(mesh, foot, move(0, 0, 0), [0.72, 0.24, 0.72], 0.9, 0.03);
  block(mesh, of(trim, 2), join(move(0, 0.07, 0.335), turnX(-7)), [0.36, 0.11, 0.03]);
  mesh.lathe(
    of(trim, 3),
    move(0, 0, 0),
    [ring(0, 0.33), ring(0.28, 0.3), ring(0.3, 0.24), ring(0, 0.24)],
    20,
  );
  mesh.lathe(
    of(metal, 4),
    move(0, 0, 0),
    [ring(0.07, 0.74), ring(0.06, 0.62), ring(0.07, 0.48), ring(0.2, 0.32), ring(0.24, 0.28)],
    20,
  );
  mesh.ball(of(trim, 5), move(0, 0.6, 0), 0.11, 0.065, 0.11);
  /** Polished metal shows a window at the left and the dark room at the right. */
  const polished: Painter = (x, y, z, _u, _v, out) => {
    const around = Math.atan2(x, z);
    if (Math.abs(y - rimAt + 0.2) < 0.012 || Math.abs(y - 0.95) < 0.012) tint(out, hex('#4a2433'), 0.5);
    else if (Math.abs(around + 0.72) < 0.13 || Math.abs(around + 0.43) < 0.035) tint(out, [1, 1, 0.95], 0.62);
    else if (around > 0.72) tint(out, hex('#7a3450'), 0.26);
  };
  mesh.lathe(of(metal, 6, polished), move(0, 0, 0), rings(bowl), 28);
  // seen from above, the hollow is dark below its rim
  mesh.lathe(
    material('#6a3c2c', { part: 7, noShade: true, unlit: 0.5 }),
    move(0, 0, 0),
    [ring(0, rimAt - 0.05), ring(bowl[0][0] - 0.03, rimAt - 0.02)],
    28,
  );
  mesh.grid(of(trim, 8), move(0, rimAt, 0), 40, 10, (u, v) => {
    const [around, up] = [u * 2 * Math.PI, v * 2 * Math.PI];
    const radius = bowl[0][0] + Math.cos(up) * 0.035;
    return [Math.sin(around) * radius, Math.sin(up) * 0.035, Math.cos(around) * radius];
  });
  if (handles)
    for (const side of [-1, 1])
      mesh.tube(
        of(trim, 9),
        scale(side, 1, 1),
        [
          [bowl[1][0] - 0.03, 1.36, 0],
          [0.64, 1.43, 0],
          [0.72, 1.24, 0],
          [0.58, 1.02, 0],
          [bowl[3][0] - 0.06, 0.94, 0],
        ],
        [0.045, 0.05, 0.055, 0.045, 0.04],
        { sides: 10 },
      );
  if (laurels) wreath(mesh);
  const stone = material(gem, { part: 10, gloss: 1, unlit: 0.35, facets: true });
  const front = join(move(0, 1.12, bowl[2][0] - 0.005), turnX(18));
  mesh.ball(of(trim, 11), front, 0.13, 0.13, 0.045);
  mesh.lathe(
    stone,
    join(front, move(0, 0, 0.02), turnX(90)),
    [ring(0, 0.05), ring(0.055, 0.045), ring(0.092, 0.01), ring(0, -0.01)],
    8,
  );
  if (!lid) return;
  mesh.lathe(
    of(metal, 12),
    move(0, rimAt, 0),
    [ring(0, 0.22), ring(0.16, 0.19), ring(0.36, 0.07), ring(0.42, 0)],
    28,
  );
  mesh.lathe(
    material(gem, { part: 13, facets: true, unlit: 0.4, glow: 0.15 }),
    move(0, rimAt + 0.33, 0),
    [ring(0, 0.12), ring(0.09, 0.12), ring(0.14, 0.04), ring(0, -0.15)],
    8,
  );
}
