import { material, tint } from '../toon/material';
import { type Matrix, at, hex, lerp } from '../toon/math';
import type { Mesh } from '../toon/mesh';

/** Under way with full sails, low in the water. */
export function sailboat(mesh: Mesh, frame: Matrix, part: number) {
  mesh.grid(
    material('#c8643c', {
      part,
      paint: (_x, y, _z, _u, _v, out) => {
        if (y > 0.15) tint(out, hex('#fff0dc'));
      },
    }),
    frame,
    28,
    5,
    (u, v) => {
      const turn = u * 2 * Math.PI;
      const size = v < 0.2 ? v * 4.6 : lerp(0.92, 0.74, (v - 0.2) / 0.8);
      const bow = Math.cos(turn);
      return [
        bow * 0.52 * size,
        lerp(0.2, 0, Math.max(0, v - 0.2) / 0.8) + bow * bow * 0.05,
        Math.sin(turn) * 0.19 * size,
      ];
    },
  );
  mesh.tube(
    material('#8a5240', { part: part + 1 }),
    frame,
    [at(0.06, 0.15, 0), at(0.06, 1.32, 0)],
    [0.022, 0.014],
    { sides: 6 },
  );
  const sail = (place: number, color: string, [foot, reach, top]: readonly [number, number, number]) =>
    mesh.sheet(
      material(color, {
        part: part + place,
        unlit: 0.3,
        paint: (_x, _y, _z, _u, v, out) => {
          if ((v * 5) % 1 < 0.05) tint(out, hex('#d9b49c'), 0.8);
        },
      }),
      frame,
      8,
      12,
      (u, v) => [foot + reach * u * v, top - (top - 0.26) * v, 0.03 + 0.16 * Math.sin(u * Math.PI) * v],
    );
  sail(2, '#fff6e6', [0.03, -0.56, 1.28]);
  sail(3, '#ff9a6c', [0.1, 0.42, 1.12]);
}
