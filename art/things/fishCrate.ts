import { type Painter, material, tint } from '../toon/material';
import { type Matrix, hex, join, move, scale, turnX, turnY, turnZ } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { SEA_LIFE } from './sealife';
import { block, rim } from './solids';
import type { Thing } from './thing';

const CRATE = { width: 1.9, height: 0.56, depth: 0.9, board: 0.09 };

/** By the kinds of sea life: which fish look out, where, and how steeply. */
const CATCH = [
  [0, -0.55, 0.02, 62],
  [4, 0.02, -0.12, 84],
  [3, 0.5, 0.04, 100],
] as const;

/** A thing in another place, with lines of its own between its parts and those of others. */
const placed =
  (thing: Thing, frame: Matrix, firstPart: number): Thing =>
  (mesh) =>
    thing(
      Object.create(mesh, {
        grid: {
          value: (...[look, from, ...rest]: Parameters<Mesh['grid']>) =>
            mesh.grid({ ...look, part: look.part && look.part + firstPart }, join(frame, from), ...rest),
        },
      }) as Mesh,
    );

const boards: Painter = (_x, y, _z, _u, _v, out) => {
  if (Math.abs(y - CRATE.height / 2) < 0.018) tint(out, hex('#3a1c24'), 0.8);
};

/** What a fishmonger has on ice. */
export const fishCrate: Thing = (mesh) => {
  const { width, height, depth, board } = CRATE;
  const wood = material('#c98a54', { part: 1, paint: boards });
  rim(mesh, wood, move(0, 0, 0), [width, height, depth], board);
  for (const side of [-1, 1])
    block(mesh, material('#a8683c', { part: 2 }), move(side * (width / 2 - 0.16), 0, depth / 2), [
      0.14,
      height + 0.03,
      0.05,
    ]);
  for (let i = 0; i < 14; i++) {
    const [x, z] = [((i % 7) - 3) * 0.26, i < 7 ? 0.22 : -0.2];
    const ice = join(move(x, height - 0.04, z), turnY(i * 37), turnX(i * 23), scale(0.15));
    mesh.box(material('#d8f2ff', { part: 3 + (i % 3), facets: true, unlit: 0.4 }), ice, 1.3, 1.3, 1.3, 0.1);
  }
  CATCH.forEach(([kind, x, z, steep], i) =>
    placed(SEA_LIFE[kind], join(move(x, height + 0.3, z), turnZ(steep), scale(0.8)), 20 * (i + 1))(mesh),
  );
};
