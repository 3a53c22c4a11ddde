import { reach } from '../figure/body';
import { GLOSS, type Painter, UNLIT, material, tint } from '../toon/material';
import {
  DEG,
  HERE,
  type Matrix,
  type Point,
  at,
  hex,
  join,
  lerp,
  mix,
  move,
  scale,
  transform,
  turnX,
  turnY,
  turnZ,
} from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { between } from './beat';
import { type Draw, type MonsterLook, eye, squash } from './parts';

/** A line that opens to a round mouth. */
const smiles = (x: number, y: number, open: number) =>
  open > 0.1
    ? (x / 0.085) ** 2 + ((y - 0.02) / (0.02 + open * 0.045)) ** 2 < 1
    : Math.abs(x) < 0.1 && Math.abs(y - 0.005 - x * x * 4) < 0.012;

/** A flat shell with eyes on stalks, six legs and two claws that snap. */
export const crab: Draw = (mesh, look, beat) => {
  const shell = hex(look.color);
  const belly = hex(look.second);
  const bob = beat.walks ? 0.03 * Math.abs(Math.sin(beat.phase)) : 0.012 * Math.sin(beat.phase);
  const body = join(
    move(0, 0.3 + bob + beat.hop * 0.1, beat.forward),
    turnX(beat.lean * 0.6),
    squash(lerp(1, beat.stretch, 0.5)),
  );
  const speckled = material(shell, {
    part: 1,
    gloss: 0.5,
    paint: (x, y, z, _u, _v, out) => {
      if (y < -0.03) tint(out, belly);
      else if (Math.sin(x * 17 + 1) * Math.sin(z * 19) > 0.62 && y > 0.08)
        tint(out, mix(shell, [1, 1, 0.9], 0.45));
      if (z > 0.2 && smiles(x, y, beat.mouth)) {
        tint(out, [0.32, 0.08, 0.14]);
        out[GLOSS] = 0;
        out[UNLIT] = 1;
      }
    },
  });
  mesh.ball(speckled, body, 0.46, 0.27, 0.35, undefined, 24);
  const snap = beat.mouth > 0.2 && beat.mouth < 1 ? 36 : 28 + 6 * Math.sin(beat.phase);
  for (const side of [-1, 1]) {
    for (let i = 0; i < 3; i++) {
      const around = lerp(72, 128, i / 2) * DEG;
      const phase = beat.phase + (i % 2 ? Math.PI : 0) + (side > 0 ? Math.PI : 0);
      const lift = beat.walks ? Math.max(0, Math.sin(phase)) * 0.12 : 0;
      const step = beat.walks ? Math.cos(phase) * 0.1 : 0;
      const hip = transform(body, [side * 0.32, -0.06, Math.cos(around) * 0.2]);
      const foot: Point = [side * 0.72, lift, Math.cos(around) * 0.5 + step + beat.forward * 0.6];
      const leg = reach(hip, foot, 0.28, 0.34, [side * 0.4, 1, 0]);
      mesh.tube(
        material(mix(shell, [0.1, 0, 0.1], 0.14), { part: 4 + i + (side > 0 ? 4 : 0) }),
        HERE,
        [hip, leg.joint, leg.end],
        [0.06, 0.065, 0.012],
        { sides: 8 },
      );
    }
    const raised = beat.action === 'attack' ? between([0.2, 0.8, 1, 0.1, -0.1, 0, 0.1, 0], beat.frame) : 0;
    const strike = beat.action === 'attack' ? between([0, 0, 0, 0.3, 0.34, 0.2, 0.06, 0], beat.frame) : 0;
    const wave = beat.action === 'idle' ? Math.sin(beat.phase + side) * 0.03 : 0;
    // at rest they stand beside the shell: in front of it they would hide the face
    const elbow: Point = [side * 0.64, 0.02 + raised * 0.16, 0.16];
    const wrist: Point = [side * (0.7 - strike * 0.9), 0.12 + wave + raised * 0.3, 0.24 + strike * 1.2];
    const arm = material(shell, { part: 12 + side });
    mesh.tube(arm, body, [at(side * 0.36, 0, 0.14), elbow, wrist], [0.08, 0.085, 0.07], { sides: 9 });
    const tilt = 14 + Math.min(1, strike * 3.4) * 66;
    drawClaw(mesh, join(body, move(...wrist), turnX(tilt), turnY(side * 38), scale(1.15)), side, look, snap);
    const stalk = join(body, move(side * 0.15, 0.24, 0.2), scale(1.4));
    mesh.tube(arm, stalk, [at(0, -0.08, 0), at(side * 0.02, 0.12, 0.02)], [0.055, 0.032], { sides: 7 });
    // seen from behind, the eye would look back
    mesh.ball(arm, join(stalk, move(side * 0.02, 0.18, 0.015)), 0.094, 0.102, 0.055);
    eye(mesh, join(stalk, move(side * 0.02, 0.18, 0.05)), 0.085, side, {
      iris: look.eye ?? '#2a1a3a',
      shut: beat.lids,
      tall: 1.1,
      mood: look.boss ? 0.7 : 0,
    });
  }
  if (look.boss) drawCoral(mesh, join(body, move(0, 0.18, -0.14)), look.glow ?? '#ff9ab8');
};

