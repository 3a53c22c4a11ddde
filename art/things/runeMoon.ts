import { GLOW, type Painter, material, tint } from '../toon/material';
import { HERE, type Point, at, hex, join, move, turnX, turnY, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { collar, cut, gold } from './armParts';
import { block } from './solids';

const RADIUS = 0.78;
const STEPS = 28;
/** From one horn to the other, below. */
const SPAN = 250;

/** Signs are cut into its front, each a few strokes between two lines; light comes out of them. */
const STROKES: readonly (readonly [x1: number, y1: number, x2: number, y2: number])[][] = [
  [
    [0, -1, 0, 1],
    [0, 1, -0.7, 0.3],
    [0, 1, 0.7, 0.3],
  ],
  [
    [-0.5, 1, -0.5, 0],
    [-0.5, 0, 0.5, 0.3],
    [0.5, 0.3, 0.5, -1],
  ],
  [
    [0, -1, 0, 1],
    [0, -0.1, -0.8, 0.8],
    [0, -0.1, 0.8, 0.8],
  ],
  [
    [-0.8, -1, 0.5, 0.4],
    [0.8, -1, -0.5, 0.4],
    [-0.5, 0.4, 0, 1],
    [0.5, 0.4, 0, 1],
  ],
  [
    [-0.8, -0.9, -0.8, 0.9],
    [0.8, -0.9, 0.8, 0.9],
    [-0.8, 0.9, 0.8, -0.9],
    [-0.8, -0.9, 0.8, 0.9],
  ],
];

const farFrom = (x: number, y: number, [x1, y1, x2, y2]: readonly [number, number, number, number]) => {
  const [dx, dy] = [x2 - x1, y2 - y1];
  const share = Math.max(0, Math.min(1, ((x - x1) * dx + (y - y1) * dy) / (dx * dx + dy * dy)));
  return Math.hypot(x - x1 - dx * share, y - y1 - dy * share);
};

const carved: Painter = (x, y, z, _u, _v, out) => {
  if (z < 0) return;
  const angle = (Math.atan2(x, -y) * 180) / Math.PI;
  const place = Math.round(angle / 30);
  const sign = STROKES[place + 2];
  const across = Math.hypot(x, y) - RADIUS + 0.03;
  if (!sign) return;
  const along = ((angle - place * 30) * Math.PI * RADIUS) / 180;
  if (sign.every((line) => farFrom(along / 0.085, -across / 0.1, line) > 0.2)) return;
  out[GLOW] = 0.35;
  tint(out, hex('#8a4fe0'));
};

/** A moon of pale stone with its horns up. Between them floats what the runes feed. */
export function runeMoon(mesh: Mesh) {
  const way = Array.from({ length: STEPS + 1 }, (_, i): Point => {
    const angle = ((i / STEPS - 0.5) * SPAN * Math.PI) / 180;
    return at(Math.sin(angle) * RADIUS, -Math.cos(angle) * RADIUS, 0);
  });
  const thick = way.map((_, i) => 0.012 + 0.235 * Math.sin((Math.PI * i) / STEPS) ** 0.8);
  const stone = material('#ffdf98', { part: 1, gloss: 0.5, unlit: 0.16, paint: carved });
  mesh.tube(stone, HERE, way, thick, { sides: 28, flat: 0.62 });

  for (const side of [-1, 1]) {
    const [x, y] = way[side < 0 ? 5 : STEPS - 5];
    const turn = (Math.atan2(x, -y) * 180) / Math.PI;
    mesh.lathe(
      gold(4),
      join(move(x, y, 0), turnZ(turn + 90)),
      [ring(0.1, 0.045, 0.7), ring(0.19, 0.03, 0.7), ring(0.19, -0.03, 0.7), ring(0.1, -0.045, 0.7)],
      24,
    );
  }

  cut(mesh, '#b98cff', 10, join(move(0, 0.16, 0), turnY(14)), 0.27, 1.02);
  mesh.lathe(
    gold(11),
    join(move(0, 0.2, 0), turnX(12), turnZ(-14)),
    [ring(0.42, 0.022), ring(0.46, 0.022), ring(0.46, -0.022), ring(0.42, -0.022), ring(0.42, 0.022)],
    48,
  );
  for (const [i, [x, y, size]] of [
    [-0.4, 0.62, 0.1],
    [0.42, 0.56, 0.08],
    [0.3, 0.9, 0.06],
  ].entries())
    cut(mesh, '#8fe9ff', 20 + i, join(move(x, y, 0.05), turnZ(i * 24 - 20)), size, size * 3);

  const foot = move(0, -1.16, 0);
  block(mesh, material('#8c7fc8', { part: 30 }), join(foot, move(0, -0.12, 0)), [0.9, 0.14, 0.6], 0.9, 0.03);
  block(mesh, material('#a99edb', { part: 31 }), foot, [0.62, 0.2, 0.42], 0.72, 0.03);
  collar(mesh, gold(32), join(foot, move(0, 0.2, 0)), 0.24, 0.08);
}
