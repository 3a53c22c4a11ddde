import { material } from '../toon/material';
import { move } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

const BUBBLES = [
  [-0.2, 0.96, 0.1, 0.13],
  [0.16, 0.98, 0.16, 0.17],
  [0.04, 1.1, -0.12, 0.1],
  [-0.06, 1.26, 0.06, 0.06],
  [0.24, 1.3, 0, 0.08],
] as const;

/** Stands on three feet and boils over any moment. */
export function cauldron(mesh: Mesh) {
  const iron = (part: number) => material('#5c5684', { part, gloss: 0.5, unlit: 0.08 });
  for (const [i, x] of [-0.34, 0, 0.34].entries())
    mesh.lathe(
      iron(1 + i),
      move(x, 0, i === 1 ? -0.3 : 0.24),
      [ring(0.1, 0.24), ring(0.06, 0), ring(0, 0)],
      12,
    );
  mesh.lathe(
    iron(4),
    move(0, 0, 0),
    [ring(0.44, 0.9), ring(0.54, 0.72), ring(0.58, 0.48), ring(0.42, 0.18), ring(0, 0.1)],
    28,
  );
  mesh.lathe(
    iron(5),
    move(0, 0.9, 0),
    [ring(0.4, 0.04), ring(0.54, 0.05), ring(0.54, -0.04), ring(0.42, -0.05)],
    28,
  );
  mesh.lathe(
    material('#7be35a', { part: 6, unlit: 0.5 }),
    move(0, 0.91, 0),
    [ring(0, 0.04), ring(0.42, 0.02)],
    24,
  );
  BUBBLES.forEach(([x, y, z, radius], i) =>
    mesh.ball(
      material('#a8f47c', { part: 7 + i, gloss: 1, unlit: 0.4 }),
      move(x, y, z),
      radius,
      radius,
      radius,
    ),
  );
}
