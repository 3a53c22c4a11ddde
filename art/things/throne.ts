import { type Painter, material, tint } from '../toon/material';
import { at, hex, move } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { crescent, gem, gold } from './armParts';
import { block } from './solids';

const SEAT = { height: 0.52, width: 1.16, depth: 0.84 };
const BACK = -0.36;

const ROUND = 14;

/** An arched back, `less` narrower on all sides. */
const arch = (less: number): number[][] => [
  [-0.52 + less, 0.4 + less],
  ...Array.from({ length: ROUND + 1 }, (_, i) => {
    const around = (i / ROUND) * Math.PI;
    return [-Math.cos(around) * (0.6 - less), 1.4 + Math.sin(around) * (0.5 - less)];
  }),
  [0.52 - less, 0.4 + less],
];

/** Buttons in rows hold the velvet. */
const quilted: Painter = (x, y, _z, _u, _v, out) => {
  const [a, b] = [(x + y) * 3.6, (x - y) * 3.6];
  const seam = Math.min(Math.abs(a - Math.round(a)), Math.abs(b - Math.round(b)));
  if (seam < 0.05) tint(out, hex('#2a1030'), 0.3);
};

/** Gold and velvet, with the moon over whoever sits there. */
export function throne(mesh: Mesh, velvet = '#c23a5c') {
  const { height, width, depth } = SEAT;
  const cloth = (part: number) => material(velvet, { part, unlit: 0.2, paint: quilted });
  mesh.plate(gold(1), move(0, 0, BACK), arch(0), 0.09, [0, 1.1], 0.06);
  mesh.plate(cloth(2), move(0, 0, BACK + 0.1), arch(0.13), 0.04, [0, 1.1], 0.1);
  crescent(mesh, gold(3), move(0, 2.08, BACK), 0.21, 0.075);
  mesh.ball(gem('#7fd8ff', 4), move(0, 1.95, BACK + 0.06), 0.085);
  block(mesh, gold(5), move(0, height - 0.2, 0), [width, 0.2, depth], 1, 0.03);
  mesh.ball(material(velvet, { part: 6, unlit: 0.2 }), move(0, height + 0.02, 0.04), 0.48, 0.13, 0.4);
  for (const side of [-1, 1]) {
    for (const z of [BACK, 0.36]) {
      block(mesh, gold(7), move(side * 0.5, 0, z), [0.16, height - 0.18, 0.16], 1.2, 0.02);
      mesh.ball(gold(8), move(side * 0.5, 0.07, z), 0.12, 0.09, 0.12);
    }
    const x = side * 0.56;
    mesh.tube(gold(9), move(x, 0, 0), [at(0, height, 0.3), at(0, 0.9, 0.34)], [0.06, 0.06], { sides: 12 });
    mesh.tube(gold(10), move(x, 0.92, 0), [at(0, 0.04, BACK), at(0, 0, 0.36)], [0.08, 0.085], { sides: 14 });
    mesh.ball(gold(11), move(x, 0.92, 0.4), 0.125);
  }
}
