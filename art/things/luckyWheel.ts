import { type Painter, material, tint } from '../toon/material';
import { hex, join, move, turnX, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

const FIELDS = ['#e03a50', '#ffd252', '#3f94ea', '#fff6ea', '#8d52d8', '#ffd252', '#4fb866', '#fff6ea'].map(
  hex,
);

const fields: Painter = (x, _y, z, _u, _v, out) => {
  const place = (Math.atan2(x, z) / (2 * Math.PI) + 1) * FIELDS.length;
  tint(out, FIELDS[Math.floor(place) % FIELDS.length]);
  if (place % 1 < 0.05) tint(out, hex('#5a2a2a'), 0.8);
};

const LAMPS = 12;

/** A wheel of fortune whose hand points upwards. */
export function luckyWheel(mesh: Mesh) {
  const gold = (part: number) => material('#ffc53a', { part, gloss: 0.6, unlit: 0.2 });
  const face = join(move(0, 0.72, 0), turnX(86));
  mesh.lathe(gold(1), face, [ring(0.56, 0.08), ring(0.68, 0.07), ring(0.7, -0.06), ring(0, -0.07)], 40);
  mesh.lathe(
    material('#ffffff', { part: 2, unlit: 0.3, paint: fields }),
    face,
    [ring(0, 0.05), ring(0.57, 0.05)],
    40,
  );
  for (let i = 0; i < LAMPS; i++)
    mesh.ball(
      material('#fffbe0', { part: 3, unlit: 0.8 }),
      join(move(0, 0.72, 0), turnZ((i * 360) / LAMPS), move(0, 0.625, 0.08)),
      0.04,
      0.04,
      0.03,
    );
  mesh.ball(gold(4), move(0, 0.72, 0.08), 0.13, 0.13, 0.08);
  mesh.plate(
    material('#e03a50', { part: 5, gloss: 0.5, unlit: 0.2 }),
    move(0, 1.4, 0.12),
    [
      [-0.11, 0.1],
      [0.11, 0.1],
      [0, -0.2],
    ],
    0.03,
  );
}
