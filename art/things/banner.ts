import { type Painter, material, tint } from '../toon/material';
import { at, hex, join, move } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { gold } from './armParts';

const GOLD = hex('#ffd05a');

/** The burning moon of a guild, and a hem. */
const moon: Painter = (x, y, _z, _u, _v, out) => {
  const fold = Math.sin(x * 11 + 0.6);
  for (let k = 0; k < 3; k++) out[k] *= 1 + 0.09 * fold;
  const isMoon = Math.hypot(x, y + 0.52) < 0.25 && Math.hypot(x - 0.1, y + 0.46) > 0.2;
  const point = Math.hypot(x, y + 1.16) < 0 || Math.abs(x) > 0.41 || y > -0.09;
  if (isMoon || point) tint(out, GOLD);
};

/** Cloth on a cross of wood, planted into the ground. */
export function banner(mesh: Mesh) {
  const wood = material('#8a5a4c', { part: 1 });
  mesh.tube(wood, move(0, 0, -0.08), [at(0, 0, 0), at(0, 2.05, 0)], [0.05, 0.045], { sides: 10 });
  mesh.tube(gold(2), move(0, 1.86, 0), [at(-0.6, 0, 0), at(0.6, 0, 0)], [0.045, 0.045], { sides: 10 });
  for (const x of [-0.62, 0.62]) mesh.ball(gold(3), move(x, 1.86, 0), 0.075);
  mesh.ball(gold(4), join(move(0, 2.1, -0.08)), 0.08, 0.12, 0.08);
  mesh.plate(
    material('#d0334b', { part: 5, unlit: 0.25, paint: moon }),
    move(0, 1.86, 0.02),
    [
      [-0.48, 0],
      [0.48, 0],
      [0.48, -1.05],
      [0, -1.36],
      [-0.48, -1.05],
    ],
    0.025,
    [0, -0.5],
  );
}
