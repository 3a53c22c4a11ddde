import { type Painter, material, tint } from '../toon/material';
import { hex, join, move, turnX, turnY } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { block } from './solids';

const INK = hex('#a8763a');

const leaves: Painter = (_x, _y, z, _u, _v, out) => {
  if (Math.abs(z * 22) % 1 < 0.2) tint(out, INK, 0.45);
};

/** Stands upright, thick and closed with a gem. */
export function spellBook(mesh: Mesh, color = '#3f7ae0') {
  const frame = join(move(0, 0, 0), turnX(-8), turnY(8));
  const leather = (part: number) => material(color, { part, unlit: 0.12 });
  const brass = (part: number) => material('#ffc84e', { part, gloss: 0.7, metal: 0.2, unlit: 0.2 });
  const at = (x: number, y: number, z: number) => join(frame, move(x, y, z));
  block(mesh, material('#fff0cf', { part: 1, paint: leaves }), at(0.03, 0.05, 0), [0.86, 1.1, 0.3]);
  for (const side of [-1, 1]) block(mesh, leather(2 + side), at(0, 0, side * 0.19), [0.98, 1.2, 0.07]);
  block(mesh, leather(4), at(-0.47, 0, 0), [0.08, 1.2, 0.42]);
  for (const y of [0, 1.02])
    for (const x of [-0.39, 0.39]) block(mesh, brass(5), at(x, y, 0.215), [0.21, 0.19, 0.05]);
  const seal = join(frame, move(0, 0.6, 0.23), turnX(90));
  mesh.lathe(brass(6), seal, [ring(0, 0.05), ring(0.24, 0.05), ring(0.26, 0)], 24);
  mesh.ball(material('#9ff2ff', { part: 7, gloss: 1, unlit: 0.5 }), at(0, 0.6, 0.29), 0.14, 0.14, 0.07);
}
