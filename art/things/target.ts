import { type Painter, material, tint } from '../toon/material';
import { HERE, hex, join, move, turnX } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

const RINGS = ['#ffd252', '#e03a50', '#fff6ea', '#e03a50', '#fff6ea'].map(hex);
const RADIUS = 0.56;

const rings: Painter = (x, _y, z, _u, _v, out) => {
  const place = Math.floor((Math.hypot(x, z) / RADIUS) * RINGS.length);
  tint(out, RINGS[Math.min(place, RINGS.length - 1)]);
};

/** Leans back on three legs. */
export function target(mesh: Mesh) {
  const wood = material('#a8703e', { part: 1 });
  for (const [x, z] of [
    [-0.4, 0.1],
    [0.4, 0.1],
    [0, -0.5],
  ])
    mesh.tube(
      wood,
      HERE,
      [
        [x * 0.3, 1, -0.1],
        [x, 0, z],
      ],
      [0.05, 0.05],
      { sides: 8 },
    );
  const disc = join(move(0, 0.76, 0.06), turnX(80));
  mesh.lathe(
    material('#c98a4e', { part: 2 }),
    disc,
    [ring(0.5, 0.03), ring(0.62, 0.04), ring(0.63, -0.05), ring(0, -0.06)],
    36,
  );
  mesh.lathe(
    material('#ffffff', { part: 3, unlit: 0.3, paint: rings }),
    disc,
    [ring(0, 0.045), ring(RADIUS, 0.045)],
    36,
  );
}
