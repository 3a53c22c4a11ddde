import { material, tint } from '../toon/material';
import { type Point, at, hex, join, move, turnX, turnZ } from '../toon/math';
import { type Draw, eye, inSpot, onBall, squash } from './parts';

/** Pets with a pointed muzzle and a bushy tail, sitting unless they run; `third` colours the tips of the ears. */
export const fox: Draw = (mesh, look, beat) => {
  const fur = hex(look.color);
  const pale = hex(look.second);
  const dark = hex(look.third ?? look.color);
  const hop = beat.hop * 0.16;
  const swing = beat.lag * 0.1;
  const body = join(move(0, 0.27 + hop, beat.forward), turnX(beat.lean * 0.5), squash(beat.stretch));
  const coat = material(fur, {
    part: 1,
    softness: 0.12,
    paint: (x, y, z, _u, _v, out) => {
      if (z > 0.02 && (x / 0.15) ** 2 + ((y + 0.02) / 0.2) ** 2 < 1) tint(out, pale);
    },
  });
  mesh.ball(coat, body, 0.24, 0.23, 0.28, undefined, 20);

  for (const side of [-1, 1])
    for (const front of [1, 0]) {
      const step = beat.walks ? Math.sin(beat.phase + (front ? 0 : 2.2) + (side > 0 ? 0.6 : 0)) : 0;
      // The hind paws of one who sits lie beside the front ones, so that all four show.
      const [aside, ahead] = beat.walks ? [0.14, front ? 0.2 : -0.14] : front ? [0.085, 0.27] : [0.23, 0.14];
      const paw: Point = [
        side * aside,
        0.055 + Math.max(0, step) * 0.1 + hop * 0.8,
        beat.forward + ahead + step * 0.06,
      ];
      mesh.ball(
        material(pale, { part: 3 + front * 2 + (side > 0 ? 1 : 0) }),
        move(...paw),
        0.078,
        0.06,
        0.11,
      );
      if (front)
        mesh.tube(
          material(fur, { part: 3 + front * 2 + (side > 0 ? 1 : 0) }),
          move(0, 0, 0),
          [at(side * 0.1, 0.26 + hop, beat.forward + 0.17), at(paw[0], paw[1] + 0.02, paw[2] - 0.02)],
          [0.07, 0.06],
          { sides: 10 },
        );
    }

  // Behind the head the tip would look like a third ear: it curls up beside the hip.
  mesh.tube(
    material(fur, { part: 8, paint: (_x, _y, _z, _u, v, out) => (v > 0.68 ? tint(out, pale) : undefined) }),
    body,
    beat.walks
      ? [
          at(0, -0.06, -0.2),
          at(swing * 0.5, -0.05, -0.34),
          at(swing, -0.03, -0.48),
          at(swing * 1.6, 0, -0.62),
          at(swing * 2.4, 0.05, -0.8),
        ]
      : [
          at(-0.06, -0.14, -0.2),
          at(-0.24, -0.14, -0.22),
          at(-0.37 + swing * 0.3, -0.06, -0.16),
          at(-0.42 + swing * 0.7, 0.1, -0.12),
          at(-0.38 + swing * 1.2, 0.27, -0.1),
        ],
    [0.05, 0.1, 0.135, 0.12, 0.006],
    { sides: 12 },
  );

  // the tuft on the chest: three soft points
  for (const tip of [-1, 1, 0])
    mesh.tube(
      material(pale, { part: 9, softness: 0.12 }),
      body,
      [at(tip * 0.05, 0.16, 0.2), at(tip * 0.085, 0.06, 0.29), at(tip * 0.1, tip ? -0.03 : -0.08, 0.3)],
      [0.08, 0.075, 0.004],
      { sides: 9, flat: 0.7, up: [0, 0, 1] },
    );

  const head = join(body, move(0, 0.36, 0.14), turnX(-beat.lean * 0.4));
  const size: Point = [0.32, 0.255, 0.27];
  const face = material(fur, {
    part: 10,
    softness: 0.12,
    paint: (x, y, z, _u, _v, out) => {
      const around = Math.atan2(x, z);
      // white cheeks that rise to both sides of the muzzle
      if (z > -0.06 && y < -0.07 + 0.5 * Math.max(0, Math.abs(x) - 0.16)) tint(out, pale);
      if (inSpot(around, y, 0.85, -0.06, 0.15, 0.036) || inSpot(around, y, -0.85, -0.06, 0.15, 0.036))
        tint(out, [1, 0.5, 0.5], 0.55);
    },
  });
  mesh.ball(face, head, ...size, undefined, 24);

  const muzzle = material(pale, {
    part: 10,
    softness: 0.12,
    paint: (x, y, z, _u, _v, out) => {
      const smile = y + 0.035 - Math.abs(Math.abs(x) - 0.032) * 0.6;
      if (z > 0 && Math.abs(smile) < 0.01 && Math.abs(x) < 0.068) tint(out, [0.4, 0.14, 0.2]);
    },
  });
  mesh.ball(muzzle, join(head, move(0, -0.09, 0.23)), 0.12, 0.085, 0.13, undefined, 20);
  mesh.ball(
    material('#2a2030', { part: 11, gloss: 1 }),
    join(head, move(0, -0.045, 0.35)),
    0.038,
    0.028,
    0.03,
  );

  for (const side of [-1, 1]) {
    eye(mesh, join(head, onBall(...size, side * 31, 10, 0.97)), 0.06, side, {
      iris: look.eye,
      tall: 1.3,
      shut: beat.lids,
    });
    const ear = join(head, move(side * 0.17, 0.17, -0.02), turnZ(-side * 16 - swing * side * 60));
    mesh.tube(
      material(fur, {
        part: 13 + side,
        paint: (_x, _y, _z, _u, v, out) => (v > 0.62 ? tint(out, dark) : undefined),
      }),
      ear,
      [at(0, 0, 0), at(0, 0.16, 0), at(0, 0.34, -0.03)],
      [0.12, 0.1, 0.004],
      { flat: 0.45, up: [0, 0, 1], sides: 10 },
    );
    mesh.tube(
      material(pale, { part: 13 + side, noShadow: true }),
      ear,
      [at(0, 0.03, 0.05), at(0, 0.15, 0.04), at(0, 0.26, 0.01)],
      [0.06, 0.05, 0.004],
      { flat: 0.3, up: [0, 0, 1], sides: 9 },
    );
  }
};
