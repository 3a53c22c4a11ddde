import { GLOW, type Painter, material, tint } from '../toon/material';
import { hex, join, move, turnY, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { dark, gold } from './armParts';

const RADIUS = 0.46;
/** Where the glass begins and ends. */
const [FOOT, TOP] = [0.26, 1.3];

/** Charge that stands high in the glass, and light that runs down its side. */
const charge: Painter = (x, y, z, _u, _v, out) => {
  const level = 1.08 + 0.03 * Math.sin(Math.atan2(x, z) * 3);
  if (y < level) {
    tint(out, hex(y < 0.62 ? '#ff9a2e' : '#ffbe3c'), 0.95);
    out[GLOW] = 0.15;
  }
  if (Math.abs(y - level) < 0.025) tint(out, hex('#fff6c8'));
  if (Math.abs(Math.atan2(x, z) + 0.78) < 0.1 && y > 0.4 && y < 1.18) tint(out, [1, 1, 1], 0.75);
};

/** The bolt faces whoever looks at a thing from the usual side. */
const TOWARDS = 20;
const BOLT = [
  [0.1, 0.4],
  [-0.24, -0.06],
  [-0.03, -0.06],
  [-0.1, -0.4],
  [0.24, 0.08],
  [0.03, 0.08],
];

/** A glass cell between two golden caps, with a bolt on it. */
export function battery(mesh: Mesh) {
  mesh.lathe(
    material('#eaf6ff', { part: 1, gloss: 0.6, unlit: 0.35, paint: charge }),
    move(0, 0, 0),
    [ring(RADIUS, TOP), ring(RADIUS, (TOP + FOOT) / 2), ring(RADIUS, FOOT)],
    36,
  );
  const cap = (part: number, from: number, to: number) =>
    mesh.lathe(
      gold(part),
      move(0, 0, 0),
      [
        ring(0, to),
        ring(RADIUS * 0.6, to),
        ring(RADIUS + 0.01, to - 0.01),
        ring(RADIUS + 0.06, to - 0.06),
        ring(RADIUS + 0.06, from + 0.06),
        ring(RADIUS + 0.01, from + 0.01),
        ring(0, from),
      ],
      36,
    );
  cap(3, 0, FOOT + 0.04);
  cap(4, TOP - 0.04, TOP + 0.2);
  mesh.lathe(
    dark(5),
    move(0, TOP + 0.18, 0),
    [ring(0, 0.17), ring(0.16, 0.16), ring(0.19, 0.12), ring(0.19, 0)],
    28,
  );
  mesh.plate(
    material('#fffdf0', { part: 10, unlit: 0.75, glow: 0.15 }),
    join(turnY(TOWARDS), move(0, 0.76, RADIUS + 0.06), turnZ(-4)),
    BOLT,
    0.05,
    [0, 0.01],
    0.1,
  );
}
