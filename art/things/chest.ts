import { type Material, type Painter, material, tint } from '../toon/material';
import { hex, join, mix, move, turnX, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { barrel, block, rim } from './solids';

interface ChestLook {
  wood: string;
  trim: string;
  gem: string;
}

const BRASS = '#ffc84e';

/** From the plainest to the most precious. */
const CHESTS = {
  leather: { wood: '#b8733c', trim: '#a9b3d6', gem: '#fff0b0' },
  steel: { wood: '#7f8fc4', trim: '#e6ebfb', gem: '#56bdf5' },
  azure: { wood: '#3d8be0', trim: BRASS, gem: '#dffaff' },
  violet: { wood: '#8d52d8', trim: BRASS, gem: '#f6c0ff' },
  gold: { wood: '#f0ab34', trim: '#fff0b0', gem: '#f2566a' },
  ember: { wood: '#e8602a', trim: BRASS, gem: '#7fe6e0' },
  ruby: { wood: '#d0334b', trim: BRASS, gem: '#ffffff' },
} satisfies Record<string, ChestLook>;

export type ChestName = keyof typeof CHESTS;

const WIDTH = 1.16;
const DEPTH = 0.8;
const HEIGHT = 0.5;
const LID = 0.36;
/** Where the hoops and the straps below them are. */
const STRAP = 0.36;
const INK = hex('#2a1426');

/** A dark joint at the start of each board, and light on the edge beside it. */
const board = (wood: string, place: number, out: Float32Array) => {
  if (place < 0.09) tint(out, mix(hex(wood), INK, 0.62));
  else if (place > 0.88) tint(out, [1, 0.96, 0.84], 0.3);
};

const COINS = [
  [-0.36, 0.5, 0.2, 24],
  [-0.17, 0.57, 0.23, -12],
  [0.09, 0.55, 0.27, 10],
  [0.35, 0.5, 0.2, -22],
  [-0.02, 0.66, 0.07, 4],
  [0.25, 0.62, 0.06, -16],
  [-0.27, 0.61, 0.04, 18],
] as const;

function treasure(mesh: Mesh) {
  const gold = (part: number) => material('#ffd252', { part, gloss: 0.6, unlit: 0.3 });
  mesh.ball(gold(20), move(0, HEIGHT - 0.08, 0), 0.5, 0.2, 0.33);
  for (const [i, [x, y, z, tilt]] of COINS.entries())
    mesh.lathe(
      gold(21 + i),
      join(move(x, y, z), turnZ(tilt), turnX(24)),
      [ring(0, 0.02), ring(0.1, 0.02), ring(0.1, -0.02), ring(0, -0.02)],
      14,
    );
  mesh.lathe(
    material('#f2566a', { part: 40, facets: true, unlit: 0.35 }),
    join(move(0.12, 0.74, 0.14), turnZ(-14)),
    [ring(0, 0.07), ring(0.1, 0.05), ring(0, -0.1)],
    6,
  );
}

const SHIELD = [
  [-0.13, 0.12],
  [-0.06, 0.15],
  [0.06, 0.15],
  [0.13, 0.12],
  [0.13, -0.04],
  [0.08, -0.13],
  [0, -0.18],
  [-0.08, -0.13],
  [-0.13, -0.04],
];

/** Boards in metal bands, with a gem in the lock; the open lid leans back behind the treasure. */
export function chest(mesh: Mesh, name: ChestName, open = false) {
  const { wood, trim, gem } = CHESTS[name];
  const metal = (part: number): Material => material(trim, { part, gloss: 0.7, metal: 0.3, unlit: 0.12 });
  const upright: Painter = (_x, y, _z, _u, _v, out) => board(wood, ((y + 0.1) / 0.165) % 1, out);
  const bent: Painter = (x, y, _z, _u, v, out) => {
    const isEnd = Math.abs(x) > WIDTH * 0.479;
    board(wood, (isEnd ? y / 0.165 + 0.9 : v * 7 + 0.5) % 1, out);
  };

  block(mesh, material(wood, { part: 1, paint: upright }), move(0, 0.02, 0), [
    WIDTH * 0.95,
    HEIGHT - 0.06,
    DEPTH * 0.94,
  ]);
  rim(mesh, metal(2), move(0, 0, 0), [WIDTH, 0.075, DEPTH], 0.07);
  rim(mesh, metal(3), move(0, HEIGHT - 0.07, 0), [WIDTH + 0.02, 0.085, DEPTH + 0.02], 0.08);
  for (const side of [-1, 1])
    block(mesh, metal(4), move(side * STRAP, 0.04, 0), [0.12, HEIGHT - 0.09, DEPTH * 0.97]);

  const lid = open
    ? join(move(0, HEIGHT, -DEPTH / 2), turnX(-76), move(0, 0.02, DEPTH / 2))
    : move(0, HEIGHT + 0.03, 0);
  barrel(mesh, material(wood, { part: 5, paint: bent }), join(lid, move(0, 0.04, 0)), [
    WIDTH * 0.96,
    LID,
    DEPTH * 0.95,
  ]);
  for (const side of [-1, 1])
    barrel(mesh, metal(6), join(lid, move(side * STRAP, 0.04, 0)), [0.13, LID + 0.03, DEPTH + 0.02], 0.1);
  rim(mesh, metal(7), lid, [WIDTH + 0.02, 0.08, DEPTH + 0.03], 0.08);
  if (open) {
    const lining = material(mix(hex(wood), INK, 0.6), { part: 9, noShade: true, unlit: 0.6 });
    block(mesh, lining, join(lid, move(0, 0.035, 0)), [WIDTH - 0.1, 0.02, DEPTH - 0.1]);
    block(mesh, lining, move(0, HEIGHT - 0.05, 0), [WIDTH - 0.1, 0.02, DEPTH - 0.1]);
    treasure(mesh);
  }

  const lock = move(0, HEIGHT - (open ? 0.1 : -0.01), DEPTH / 2 + 0.03);
  mesh.plate(metal(8), lock, SHIELD, 0.03, [0, 0], 0.2);
  mesh.ball(
    material(gem, { part: 10, gloss: 1, unlit: 0.3 }),
    join(lock, move(0, 0.005, 0.03)),
    0.062,
    0.075,
    0.04,
  );
}
