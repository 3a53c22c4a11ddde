import { type Painter, material, tint } from '../toon/material';
import { HERE, type Point, at, hex, join, move, turnZ } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { INK, bow, starShape } from './armParts';

const LEAVES = 8;

/** Two twigs of metal around a star. */
export function laurels(mesh: Mesh, leaf: string, shade: string) {
  const vein: Painter = (x, _y, _z, _u, _v, out) => {
    if (Math.abs(x) < 0.012) tint(out, INK, 0.35);
    else if (x > 0) tint(out, hex(shade), 0.3);
  };
  for (const side of [-1, 1]) {
    const stem = (angle: number): Point => at(side * Math.sin(angle) * 0.74, -Math.cos(angle) * 0.74, 0);
    mesh.tube(
      material(shade, { part: 1 }),
      HERE,
      [0.1, 0.7, 1.3, 1.9, 2.5].map(stem),
      [0.035, 0.035, 0.03, 0.025, 0.01],
      { sides: 8 },
    );
    for (let i = 0; i < LEAVES * 2; i++) {
      const angle = 0.36 + Math.floor(i / 2) * 0.3;
      const along = side * ((angle * 180) / Math.PI + 90) + side * (i % 2 ? 40 : -34);
      mesh.ball(
        material(leaf, { part: 4 + i + (side > 0 ? 20 : 0), gloss: 0.5, unlit: 0.18, paint: vein }),
        join(move(...stem(angle)), turnZ(along), move(0, 0.17, 0.03)),
        0.1,
        0.2,
        0.045,
      );
    }
  }
  mesh.plate(
    material('#fff3c4', { part: 50, unlit: 0.4, gloss: 0.4 }),
    move(0, 0.04, 0.02),
    starShape(4, 0.5, 0.17),
    0.09,
    [0, 0],
    0.75,
  );
  bow(mesh, '#e8465c', 52, move(0, -0.72, 0.08), 1.1);
}
