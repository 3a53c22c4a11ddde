import { type Painter, material, tint } from '../toon/material';
import { HERE, at, hex, join, lerp, move, scale, turnX, turnY, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import {
  INK,
  blade,
  collar,
  crescent,
  cut,
  forged,
  gem,
  guard,
  handle,
  pointed,
  starShape,
} from './armParts';
import { dress } from './dress';
import { shield } from './shield';
import { spellBook } from './spellBook';
import type { Thing } from './thing';

/** Pale metal, dark cloth and the light of the abyss. */
const STONE = '#c77bff';
const steel = (part: number, paint?: Painter) =>
  material('#b9c4ee', { part, gloss: 0.7, metal: 0.25, unlit: 0.12, paint });
const night = (part: number, paint?: Painter) => material('#5a4a9c', { part, unlit: 0.1, paint });

const dagger: Thing = (mesh) => {
  const hand = turnZ(-38);
  forged(mesh, blade('#c9d4fa', 1), hand, (v) => [
    0.09 * Math.sin(v * 6),
    0.08 + 1.25 * v,
    lerp(0.17, 0.2, v) * pointed(v, 0.45),
  ]);
  guard(mesh, steel(2), join(hand, move(0, 0.08, 0)), 0.42, 0.2);
  handle(mesh, hand, -0.42, 0.04, '#4a3a7c');
  mesh.ball(gem(STONE, 5, 0.5), join(hand, move(0, 0.08, 0.09)), 0.1, 0.1, 0.06);
};

const cape: Thing = (mesh) => {
  const folds: Painter = (x, y, z, _u, _v, out) => {
    const around = Math.atan2(x, z);
    if (y < -1.2) tint(out, hex('#c9d4fa'));
    else if (Math.abs(((around * 2.6 + 9) % 1) - 0.5) < 0.05 && y < -0.3) tint(out, INK, 0.35);
  };
  mesh.lathe(
    night(1, folds),
    HERE,
    [ring(0.16, 0.06, 0.7), ring(0.36, -0.06, 0.55), ring(0.46, -0.5, 0.55), ring(0.66, -1.34, 0.5)],
    32,
    (around, v) => 1 + 0.07 * v * Math.sin(around * 9),
  );
  for (const side of [-1, 1])
    mesh.ball(steel(3), join(move(side * 0.32, -0.05, 0.06), turnZ(side * -24)), 0.19, 0.11, 0.17);
  mesh.lathe(
    steel(5),
    move(0, 0.08, 0),
    [ring(0.24, 0.14, 0.8), ring(0.19, 0, 0.8), ring(0.24, -0.08, 0.8)],
    24,
  );
  mesh.plate(steel(6), move(0, -0.1, 0.24), starShape(4, 0.17, 0.06), 0.03, [0, 0], 0.4);
  mesh.ball(gem(STONE, 7, 0.5), move(0, -0.1, 0.28), 0.06);
};

const boots: Thing = (mesh) => {
  for (const side of [1, -1]) {
    const foot = join(move(side * 0.32, 0, side * -0.1), turnY(side * 12 - 34));
    mesh.ball(night(1), join(foot, move(0, 0.16, 0.18)), 0.2, 0.18, 0.42);
    mesh.box(steel(2), join(foot, move(0, 0.035, 0.14)), 0.38, 0.07, 0.86, 0.03);
    mesh.ball(steel(3), join(foot, move(0, 0.15, 0.42)), 0.19, 0.16, 0.2);
    mesh.lathe(night(4), foot, [ring(0.26, 1), ring(0.23, 0.8), ring(0.18, 0.4), ring(0.2, 0.12)], 22);
    mesh.lathe(
      steel(5),
      join(foot, move(0, 0.98, 0)),
      [ring(0.29, 0.09), ring(0.31, 0), ring(0.26, -0.1)],
      24,
    );
    collar(mesh, steel(6), join(foot, move(0, 0.42, 0)), 0.22, 0.12);
    mesh.ball(gem(STONE, 7, 0.5), join(foot, move(0, 0.96, 0.3)), 0.08, 0.08, 0.05);
  }
};

const belt: Thing = (mesh) => {
  const seams: Painter = (_x, _y, _z, u, _v, out) => {
    if ((u * 22) % 1 < 0.16) tint(out, hex('#c9d4fa'), 0.8);
  };
  const strap = (part: number, radius: number, tall: number, paint?: Painter) =>
    mesh.lathe(
      night(part, paint),
      HERE,
      [ring(radius, tall, 0.72), ring(radius + 0.03, 0, 0.72), ring(radius, -tall, 0.72)],
      44,
    );
  strap(1, 0.8, 0.15, seams);
  for (const y of [-0.16, 0.16])
    mesh.lathe(
      steel(2),
      move(0, y, 0),
      [ring(0.81, 0.035, 0.72), ring(0.85, 0, 0.72), ring(0.81, -0.035, 0.72)],
      44,
    );
  const buckle = move(0, 0, 0.6);
  mesh.plate(steel(4), buckle, starShape(6, 0.36, 0.27), 0.06, [0, 0], 0.2);
  mesh.ball(gem(STONE, 5, 0.5), join(buckle, move(0, 0, 0.07)), 0.17, 0.17, 0.08);
};

const mask: Thing = (mesh) => {
  const halves: Painter = (x, y, _z, _u, _v, out) => {
    for (let k = 0; k < 3; k++) out[k] *= x > 0 ? 0.84 : 1;
    if (Math.abs(x) < 0.018 && y > 0.1) tint(out, INK, 0.5);
  };
  mesh.ball(steel(1, halves), HERE, 0.5, 0.62, 0.24, ([x, y, z]) => [x * (y < 0 ? 1 + y * 0.75 : 1), y, z]);
  for (const side of [-1, 1]) {
    const eye = join(move(side * 0.21, 0.08, 0.2), turnZ(side * 24));
    mesh.ball(material('#2a1840', { part: 2, noShade: true }), eye, 0.17, 0.085, 0.05);
    mesh.ball(gem('#ff6ad0', 3, 0.7), join(eye, move(0, 0, 0.035)), 0.08, 0.05, 0.03);
    mesh.tube(
      night(4),
      HERE,
      [at(side * 0.3, 0.42, 0), at(side * 0.6, 0.6, 0), at(side * 0.68, 0.94, 0), at(side * 0.5, 1.2, 0)],
      [0.15, 0.13, 0.09, 0.005],
      { sides: 14 },
    );
    mesh.tube(
      material('#fff6e4', { part: 5 }),
      HERE,
      [at(side * 0.11, -0.3, 0.17), at(side * 0.12, -0.5, 0.2)],
      [0.05, 0.004],
      { sides: 8 },
    );
  }
  cut(mesh, STONE, 7, move(0, 0.42, 0.24), 0.08, 0.3);
};

const badge: Thing = (mesh) => {
  const rim = join(HERE, turnX(90));
  mesh.lathe(steel(1), rim, [ring(0, 0.06), ring(0.56, 0.06), ring(0.64, 0), ring(0, -0.08)], 40);
  mesh.lathe(night(2), rim, [ring(0, 0.1), ring(0.48, 0.1), ring(0.5, 0.04), ring(0, 0)], 40);
  crescent(mesh, blade('#e0e8ff', 3), join(move(-0.02, 0, 0.12), turnZ(-60), scale(0.9)), 0.4, 0.13);
  mesh.plate(gem(STONE, 5, 0.4), move(0.12, 0.06, 0.14), starShape(4, 0.17, 0.055), 0.04, [0, 0], 0.5);
};

/** Pieces by their places on the page, then what they are made from. */
export const ABYSS_GEAR: readonly Thing[] = [
  dagger,
  (mesh: Mesh) => shield(mesh, '#5a4a9c', STONE, '#b9c4ee'),
  cape,
  (mesh: Mesh) => dress(mesh, HERE, '#7a86cc', '#c9d4fa', 1),
  boots,
  belt,
  mask,
  (mesh: Mesh) => spellBook(mesh, '#6a4ab8'),
  badge,
  (mesh: Mesh) => spellBook(mesh),
];
