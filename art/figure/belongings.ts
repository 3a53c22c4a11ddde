import { material, tint } from '../toon/material';
import { type Matrix, at, hex, join, move, turnY } from '../toon/math';
import { ring } from '../toon/mesh';
import type { Build } from './body';
import type { Parts } from './weapons';

/** Turns what hangs from a pole to the side, away from the face. */
const OUTWARDS = turnY(80);
const FLAG = { top: 1.12, tall: 0.56, wide: 0.62 };

/** A flag on a pole, with a light disc in its middle. */
export function drawBanner({ mesh, look, drag }: Build, hand: Matrix, { gold, wood }: Parts): void {
  mesh.tube(wood, hand, [at(0, -0.55, 0), at(0, 1.16, 0)], [0.032, 0.03], { sides: 8 });
  mesh.lathe(gold, join(hand, move(0, 1.2, 0)), [ring(0, 0.14), ring(0.055, 0), ring(0, -0.05)], 8);
  const [, back] = drag(2);
  const light = hex(look.second);
  const cloth = material(look.main, {
    part: 404,
    paint: (_x, _y, _z, u, v, out) => {
      const isEdge = v < 0.09 || v > 0.91 || u > 0.92;
      const isDisc = Math.hypot((u - 0.48) * FLAG.wide, (v - 0.5) * FLAG.tall) < 0.15;
      if (isEdge || isDisc) tint(out, light);
    },
  });
  mesh.sheet(cloth, join(hand, OUTWARDS), 10, 6, (u, v) => [
    -0.02 - u * FLAG.wide,
    FLAG.top - v * FLAG.tall - u * 0.04,
    0.05 * Math.sin(u * 6) * u + back * u,
  ]);
}

/** A rolled letter with a ribbon and a seal. */
export function drawScroll({ mesh, look }: Build, hand: Matrix, { gold }: Parts): void {
  const paper = material('#fff4d6', { part: 405, unlit: 0.3 });
  mesh.tube(paper, hand, [at(0, -0.22, 0), at(0, 0.52, 0)], [0.105, 0.105], { sides: 12 });
  for (const end of [-0.25, 0.55]) mesh.ball(gold, join(hand, move(0, end, 0)), 0.075);
  const wax = material(look.cape ?? look.main, { part: 406, gloss: 0.6 });
  mesh.tube(wax, hand, [at(0, 0.2, 0), at(0, 0.29, 0)], [0.118, 0.118], { sides: 12 });
  mesh.ball(wax, join(hand, move(0, 0.245, 0.11)), 0.085, 0.085, 0.035);
}

/** A lamp that hangs from a staff. */
export function drawLantern({ mesh, look }: Build, hand: Matrix, { gold, wood }: Parts): void {
  const pole = join(hand, OUTWARDS);
  mesh.tube(
    wood,
    pole,
    [at(0, -0.55, 0), at(0, 0.7, 0), at(-0.08, 0.92, 0), at(-0.26, 0.92, 0)],
    [0.034, 0.034, 0.032, 0.024],
    { sides: 8 },
  );
  const lamp = join(pole, move(-0.27, 0.66, 0));
  const flame = material(look.glow ?? '#ffd95a', { glow: 0.8, unlit: 0.8, part: 407 });
  mesh.lathe(flame, lamp, [ring(0, 0.13), ring(0.1, 0.11), ring(0.115, -0.1), ring(0, -0.12)], 8);
  mesh.lathe(gold, lamp, [ring(0, 0.24), ring(0.03, 0.2), ring(0.145, 0.11), ring(0, 0.1)], 10);
  mesh.lathe(gold, lamp, [ring(0, -0.09), ring(0.135, -0.1), ring(0.12, -0.16), ring(0, -0.17)], 10);
  mesh.tube(gold, lamp, [at(0, 0.22, 0), at(0, 0.28, 0)], [0.014, 0.014], { sides: 6 });
}
