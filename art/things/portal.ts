import { GLOW, type Painter, material, tint } from '../toon/material';
import { hex, join, mix, move, turnZ } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { gem } from './armParts';
import { block } from './solids';

const STONES = 13;

/** Light turns in a ring of stones. */
export function portal(mesh: Mesh) {
  const whirl: Painter = (x, y, _z, _u, _v, out) => {
    const far = Math.hypot(x, y);
    const turn = (Math.atan2(x, y) / (2 * Math.PI) + far * 0.9 + 2) * 4;
    const arm = Math.abs((turn % 1) - 0.5) * 2;
    tint(out, mix(hex('#ffe6ff'), hex('#8a3fe0'), Math.min(1, far * 1.25 + arm * 0.35)));
    out[GLOW] = 0.3 * (1 - far);
  };
  const middle = move(0, 1.02, 0);
  mesh.ball(
    material('#a35cf0', { part: 1, unlit: 0.9, noShade: true, paint: whirl }),
    middle,
    0.76,
    0.76,
    0.05,
    undefined,
    32,
  );
  for (let i = 0; i < STONES; i++) {
    const stone = material(i % 2 ? '#9a92cc' : '#aaa3da', { part: 2 + i });
    const place = join(middle, turnZ((i * 360) / STONES), move(0, 0.7, 0));
    block(mesh, stone, place, [0.39, 0.25, 0.36], 1.12, 0.03);
    if (i % 3 === 0)
      mesh.ball(gem('#7fe6e0', 20 + i, 0.5), join(place, move(0, 0.13, 0.18)), 0.06, 0.06, 0.03);
  }
  block(mesh, material('#8279b8', { part: 40 }), move(0, 0, 0), [1.5, 0.14, 0.8], 0.94);
  block(mesh, material('#968dca', { part: 41 }), move(0, 0.13, 0), [1.1, 0.1, 0.56], 0.92);
}
