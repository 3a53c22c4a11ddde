import { material } from '../../toon/material';
import { type Matrix, at, join, move, turnX, turnY, turnZ } from '../../toon/math';
import { type DragonParts, spike } from './parts';

export const fin = ({ mesh, third }: DragonParts, frame: Matrix) =>
  mesh.plate(
    material(third, { part: 9, facets: true }),
    frame,
    [
      [0, 0.2],
      [0.13, 0.02],
      [0.04, -0.04],
      [-0.04, -0.04],
      [-0.13, 0.02],
    ],
    0.03,
  );

/** Tongues of fire stand together like the petals of a bud. */
export const fire = (
  { mesh, third, beat }: DragonParts,
  frame: Matrix,
  size: number,
  turns: readonly number[],
) => {
  const outer = material(third, { part: 9, unlit: 0.5, glow: 0.25 });
  const inner = material('#ffe27a', { part: 9, unlit: 0.8, glow: 0.5 });
  turns.forEach((turn, i) => {
    const length =
      size * (1 - Math.abs(turn) / 130) * (1 + 0.12 * Math.sin(beat.phase * (i % 2 ? 1 : 2) + i));
    const bend = Math.sign(turn) * 0.14 * size;
    const tongue = join(frame, turnZ(-turn));
    const points = [at(0, 0, 0), at(bend, length * 0.4, 0), at(0, length, -0.05)];
    mesh.tube(outer, tongue, points, [size * 0.15, size * 0.2, 0.004], { sides: 7 });
    if (turn === 0)
      mesh.tube(
        inner,
        join(tongue, move(0, 0, 0.07)),
        points.map(([x, y, z]) => at(x, y * 0.6, z)),
        [size * 0.1, size * 0.13, 0.004],
        { sides: 6 },
      );
  });
};

export const crystals = (
  { mesh, third }: DragonParts,
  frame: Matrix,
  size: number,
  turns: readonly number[],
) => {
  const ice = material(third, { part: 9, facets: true, gloss: 0.8, unlit: 0.3 });
  for (const turn of turns)
    spike(mesh, ice, join(frame, turnZ(-turn)), size * (1 - Math.abs(turn) / 120), size * 0.17);
};

export const sickle = ({ mesh }: DragonParts, frame: Matrix) =>
  mesh.tube(
    material('#ffe9a8', { part: 9, gloss: 0.6 }),
    frame,
    [at(-0.2, 0.3, 0), at(-0.2, 0.06, 0), at(0, -0.06, 0), at(0.2, 0.06, 0), at(0.2, 0.3, 0)],
    [0.004, 0.065, 0.085, 0.065, 0.004],
    { sides: 7 },
  );

export const halo = ({ mesh, beat }: DragonParts, head: Matrix) => {
  const gold = material('#ffd65a', { part: 42, unlit: 0.7, glow: 0.35 + 0.1 * Math.sin(beat.phase) });
  const frame = join(head, move(0, 0.5, -0.04), turnX(14));
  mesh.grid(gold, frame, 28, 6, (u, v) => {
    const around = u * 2 * Math.PI;
    const across = v * 2 * Math.PI;
    const far = 0.27 + 0.04 * Math.cos(across);
    return [Math.sin(around) * far, 0.04 * Math.sin(across), Math.cos(around) * far];
  });
};

/** Flashes that jump from place to place with every second picture. */
export const sparks = ({ mesh, beat }: DragonParts, body: Matrix) => {
  const light = material('#e6faff', { part: 43, unlit: 1, glow: 0.6, noShadow: true });
  const jump = Math.floor(beat.frame / 2) % 3;
  for (const side of [-1, 1]) {
    const down = [-0.1, 0.02, -0.2][(jump + side + 3) % 3];
    const frame = join(body, move(side * 0.6, down, 0.2), turnZ(side * (10 + jump * 20)), turnY(30));
    mesh.plate(light, frame, FLASH, 0.012, [0, 0.02]);
  }
};

const FLASH = [
  [0.07, 0.27],
  [-0.12, -0.01],
  [-0.01, 0],
  [-0.07, -0.27],
  [0.12, 0.05],
  [0.01, 0.04],
];
