import { reach } from '../figure/body';
import { material, tint } from '../toon/material';
import {
  DEG,
  HERE,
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
import { ring } from '../toon/mesh';
import { between } from './beat';
import { type Draw, crown, eye, squash } from './parts';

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
      if (z > 0.2 && Math.abs(y - 0.015 - x * x * 0.5) < 0.013 + beat.mouth * 0.04 && Math.abs(x) < 0.1)
        tint(out, [0.32, 0.08, 0.14]);
    },
  });
  mesh.ball(speckled, body, 0.46, 0.27, 0.35, undefined, 24);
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
    const wave = beat.action === 'idle' ? Math.sin(beat.phase + side) * 0.04 : 0;
    // at rest they hang beside the shell: in front of it they would hide the face
    const elbow: Point = [side * 0.62, 0.08 + raised * 0.16, 0.12];
    const wrist: Point = [side * (0.66 - strike * 0.9), -0.02 + wave + raised * 0.5, 0.34 + strike * 1.2];
    const arm = material(shell, { part: 12 + side });
    mesh.tube(arm, body, [at(side * 0.36, 0, 0.14), elbow, wrist], [0.08, 0.085, 0.08], { sides: 9 });
    const claw = join(body, move(...wrist), turnY(side * -24), turnX(-30 - raised * 30), scale(1.5));
    const open = 8 + (beat.mouth > 0.2 && beat.mouth < 1 ? 30 : 6 + 6 * Math.sin(beat.phase));
    for (const jaw of [-1, 1])
      mesh.tube(
        material(jaw > 0 ? shell : mix(shell, belly, 0.3), { part: 15 + side * 2 + jaw, gloss: 0.5 }),
        join(claw, turnZ(side * jaw * -4), turnX(-jaw * open * 0.5)),
        [at(0, 0, -0.05), at(0, jaw * 0.1, 0.12), at(0, jaw * 0.07, 0.28), at(0, jaw * 0.01, 0.38)],
        [0.1, jaw > 0 ? 0.15 : 0.1, jaw > 0 ? 0.1 : 0.07, 0.004],
        { sides: 10, flat: 0.75, up: [1, 0, 0] },
      );
    const stalk = join(body, move(side * 0.15, 0.24, 0.2), scale(1.4));
    mesh.tube(arm, stalk, [at(0, -0.08, 0), at(side * 0.02, 0.12, 0.02)], [0.04, 0.035], { sides: 7 });
    eye(mesh, join(stalk, move(side * 0.02, 0.18, 0.05)), 0.085, side, {
      iris: look.eye ?? '#2a1a3a',
      shut: beat.lids,
      tall: 1.1,
      mood: look.boss ? 0.7 : 0,
    });
  }
  if (!look.boss) return;
  crown(mesh, join(body, move(0, 0.29, -0.06)), 0.2, look.glow ?? '#7fe8ff');
  const coral = material(look.glow ?? '#ff9ab8', { part: 30, gloss: 0.7, glow: 0.12 });
  for (const [x, z, height, tilt] of [
    [-0.28, -0.1, 0.34, 26],
    [0.28, -0.1, 0.36, -26],
    [-0.1, -0.26, 0.3, 8],
    [0.14, -0.26, 0.26, -10],
  ])
    mesh.lathe(
      coral,
      join(body, move(x, 0.14, z), turnZ(tilt), turnX(-16)),
      [ring(0, height), ring(0.035, height * 0.9), ring(0.06, height * 0.4), ring(0.075, 0), ring(0, -0.02)],
      7,
    );
};
