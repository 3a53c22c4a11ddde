import { type Painter, material, tint } from '../toon/material';
import { hex, join, move, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { block } from './solids';

/** The middle of its face still glows from the last piece. */
const warm: Painter = (x, y, z, _u, _v, out) => {
  const far = Math.hypot(x * 1.7, z * 3.4);
  if (y > 0.05 && far < 0.72) tint(out, hex(far < 0.42 ? '#ffe9a8' : '#ffc27a'), far < 0.42 ? 0.85 : 0.6);
};

export function anvil(mesh: Mesh) {
  const iron = (part: number) => material('#8e9ac8', { part, gloss: 0.6, metal: 0.3, unlit: 0.1 });
  const face = material('#e4ebff', { part: 4, gloss: 0.8, unlit: 0.25, paint: warm });
  block(mesh, iron(1), move(0, 0, 0), [0.96, 0.14, 0.66], 0.94, 0.03);
  block(mesh, iron(2), move(0, 0.13, 0), [0.86, 0.14, 0.56], 0.7, 0.03);
  block(mesh, iron(3), move(0, 0.25, 0), [0.54, 0.16, 0.4], 0.96);
  block(mesh, iron(2), move(0.06, 0.39, 0), [0.62, 0.12, 0.42], 1.5, 0.02);
  block(mesh, iron(5), move(0.08, 0.5, 0), [1.02, 0.22, 0.5], 1, 0.03);
  block(mesh, face, move(0.08, 0.7, 0), [1.06, 0.08, 0.54], 1, 0.015);
  for (const side of [-1, 1])
    mesh.ball(
      material('#ffc84e', { part: 8, gloss: 0.7, metal: 0.3 }),
      join(move(0.08 + side * 0.38, 0.61, 0.25)),
      0.045,
      0.045,
      0.03,
    );
  mesh.lathe(
    iron(6),
    join(move(-0.42, 0.63, 0), turnZ(96)),
    [ring(0, 0.6), ring(0.06, 0.5), ring(0.13, 0.26), ring(0.17, 0.08), ring(0.18, 0), ring(0, 0)],
    18,
  );
}
