import { type Painter, material, tint } from '../toon/material';
import { type Matrix, at, hex, join, move, scale, turnX, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { INK, gold, starShape } from './armParts';

/** A dress on its hanger. */
export function dress(mesh: Mesh, frame: Matrix, color: string, trim: string, part: number, size = 1) {
  const cloth: Painter = (x, y, z, _u, _v, out) => {
    const around = Math.atan2(x, z);
    if (y < -0.98) tint(out, hex(trim));
    else if (y < -0.52 && Math.abs(((around * 2.2 + 9) % 1) - 0.5) < 0.05) tint(out, INK, 0.3);
  };
  const at_ = join(frame, scale(size));
  const silk = (place: number, paint?: Painter) =>
    material(color, { part: part + place, unlit: 0.18, paint });
  mesh.tube(gold(part + 5), at_, [at(0, 0.03, 0), at(0, 0.16, 0)], [0.018, 0.018], { sides: 6 });
  for (const side of [-1, 1])
    mesh.tube(
      silk(1),
      at_,
      [at(side * 0.17, -0.06, 0), at(side * 0.32, -0.26, 0.02), at(side * 0.36, -0.5, 0.05)],
      [0.09, 0.1, 0.13],
      { sides: 12, flat: 0.7 },
    );
  mesh.lathe(
    silk(0, cloth),
    at_,
    [
      ring(0.07, 0.03, 0.6),
      ring(0.22, -0.04, 0.55),
      ring(0.21, -0.28, 0.6),
      ring(0.15, -0.48, 0.7),
      ring(0.28, -0.74, 0.6),
      ring(0.42, -1.08, 0.55),
    ],
    26,
    (around, v) => 1 + 0.05 * v * Math.sin(around * 8),
  );
  mesh.lathe(
    material(trim, { part: part + 2, unlit: 0.2 }),
    join(at_, move(0, -0.48, 0)),
    [ring(0.165, 0.045, 0.72), ring(0.18, 0, 0.72), ring(0.17, -0.045, 0.72)],
    24,
  );
  mesh.plate(gold(part + 3), join(at_, move(0, -0.48, 0.135)), starShape(4, 0.09, 0.035), 0.02, [0, 0], 0.4);
  for (const side of [-1, 1])
    mesh.plate(
      material(trim, { part: part + 4, unlit: 0.25 }),
      join(at_, move(side * 0.06, -0.06, 0.12), turnZ(side * -28), turnX(-12)),
      [
        [-0.05, 0.06],
        [0.05, 0.06],
        [0.02, -0.14],
      ],
      0.015,
    );
}
