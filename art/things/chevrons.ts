import { material } from '../toon/material';
import { move } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { gold } from './armParts';

/** Height of the tip, half the width, and the colours of both arms: light comes from the left. */
const STEPS = [
  [1.84, 0.8, '#6ff5de', '#2bbdb4'],
  [1.14, 0.62, '#4fe2ce', '#1fa5a4'],
  [0.58, 0.44, '#3accc0', '#178c94'],
] as const;

const RIM = 0.055;
const SLOPE = 0.72;

/** One arm; `more` is added on all sides. */
const arm = (tip: number, half: number, thick: number, side: number, more: number): number[][] => [
  [0, tip + more * 1.25],
  [side * (half + more), tip - half * SLOPE + more * 0.5],
  [side * (half + more), tip - half * SLOPE - thick - more * 1.25],
  [0, tip - thick - more * 1.25],
];

/** Experience: arrows of cut stone in golden rims that point upwards. */
export function chevrons(mesh: Mesh) {
  STEPS.forEach(([tip, half, light, shade], i) => {
    const thick = 0.2 + half * 0.24;
    const middle = (side: number) => [side * half * 0.5, tip - (half * SLOPE + thick) / 2];
    for (const side of [-1, 1]) {
      mesh.plate(gold(1 + i * 3), move(0, 0, 0), arm(tip, half, thick, side, RIM), 0.14, middle(side), 0.06);
      mesh.plate(
        material(side < 0 ? light : shade, {
          part: 2 + i * 3 + (side + 1) / 2,
          facets: true,
          unlit: 0.45,
          gloss: 0.6,
          inkTone: 0.6,
        }),
        move(0, 0, 0.1),
        arm(tip, half, thick, side, 0),
        0.12,
        middle(side),
        0.32,
      );
    }
  });
}
