import type { Material } from '../toon/material';
import { type Matrix, join, move } from '../toon/math';
import type { Mesh } from '../toon/mesh';

export type Size = readonly [width: number, height: number, depth: number];

/** A block that stands on the ground of its frame; its top is `narrow` times as wide as its foot. */
export function block(
  mesh: Mesh,
  material: Material,
  frame: Matrix,
  [width, height, depth]: Size,
  narrow = 1,
  bevel = 0.02,
) {
  const rows = [
    [0, 0, height],
    [narrow, bevel, height],
    [narrow, 0, height - bevel],
    [1, 0, bevel],
    [1, bevel, 0],
    [0, 0, 0],
  ];
  const corners = [
    [-1, 1],
    [1, 1],
    [1, -1],
    [-1, -1],
  ];
  mesh.grid({ ...material, facets: true }, frame, 4, 5, (u, v) => {
    const [share, inset, y] = rows[Math.round(v * 5)];
    const [x, z] = corners[Math.round(u * 4) % 4];
    return [x * Math.max(0, (share * width) / 2 - inset), y, z * Math.max(0, (share * depth) / 2 - inset)];
  });
}

/** Four bars around a hole. */
export function rim(
  mesh: Mesh,
  material: Material,
  frame: Matrix,
  [width, height, depth]: Size,
  thick: number,
) {
  for (const side of [-1, 1]) {
    block(mesh, material, join(frame, move(0, 0, (side * (depth - thick)) / 2)), [width, height, thick]);
    block(mesh, material, join(frame, move((side * (width - thick)) / 2, 0, 0)), [
      thick,
      height,
      depth - thick,
    ]);
  }
}

/** Half a barrel on its flat side, as the lid of a chest; a hoop is as thick as `hoop` tells, and has no ends. */
export function barrel(
  mesh: Mesh,
  material: Material,
  frame: Matrix,
  [width, height, depth]: Size,
  hoop = 1,
) {
  const arc = (part: number) => [
    Math.sin(part * Math.PI) ** 0.8 * height,
    (-Math.cos(part * Math.PI) * depth) / 2,
  ];
  mesh.sheet(material, frame, 2, 24, (u, v) => {
    const [y, z] = arc(v);
    return [(u - 0.5) * width, y, z];
  });
  for (const side of [-0.5, 0.5])
    mesh.sheet(material, frame, 24, 1, (u, v) => {
      const [y, z] = arc(u);
      const share = 1 - hoop * (1 - v);
      return [side * width, y * share, z * share];
    });
}
