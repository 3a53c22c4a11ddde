import { material } from '../toon/material';
import { at, join, move, turnX, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

const ARM = 0.56;
const TOP = 1.22;
/** Degrees by which the beam hangs to one side. */
const LEAN = 9;

const COINS = [
  [-0.1, 0.05, 10],
  [0.1, 0.06, -14],
  [0, 0.13, 4],
] as const;

/** A ruby outweighs a heap of coins. */
export function scales(mesh: Mesh) {
  const gold = (part: number) => material('#ffc53a', { part, gloss: 0.7, metal: 0.2, unlit: 0.18 });
  mesh.lathe(
    gold(1),
    move(0, 0, 0),
    [ring(0.05, 0.3), ring(0.1, 0.17), ring(0.34, 0.1), ring(0.36, 0), ring(0, 0)],
    24,
  );
  mesh.tube(gold(2), move(0, 0, 0), [at(0, 0.2, 0), at(0, 0.7, 0), at(0, TOP, 0)], [0.06, 0.05, 0.06], {
    sides: 12,
  });
  const beam = join(move(0, TOP, 0), turnZ(LEAN));
  mesh.tube(
    gold(3),
    beam,
    [at(-ARM, -0.02, 0), at(-ARM / 2, 0.06, 0), at(0, 0, 0), at(ARM / 2, 0.06, 0), at(ARM, -0.02, 0)],
    [0.04, 0.05, 0.065, 0.05, 0.04],
    { sides: 10 },
  );
  mesh.ball(
    material('#56bdf5', { part: 4, gloss: 1, unlit: 0.3 }),
    move(0, TOP + 0.03, 0.06),
    0.1,
    0.1,
    0.08,
  );
  for (const side of [-1, 1]) {
    const lean = (LEAN * Math.PI) / 180;
    const end = move(side * ARM * Math.cos(lean), TOP + side * ARM * Math.sin(lean), 0);
    const pan = join(end, move(0, -0.66, 0));
    for (const x of [-0.27, 0.27])
      mesh.tube(gold(5), end, [at(0, -0.02, 0), at(x, -0.64, 0)], [0.018, 0.018], { sides: 6 });
    mesh.lathe(
      gold(6),
      pan,
      [ring(0, 0), ring(0.27, 0.02), ring(0.31, 0.03), ring(0.24, -0.1), ring(0, -0.15)],
      24,
    );
    if (side < 0)
      mesh.lathe(
        material('#f2566a', { part: 7, facets: true, unlit: 0.35 }),
        join(pan, move(0, 0.12, 0)),
        [ring(0, 0.12), ring(0.17, 0.07), ring(0, -0.14)],
        6,
      );
    else
      for (const [i, [x, y, tilt]] of COINS.entries())
        mesh.lathe(
          material('#ffe38a', { part: 8 + i, gloss: 0.6, unlit: 0.3 }),
          join(pan, move(x, y, 0.06), turnZ(tilt), turnX(30)),
          [ring(0, 0.03), ring(0.12, 0.03), ring(0.12, -0.03), ring(0, -0.03)],
          16,
        );
  }
}
