import { GLOW, type Painter, material, tint } from '../toon/material';
import { HERE, type Matrix, type Point, at, hex, join, move, turnX, turnY, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { cut, gold, starShape } from './armParts';
import { block } from './solids';

const STONE = '#a99edb';
const DEPTH = 0.34;
const WIDE = 1.9;
const HIGH = 1.4;
/** The breach: its middle and how far it reaches. */
const RIFT = { y: 0.7, half: 0.54 };

const rows: Painter = (x, y, _z, _u, _v, out) => {
  const row = Math.floor(y / 0.225);
  const along = x / 0.42 + (row % 2) / 2 + 20;
  const isJoint = y / 0.225 - row < 0.07 || along % 1 < 0.04;
  if (isJoint) tint(out, hex('#5a4c98'), 0.85);
  else if ((Math.floor(along) * 7 + row * 5) % 4 === 0) tint(out, hex('#c9bff2'), 0.6);
  else if ((Math.floor(along) * 3 + row) % 5 === 0) tint(out, hex('#8c7fc8'), 0.6);
};

/** Its edge is jagged where stones broke out. */
const edge = (angle: number): number =>
  RIFT.half * (1 + 0.1 * Math.sin(angle * 5 + 1) + 0.05 * Math.sin(angle * 11));

/** Starlight turns around the middle of what lies behind. */
const beyond: Painter = (x, y, _z, _u, _v, out) => {
  const far = Math.hypot(x, y) / RIFT.half;
  const swirl = Math.sin(Math.atan2(y, x) * 3 - far * 6.5);
  out[GLOW] = 0.22;
  tint(
    out,
    hex(
      far < 0.2
        ? '#ffffff'
        : far < 0.34
          ? '#ffe9b8'
          : swirl > 0.3
            ? '#ffa9d8'
            : swirl > -0.35
              ? '#c77bf5'
              : '#6a3fd0',
    ),
  );
};

function tower(mesh: Mesh, frame: Matrix, part: number) {
  const stone = (place: number, paint?: Painter) => material(STONE, { part: part + place, paint });
  block(mesh, stone(0), frame, [0.56, 0.16, 0.56], 0.94, 0.03);
  block(mesh, stone(1, rows), join(frame, move(0, 0.14, 0)), [0.46, 1.34, 0.46], 0.94);
  block(mesh, gold(part + 2), join(frame, move(0, 1.45, 0)), [0.5, 0.07, 0.5]);
  block(mesh, stone(3), join(frame, move(0, 1.51, 0)), [0.6, 0.12, 0.6], 1.04, 0.02);
  for (const turn of [45, 135, 225, 315])
    mesh.tube(
      gold(part + 4),
      join(frame, move(0, 1.6, 0), turnY(turn)),
      [at(0, 0, 0.22), at(0, 0.14, 0.25), at(0, 0.28, 0.15)],
      [0.045, 0.04, 0.006],
      { sides: 8 },
    );
  cut(mesh, '#7fe6ff', part + 5, join(frame, move(0, 1.92, 0)), 0.17, 0.62);
}

/** It keeps the worlds apart, and light comes through where it broke. */
export function dimensionWall(mesh: Mesh) {
  const isOpen = (x: number, y: number) => Math.hypot(x, y - RIFT.y) < edge(Math.atan2(y - RIFT.y, x));
  const wall = material(STONE, { part: 1, paint: rows, clip: (x, y) => !isOpen(x, y) });
  block(mesh, wall, HERE, [WIDE, HIGH, DEPTH], 1, 0.01);
  mesh.sheet(material('#6f5fb4', { part: 2, unlit: 0.2 }), move(0, RIFT.y, 0), 60, 2, (u, v) => {
    const angle = u * 2 * Math.PI;
    return [Math.cos(angle) * edge(angle), Math.sin(angle) * edge(angle), DEPTH * (v - 0.5)] as Point;
  });
  mesh.lathe(
    material('#c77bf5', {
      part: 3,
      noShade: true,
      unlit: 0.95,
      paint: (x, y, z, u, v, out) => beyond(x, z, y, u, v, out),
    }),
    join(move(0, RIFT.y, -0.08), turnX(90)),
    [ring(0, 0), ring(0.66, 0)],
    40,
  );
  for (let i = 0; i < 4; i++)
    block(
      mesh,
      material(STONE, { part: 10 + i }),
      move((i - 1.5) * 0.36, HIGH - 0.01, 0),
      [0.22, 0.2, DEPTH + 0.04],
      0.96,
      0.02,
    );
  block(mesh, material(STONE, { part: 9 }), move(0, HIGH - 0.1, 0), [WIDE, 0.1, DEPTH + 0.08], 1, 0.02);
  block(mesh, material(STONE, { part: 8 }), HERE, [WIDE, 0.14, DEPTH + 0.14], 0.98, 0.03);
  for (const side of [-1, 1]) tower(mesh, move(side * 0.98, 0, 0.04), side < 0 ? 20 : 30);
  for (const [i, [x, y, size, turn]] of [
    [-0.3, 0.46, 0.13, 20],
    [0.34, 0.98, 0.11, 50],
    [0.22, 0.36, 0.09, -30],
    [-0.24, 1.08, 0.08, 10],
  ].entries())
    mesh.box(
      material('#c9bff2', { part: 40 + i }),
      join(move(x, y, DEPTH / 2 + 0.16), turnZ(turn), turnY(turn), turnX(turn)),
      size,
      size * 0.8,
      size,
      0.012,
    );
  mesh.plate(
    material('#ffffff', { part: 50, unlit: 0.9, glow: 0.4 }),
    move(0, RIFT.y, 0.02),
    starShape(4, 0.26, 0.06),
    0.02,
  );
}
