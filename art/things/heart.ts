import { type Material, type Painter, material, tint } from '../toon/material';
import { HERE, hex, lerp, type Point } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { gold } from './armParts';

const STEP = 0.002;
const THICK = 0.1;

/** The outline from the cleft round to it again. */
function outline(part: number): readonly [x: number, y: number] {
  const angle = part * 2 * Math.PI;
  const y = 13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle) - Math.cos(4 * angle);
  return [Math.sin(angle) ** 3, y / 16];
}

function rim(mesh: Mesh) {
  mesh.grid(gold(2), HERE, 120, 12, (u, v): Point => {
    const [x, y] = outline(u);
    const [[fromX, fromY], [toX, toY]] = [outline(u - STEP), outline(u + STEP)];
    const long = Math.hypot(toX - fromX, toY - fromY);
    const out = (Math.cos(v * 2 * Math.PI) * THICK) / long;
    return [x - (toY - fromY) * out, y + (toX - fromX) * out, Math.sin(v * 2 * Math.PI) * THICK];
  });
}

/** How far the filling reaches under the rim. */
const INSIDE = 0.92;
/** Where both halves are thickest. */
const HEIGHT = 0.12;

/** Its middle is round, or an edge would run from the cleft to the tip. */
const ROUND = 0.7;

/** Domed towards the viewer, or hollow where the depth is below 0. */
const filling = (mesh: Mesh, stuff: Material, depth: number) =>
  mesh.grid(stuff, HERE, 96, 20, (u, v): Point => {
    const [x, y] = outline(u);
    const [angle, reach] = [u * 2 * Math.PI, Math.sin((v * Math.PI) / 2)];
    const share = reach ** 3;
    return [
      lerp(Math.sin(angle) * ROUND, x, share) * reach * INSIDE,
      HEIGHT + lerp(Math.cos(angle) * ROUND, y - HEIGHT, share) * reach * INSIDE,
      depth * Math.cos((v * Math.PI) / 2),
    ];
  });

const DEEP = hex('#0e0722');

/** The upper rim throws its shadow into it. */
const shaded: Painter = (_x, y, _z, _u, _v, out) => tint(out, DEEP, Math.min(1, Math.max(0, 0.5 + y * 0.8)));

/** A locket: a ruby in gold, or the hollow that waits for it. */
export function heart(mesh: Mesh, isFull: boolean) {
  rim(mesh);
  if (isFull) filling(mesh, material('#ee2f55', { part: 1, gloss: 1, unlit: 0.3, softness: 0.6 }), 0.42);
  else filling(mesh, material('#35246a', { part: 1, noShade: true, unlit: 0.9, paint: shaded }), -0.05);
}
