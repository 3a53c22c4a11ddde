import { material } from '../toon/material';
import { HERE } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

export function dewdrop(mesh: Mesh) {
  mesh.lathe(
    material('#46dcc6', { part: 1, gloss: 1, unlit: 0.35 }),
    HERE,
    [ring(0, 1.3), ring(0.1, 1.04), ring(0.3, 0.72), ring(0.43, 0.42), ring(0.32, 0.1), ring(0, 0)],
    28,
  );
}
