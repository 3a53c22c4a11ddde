import { type Material, material } from '../toon/material';
import { join, move, turnX, turnZ } from '../toon/math';
import type { Mesh } from '../toon/mesh';

const SIDES = 8;

/** Flat faces between rings of corners, from the top down. */
const faces = (mesh: Mesh, stone: Material, rings: readonly (readonly [radius: number, height: number])[]) =>
  mesh.grid(
    { ...stone, facets: true },
    join(move(0, 0.62, 0), turnZ(-7), turnX(2)),
    SIDES,
    rings.length - 1,
    (u, v) => {
      const [radius, height] = rings[Math.round(v * (rings.length - 1))];
      const around = (u + 0.5 / SIDES) * 2 * Math.PI;
      return [Math.sin(around) * radius, height, Math.cos(around) * radius];
    },
  );

/** A brilliant that leans towards the viewer. */
export function diamond(mesh: Mesh) {
  const blue = (color: string, part: number) =>
    material(color, { part, gloss: 0.6, unlit: 0.25, softness: 0.5, inkTone: 0.6 });
  faces(mesh, material('#dcf6ff', { part: 1, unlit: 0.7 }), [
    [0, 0.32],
    [0.42, 0.32],
  ]);
  faces(mesh, blue('#8fdcff', 2), [
    [0.42, 0.32],
    [0.68, 0.1],
  ]);
  faces(mesh, blue('#2f9df2', 3), [
    [0.68, 0.1],
    [0, -0.62],
  ]);
}
