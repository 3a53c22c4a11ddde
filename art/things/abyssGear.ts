import { GLOW, type Painter, material, tint } from '../toon/material';
import {
  type Matrix,
  type Point,
  HERE,
  at,
  hex,
  join,
  lerp,
  mix,
  move,
  turnX,
  turnY,
  turnZ,
} from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import {
  INK,
  blade,
  collar,
  crescent,
  cut,
  forged,
  handle,
  pointed,
  shieldShape,
  starShape,
} from './armParts';
import { block } from './solids';
import type { Thing } from './thing';

/* Silver from the abyss, with violet cloth and stones that burn. All pieces stand by themselves. */

const SILVER = '#c9cdf4';
const NIGHT = '#6a45bd';
const FIRE = '#e79bff';

const silver = (part: number, paint?: Painter) =>
  material(SILVER, { part, gloss: 0.7, metal: 0.25, unlit: 0.1, paint });
const gold = (part: number) => material('#ffcf63', { part, gloss: 0.7, metal: 0.25, unlit: 0.15 });
const cloth = (part: number, paint?: Painter) => material(NIGHT, { part, unlit: 0.1, paint });
const fire = (mesh: Mesh, frame: Matrix, part: number, size: number) =>
  cut(mesh, FIRE, part, frame, size, size * 2.6);

/** A hem of gold, and folds above it. */
const folds =
  (hem: number): Painter =>
  (x, y, z, _u, _v, out) => {
    if (y < hem) return tint(out, hex('#ffcf63'));
    const around = Math.atan2(x, z) * 9;
    if (y < hem + 0.5 && Math.abs(((around / Math.PI + 20) % 1) - 0.5) < 0.05) tint(out, INK, 0.35);
  };

const moon = (mesh: Mesh, frame: Matrix, part: number, size: number) =>
  crescent(mesh, blade('#ffe9a8', part), frame, size, 0.26 * size);

/** It stands on its point. */
const sword: Thing = (mesh) => {
  const hand = join(move(0, 1.72, 0), turnZ(180));
  forged(mesh, blade(SILVER, 1), hand, (v) => {
    const waist = 0.17 + 0.035 * Math.cos(v * 9) + 0.05 * v;
    return [0, 0.1 + 1.62 * v, waist * pointed(v, 0.26)];
  });
  const runes: Painter = (_x, _y, _z, _u, _v, out) => {
    out[GLOW] = 0.4;
  };
  for (const [y, size] of [
    [0.48, 0.075],
    [0.74, 0.06],
    [0.97, 0.045],
  ])
    mesh.plate(
      material(FIRE, { part: 2, unlit: 0.8, paint: runes }),
      join(hand, move(0, y, 0.05)),
      starShape(4, size * 1.5, size * 0.5),
      0.012,
    );
  for (const side of [-1, 1]) {
    mesh.tube(
      gold(3),
      hand,
      [at(0, 0.06, 0), at(side * 0.24, 0.02, 0), at(side * 0.44, 0.16, 0), at(side * 0.46, 0.42, 0)],
      [0.09, 0.085, 0.07, 0.006],
      { sides: 12 },
    );
    mesh.tube(
      gold(4),
      hand,
      [at(side * 0.2, 0.04, 0), at(side * 0.34, -0.08, 0), at(side * 0.42, -0.24, 0)],
      [0.06, 0.05, 0.005],
      { sides: 10 },
    );
  }
  handle(mesh, hand, -0.42, 0, '#5a3a96');
  mesh.ball(gold(5), join(hand, move(0, 0.06, 0.04)), 0.15, 0.15, 0.1);
  fire(mesh, join(hand, move(0, 0.06, 0.15)), 6, 0.08);
};

