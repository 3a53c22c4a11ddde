import { type Painter, material, tint } from '../toon/material';
import { join, move, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

const striped: Painter = (x, y, z, _u, _v, out) => {
  const place = Math.atan2(y, z) / Math.PI + x * 1.3;
  if ((((place * 3) % 1) + 1) % 1 < 0.42) tint(out, [1, 0.97, 0.92]);
};

/** Wrapped, with twisted ends. */
export function sweet(mesh: Mesh) {
  const middle = join(move(0, 0.5, 0), turnZ(24));
  mesh.ball(
    material('#f0486a', { part: 1, gloss: 0.9, unlit: 0.2, paint: striped }),
    middle,
    0.42,
    0.36,
    0.36,
  );
  for (const side of [-1, 1])
    mesh.lathe(
      material('#ff8fa6', { part: 2 + side, unlit: 0.2 }),
      join(middle, move(side * 0.38, 0, 0), turnZ(side * -90)),
      [ring(0.12, 0.42), ring(0.3, 0.38), ring(0.16, 0.14), ring(0.07, 0)],
      24,
      (around) => 1 + 0.14 * Math.cos(around * 6),
    );
}
