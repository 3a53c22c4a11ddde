import { material } from '../toon/material';
import { join, move, turnY, turnZ } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { block } from './solids';

/** Paper and ribbon. */
const WRAPPINGS = {
  ruby: ['#e03a50', '#ffd968'],
  gold: ['#f5b23c', '#d93a52'],
  azure: ['#3f94ea', '#fff0c0'],
  leaf: ['#4fb866', '#fff0c0'],
  violet: ['#9457e0', '#ffd968'],
} as const;

export type WrappingName = keyof typeof WRAPPINGS;

export function present(mesh: Mesh, name: WrappingName) {
  const [paper, silk] = WRAPPINGS[name];
  const wrapped = (part: number) => material(paper, { part, unlit: 0.12 });
  const ribbon = (part: number) => material(silk, { part, gloss: 0.5, unlit: 0.2 });
  block(mesh, wrapped(1), move(0, 0, 0), [1, 0.72, 0.9]);
  block(mesh, ribbon(2), move(0, 0, 0), [0.22, 0.725, 0.92]);
  block(mesh, ribbon(2), move(0, 0, 0), [1.02, 0.725, 0.2]);
  block(mesh, wrapped(3), move(0, 0.68, 0), [1.12, 0.2, 1.02]);
  block(mesh, ribbon(4), move(0, 0.68, 0), [0.24, 0.205, 1.04]);
  block(mesh, ribbon(4), move(0, 0.68, 0), [1.14, 0.205, 0.22]);
  for (const side of [-1, 1]) {
    const loop = join(move(side * 0.2, 1.03, 0.04), turnY(side * -14), turnZ(side * 28));
    mesh.ball(ribbon(5), loop, 0.23, 0.13, 0.11);
    mesh.ball(
      material('#7a2340', { part: 6, noShade: true }),
      join(loop, move(side * 0.05, 0, 0.075)),
      0.1,
      0.05,
      0.05,
    );
    const end = join(move(side * 0.16, 0.9, 0.14), turnZ(side * 38));
    mesh.plate(
      ribbon(7),
      end,
      [
        [-0.07, 0.08],
        [0.07, 0.08],
        [0.08, -0.2],
        [0, -0.13],
        [-0.08, -0.2],
      ],
      0.02,
    );
  }
  mesh.ball(ribbon(8), move(0, 1, 0.08), 0.1, 0.1, 0.1);
}