/** Two fingers with a gap between them: the outer one is part of the hand, the inner one snaps. */
function drawClaw(mesh: Mesh, frame: Matrix, side: number, look: MonsterLook, open: number) {
  const shell = hex(look.color);
  const tips: Painter = (_x, _y, _z, _u, v, out) => {
    if (v > 0.8) tint(out, hex(look.second), 0.75);
  };
  const hand = material(shell, { part: 15 + side * 2, gloss: 0.5, paint: tips });
  const x = (out: number) => side * out;
  mesh.tube(
    hand,
    frame,
    [
      at(0, -0.06, 0),
      at(x(0.02), 0.06, 0),
      at(x(0.08), 0.2, 0),
      at(x(0.15), 0.33, 0),
      at(x(0.1), 0.46, 0),
      at(x(-0.02), 0.54, 0),
    ],
    [0.065, 0.125, 0.115, 0.08, 0.058, 0.004],
    { sides: 12, flat: 0.75, up: [0, 0, 1] },
  );
  mesh.tube(
    material(mix(shell, hex(look.second), 0.2), { part: 16 + side * 2, gloss: 0.5, paint: tips }),
    join(frame, move(x(-0.07), 0.12, 0.01), turnZ(side * open)),
    [at(0, -0.04, 0), at(x(-0.05), 0.1, 0), at(x(-0.03), 0.22, 0), at(x(0.03), 0.3, 0)],
    [0.06, 0.068, 0.05, 0.004],
    { sides: 10, flat: 0.8, up: [0, 0, 1] },
  );
}

/** Grows on the backs of the oldest. */
function drawCoral(mesh: Mesh, frame: Matrix, color: string) {
  const pale: Painter = (_x, _y, _z, _u, v, out) => tint(out, [1, 0.96, 0.92], 0.7 * v * v);
  const coral = material(color, { part: 30, gloss: 0.4, glow: 0.08, paint: pale });
  const branch = (root: Matrix, points: Point[], radii: number[]) =>
    mesh.tube(coral, root, points, radii, { sides: 8, round: true });
  for (const [side, size] of [
    [-1, 1.12],
    [1, 0.98],
  ]) {
    const root = join(frame, move(side * 0.26, 0, 0), turnZ(side * -16), turnY(90 - side * 70), scale(size));
    branch(root, [at(0, 0, 0), at(0.02, 0.26, 0), at(-0.02, 0.58, -0.03)], [0.075, 0.055, 0.04]);
    branch(root, [at(0.02, 0.2, 0), at(0.14, 0.34, 0.02), at(0.15, 0.48, 0.02)], [0.045, 0.042, 0.034]);
    branch(root, [at(0, 0.3, 0), at(-0.13, 0.42, 0), at(-0.15, 0.53, 0)], [0.04, 0.038, 0.03]);
  }
}
