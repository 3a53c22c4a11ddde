import { GLOW, type Painter, material, tint } from '../toon/material';
import { clamp, hex, join, move, scale, turnY } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { block, rim } from './solids';

const STONE = '#a99edb';
const GOLD = '#ffc84e';
const HEIGHT = 1.75;
const NARROW = 0.72;

/** Signs of light in the shaft: a crescent over a star. */
const signs: Painter = (x, y, z, _u, _v, out) => {
  const across = Math.abs(z) > Math.abs(x) ? x : z;
  const light = () => {
    tint(out, hex('#ffd98a'));
    out[GLOW] = 0.5;
  };
  const moon = Math.hypot(across, y - 1.16) < 0.115 && Math.hypot(across - 0.05, y - 1.2) > 0.095;
  const star = Math.sqrt(Math.abs(across)) + Math.sqrt(Math.abs(y - 0.84) * 0.8) < 0.3;
  const line = Math.abs(across) < 0.011 && ((y > 0.42 && y < 0.68) || (y > 1.36 && y < 1.5));
  if (moon || star || line) light();
  else if ([0.36, 1.56].some((joint) => Math.abs(y - joint) < 0.012)) tint(out, hex('#5d50a8'), 0.75);
};

/** A stone that guilds fight for, with a burning crystal over it. */
export function pillar(mesh: Mesh) {
  const stone = (part: number, paint?: Painter) => material(STONE, { part, paint });
  const gold = (part: number) => material(GOLD, { part, gloss: 0.7, metal: 0.3, unlit: 0.1 });
  block(mesh, stone(1), move(0, 0, 0), [0.98, 0.15, 0.98], 0.97, 0.03);
  block(mesh, stone(2), move(0, 0.15, 0), [0.8, 0.14, 0.8], 0.95, 0.03);
  block(mesh, stone(3, signs), move(0, 0.27, 0), [0.6, HEIGHT - 0.27, 0.6], NARROW);
  rim(mesh, gold(4), move(0, 0.29, 0), [0.66, 0.08, 0.66], 0.1);
  block(mesh, gold(5), move(0, HEIGHT - 0.02, 0), [0.52, 0.08, 0.52], 1.08);
  block(mesh, stone(6), move(0, HEIGHT + 0.05, 0), [0.58, 0.11, 0.58], 0.8);
  // four claws hold the crystal
  for (const turn of [45, 135, 225, 315])
    mesh.tube(
      gold(7),
      join(move(0, HEIGHT + 0.14, 0), turnY(turn)),
      [
        [0, 0, 0.2],
        [0, 0.12, 0.25],
        [0, 0.25, 0.19],
      ],
      [0.045, 0.04, 0.008],
      { sides: 7 },
    );
  const fire = material('#ff8a3d', {
    part: 8,
    facets: true,
    unlit: 0.25,
    glow: 0.16,
    paint: (_x, y, _z, _u, _v, out) => tint(out, hex('#ffd98a'), clamp(0.2 + y * 2)),
  });
  mesh.lathe(
    fire,
    join(move(0, HEIGHT + 0.5, 0), turnY(20), scale(1.05)),
    [ring(0, 0.36), ring(0.19, 0.04), ring(0.17, -0.08), ring(0, -0.32)],
    6,
  );
}
