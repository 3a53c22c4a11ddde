import { material } from '../toon/material';
import { join, move, turnX } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

/** Full to the cord, with a coin sewn on. */
export function sack(mesh: Mesh) {
  const cloth = (part: number) => material('#c98a4e', { part, unlit: 0.1 });
  const folds = (depth: number) => (around: number) => 1 + depth * Math.cos(around * 7);
  mesh.lathe(
    cloth(1),
    move(0, 0, 0),
    [ring(0.16, 1), ring(0.3, 0.86), ring(0.52, 0.56), ring(0.58, 0.26), ring(0.44, 0.03), ring(0, 0)],
    28,
    (around, v) => folds(0.05 * (1 - v))(around),
  );
  mesh.lathe(
    cloth(2),
    move(0, 0, 0),
    [ring(0.05, 1.2), ring(0.3, 1.28), ring(0.2, 1.12), ring(0.15, 1)],
    28,
    folds(0.12),
  );
  mesh.lathe(
    material('#e0455a', { part: 3, unlit: 0.15 }),
    move(0, 1.01, 0),
    [ring(0.12, 0.06), ring(0.21, 0.045), ring(0.21, -0.045), ring(0.12, -0.06)],
    24,
  );
  const seal = join(move(0, 0.44, 0.54), turnX(86));
  mesh.lathe(
    material('#ffc53a', { part: 4, gloss: 0.7, unlit: 0.2 }),
    seal,
    [ring(0, 0.05), ring(0.22, 0.05), ring(0.23, 0)],
    24,
  );
  mesh.lathe(
    material('#ffe99a', { part: 5, unlit: 0.4 }),
    seal,
    [ring(0, 0.07), ring(0.13, 0.07), ring(0.14, 0.04)],
    20,
  );
}
