import { type Painter, UNLIT, material, tint } from '../toon/material';
import {
  type Color,
  type Matrix,
  type Point,
  at,
  clamp,
  hex,
  join,
  lerpPoint,
  mix,
  move,
  normalize,
  smoothstep,
} from '../toon/math';
import { type Build, SKIN_SHADE } from './body';
import { oval } from './face';
import { HEAD, onHead } from './head';

const SIDES = [-1, 1];
const WHITE: Color = [1, 1, 1];
const IVORY = '#fff6dc';
const EYE = { x: 0.225, y: 0.015 };
const MOUTH = { y: -0.245, half: 0.32 };

/** Broad cheekbones, then a long chin that juts out; above them it is as round as hats and bands want it. */
const jaw = ([x, y, z]: Point): Point => {
  const low = clamp(-y / HEAD[1]);
  const cheeks = 0.13 * Math.sin(Math.min(1, low * 1.5) * Math.PI) * (z > -0.2 ? 1 : 0.4);
  return [
    x * (1 + cheeks - 0.3 * low ** 3),
    y * (1 + 0.05 * low),
    z * (1 - 0.12 * low * low) + 0.1 * low * smoothstep(0, 0.3, z),
  ];
};

/** Darker and warmer tones of the skin itself, so that goblins of every colour keep theirs. */
const deep = (skin: Color): Color => mix(skin, [skin[0] * 0.42, skin[1] * 0.36, skin[2] * 0.42], 0.8);
const pale = (skin: Color): Color => mix(skin, [1, 0.95, 0.7], 0.36);

/** Where spots lie on the crown and the nape: angle around, height, size. */
const SPOTS = [
  [2.5, 0.16, 0.075],
  [3.35, 0.05, 0.095],
  [-2.2, -0.02, 0.065],
  [2.9, -0.17, 0.06],
  [-2.75, 0.28, 0.06],
  [0.5, 0.27, 0.05],
  [-0.95, 0.2, 0.04],
];

function skinPainter(skin: Color): Painter {
  const dark = deep(skin);
  const light = pale(skin);
  return (x, y, z, _u, _v, out) => {
    const around = Math.atan2(x, z);
    const arc = around * 0.5;
    const side = Math.abs(arc);
    // lit from above: the crown is lighter, jaw and nape are darker
    tint(out, light, 0.45 * smoothstep(0.12, 0.42, y));
    tint(out, dark, 0.5 * smoothstep(-0.12, -0.42, y) * (z > 0 ? 0.5 : 1));
    for (const [spot, height, size] of SPOTS) {
      const off = Math.abs(around - spot);
      if (Math.hypot(Math.min(off, 2 * Math.PI - off) * 0.45, y - height) < size) tint(out, dark, 0.3);
    }
    if (z < 0) return;
    const muzzle = oval(arc, y, 0, -0.27, 0.27, 0.16);
    if (muzzle < 1) tint(out, light, 0.55 * smoothstep(1, 0.6, muzzle));
    const socket = oval(side, y, EYE.x - 0.01, EYE.y + 0.02, 0.15, 0.165);
    if (socket < 1) tint(out, dark, 0.6 * smoothstep(1, 0.5, socket));
    const blush = oval(side, y, 0.34, -0.17, 0.075, 0.05);
    if (blush < 1) tint(out, [0.95, 0.42, 0.3], 0.5 * (1 - blush));
  };
}

