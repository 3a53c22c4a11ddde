import { GLOW, type Painter, material, tint } from '../toon/material';
import { type Point, HERE, at, clamp, hex, mix, move, normalize, turnY } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import type { Thing } from './thing';

/* The crystals of the elements, each a ball on three golden claws. */

const RADIUS = 0.56;
const MIDDLE = 0.82;

const gold = (part: number) => material('#ffc84e', { part, gloss: 0.7, metal: 0.3, unlit: 0.12 });

function stand(mesh: Mesh) {
  mesh.lathe(
    gold(40),
    HERE,
    [ring(0, 0.2), ring(0.1, 0.19), ring(0.14, 0.12), ring(0.32, 0.07), ring(0.38, 0.04), ring(0.38, 0)],
    32,
  );
  mesh.ball(gold(41), move(0, 0.17, 0), 0.13, 0.1, 0.13);
  for (const turn of [-62, 62, 180])
    mesh.tube(
      gold(41),
      turnY(turn),
      [at(0, 0.14, 0.06), at(0, 0.2, 0.4), at(0, 0.46, 0.58), at(0, 0.72, 0.6)],
      [0.07, 0.07, 0.06, 0.012],
      { sides: 12 },
    );
}

/** A window mirrored in the glass. */
const glint: Painter = (x, y, z, _u, _v, out) => {
  const [across, up] = [x / RADIUS + 0.36, y / RADIUS - 0.5];
  const isPane = Math.hypot(across + up * 0.5, up * 1.25) < 0.17;
  if (z > 0 && isPane && Math.abs(across - up * 0.2) > 0.018) tint(out, [1, 1, 1], 0.82);
};

const orb = (color: string, inside: Painter): Thing => {
  const paint: Painter = (...spot) => {
    inside(...spot);
    glint(...spot);
  };
  const glass = material(color, { part: 1, unlit: 0.3, glow: 0.1, paint });
  return (mesh) => {
    stand(mesh);
    mesh.ball(glass, move(0, MIDDLE, 0), RADIUS, RADIUS, RADIUS, undefined, 30);
  };
};

/** Points that lie evenly on a ball. */
const spread = (count: number): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const y = 1 - (2 * i + 1) / count;
    const around = i * 2.39996;
    const wide = Math.sqrt(1 - y * y);
    return [Math.cos(around) * wide, y, Math.sin(around) * wide];
  });

const PIECES = spread(26);

/** Stones that are held together by light. */
const earth: Painter = (x, y, z, _u, _v, out) => {
  const p = normalize([x, y, z]);
  let [first, second, which] = [-1, -1, 0];
  PIECES.forEach((q, i) => {
    const near = p[0] * q[0] + p[1] * q[1] + p[2] * q[2];
    if (near > first) [first, second, which] = [near, first, i];
    else if (near > second) second = near;
  });
  const seam = first - second;
  if (seam < 0.035) {
    tint(out, hex('#f0ffb0'), 0.9);
    out[GLOW] = 0.35;
  } else tint(out, hex(which % 3 ? '#3f9e4a' : '#8fd65c'), which % 2 ? 0.5 : 0.15);
};

const wind: Painter = (x, y, z, _u, _v, out) => {
  const around = Math.atan2(x, z);
  const far = Math.hypot(x, y) / RADIUS;
  const swirl = z > 0 ? Math.sin(Math.atan2(y, x) * 2 + far * 7) : Math.sin(around * 3 + y * 8);
  if (swirl > 0.35) tint(out, hex('#f6e0ff'), 0.85);
  else if (swirl > 0) tint(out, hex('#c99aff'), 0.8);
};

const flame: Painter = (x, y, z, _u, _v, out) => {
  const around = Math.atan2(x, z);
  const tongue = 0.2 * Math.sin(around * 4 + 0.5) + 0.1 * Math.sin(around * 9 + 2);
  const height = (y / RADIUS + 1) / 2 + tongue;
  const color = height < 0.34 ? '#fff3b0' : height < 0.52 ? '#ffc23e' : height < 0.74 ? '#ff8a3d' : '#e04a28';
  tint(out, hex(color));
  if (height < 0.52) out[GLOW] = 0.3;
};

/** A flake of snow with six arms. */
const frost: Painter = (x, y, z, _u, _v, out) => {
  const far = Math.hypot(x, y) / RADIUS;
  const sector = Math.PI / 3;
  const off = Math.abs(((((Math.atan2(y, x) / sector + 6.5) % 1) + 1) % 1) - 0.5) * sector;
  const [along, aside] = [far * Math.cos(off), far * Math.sin(off)];
  const isTwig = [0.26, 0.48].some((from) => Math.abs(aside - (along - from) * 1.1) < 0.04 && aside < 0.16);
  if (z > 0 && along < 0.78 && (aside < 0.03 || isTwig)) {
    tint(out, [1, 1, 1], 0.95);
    out[GLOW] = 0.25;
  } else tint(out, mix(hex('#2c7ae0'), hex('#8edcff'), clamp((y / RADIUS + 1) / 2)), 0.8);
};

/** By the numbers of their icons. */
export const ELEMENTS: Readonly<Record<string, Thing>> = {
  40001: orb('#5cb85c', earth),
  40002: orb('#56b4f5', frost),
  40003: orb('#8d52d8', wind),
  40004: orb('#f0652e', flame),
};
