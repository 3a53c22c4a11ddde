import { material, tint } from '../toon/material';
import { type Point, at, hex, join, mix, move, turnX, turnY, turnZ } from '../toon/math';
import { type Draw, eye, inSpot, onBall, squash } from './parts';

/** Small round pets with soft paws; `third` colours the inside of long ears, cats have none. */
export const cub: Draw = (mesh, look, beat) => {
  const fur = hex(look.color);
  const pale = hex(look.second);
  const rabbit = look.third !== undefined;
  const hop = beat.hop * (rabbit ? 0.3 : 0.14);
  const body = join(move(0, 0.26 + hop, beat.forward), turnX(beat.lean * 0.5), squash(beat.stretch));
  const belly = material(fur, {
    part: 1,
    softness: 0.12,
    paint: (x, y, z, _u, _v, out) => {
      if (z > 0.02 && (x / 0.16) ** 2 + ((y + 0.05) / 0.17) ** 2 < 1) tint(out, pale);
      else if (!rabbit && z < 0.1 && y > 0 && Math.abs(((z * 8 + 9) % 1) - 0.5) < 0.13)
        tint(out, mix(fur, [0.2, 0.05, 0.1], 0.3));
    },
  });
  mesh.ball(belly, body, 0.25, 0.23, 0.28, undefined, 20);
  for (const side of [-1, 1])
    for (const front of [1, 0]) {
      const step = beat.walks ? Math.sin(beat.phase + (front ? 0 : 2.2) + (side > 0 ? 0.6 : 0)) : 0;
      const paw = move(
        side * 0.14,
        0.05 + Math.max(0, step) * 0.1 + hop * 0.8,
        beat.forward + (front ? 0.2 : -0.12) + step * 0.06,
      );
      mesh.ball(material(pale, { part: 3 }), paw, 0.08, 0.06, 0.11, undefined, 12);
    }
  const swing = beat.lag * 0.1;
  if (rabbit) mesh.ball(material(pale, { part: 5 }), join(body, move(0, 0.04, -0.29)), 0.1, 0.1, 0.09);
  else
    mesh.tube(
      material(fur, { part: 5, paint: (_x, _y, _z, _u, v, out) => (v > 0.78 ? tint(out, pale) : undefined) }),
      body,
      // Seen from the front it lies around the feet: behind the head its tip would look like a third ear, and
      // at the side like an arm.
      beat.walks
        ? [
            at(0, -0.04, -0.22),
            at(swing, 0.02, -0.4),
            at(swing * 2, 0.14, -0.54),
            at(swing * 3, 0.32, -0.56),
            at(swing * 4, 0.46, -0.48),
          ]
        : [
            at(0, -0.16, -0.24),
            at(0.26, -0.2, -0.24),
            at(0.4 + swing * 0.4, -0.2, -0.02),
            at(0.38 + swing * 0.8, -0.2, 0.2),
            at(0.24 + swing * 1.2, -0.2, 0.36),
          ],
      [0.05, 0.065, 0.07, 0.065, 0.045],
      { sides: 9, round: true },
    );
  const head = join(body, move(0, 0.34, 0.14), turnX(-beat.lean * 0.4));
  const size: Point = [0.31, 0.27, 0.28];
  const face = material(fur, {
    part: 10,
    softness: 0.12,
    paint: (x, y, z, _u, _v, out) => {
      const around = Math.atan2(x, z);
      if (z > 0 && (x / 0.14) ** 2 + ((y + 0.11) / 0.1) ** 2 < 1) tint(out, pale);
      if (inSpot(around, y, 0.85, -0.08, 0.15, 0.04) || inSpot(around, y, -0.85, -0.08, 0.15, 0.04))
        tint(out, [1, 0.5, 0.5], 0.55);
      if (z < 0) return;
      if (Math.hypot(x / 1.3, y + 0.05) < 0.026) tint(out, [0.75, 0.3, 0.38]);
      const smile = y + 0.125 - Math.abs(Math.abs(x) - 0.035) * 0.6;
      if (
        beat.mouth > 0.2
          ? Math.hypot(x, (y + 0.13) * 0.9) < 0.05
          : Math.abs(smile) < 0.011 && Math.abs(x) < 0.075
      )
        tint(out, [0.4, 0.14, 0.2]);
    },
  });
  mesh.ball(face, head, ...size, undefined, 24);
  for (const side of [-1, 1]) {
    eye(mesh, join(head, onBall(...size, side * 30, 8, 0.97)), 0.062, side, {
      iris: look.eye ?? '#3a2236',
      white: look.eye ? '#ffffff' : '#2a1826',
      tall: 1.3,
      shut: beat.lids,
    });
    const ear = join(
      head,
      move(side * 0.15, 0.2, -0.02),
      turnZ(side * (rabbit ? -10 : -20) - swing * side * 60),
    );
    const tall = rabbit ? 0.5 : 0.22;
    const flop = rabbit ? -0.12 - beat.lag * 0.1 : -0.02;
    const outer = [at(0, 0, 0), at(0, tall * 0.55, 0), at(0, tall, flop)];
    const inner = [at(0, 0.03, 0.05), at(0, tall * 0.55, 0.04), at(0, tall * 0.86, flop + 0.035)];
    mesh.tube(
      material(fur, { part: 12 + side }),
      ear,
      outer,
      rabbit ? [0.07, 0.1, 0.03] : [0.13, 0.09, 0.004],
      {
        flat: 0.45,
        up: [0, 0, 1],
        sides: 10,
        round: rabbit,
      },
    );
    mesh.tube(
      material(look.third ?? '#ffb0b8', { part: 12 + side, noShadow: true }),
      ear,
      inner,
      rabbit ? [0.035, 0.055, 0.01] : [0.07, 0.045, 0.004],
      { flat: 0.3, up: [0, 0, 1], sides: 9 },
    );
  }
  if (!rabbit)
    for (const side of [-1, 1])
      for (const tilt of [-8, 10])
        mesh.tube(
          material('#ffffff', { part: 0, unlit: 0.6, noShadow: true }),
          join(head, move(side * 0.14, -0.08, 0.22), turnY(side * 20), turnZ(side * tilt)),
          [at(0, 0, 0), at(side * 0.22, 0, 0)],
          [0.009, 0.004],
          { sides: 4, steps: 1 },
        );
};
