import { material } from '../toon/material';
import { join, move, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { block } from './solids';

export function anvil(mesh: Mesh) {
  const iron = (part: number) => material('#8e9ac8', { part, gloss: 0.6, metal: 0.3, unlit: 0.1 });
  const face = material('#e4ebff', { part: 4, gloss: 0.8, unlit: 0.25 });
  block(mesh, iron(1), move(0, 0, 0), [0.92, 0.2, 0.62], 0.86);
  block(mesh, iron(2), move(0, 0.18, 0), [0.56, 0.28, 0.42], 0.9);
  block(mesh, iron(3), move(0.08, 0.44, 0), [1.02, 0.28, 0.5], 1);
  block(mesh, face, move(0.08, 0.7, 0), [1.06, 0.08, 0.54], 1);
  mesh.lathe(
    iron(5),
    join(move(-0.42, 0.63, 0), turnZ(96)),
    [ring(0, 0.56), ring(0.07, 0.46), ring(0.15, 0.2), ring(0.2, 0), ring(0, 0)],
    18,
  );
}