function eyePainter(eye: Color, skin: Color, lid: number, mood: number): Painter {
  const lash = mix(deep(skin), [0.08, 0.04, 0.08], 0.75);
  const ember = mix(eye, [0.95, 0.3, 0.08], 0.5);
  return (x, y, z, _u, _v, out) => {
    if (z < 0) return;
    const arc = Math.atan2(x, z) * 0.5;
    const side = Math.abs(arc);
    const away = side - EYE.x;
    // the upper lid drops towards the nose
    const lidLine = EYE.y + 0.068 + away * 0.55;
    const ball = oval(side, y, EYE.x, EYE.y, 0.105, 0.12);
    if (lid > 0.8) {
      const shut =
        mood < 0 ? Math.abs(Math.abs(y - EYE.y) - (away + 0.09) * 0.45) : Math.abs(y - EYE.y + 0.02);
      if (Math.abs(away) < 0.095 && shut < 0.02) tint(out, lash);
      return;
    }
    if (ball < 1 && y < lidLine) {
      tint(out, mix(eye, ember, smoothstep(-0.02, 0.09, y - EYE.y + 0.03)));
      if (ball > 0.72) tint(out, ember, 0.7);
      out[UNLIT] = 0.75;
      if (oval(side, y, EYE.x - 0.02, EYE.y - 0.012, 0.032, 0.078) < 1) tint(out, [0.12, 0.05, 0.08]);
      if (oval(arc, y, (arc < 0 ? -EYE.x : EYE.x) - 0.042, EYE.y + 0.018, 0.024, 0.026) < 1) tint(out, WHITE);
    } else if (ball < 1.45) tint(out, lash);
  };
}

/** From cheek to cheek, with uneven teeth above. */
function grinPainter(mood: number): Painter {
  const open = mood < 0 || mood > 0.4 ? 0.062 : 0.036;
  return (x, y, z, _u, _v, out) => {
    if (z < 0) return;
    const side = Math.abs(Math.atan2(x, z) * 0.5);
    const away = side / MOUTH.half;
    if (away > 1.06) return;
    const middle = MOUTH.y + (mood < 0 ? -0.03 : 0.105) * away * away;
    const half = open * Math.sqrt(Math.max(0, 1 - away * away)) + 0.012;
    const up = (y - middle) / half;
    if (Math.abs(up) > 1) return;
    tint(out, [0.3, 0.06, 0.12]);
    const tooth = Math.abs(((side * 14 + 0.5) % 1) - 0.5) * 2;
    if (away < 0.86 && up > -0.15 + tooth * 1.1 - (open > 0.05 ? 0 : 0.25)) tint(out, hex(IVORY));
    else if (up < -0.35 && away < 0.5) tint(out, [0.85, 0.32, 0.36]);
  };
}

/** A head of its own: heroes' hats, hair and bands fit it too. */
export function drawGoblinHead(build: Build, head: Matrix) {
  const { mesh, look, pose, fine } = build;
  const skin = hex(look.skin ?? '#8cc152');
  const dark = deep(skin);
  const paints = [
    skinPainter(skin),
    grinPainter(pose.mood),
    eyePainter(hex(look.eye ?? '#ffcf3a'), skin, pose.lid, pose.mood),
  ];
  const flesh = material(skin, { shade: SKIN_SHADE, face: true, noShade: true, part: 70, inkGap: 0.05 });
  const paint: Painter = (...spot) => {
    for (const one of paints) one(...spot);
  };
  mesh.ball({ ...flesh, paint }, head, ...HEAD, jaw, fine ? 48 : 34);

  const tip = mix(skin, [0.95, 0.4, 0.3], 0.3);
  const nose = material(skin, {
    shade: SKIN_SHADE,
    part: 72,
    noShadow: true,
    paint: (_x, _y, _z, _u, v, out) => tint(out, tip, smoothstep(0.3, 0.9, v)),
  });
  mesh.tube(
    nose,
    head,
    [at(0, 0.07, 0.42), at(0, 0.0, 0.53), at(0, -0.07, 0.61), at(0, -0.115, 0.6)],
    [0.03, 0.05, 0.066, 0.045],
    { sides: fine ? 18 : 12, round: true },
  );
  if (look.hairStyle === 'none') drawCrest(build, head);
  const fang = material(IVORY, { part: 74, noShadow: true, unlit: 0.4 });
  for (const side of SIDES) {
    mesh.ball(nose, join(head, move(side * 0.06, -0.08, 0.53)), 0.045, 0.038, 0.05, undefined, 10);
    const brow = [at(side * 0.07, 0.07, 0.475), at(side * 0.21, 0.15, 0.45), at(side * 0.37, 0.15, 0.335)];
    mesh.tube(
      material(mix(dark, hex(look.hair), 0.4), { part: 75, noShadow: true }),
      head,
      brow,
      [0.035, 0.042, 0.006],
      {
        sides: 8,
        flat: 0.6,
      },
    );
    mesh.tube(
      fang,
      head,
      [at(side * 0.2, -0.3, 0.42), at(side * 0.215, -0.24, 0.465), at(side * 0.22, -0.16, 0.455)],
      [0.03, 0.03, 0.003],
      { sides: 8 },
    );
    drawEar(mesh, head, side, look.ears ?? 0.3, skin, look.trim ?? '#f2b63c');
  }
}