const shield: Thing = (mesh) => {
  const stand = join(turnX(-10), move(0, 0.84, 0));
  const halves: Painter = (x, _y, _z, _u, _v, out) => {
    for (let k = 0; k < 3; k++) out[k] = Math.min(1, out[k] * (x > 0 ? 0.84 : 1.12));
  };
  mesh.plate(silver(1), stand, shieldShape(0.88), 0.07, [0, 0], 0.06);
  mesh.plate(
    material(NIGHT, { part: 2, unlit: 0.2, paint: halves }),
    join(stand, move(0, 0, 0.06)),
    shieldShape(0.72),
    0.04,
    [0, 0],
    0.04,
  );
  for (const [x, y] of [
    [-0.54, 0.61],
    [0.54, 0.61],
    [-0.55, 0.1],
    [0.55, 0.1],
    [0, -0.74],
    [0, 0.68],
  ])
    mesh.ball(gold(3), join(stand, move(x, y, 0.08)), 0.04);
  moon(mesh, join(stand, move(0, 0.03, 0.15), turnZ(-55)), 4, 0.33);
  mesh.plate(
    material(FIRE, { part: 5, unlit: 0.6, glow: 0.3 }),
    join(stand, move(0.07, 0.1, 0.17)),
    starShape(4, 0.2, 0.065),
    0.03,
    [0, 0],
    0.5,
  );
};

/** What clothes hang on: a bust on a foot. */
function bust(mesh: Mesh, hem: number) {
  const wood = (part: number) => material('#a9713f', { part });
  mesh.lathe(wood(60), HERE, [ring(0, 0.08), ring(0.3, 0.07), ring(0.34, 0), ring(0, 0)], 20);
  mesh.tube(wood(61), HERE, [at(0, 0.04, 0), at(0, hem + 0.2, 0)], [0.045, 0.045], { sides: 10 });
  mesh.lathe(
    wood(62),
    move(0, 1.52, 0),
    [ring(0, 0.14), ring(0.05, 0.12), ring(0.06, 0.06), ring(0.11, 0.02), ring(0.12, -0.06)],
    16,
  );
}

const cape: Thing = (mesh) => {
  bust(mesh, 0.2);
  const inside: Painter = (_x, y, _z, u, v, out) => {
    if (v > 0.93 || u < 0.03 || u > 0.97) tint(out, hex('#ffcf63'));
    else if (y < 1.1 && Math.abs(((u * 7 + 0.5) % 1) - 0.5) < 0.035) tint(out, INK, 0.35);
  };
  // A narrow gap in front shows the lining.
  const drape =
    (inset: number) =>
    (u: number, v: number): Point => {
      const open = lerp(0.1, 0.3, v);
      const around = lerp(open, 2 * Math.PI - open, u);
      const wide = lerp(0.3, 0.66, v ** 0.8) * (1 + 0.07 * v * Math.cos(around * 7)) - inset;
      const shoulder = 1.46 - 1.28 * v;
      return [Math.sin(around) * wide, shoulder, Math.cos(around) * wide * 0.72];
    };
  mesh.sheet(material('#ff8fb4', { part: 2, unlit: 0.2 }), HERE, 48, 16, drape(0.02));
  mesh.sheet(cloth(1, inside), HERE, 48, 16, drape(0));
  mesh.lathe(
    silver(3),
    move(0, 1.4, 0),
    [ring(0.22, 0.2, 0.75), ring(0.34, 0.06, 0.75), ring(0.46, -0.1, 0.75), ring(0.44, -0.14, 0.75)],
    28,
    (around) => 1 + 0.06 * Math.cos(around * 8),
  );
  for (const side of [-1, 1]) mesh.ball(gold(4), move(side * 0.2, 1.32, 0.3), 0.08, 0.08, 0.05);
  mesh.tube(
    gold(5),
    HERE,
    [at(-0.2, 1.32, 0.34), at(0, 1.24, 0.38), at(0.2, 1.32, 0.34)],
    [0.025, 0.025, 0.025],
  );
  fire(mesh, move(0, 1.22, 0.4), 6, 0.07);
};

