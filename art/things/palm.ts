import { material, tint } from '../toon/material';
import { type Point, at, hex, join, lerp, mix, move, turnY } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { random } from '../toon/noise';

const LEAF = hex('#4fae68');

/** A leaf hangs over in a bow, and its edge is cut into narrow fingers. */
function frond(mesh: Mesh, top: Point, turn: number, long: number, part: number) {
  const fingers = 13;
  const sink = 0.55 + 0.3 * random(part, 4);
  mesh.sheet(
    material(LEAF, {
      part,
      inkTone: 0.5,
      softness: 0.12,
      clip: (_x, _y, _z, u, v) =>
        Math.abs(u - 0.5) * 2 < 1 - 0.42 * ((v * fingers + Math.abs(u - 0.5) * 1.6) % 1),
      paint: (_x, _y, _z, u, v, out) => {
        const aside = Math.abs(u - 0.5) * 2;
        if (aside < 0.07) tint(out, hex('#c8e08a'), 0.9);
        else if ((v * fingers + aside * 0.8) % 1 < 0.14) tint(out, hex('#2a7a5c'), 0.7);
        else if (u < 0.5) tint(out, mix(LEAF, [1, 1, 0.5], 0.24));
      },
    }),
    join(move(...top), turnY(turn)),
    16,
    40,
    (u, v) => {
      const half = 0.23 * Math.sin(Math.min(1, v * 1.25 + 0.1) * Math.PI * 0.62) * (1 - v ** 4);
      const aside = (u - 0.5) * 2;
      const height = 0.34 * Math.sin(v * 2.2) - sink * v * v - Math.abs(aside) * half * 0.55;
      return [aside * half, height, v * long * (1 - 0.16 * v)];
    },
  );
}

/** It leans over the water from its place in the sand. */
export function palm(
  mesh: Mesh,
  [x, z]: readonly [number, number],
  tall: number,
  lean: number,
  part: number,
) {
  const top = at(x + lean, tall, z);
  const bark = material('#b9835a', {
    part,
    softness: 0.2,
    paint: (_x, _y, _z, _u, v, out) => {
      const ring = (v * 17) % 1;
      if (ring < 0.16) tint(out, hex('#6f4238'), 0.85);
      else if (ring > 0.8) tint(out, hex('#e0b07c'), 0.7);
    },
  });
  const trunk = [0, 0.25, 0.5, 0.75, 1].map((up) => at(x + lean * up ** 1.7, tall * up - 0.04, z));
  mesh.tube(bark, move(0, 0, 0), trunk, [0.16, 0.115, 0.1, 0.09, 0.1], { sides: 14 });
  for (let i = 0; i < 11; i++)
    frond(mesh, top, i * 32.7 + part * 13, lerp(1, 1.24, random(i, part)), part + 2 + i);
  for (const turn of [10, 130, 250])
    mesh.ball(
      material('#8a5240', { part: part + 14, gloss: 0.3 }),
      join(move(top[0], top[1] - 0.1, top[2]), turnY(turn), move(0, 0, 0.12)),
      0.1,
    );
}
