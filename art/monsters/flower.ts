import { material, tint } from '../toon/material';
import {
  HERE,
  type Point,
  at,
  hex,
  join,
  mix,
  move,
  scale,
  transform,
  turnX,
  turnY,
  turnZ,
} from '../toon/math';
import { ring } from '../toon/mesh';
import { between } from './beat';
import { type Draw, crown, eye, onBall } from './parts';

/** A snapping blossom on a bent stem; leaves for feet and hands. */
export const flower: Draw = (mesh, look, beat) => {
  const petal = hex(look.color);
  const inner = hex(look.second);
  const leaf = hex(look.third ?? '#5aa84a');
  const walk = beat.walks ? Math.sin(beat.phase) : 0;
  const lunge =
    beat.action === 'attack' ? between([0, -0.16, -0.22, 0.42, 0.5, 0.34, 0.1, 0], beat.frame) : 0;
  const neck: Point = [
    0.05 * walk + beat.lag * 0.03,
    0.84 * beat.stretch - Math.max(0, lunge) * 0.4,
    0.08 + lunge,
  ];
  for (let i = 0; i < 5; i++) {
    const around = turnY(36 + i * 72 + walk * 10);
    mesh.tube(
      material(mix(leaf, [0.05, 0.15, 0.25], i % 2 ? 0.12 : 0), { part: 2 + i }),
      around,
      [at(0, 0.12, 0), at(0, 0.2, 0.22), at(0, 0.05 + Math.max(0, i % 2 ? walk : -walk) * 0.08, 0.46)],
      [0.07, 0.13, 0.005],
      { flat: 0.3, up: [0, 1, 0], sides: 8 },
    );
  }
  const stem = material(leaf, {
    part: 8,
    paint: (_x, _y, _z, _u, v, out) => {
      if ((v * 6) % 1 < 0.14) tint(out, mix(leaf, [0.05, 0.15, 0.2], 0.4));
    },
  });
  const bend = 0.16 * Math.sin(beat.phase - 0.6) * (beat.walks ? 1 : 0.4);
  mesh.tube(
    stem,
    HERE,
    [at(0, 0.04, 0), at(bend * 0.5, 0.34, -0.14 - lunge * 0.2), neck],
    [0.13, 0.085, 0.1],
    { sides: 10 },
  );
  for (const side of [-1, 1]) {
    const reach = beat.mouth * 0.16;
    mesh.tube(
      material(leaf, { part: 9 + side }),
      HERE,
      [
        at(side * 0.05, 0.4, -0.08),
        at(side * 0.26, 0.5 + reach, 0.02 + reach),
        at(side * 0.46, 0.36 + reach * 1.8, 0.1 + reach * 1.6),
      ],
      [0.04, 0.12, 0.006],
      { flat: 0.28, up: [0, 1, 0.2], sides: 8 },
    );
  }
  const head = join(move(...neck), turnX(beat.lean * 0.4 - beat.mouth * 16), turnZ(bend * 40), scale(1.28));
  for (let i = 0; i < 8; i++) {
    const turned = join(head, turnZ(i * 45 + 22), turnX(-10 - beat.mouth * 16));
    const color = i % 2 ? petal : mix(petal, [1, 1, 1], 0.16);
    const soft = material(color, {
      part: 20 + i,
      inkTone: 0.45,
      paint: (_x, _y, _z, _u, v, out) => {
        if (v > 0.8) tint(out, mix(color, [1, 1, 0.9], 0.4), 0.7);
      },
    });
    mesh.tube(soft, turned, [at(0, 0.16, -0.06), at(0, 0.42, -0.1), at(0, 0.6, -0.02)], [0.12, 0.2, 0.03], {
      flat: 0.3,
      up: [0, 0, 1],
      sides: 9,
    });
  }
  const gape = 0.06 + beat.mouth * 0.13;
  const face = material(inner, {
    part: 30,
    paint: (x, y, z, _u, _v, out) => {
      if (z < 0.05) return;
      const low = y + 0.11 + x * x * 0.6 * (beat.mouth > 0.2 ? -1 : 1);
      if (Math.abs(low) < gape && Math.abs(x) < 0.23) {
        const edge = gape - Math.abs(low);
        const tooth = edge < 0.055 * (1 - Math.abs(((x * 11 + 9.5) % 1) - 0.5) * 2) + 0.012;
        tint(out, tooth ? [1, 1, 0.94] : [0.42, 0.06, 0.18]);
      }
    },
  });
  mesh.ball(face, join(head, move(0, 0, 0.04)), 0.32, 0.3, 0.24, undefined, 24);
  for (const side of [-1, 1])
    eye(mesh, join(head, move(0, 0, 0.04), onBall(0.32, 0.3, 0.24, side * 26, 24, 0.97)), 0.068, side, {
      iris: look.eye ?? '#2a1836',
      white: '#2a1836',
      tall: 1.35,
      mood: look.boss ? 0.7 : 0.35,
      shut: beat.lids,
    });
  if (!look.boss) return;
  crown(mesh, join(head, move(0, 0.36, 0.06)), 0.17, look.glow ?? '#8dffb0');
  for (const [x, z, height] of [
    [0.36, -0.1, 0.4],
    [-0.4, 0.02, 0.34],
    [0.16, 0.36, 0.26],
  ]) {
    const bud = transform(HERE, [x, height + 0.02 * Math.sin(beat.phase + x * 9), z]);
    mesh.tube(
      stem,
      HERE,
      [at(x * 0.3, 0.06, z * 0.3), at(x * 0.9, height * 0.6, z), bud],
      [0.05, 0.04, 0.04],
      {
        sides: 7,
      },
    );
    mesh.lathe(
      material(petal, { part: 40 }),
      move(...bud),
      [ring(0, 0.2), ring(0.07, 0.13), ring(0.11, 0.03), ring(0, -0.05)],
      10,
    );
  }
};
