import { GLOW, type Painter, material, tint } from '../toon/material';
import { type Point, at, hex, join, move, turnX, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { collar, cut, gold, plumage, starShape } from './armParts';
import type { Thing } from './thing';

const RADIUS = 1;

/** Of silver, since the chosen one lies in a ring of brass. */
const SILVER = material('#ccd3f2', { part: 1, gloss: 0.5, metal: 0.3, unlit: 0.1, noShade: true });

/** Enamel in a rim, with rays that come from its middle. */
function medallion(mesh: Mesh, light: string, dark: string) {
  const disc = turnX(90);
  const rays: Painter = (x, _y, z, _u, _v, out) => {
    const far = Math.hypot(x, z);
    const isRay = Math.sin(Math.atan2(z, x) * 12) > 0;
    tint(out, hex(light), Math.max(0, (isRay ? 0.92 : 0.62) - far * 0.62));
    if (far < 0.4) out[GLOW] = 0.1;
  };
  mesh.lathe(
    SILVER,
    disc,
    [ring(0.8, 0.1), ring(0.86, 0.15), ring(0.95, 0.13), ring(RADIUS, 0.02), ring(RADIUS, -0.06)],
    64,
  );
  mesh.lathe(
    material(dark, { part: 2, unlit: 0.45, paint: rays }),
    disc,
    [ring(0, 0.06), ring(0.4, 0.06), ring(0.82, 0.06)],
    64,
  );
  for (let i = 0; i < 8; i++) {
    const stud = join(turnZ(i * 45 + 22.5), move(0, 0.9, 0.14));
    mesh.ball(gold(3), stud, 0.04, 0.04, 0.03);
  }
}

const skin = (part: number) => material('#ffd0a8', { part, shade: [0.9, 0.66, 0.66], unlit: 0.15 });

/** A raised fist in a bracer. */
const strength: Thing = (mesh) => {
  medallion(mesh, '#ffe08a', '#c93a22');
  const arm = join(move(0.03, -0.02, 0.3), turnZ(-8));
  mesh.tube(skin(10), arm, [at(0, -0.12, 0), at(0, 0, 0), at(0, 0.1, 0)], [0.2, 0.19, 0.18], { sides: 20 });
  mesh.tube(
    material('#b3263a', { part: 11, unlit: 0.1 }),
    arm,
    [at(0, -0.6, 0), at(0, -0.3, 0), at(0, -0.06, 0)],
    [0.33, 0.29, 0.235],
    { sides: 24 },
  );
  for (const [y, radius] of [
    [-0.62, 0.35],
    [-0.05, 0.255],
  ])
    collar(mesh, gold(12), join(arm, move(0, y, 0)), radius, 0.12);
  mesh.plate(
    gold(13),
    join(arm, move(0, -0.33, 0.31), turnX(-8)),
    starShape(4, 0.2, 0.075),
    0.03,
    [0, 0],
    0.5,
  );
  mesh.ball(skin(14), join(arm, move(0, 0.3, 0)), 0.27, 0.25, 0.2);
  for (let i = 0; i < 4; i++) {
    const x = -0.205 + i * 0.137;
    const tall = [0.0, 0.03, 0.02, -0.03][i];
    mesh.tube(
      skin(15 + i),
      arm,
      [at(x, 0.38 + tall, 0.02), at(x, 0.5 + tall, 0.14), at(x, 0.4 + tall, 0.26), at(x, 0.26, 0.24)],
      [0.075, 0.082, 0.08, 0.07],
      { sides: 14, round: true },
    );
  }
  mesh.tube(
    skin(20),
    arm,
    [at(-0.27, 0.12, 0.08), at(-0.22, 0.2, 0.26), at(-0.02, 0.22, 0.34), at(0.08, 0.22, 0.33)],
    [0.09, 0.09, 0.085, 0.075],
    { sides: 14, round: true },
  );
};

const inflated =
  (size: number) =>
  ([x, y, z]: Point): Point => [
    x * 1.02,
    y * 0.92 + Math.abs(x) * 0.62 - size * 0.18,
    z * (1 - 0.22 * Math.max(0, -y / size)),
  ];

/** A winged heart. */
const heart: Thing = (mesh) => {
  medallion(mesh, '#c8f4ff', '#2b5fd0');
  for (const side of [-1, 1])
    plumage(mesh, '#f8fbff', side < 0 ? 20 : 26, join(move(side * 0.22, 0.12, 0.22)), side, 1.02);
  const shine: Painter = (x, y, z, _u, _v, out) => {
    if (z > 0 && Math.hypot((x + 0.2) * 1.3, y - 0.26) < 0.085) tint(out, [1, 1, 1], 0.85);
  };
  const ruby = material('#f2566a', { part: 10, unlit: 0.25, paint: shine });
  mesh.ball(ruby, move(0, -0.04, 0.34), 0.42, 0.42, 0.22, inflated(0.42), 30);
  cut(mesh, '#fff0b0', 11, move(0, 0.62, 0.2), 0.08, 0.24);
};

export const PRAYERS = { strength, heart } satisfies Record<string, Thing>;
