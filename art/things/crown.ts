import { type Painter, material, tint } from '../toon/material';
import { at, hex, join, move, turnY } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { gem, gold } from './armParts';

const PEAKS = 8;
const RADIUS = 0.62;
const STONES = ['#f2566a', '#56bdf5'];

/** Velvet in a hoop of gold, with a pearl on every point. */
export function crown(mesh: Mesh, color = '#ffc640') {
  const polished: Painter = (x, _y, z, _u, _v, out) => {
    const around = Math.atan2(x, z);
    if (Math.abs(around + 0.62) < 0.09) tint(out, [1, 1, 0.94], 0.6);
    else if (around > 0.95) tint(out, hex('#9a4a24'), 0.25);
  };
  const metal = (part: number) =>
    material(color, { part, gloss: 0.8, metal: 0.22, unlit: 0.15, paint: polished });
  mesh.ball(material('#9a4ae0', { part: 1, unlit: 0.12 }), move(0, 0.3, 0), 0.55, 0.42, 0.55);
  mesh.lathe(metal(2), move(0, 0.16, 0), [ring(0.65, 0.15), ring(0.63, 0), ring(0.61, -0.15)], 32);
  for (const y of [0.02, 0.3]) {
    const hoop = material('#ffe79a', { part: 3, gloss: 0.8, unlit: 0.2 });
    mesh.grid(hoop, move(0, y, 0), 48, 8, (u, v) => {
      const [around, up] = [u * 2 * Math.PI, v * 2 * Math.PI];
      const far = 0.64 + Math.cos(up) * 0.04;
      return [Math.sin(around) * far, Math.sin(up) * 0.04, Math.cos(around) * far];
    });
  }
  for (let i = 0; i < PEAKS; i++) {
    const isHigh = i % 2 === 0;
    const side = join(turnY((i * 360) / PEAKS), move(0, 0.3, RADIUS));
    const tall = isHigh ? 0.5 : 0.32;
    mesh.plate(
      metal(4 + i),
      side,
      [
        [0, tall],
        [0.1, tall * 0.46],
        [0.24, 0],
        [-0.24, 0],
        [-0.1, tall * 0.46],
      ],
      0.035,
      [0, tall * 0.3],
      0.3,
    );
    mesh.ball(gem('#fff6e6', 14 + i, 0.1), join(side, move(0, tall + 0.05, 0)), isHigh ? 0.085 : 0.065);
    mesh.ball(gem(STONES[i % 2], 24 + i), join(side, move(0, -0.14, 0.05)), 0.085, 0.07, 0.05);
  }
  mesh.tube(gold(40), move(0, 0.68, 0), [at(0, 0, 0), at(0, 0.1, 0)], [0.1, 0.07], { sides: 12 });
  mesh.ball(gem('#f2566a', 41), move(0, 0.86, 0), 0.11);
}
