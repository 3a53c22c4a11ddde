import { type Painter, material } from '../toon/material';
import { type Matrix, type Point, at, hex, join, lerp, mix, move, smoothstep } from '../toon/math';
import { type Build, layers } from './body';
import { HAIR_SHADE, strands } from './hair';
import { HEAD, onHead } from './head';

/** One half, from the ear to the middle: where a lock leaves the cheek, where it ends, and its width. */
const LOCKS: [azimuth: number, elevation: number, tipX: number, tipY: number, width: number][] = [
  [62, -16, 0.27, -0.56, 0.13],
  [36, -34, 0.15, -0.7, 0.14],
];

/** Leaves the mouth free, runs up to the ears and ends in a few wide locks; a moustache on top. */
export function drawBeard({ mesh, drag, fine }: Build, head: Matrix, beard: string) {
  const color = hex(beard);
  const deep = mix(color, [0.16, 0.04, 0.26], 0.22);
  const towardsTips: Painter = (_x, y, _z, _u, _v, out) => {
    const low = smoothstep(-0.38, -0.78, y);
    for (let k = 0; k < 3; k++) out[k] = lerp(out[k], deep[k], low);
  };
  const hair = material(color, {
    shade: HAIR_SHADE,
    softness: 0.16,
    noShade: true,
    part: 73,
    inkTone: 0.6,
    inkGap: 0.06,
    paint: layers(towardsTips, fine && strands),
  });
  const cheeks = {
    ...hair,
    paint: towardsTips,
    clip: (x: number, y: number, z: number) => z > -0.12 && y < -0.32 + x * x * 2,
  };
  const around = join(head, move(0, -0.04, 0.03));
  mesh.ball(cheeks, around, HEAD[0] * 1.02, HEAD[1] * 1.1, HEAD[2] * 1.04, undefined, 24);
  const [side, back] = drag(2);
  const lock = (root: Point, middle: Point, [x, y, z]: Point, width: number) =>
    mesh.tube(hair, head, [root, middle, at(x + side * 2, y, z + back * 2)], [width * 0.25, width, 0.006], {
      flat: 0.6,
      sides: fine ? 14 : 8,
    });
  for (const [azimuth, elevation, x, y, width] of LOCKS)
    for (const s of [-1, 1])
      lock(
        onHead(s * azimuth, elevation, 0.98),
        onHead(s * azimuth * 0.86, elevation - 22, 1.12),
        [s * x, y, 0.34],
        width,
      );
  lock(at(0, -0.305, 0.36), at(0, -0.54, 0.41), at(0.03, -0.8, 0.36), 0.14);
  for (const s of [-1, 1])
    mesh.tube(
      { ...hair, part: 74 },
      head,
      [at(s * 0.01, -0.2, 0.455), at(s * 0.1, -0.215, 0.46), at(s * 0.22, -0.29, 0.42)],
      [0.03, 0.05, 0.004],
      { sides: 8, flat: 0.6 },
    );
}