/** A crest from the brow to the nape, and tufts behind the ears: a bare head would be a ball from behind. */
const CREST: [azimuth: number, elevation: number, length: number, lean: number][] = [
  [0, 62, 0.34, 20],
  [0, 84, 0.46, 16],
  [180, 74, 0.5, 22],
  [180, 50, 0.48, 26],
  [180, 24, 0.42, 30],
  [180, -4, 0.34, 30],
  [146, 0, 0.26, 34],
  [-146, 0, 0.26, 34],
];

function drawCrest({ mesh, look, drag, fine }: Build, head: Matrix) {
  const hair = material(look.hair, { part: 300, inkTone: 0.5, inkGap: 0.03, softness: 0.16 });
  const [side, back] = drag(2);
  for (const [azimuth, elevation, length, lean] of CREST) {
    // all lean back: up in front of the top, down behind it
    const toNape = azimuth === 0 ? lean : -lean;
    const root = onHead(azimuth, elevation, 0.94);
    const bend = onHead(azimuth, elevation + toNape * 0.3, 1 + length * 0.45);
    const tip = onHead(azimuth, elevation + toNape, 1 + length);
    const way = [root, bend, at(tip[0] + side, tip[1], tip[2] + back)];
    mesh.tube(hair, head, way, [0.12, 0.095, 0.004], { sides: fine ? 14 : 8, up: [1, 0, 0], flat: 0.8 });
  }
}

/** Long leaves that point back, with a hollow and a ring. */
function drawEar(mesh: Build['mesh'], head: Matrix, side: number, length: number, skin: Color, trim: string) {
  const root = at(side * 0.43, -0.05, 0.02);
  const middle = at(side * (0.56 + length * 0.3), 0.06, -0.04 - length * 0.2);
  const end = at(side * (0.56 + length), 0.24, -0.08 - length * 0.62);
  const facing = normalize([side * 0.45, 0.05, 0.9]);
  const leaf = material(skin, { shade: SKIN_SHADE, part: 76 + side });
  mesh.tube(leaf, head, [root, middle, end], [0.1, 0.14, 0.004], { flat: 0.28, up: facing, sides: 12 });
  const lift = (p: Point, far: number): Point => [
    p[0] + facing[0] * far,
    p[1] + facing[1] * far,
    p[2] + facing[2] * far,
  ];
  const hollow = material(mix(deep(skin), [0.95, 0.45, 0.42], 0.5), { part: 76 + side, noShadow: true });
  mesh.tube(
    hollow,
    head,
    [lift(lerpPoint(root, middle, 0.25), 0.02), lift(middle, 0.03), lift(lerpPoint(middle, end, 0.7), 0.012)],
    [0.045, 0.085, 0.004],
    { flat: 0.2, up: facing, sides: 10 },
  );
  const hang = lerpPoint(middle, end, 0.25);
  const ring = Array.from({ length: 13 }, (_, i): Point => {
    const turn = (i / 12) * 2 * Math.PI;
    return [hang[0] + Math.sin(turn) * 0.055, hang[1] - 0.13 + Math.cos(turn) * 0.06, hang[2] + 0.02];
  });
  mesh.tube(
    material(trim, { metal: 0.5, gloss: 0.7, unlit: 0.2, part: 78 }),
    head,
    ring,
    ring.map(() => 0.017),
    {
      sides: 6,
      steps: 1,
    },
  );
}
