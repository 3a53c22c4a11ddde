import { material } from '../toon/material';
import { join, move, turnX, turnY, turnZ } from '../toon/math';
import type { Mesh } from '../toon/mesh';

/** Foot, height, thickness and how far each one leans. */
const SHAFTS = [
  [0, -0.06, 1.25, 0.2, -4],
  [-0.26, 0.04, 0.86, 0.16, 18],
  [0.28, 0, 0.96, 0.17, -19],
  [-0.46, 0.12, 0.46, 0.12, 34],
  [0.1, 0.2, 0.56, 0.14, -8],
  [0.5, 0.14, 0.44, 0.11, -36],
] as const;

const SIDES = 6;

export function crystals(mesh: Mesh) {
  SHAFTS.forEach(([x, z, tall, thick, lean], i) => {
    const rings = [
      [0, tall],
      [thick, tall - thick * 1.5],
      [thick * 0.8, 0],
    ];
    mesh.grid(
      material(i % 2 ? '#c98aff' : '#a35cf0', {
        part: 1 + i,
        facets: true,
        gloss: 0.7,
        unlit: 0.25,
        softness: 0.4,
      }),
      join(move(x, 0, z), turnZ(lean), turnX(6), turnY(i * 17)),
      SIDES,
      2,
      (u, v) => {
        const [radius, height] = rings[Math.round(v * 2)];
        return [Math.sin(u * 2 * Math.PI) * radius, height, Math.cos(u * 2 * Math.PI) * radius];
      },
    );
  });
}
