import { type Painter, material, tint } from '../toon/material';
import { hex, move } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

const GLASS = hex('#e6f6ff');

/** Half full of something that glows. */
export function flask(mesh: Mesh, color = '#3fd8c0') {
  const filled: Painter = (x, y, z, _u, _v, out) => {
    if (y > 0.58) tint(out, GLASS, y > 0.62 ? 0.85 : 1);
    const around = Math.atan2(x, z);
    if (y > 0.2 && y < 0.82 && Math.abs(around + 0.7) < 0.12) tint(out, [1, 1, 1], 0.6);
  };
  mesh.lathe(
    material(color, { part: 1, gloss: 0.9, unlit: 0.4, paint: filled }),
    move(0, 0, 0),
    [
      ring(0.13, 1.22),
      ring(0.13, 0.98),
      ring(0.2, 0.86),
      ring(0.44, 0.62),
      ring(0.5, 0.4),
      ring(0.38, 0.1),
      ring(0, 0),
    ],
    28,
  );
  mesh.lathe(
    material('#f4fbff', { part: 2, gloss: 0.8, unlit: 0.3 }),
    move(0, 1.22, 0),
    [ring(0.12, 0.04), ring(0.19, 0.03), ring(0.19, -0.03), ring(0.12, -0.04)],
    22,
  );
  mesh.lathe(
    material('#c98a4e', { part: 3 }),
    move(0, 1.24, 0),
    [ring(0, 0.17), ring(0.13, 0.16), ring(0.1, 0)],
    18,
  );
}
