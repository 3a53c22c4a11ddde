import { GLOW, type Painter, UNLIT, material, tint } from '../toon/material';
import {
  type Color,
  type Matrix,
  type Point,
  clamp,
  hex,
  join,
  mix,
  move,
  smoothstep,
  turnX,
} from '../toon/math';
import { type Build, crease } from './body';
import { oval } from './face';
import { HEAD } from './head';

const WHITE: Color = [1, 1, 1];
const HOLLOW: Color = [0.13, 0.07, 0.17];
const EYE = { x: 0.205, y: 0.005 };

/** Round where hats sit, hollow at the temples, with cheekbones and a narrow upper jaw. */
const cranium = ([x, y, z]: Point): Point => {
  const low = clamp(-y / HEAD[1]);
  const front = smoothstep(-0.1, 0.2, z);
  const bone = 0.07 * Math.exp(-(((low - 0.28) / 0.16) ** 2)) * front;
  return [
    x * (1 + bone - 0.42 * smoothstep(0.3, 0.95, low)),
    y * (1 - 0.06 * low),
    z * (1 - (1 - front) * 0.3 * low) + 0.04 * low * front,
  ];
};

function bonePainter(skin: Color): Painter {
  const old = mix(skin, [skin[0] * 0.62, skin[1] * 0.52, skin[2] * 0.56], 0.75);
  return (x, y, z, _u, _v, out) => {
    const around = Math.atan2(x, z);
    tint(out, old, 0.7 * smoothstep(-0.02, -0.4, y) * (z > 0 ? 0.5 : 1));
    const temple = oval(Math.abs(around), y, 1.25, -0.02, 0.42, 0.17);
    if (temple < 1) tint(out, old, 0.5 * (1 - temple));
    // the plates of the skull meet in zigzag seams
    const seam = 0.02 * Math.asin(Math.sin(y * 60));
    if (z < 0 && Math.abs(x + seam) < 0.011 && y > -0.02) crease(out, 0.42);
    const arch = y - 0.02 + 0.5 * x * x + 0.016 * Math.asin(Math.sin(x * 55));
    if (z < 0 && Math.abs(arch) < 0.012) crease(out, 0.42);
    if (z > 0 && y > 0.14) {
      const crack = x - 0.17 - (y - 0.14) * 0.3 - 0.03 * Math.asin(Math.sin(y * 34));
      if (Math.abs(crack) < 0.013 * smoothstep(0.46, 0.2, y) + 0.002) crease(out, 0.55);
    }
  };
}

function facePainter(eye: Color, lid: number, mood: number): Painter {
  return (x, y, z, _u, _v, out) => {
    if (z < 0) return;
    const side = Math.abs(Math.atan2(x, z) * 0.5);
    const away = side - EYE.x;
    // sockets slope towards the nose, the fiercer the more
    const slope = away * (0.25 + 0.3 * Math.max(0, mood));
    const socket = oval(side, y - slope, EYE.x, EYE.y, 0.145, 0.155);
    if (socket < 1) {
      tint(out, HOLLOW);
      const spark = oval(side, y, EYE.x - 0.015, EYE.y - 0.015, 0.062, lid > 0.8 ? 0.014 : 0.068);
      if (spark < 1) {
        tint(out, spark < 0.35 ? mix(eye, WHITE, 0.75) : eye);
        out[GLOW] = 0.9;
        out[UNLIT] = 1;
      } else if (socket < 0.8) tint(out, eye, 0.16);
      return;
    }
    if (socket < 1.4) crease(out, y > EYE.y ? -0.05 : 0.2);
    if (oval(side, y, 0.024, -0.16 - side * 0.5, 0.024, 0.05) < 1) return tint(out, HOLLOW);
    teeth(side, y + 0.275 - side * side * 0.5, 0.055, 0.25, out);
  };
}

/** A row of pegs with dark gaps; `up` runs from the middle of the row. */
function teeth(side: number, up: number, half: number, wide: number, out: Float32Array) {
  if (Math.abs(up) > half || side > wide) return;
  const gap = Math.abs(((side * 15 + 0.5) % 1) - 0.5) > 0.4;
  if (gap || Math.abs(up) > half * 0.84) tint(out, [0.32, 0.2, 0.26]);
  else tint(out, [1, 0.98, 0.9]);
}

/** The lower jaw hangs by itself: it drops for a blow. */
export function drawSkull({ mesh, look, pose, fine }: Build, head: Matrix) {
  const skin = hex(look.skin ?? '#efe6d2');
  const bone = bonePainter(skin);
  const face = facePainter(hex(look.eye ?? '#ffcf3a'), pose.lid, pose.mood);
  const paint: Painter = (...spot) => {
    bone(...spot);
    face(...spot);
  };
  mesh.ball(
    material(skin, { face: true, noShade: true, part: 70, paint }),
    head,
    ...HEAD,
    cranium,
    fine ? 48 : 34,
  );
  const open = pose.mood < 0 ? 1 : smoothstep(0.4, 1, pose.mood);
  const hinge = join(head, move(0, -0.2, -0.02), turnX(6 + open * 14));
  const lower: Painter = (x, y, z, _u, _v, out) => {
    if (z > 0) teeth(Math.abs(Math.atan2(x, z) * 0.5), y - 0.035, 0.045, 0.27, out);
  };
  const jaw = material(skin, { face: true, noShade: true, part: 72, paint: lower });
  mesh.ball(jaw, join(hinge, move(0, -0.17, 0.17)), 0.27, 0.12, 0.26, undefined, fine ? 32 : 22);
}
