import { type Painter, material, tint } from '../toon/material';
import { type Matrix, at, hex, join, lerp, move, scale, turnY, turnZ } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { INK, blade, crescent, gold, starShape } from './armParts';
import { dress } from './dress';
import { block } from './solids';

const WOOD = '#8f4a8c';
const grain: Painter = (x, y, _z, _u, _v, out) => {
  if (Math.abs(((x * 5 + Math.sin(y * 5) * 0.12 + 9) % 1) - 0.5) < 0.035) tint(out, INK, 0.22);
};
const wood = (part: number, color = WOOD) => material(color, { part, paint: grain });

function door(mesh: Mesh, hinge: Matrix) {
  block(mesh, wood(20), hinge, [0.66, 1.86, 0.06], 1, 0.015);
  for (const [y, tall] of [
    [0.12, 0.68],
    [0.92, 0.82],
  ]) {
    block(mesh, gold(21), join(hinge, move(0, y, 0.02)), [0.48, tall, 0.04], 1, 0.01);
    block(
      mesh,
      wood(22, '#b06aa6'),
      join(hinge, move(0, y + 0.03, 0.035)),
      [0.42, tall - 0.06, 0.04],
      1,
      0.01,
    );
  }
  const star = material('#fff0b0', { part: 23, unlit: 0.5 });
  mesh.plate(star, join(hinge, move(0, 1.34, 0.08)), starShape(4, 0.13, 0.045), 0.02, [0, 0], 0.4);
  mesh.ball(gold(24), join(hinge, move(0.27, 0.88, 0.06)), 0.045);
}

/** It stands open, with starlight between the clothes. */
export function wardrobe(mesh: Mesh) {
  const starlight: Painter = (x, y, _z, _u, _v, out) => {
    const far = Math.hypot(x * 1.1, y - 0.95);
    tint(out, hex('#ffd9a8'), Math.max(0, 0.75 - far * 0.75));
  };
  const back = material('#4a3a96', { part: 1, noShade: true, unlit: 0.85, paint: starlight });
  block(mesh, back, move(0, 0.8, -0.3), [1.46, 1.95, 0.05]);
  for (const side of [-1, 1]) {
    block(mesh, wood(2), move(side * 0.76, 0.1, 0), [0.1, 2.65, 0.7], 1, 0.015);
    mesh.ball(gold(3), move(side * 0.66, 0.05, 0.26), 0.1, 0.09, 0.1);
    const hinge = join(scale(side, 1, 1), move(0.8, 0.86, 0.36), turnY(-52), move(0.33, 0, 0));
    door(mesh, hinge);
  }
  block(mesh, wood(4), move(0, 0.1, 0), [1.6, 0.74, 0.72], 1, 0.02);
  for (const y of [0.16, 0.49]) {
    block(mesh, wood(5, '#b06aa6'), move(0, y, 0.36), [1.4, 0.28, 0.05], 1, 0.02);
    mesh.tube(
      gold(6),
      move(0, y + 0.14, 0.42),
      [at(-0.16, 0.02, 0), at(-0.1, -0.03, 0.03), at(0.1, -0.03, 0.03), at(0.16, 0.02, 0)],
      [0.024, 0.03, 0.03, 0.024],
      { sides: 8 },
    );
  }
  mesh.tube(gold(7), move(0, 2.42, 0), [at(-0.72, 0, 0), at(0.72, 0, 0)], [0.03, 0.03], { sides: 10 });

  dress(mesh, join(move(-0.43, 2.26, -0.08), turnY(24)), '#4fa8f0', '#e8f6ff', 30, 0.96);
  dress(mesh, join(move(0.43, 2.26, -0.08), turnY(-24)), '#e8506a', '#ffe0dc', 40, 0.96);
  dress(mesh, move(0, 2.27, 0.16), '#ffe6a8', '#b77bf2', 50, 1.12);

  block(mesh, wood(8), move(0, 2.72, 0), [1.84, 0.12, 0.86], 1, 0.02);
  block(mesh, gold(9), move(0, 2.83, 0), [1.96, 0.07, 0.92], 1, 0.02);
  const arch = (size: number) => {
    const half = Array.from({ length: 13 }, (_, i) => {
      const x = lerp(-0.9, 0.9, i / 12);
      return [x * size, 0.02 + 0.48 * size * Math.cos((x / 0.9) * 1.55) ** 1.2];
    });
    return [...half, [0.9 * size, 0], [-0.9 * size, 0]].toReversed();
  };
  mesh.plate(gold(10), move(0, 2.88, 0.3), arch(1), 0.07, [0, 0.08], 0.03);
  mesh.plate(wood(11), move(0, 2.92, 0.36), arch(0.78), 0.04, [0, 0.08], 0.03);
  crescent(mesh, blade('#ffe9a8', 12), join(move(0.01, 3.12, 0.44), turnZ(-62)), 0.14, 0.05);
}