const tunic: Thing = (mesh) => {
  bust(mesh, 0.3);
  const laced: Painter = (x, y, z, u, v, out) => {
    if (z > 0 && Math.abs(x) < 0.1 && y > 0.86) tint(out, hex('#e6e2ff'));
    else if (z > 0 && Math.abs(x) < 0.125 && y > 0.84) tint(out, hex('#ffcf63'));
    else folds(0.36)(x, y, z, u, v, out);
  };
  for (const side of [-1, 1]) {
    const sleeve = [at(side * 0.26, 1.32, 0), at(side * 0.5, 1.1, 0.02), at(side * 0.6, 0.82, 0.08)];
    mesh.tube(cloth(2), HERE, sleeve, [0.14, 0.15, 0.2], { sides: 14, flat: 0.8 });
    mesh.ball(silver(8), join(move(side * 0.37, 1.34, 0), turnZ(side * -28)), 0.21, 0.12, 0.2);
    collar(mesh, gold(3), join(move(side * 0.6, 0.82, 0.08), turnZ(side * 18)), 0.21, 0.1);
  }
  mesh.lathe(
    cloth(1, laced),
    HERE,
    [
      ring(0.12, 1.5, 0.7),
      ring(0.33, 1.4, 0.62),
      ring(0.34, 1.1, 0.68),
      ring(0.26, 0.82, 0.72),
      ring(0.4, 0.56, 0.68),
      ring(0.5, 0.28, 0.66),
    ],
    32,
    (around, v) => 1 + 0.05 * v * Math.cos(around * 9),
  );
  mesh.lathe(
    silver(4),
    move(0, 0.82, 0),
    [ring(0.27, 0.07, 0.74), ring(0.3, 0, 0.74), ring(0.3, -0.07, 0.74)],
    28,
  );
  mesh.ball(gold(5), move(0, 0.82, 0.22), 0.11, 0.1, 0.05);
  fire(mesh, move(0, 0.82, 0.27), 6, 0.055);
  mesh.lathe(
    silver(7),
    move(0, 1.44, 0),
    [ring(0.14, 0.1, 0.75), ring(0.17, 0.02, 0.75), ring(0.2, -0.04, 0.75)],
    24,
  );
};

function boot(mesh: Mesh, frame: Matrix, part: number) {
  const plates: Painter = (_x, y, _z, _u, _v, out) => {
    if (Math.abs(y - 0.34) < 0.014 || Math.abs(y - 0.5) < 0.012) tint(out, INK, 0.5);
  };
  mesh.tube(
    silver(part, plates),
    frame,
    [at(0, 0.96, -0.02), at(0, 0.62, 0), at(0, 0.3, 0), at(0, 0.14, 0.04)],
    [0.24, 0.2, 0.155, 0.17],
    { sides: 20 },
  );
  mesh.ball(silver(part + 1), join(frame, move(0, 0.13, 0.2)), 0.185, 0.15, 0.32);
  block(
    mesh,
    material('#4a3a78', { part: part + 2 }),
    join(frame, move(0, 0, 0.12)),
    [0.37, 0.07, 0.74],
    0.95,
    0.02,
  );
  mesh.ball(gold(part + 3), join(frame, move(0, 0.13, 0.44)), 0.13, 0.1, 0.1);
  mesh.lathe(
    gold(part + 4),
    join(frame, move(0, 0.94, -0.02)),
    [ring(0.22, 0.08), ring(0.28, 0.04), ring(0.28, -0.04), ring(0.24, -0.08)],
    24,
  );
  mesh.lathe(
    material('#3a2460', { part: part + 5, unlit: 0.5, noShade: true }),
    join(frame, move(0, 0.98, -0.02)),
    [ring(0, 0), ring(0.22, 0.03)],
    20,
  );
  mesh.ball(gold(part + 6), join(frame, move(0, 0.66, 0.18)), 0.09, 0.13, 0.06);
  fire(mesh, join(frame, move(0, 0.67, 0.25)), part + 7, 0.05);
  for (const side of [-1, 1])
    for (let i = 0; i < 3; i++)
      mesh.tube(
        material('#f4f0ff', { part: part + 8 + i, unlit: 0.2 }),
        join(frame, move(side * 0.17, 0.56 + i * 0.05, -0.06), turnZ(side * (-62 + i * 20)), turnX(-20)),
        [at(0, 0, 0), at(0, 0.16, 0), at(0, 0.34 - i * 0.05, 0)],
        [0.03, 0.06, 0.004],
        { sides: 8, flat: 0.35 },
      );
}

const boots: Thing = (mesh) => {
  boot(mesh, join(move(-0.34, 0, 0.1), turnY(-26)), 1);
  boot(mesh, join(move(0.3, 0, -0.14), turnY(14)), 20);
};

