import { material } from '../toon/material';
import { join, move, turnY } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { block } from './solids';

const PILE = [
  [-0.3, 0, 0, 4],
  [0.3, 0, 0.02, -3],
  [0, 0.27, 0.01, 2],
] as const;

export function ingots(mesh: Mesh) {
  PILE.forEach(([x, y, z, turn], i) =>
    block(
      mesh,
      material('#ffc53a', { part: 1 + i, gloss: 0.8, metal: 0.2, unlit: 0.2 }),
      join(move(x, y, z), turnY(turn)),
      [0.56, 0.27, 0.95],
      0.76,
      0.03,
    ),
  );
}
