import { material } from '../toon/material';
import { join, move, turnX, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

/** Looks at the viewer while a coin falls in. */
export function piggyBank(mesh: Mesh) {
  const china = (part: number) => material('#ff9db4', { part, gloss: 0.7, unlit: 0.15 });
  const dark = material('#4a1c34', { part: 9, noShade: true, unlit: 0.8 });
  for (const [x, z] of [
    [-0.28, 0.22],
    [0.28, 0.22],
    [-0.28, -0.24],
    [0.28, -0.24],
  ])
    mesh.lathe(china(1), move(x, 0, z), [ring(0.14, 0.3), ring(0.11, 0), ring(0, 0)], 14);
  mesh.ball(china(2), move(0, 0.56, 0), 0.56, 0.46, 0.5);
  mesh.ball(china(3), move(0, 0.52, 0.5), 0.19, 0.15, 0.1);
  for (const side of [-1, 1]) {
    mesh.ball(dark, move(side * 0.07, 0.53, 0.6), 0.026, 0.042, 0.02);
    mesh.ball(dark, move(side * 0.24, 0.7, 0.405), 0.045, 0.062, 0.03);
    mesh.ball(china(5), join(move(side * 0.34, 0.96, 0.16), turnZ(side * -28)), 0.12, 0.17, 0.06);
  }
  mesh.lathe(
    material('#ffc53a', { part: 6, gloss: 0.7, unlit: 0.25 }),
    join(move(0, 1.16, -0.02), turnX(90)),
    [ring(0, 0.035), ring(0.2, 0.035), ring(0.2, -0.035), ring(0, -0.035)],
    24,
  );
}
