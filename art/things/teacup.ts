import { type Painter, material, tint } from '../toon/material';
import { HERE, hex, move } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

const GOLD = hex('#f0a93a');

const banded: Painter = (_x, y, _z, _u, _v, out) => {
  if (y > 0.6 && y < 0.66) tint(out, GOLD);
};

export function teacup(mesh: Mesh) {
  const china = (part: number, paint?: Painter) =>
    material('#fff6ea', { part, gloss: 0.6, unlit: 0.2, paint });
  mesh.lathe(
    china(1),
    HERE,
    [ring(0.3, 0.08), ring(0.68, 0.12), ring(0.7, 0.08), ring(0.3, 0), ring(0, 0)],
    30,
  );
  mesh.lathe(
    china(2, banded),
    HERE,
    [ring(0.48, 0.74), ring(0.46, 0.56), ring(0.38, 0.3), ring(0.22, 0.14), ring(0.2, 0.07)],
    28,
  );
  mesh.lathe(material('#8a4a26', { part: 3, unlit: 0.3 }), HERE, [ring(0, 0.7), ring(0.45, 0.69)], 24);
  mesh.lathe(
    china(4),
    move(0, 0.74, 0),
    [ring(0.43, 0.01), ring(0.49, 0.02), ring(0.49, -0.03), ring(0.43, -0.03)],
    28,
  );
  mesh.tube(
    china(5),
    HERE,
    [
      [0.42, 0.62, 0.1],
      [0.66, 0.64, 0.12],
      [0.68, 0.42, 0.12],
      [0.36, 0.3, 0.1],
    ],
    [0.045, 0.05, 0.05, 0.04],
    { sides: 10 },
  );
}
