import { type Painter, material, tint } from '../toon/material';
import { hex, join, move, turnX, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

const THICK = 0.085;

/** Where each pile stands, and how many coins it has. */
const PILES = [
  [-0.34, -0.2, 7],
  [0.12, -0.3, 10],
  [0.52, -0.08, 5],
  [-0.56, 0.16, 3],
  [-0.1, 0.16, 5],
  [0.34, 0.3, 2],
] as const;

const INK = hex('#8a4410');

/** A dark joint under each coin. */
const edges: Painter = (_x, y, _z, _u, _v, out) => {
  if ((y / THICK) % 1 < 0.16) tint(out, INK, 0.7);
};

export function coins(mesh: Mesh) {
  PILES.forEach(([x, z, count], i) => {
    const top = count * THICK;
    mesh.lathe(
      material('#ffc53a', { part: 1 + i * 2, gloss: 0.7, metal: 0.2, unlit: 0.18, paint: edges }),
      move(x, 0, z),
      [ring(0, top), ring(0.235, top), ring(0.24, top - 0.01), ring(0.24, 0)],
      24,
    );
    mesh.lathe(
      material('#ffe38a', { part: 2 + i * 2, unlit: 0.4 }),
      move(x, top, z),
      [ring(0, 0.012), ring(0.16, 0.012), ring(0.17, 0)],
      20,
    );
  });
  const leaning = join(move(0.02, 0.23, 0.56), turnZ(8), turnX(68));
  mesh.lathe(
    material('#ffc53a', { part: 30, gloss: 0.7, unlit: 0.2 }),
    leaning,
    [ring(0, 0.04), ring(0.23, 0.04), ring(0.24, 0), ring(0.23, -0.04), ring(0, -0.04)],
    24,
  );
  mesh.lathe(
    material('#ffe99a', { part: 31, unlit: 0.4 }),
    leaning,
    [ring(0, 0.055), ring(0.15, 0.055), ring(0.16, 0.04)],
    20,
  );
}
