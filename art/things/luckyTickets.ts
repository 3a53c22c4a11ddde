import { type Painter, material, tint } from '../toon/material';
import { DEG, hex, join, move, turnX, turnZ } from '../toon/math';
import type { Mesh } from '../toon/mesh';

const PAPER = '#4fb86a';
const LINE = hex('#1f6a44');
const LEAF = hex('#f0f7b4');
const VEIN = hex('#a9cf78');

/** Half of the width and of the height, and the bite that is taken out of both ends. */
const [HALF, TALL, BITE] = [0.78, 0.5, 0.16];

const end = (side: number): number[][] => [
  [side * HALF, side * TALL],
  ...Array.from({ length: 9 }, (_, i) => {
    const around = (i / 8) * Math.PI;
    return [side * (HALF - BITE * Math.sin(around)), side * BITE * Math.cos(around)];
  }),
  [side * HALF, side * -TALL],
];
const OUTLINE = [...end(1), ...end(-1)];

/** Four leaves like hearts, whose tips meet. */
function clover(x: number, y: number) {
  const turn = Math.round((Math.atan2(y, x) / DEG - 45) / 90) * 90 + 45;
  const [cos, sin] = [Math.cos(turn * DEG), Math.sin(turn * DEG)];
  const [along, across] = [x * cos + y * sin, Math.abs(y * cos - x * sin)];
  const isLeaf =
    Math.hypot(along - 0.25, across - 0.062) < 0.1 || (along < 0.27 && across < along * 0.62 - 0.012);
  if (!isLeaf) return undefined;
  return across < 0.012 && along < 0.25 ? VEIN : LEAF;
}

const printed: Painter = (x, y, _z, _u, _v, out) => {
  const [wide, high] = [Math.abs(x), Math.abs(y)];
  const isTorn = Math.abs(wide - 0.52) < 0.02 && ((y + 2) * 7) % 1 < 0.6;
  const isFrame = wide < 0.44 && high < 0.43 && (wide > 0.415 || high > 0.405);
  if (isTorn || isFrame) tint(out, LINE, isTorn ? 1 : 0.6);
  else if (wide < 0.415 && high < 0.405) tint(out, clover(x, y) ?? hex('#3a9d5c'));
};

/** As drawn on the tickets that one pays with; a few of them stand like a hand of cards. */
export function luckyTickets(mesh: Mesh) {
  [34, 12, -10].forEach((tilt, i) =>
    mesh.plate(
      material(PAPER, { part: i + 1, unlit: 0.3, paint: printed }),
      join(move(0, 0, i * 0.07), turnX(-6), turnZ(tilt), move(0, TALL, 0)),
      OUTLINE,
      0.02,
    ),
  );
}
