import { GLOW, type Painter, material, tint } from '../toon/material';
import { DEG, type Matrix, at, hex, join, move, turnX, turnY, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { noise, random } from '../toon/noise';
import { blade, collar, forged, gem, gold, grip, guard } from './armParts';

const STONE = '#9a90c4';
const MOSS = hex('#7fb35e');
const LIGHT = hex('#a5f0ff');
/** Where the blade enters the stone. */
const TOP = 0.5;

/** Cracks run from the blade over the edge of the stone. What sleeps below shows in them. */
const CRACKS = [
  [-38, 0.94],
  [24, 0.72],
  [74, 0.9],
  [150, 0.6],
  [215, 0.6],
] as const;

/** From -1 to 1 and back in straight lines. */
const zigzag = (x: number) => Math.abs((((x % 1) + 1) % 1) - 0.5) * 4 - 1;

const cracked: Painter = (x, y, z, _u, _v, out) => {
  const far = Math.hypot(x, z) + Math.max(0, TOP * 0.9 - y);
  if (noise(x * 4 + 8, z * 4 + 1) - (TOP - y) * 1.6 > 0.5) tint(out, MOSS);
  for (const [angle, long] of CRACKS) {
    if (far > long) continue;
    const bend = 9 * zigzag(far * 4.3 + angle) + 4 * zigzag(far * 11);
    let off = Math.atan2(x, z) - (angle + bend) * DEG;
    off -= Math.round(off / (2 * Math.PI)) * 2 * Math.PI;
    const away = Math.abs(off) * Math.hypot(x, z);
    const rest = 1 - far / long;
    const wide = 0.016 + 0.034 * rest;
    if (away > wide) continue;
    tint(out, hex('#3a2c66'));
    if (away > wide * 0.55) continue;
    tint(out, LIGHT, 0.35 + 0.65 * rest);
    out[GLOW] = 0.4 * rest;
  }
};

/** From the flat top to the foot: share of the radius, share of the height. */
const HEWN = [
  [0, 1],
  [0.56, 1],
  [0.86, 0.64],
  [1, 0.2],
  [0.94, -0.04],
] as const;
const FACES = 9;

/** A boulder with few, flat faces. */
function boulder(
  mesh: Mesh,
  part: number,
  frame: Matrix,
  radius: number,
  tall: number,
  seed: number,
  paint?: Painter,
) {
  const stone = material(STONE, { part, facets: true, inkTone: 0.45, paint });
  mesh.grid(stone, frame, FACES, HEWN.length - 1, (u, v) => {
    const row = Math.round(v * (HEWN.length - 1));
    const column = Math.round(u * FACES) % FACES;
    const chance = (kind: number) => random(column * 7 + row * 31 + kind, seed) - 0.5;
    const [wide, high] = HEWN[row];
    const far = radius * wide * (1 + 0.24 * chance(1));
    const around = ((column + 0.5 * chance(2)) / FACES) * 2 * Math.PI;
    return [far * Math.sin(around), tall * (high + (row > 1 ? 0.16 * chance(3) : 0)), far * Math.cos(around)];
  });
}

const mossy: Painter = (x, y, z, _u, _v, out) => {
  if (y > 0.12 + 0.05 * Math.sin(x * 23 + z * 17)) tint(out, MOSS);
};

/** A round piece of meadow with an earthen edge. */
function meadow(mesh: Mesh) {
  const turf = material('#8a6a5c', {
    part: 1,
    paint: (x, y, z, u, _v, out) => {
      const hem = 0.03 + 0.022 * Math.sin(u * 60) + 0.014 * Math.sin(u * 143);
      if (y < hem) return;
      tint(out, noise(x * 5, z * 5) > 0.5 ? hex('#74b357') : hex('#8ac465'));
    },
  });
  mesh.lathe(
    turf,
    move(0, -0.09, 0),
    [ring(0, 0.12), ring(0.6, 0.12), ring(0.84, 0.09), ring(0.87, 0.03), ring(0.76, -0.06), ring(0, -0.07)],
    44,
    (around) => 1 + 0.05 * Math.sin(around * 4 + 1) + 0.03 * Math.sin(around * 7),
  );
}

const TUFTS = [
  [-0.7, 0.26],
  [-0.3, 0.66],
  [0.4, 0.6],
  [0.73, 0.16],
] as const;

function tuft(mesh: Mesh, x: number, z: number) {
  const grass = material('#5f9f4a', { part: 9, unlit: 0.3, inkTone: 0.5 });
  for (const lean of [-32, -6, 24])
    mesh.tube(
      grass,
      join(move(x, 0, z), turnZ(lean)),
      [at(0, -0.02, 0), at(0, 0.08, 0), at(lean * -0.001, 0.2, 0)],
      [0.025, 0.026, 0.003],
      { sides: 6 },
    );
}

/** Long asleep: a tendril has climbed up to its guard. */
function tendril(mesh: Mesh, sword: Matrix) {
  const green = material('#4f9450', { part: 20, inkTone: 0.5 });
  const way = (t: number) => {
    const around = t * 600 * DEG - 1;
    return at(0.16 * Math.sin(around), 0.02 + t * 0.62, 0.11 * Math.cos(around));
  };
  const steps = 30;
  mesh.tube(
    green,
    sword,
    Array.from({ length: steps + 1 }, (_, i) => way(i / steps)),
    Array.from({ length: steps + 1 }, (_, i) => 0.024 - 0.014 * (i / steps)),
    { sides: 7 },
  );
  for (const [t, side] of [
    [0.2, 1],
    [0.58, -1],
    [0.8, 1],
  ]) {
    const [x, y, z] = way(t);
    mesh.ball(
      material('#7cc05a', { part: 21, unlit: 0.2, inkTone: 0.5 }),
      join(sword, move(x + side * 0.05, y + 0.03, z + 0.03), turnZ(side * -40), turnX(20)),
      0.075,
      0.042,
      0.02,
    );
  }
}

/** Before one has any: a sword that nobody has pulled out yet. */
export function swordInStone(mesh: Mesh) {
  meadow(mesh);
  boulder(mesh, 2, move(0, 0, 0), 0.56, TOP, 1, cracked);
  boulder(mesh, 3, join(move(-0.56, 0, 0.16), turnY(40)), 0.22, 0.26, 4, mossy);
  boulder(mesh, 4, join(move(0.56, 0, 0.3), turnY(10)), 0.17, 0.18, 2, mossy);
  for (const [x, z] of TUFTS) tuft(mesh, x, z);

  const sword = join(move(0, TOP - 0.05, 0), turnZ(-6));
  forged(mesh, blade('#c9d6f2', 10), sword, (v) => [0, v * 1.04, 0.14 - 0.012 * v], 0.045);
  guard(mesh, gold(11), join(sword, move(0, 1.06, 0)), 0.4, 0.1);
  for (const side of [-1, 1]) mesh.ball(gold(12), join(sword, move(side * 0.4, 1.17, 0)), 0.045);
  mesh.tube(grip(13, '#5a4a9a'), sword, [at(0, 1.1, 0), at(0, 1.42, 0)], [0.052, 0.046], { sides: 12 });
  collar(mesh, gold(14), join(sword, move(0, 1.43, 0)), 0.07, 0.06);
  mesh.ball(gold(15), join(sword, move(0, 1.51, 0)), 0.085);
  mesh.ball(gem('#56bdf5', 16), join(sword, move(0, 1.51, 0.06)), 0.048);
  mesh.ball(gem('#56bdf5', 17), join(sword, move(0, 1.06, 0.07)), 0.065, 0.075, 0.04);
  tendril(mesh, sword);
}
