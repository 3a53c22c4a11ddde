import { type Painter, material } from '../toon/material';
import { join, move } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { gem, gold, shieldShape, starShape } from './armParts';

const halves: Painter = (x, _y, _z, _u, _v, out) => {
  for (let k = 0; k < 3; k++) out[k] = Math.min(1, out[k] * (x > 0 ? 0.8 : 1.06));
};

/** Its halves catch the light like a blade; a star holds the stone in its middle. */
export function shield(mesh: Mesh, face: string, stone: string, rim = '#ffc84e') {
  const front = (z: number) => move(0, 0, z);
  const metal = material(rim, { part: 1, gloss: 0.7, metal: 0.3, unlit: 0.12 });
  mesh.plate(metal, front(0), shieldShape(), 0.1, [0, 0], 0.06);
  mesh.plate(
    material(face, { part: 2, unlit: 0.25, paint: halves }),
    front(0.07),
    shieldShape(0.84),
    0.07,
    [0, 0],
    0.12,
  );
  mesh.plate(gold(3), join(front(0.15), move(0, 0.08, 0)), starShape(4, 0.48, 0.17), 0.05, [0, 0], 0.6);
  mesh.ball(gem(stone, 4), join(front(0.22), move(0, 0.08, 0)), 0.14, 0.16, 0.07);
}
