import { GLOW, type Painter, UNLIT, material, tint } from '../toon/material';
import { type Point, at, hex, join, lerp, move, turnY } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { boulder, type Stone } from './seaRocks';
import { block } from './solids';

const ROCK: Stone = { color: '#a0708c', green: '#8f9a5a' };
const WHITE = '#fff0e2';
const RED = hex('#d8475a');
const IRON = '#5a3f6c';

const GROUND = 0.58;
const TOP = 2.5;
const radiusAt = (y: number): number => lerp(0.36, 0.23, y / TOP);

/** Broad stripes, a door, and windows one above the other on the stairs inside. */
const shaft: Painter = (x, y, z, _u, _v, out) => {
  if (Math.floor((y / TOP) * 5) % 2 === 0) tint(out, RED);
  if (((y / TOP) * 5) % 1 < 0.025) tint(out, hex('#7a3a5c'), 0.5);
  if (z < 0) return;
  const isPane =
    Math.abs(x - 0.02) < 0.035 && [1.05, 1.65, 2.15].some((window) => Math.abs(y - window) < 0.07);
  const isDoor = Math.abs(x) < 0.1 && y < 0.3 - x * x * 5;
  if (isPane) {
    tint(out, hex('#ffe08a'));
    out[UNLIT] = 0.85;
  } else if (isDoor) tint(out, Math.abs(x) < 0.008 ? hex('#4a2430') : hex('#8a4a3c'));
};

function lantern(mesh: Mesh, frame: ReturnType<typeof move>) {
  const iron = (part: number) => material(IRON, { part });
  const floor = [ring(0, 0.05), ring(0.36, 0.05), ring(0.37, 0.03), ring(0.34, -0.03), ring(0.24, -0.1)];
  mesh.lathe(material('#8a6a94', { part: 30 }), frame, floor, 16);
  const rail = (y: number) =>
    Array.from({ length: 25 }, (_, i): Point => {
      const turn = (i * Math.PI) / 12;
      return [Math.sin(turn) * 0.34, y, Math.cos(turn) * 0.34];
    });
  for (const y of [0.13, 0.2])
    mesh.tube(
      iron(31),
      frame,
      rail(y),
      rail(y).map(() => 0.011),
      { sides: 5, steps: 1, up: [0, 1, 0] },
    );
  for (let turn = 0; turn < 360; turn += 30)
    mesh.tube(iron(31), join(frame, turnY(turn)), [at(0, 0.03, 0.34), at(0, 0.21, 0.34)], [0.011, 0.011], {
      sides: 5,
      steps: 1,
    });
  const light: Painter = (_x, _y, _z, u, v, out) => {
    const isFrame = (u * 8) % 1 < 0.09 || Math.abs(v - 0.5) < 0.03;
    if (isFrame) tint(out, hex(IRON));
    out[UNLIT] = isFrame ? 0.2 : 1;
    out[GLOW] = isFrame ? 0 : 0.5;
  };
  mesh.lathe(material('#fff3b8', { part: 32, paint: light }), frame, [ring(0.19, 0.4), ring(0.19, 0.05)], 16);
  mesh.lathe(
    material('#c23c54', { part: 33, gloss: 0.5 }),
    frame,
    [ring(0, 0.66), ring(0.1, 0.62), ring(0.2, 0.5), ring(0.26, 0.4), ring(0.22, 0.385), ring(0, 0.38)],
    16,
  );
  mesh.ball(material('#ffc84e', { part: 34, gloss: 0.7, metal: 0.3 }), join(frame, move(0, 0.69, 0)), 0.045);
}

/** Where its keeper lives. */
function cottage(mesh: Mesh, frame: ReturnType<typeof move>) {
  const [wide, high, deep] = [0.56, 0.28, 0.4];
  const wall: Painter = (x, y, z, _u, _v, out) => {
    const isPane = z > 0 && Math.abs(Math.abs(x) - 0.14) < 0.05 && Math.abs(y - 0.16) < 0.05;
    if (isPane) {
      tint(out, hex('#ffd98a'));
      out[UNLIT] = 0.85;
    }
  };
  block(mesh, material(WHITE, { part: 40, paint: wall }), frame, [wide, high, deep]);
  const tiles: Painter = (_x, _y, _z, u, v, out) => {
    const row = Math.floor(v * 6);
    if ((v * 6) % 1 > 0.82 || (u * 10 + (row % 2) * 0.5) % 1 < 0.08) tint(out, hex('#6c2444'), 0.7);
  };
  for (const side of [1, -1])
    mesh.sheet(material('#c2485a', { part: 41, paint: tiles }), frame, 12, 6, (u, v) => [
      (u - 0.5) * (wide + 0.1),
      high + 0.24 - v * 0.28,
      side * v * (deep / 2 + 0.07),
    ]);
  for (const side of [-1, 1])
    mesh.sheet(material(WHITE, { part: 40 }), frame, 4, 4, (u, v) => [
      (side * wide) / 2,
      high + 0.22 * (1 - v) - 0.01,
      (u - 0.5) * deep * v,
    ]);
  block(
    mesh,
    material('#a07a8c', { part: 42 }),
    join(frame, move(0.16, high + 0.08, -0.04)),
    [0.09, 0.26, 0.09],
  );
}

/** It stands on a rock in the sea, with its lamp lit. */
export function lighthouse(mesh: Mesh) {
  const rocks: [number, number, number, number][] = [
    [0, 0, 0.86, 0.66],
    [0.66, 0.1, 0.6, 0.56],
    [-0.72, 0.24, 0.44, 0.36],
    [1.22, 0.26, 0.36, 0.26],
    [0.26, 0.62, 0.42, 0.3],
    [-1.18, 0.36, 0.22, 0.17],
    [-0.3, 0.66, 0.26, 0.2],
  ];
  rocks.forEach(([x, z, wide, high], i) => boulder(mesh, ROCK, [x, z], [wide, high], 1 + i));
  const foot = move(-0.06, GROUND, 0);
  mesh.lathe(
    material(WHITE, { part: 20, paint: shaft, softness: 0.2 }),
    foot,
    [
      ring(radiusAt(TOP), TOP),
      ring(radiusAt(TOP / 2), TOP / 2),
      ring(radiusAt(0), 0),
      ring(radiusAt(0) + 0.04, -0.2),
    ],
    16,
  );
  const terrace = [ring(0, 0.01), ring(0.48, 0.01), ring(0.51, -0.02), ring(0.5, -0.3)];
  mesh.lathe(material('#b08aa6', { part: 21 }), foot, terrace, 16);
  lantern(mesh, join(foot, move(0, TOP + 0.06, 0)));
  cottage(mesh, join(move(0.66, GROUND - 0.03, 0.1), turnY(16)));
}