const belt: Thing = (mesh) => {
  const leather: Painter = (x, y, z, _u, _v, out) => {
    if (Math.abs(y) > 0.13) tint(out, hex(SILVER));
    else if (Math.abs(((Math.atan2(x, z) * 4 + 20) % 1) - 0.5) < 0.06) tint(out, hex('#ffcf63'));
  };
  const middle = move(0, 0.3, 0);
  const band = (radius: number) => [
    ring(radius, 0.18, 0.8),
    ring(radius + 0.02, 0, 0.8),
    ring(radius, -0.18, 0.8),
  ];
  mesh.lathe(cloth(1, leather), middle, band(0.74), 48);
  mesh.lathe(
    material(mix(hex(NIGHT), INK, 0.45), { part: 2, noShade: true, unlit: 0.4 }),
    middle,
    band(0.7).toReversed(),
    48,
  );
  const buckle = join(middle, move(0, 0, 0.62));
  mesh.plate(gold(3), buckle, starShape(8, 0.36, 0.29), 0.05, [0, 0], 0.12);
  mesh.ball(silver(4), join(buckle, move(0, 0, 0.05)), 0.23, 0.23, 0.07);
  moon(mesh, join(buckle, move(0, 0, 0.14), turnZ(-55)), 5, 0.17);
  fire(mesh, join(buckle, move(0.03, 0.03, 0.15)), 6, 0.055);
  for (const side of [-1, 1]) {
    const plate = join(middle, turnY(side * 52), move(0, -0.02, 0.66));
    mesh.plate(silver(7), plate, shieldShape(0.24), 0.03, [0, 0], 0.12);
    mesh.ball(gold(8), join(plate, move(0, 0.02, 0.05)), 0.05);
  }
};

/** A moon in a ring of points. */
const badge: Thing = (mesh) => {
  const stand = join(move(0, 0.74, 0), turnX(-6));
  mesh.plate(gold(1), stand, starShape(12, 0.74, 0.6), 0.05, [0, 0], 0.08);
  const disc = join(stand, turnX(90));
  mesh.lathe(silver(2), disc, [ring(0, 0.1), ring(0.5, 0.1), ring(0.57, 0.05), ring(0.57, -0.05)], 40);
  mesh.lathe(cloth(3), disc, [ring(0, 0.13), ring(0.42, 0.13), ring(0.45, 0.08)], 40);
  moon(mesh, join(stand, move(-0.02, 0, 0.2), turnZ(-55)), 4, 0.34);
  fire(mesh, join(stand, move(0.06, 0.05, 0.2)), 5, 0.11);
};

const codex: Thing = (mesh) => {
  const frame = join(turnX(-8), turnY(12));
  const leaves: Painter = (_x, _y, z, _u, _v, out) => {
    if (Math.abs(z * 22) % 1 < 0.2) tint(out, hex('#a8763a'), 0.45);
  };
  const part = (x: number, y: number, z: number) => join(frame, move(x, y, z));
  block(mesh, material('#fff0cf', { part: 1, paint: leaves }), part(0.03, 0.05, 0), [0.92, 1.16, 0.32]);
  for (const side of [-1, 1]) block(mesh, cloth(3 + side), part(0, 0, side * 0.2), [1.04, 1.26, 0.07]);
  block(mesh, cloth(5), part(-0.5, 0, 0), [0.08, 1.26, 0.44]);
  for (const y of [0, 1.06])
    for (const x of [-0.41, 0.41]) block(mesh, silver(6), part(x, y, 0.225), [0.23, 0.2, 0.05]);
  mesh.plate(gold(7), part(0, 0.63, 0.26), starShape(8, 0.37, 0.28), 0.03, [0, 0], 0.1);
  mesh.ball(material('#f4f0ff', { part: 8, unlit: 0.25 }), part(0, 0.63, 0.28), 0.22, 0.14, 0.06);
  mesh.ball(material(FIRE, { part: 9, glow: 0.3, unlit: 0.6 }), part(0, 0.63, 0.33), 0.1, 0.11, 0.04);
  mesh.ball(material('#2c1640', { part: 10 }), part(0, 0.63, 0.37), 0.03, 0.08, 0.02);
};

/** By the numbers of their pictures. */
export const ABYSS_GEAR: Readonly<Record<string, Thing>> = {
  1: sword,
  2: shield,
  3: cape,
  4: tunic,
  5: boots,
  6: belt,
  9: badge,
  10: codex,
};
