import { type Painter, material, tint } from '../toon/material';
import { type Point, at, hex, join, lerp, move, turnX, turnY, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import {
  type Arm,
  INK,
  arrow,
  blade,
  bow,
  collar,
  crescent,
  cut,
  dark,
  forged,
  gem,
  gold,
  handle,
  held,
  plumage,
  pointed,
  shieldShape,
  starShape,
  strung,
} from './armParts';
import type { Thing } from './thing';

/** Five petals around a golden heart. */
function blossom(mesh: Mesh, frame: ReturnType<typeof move>, size: number, color: string, part: number) {
  for (let i = 0; i < 5; i++)
    mesh.ball(
      material(color, { part, unlit: 0.3, inkGap: 0.02 }),
      join(frame, turnZ(i * 72), move(0, size * 0.6, 0)),
      size * 0.38,
      size * 0.5,
      size * 0.16,
    );
  mesh.ball(gold(part + 1), join(frame, move(0, 0, size * 0.12)), size * 0.24);
}

/** A slim blade under falling blossoms. */
const blossomKatana: Arm = (mesh, hand) => {
  forged(mesh, blade('#ff9db2', 1, '#fff3f4'), hand, (v) => [
    -0.26 * v * v,
    0.1 + 1.75 * v,
    0.1 * pointed(v, 0.1),
  ]);
  collar(mesh, gold(2), join(hand, move(0, 0.08, 0)), 0.2, 0.07);
  handle(mesh, hand, -0.55, 0.05, '#a8283f');
  blossom(mesh, join(hand, move(0.05, 0.1, 0.17)), 0.16, '#ffc2d2', 4);
  for (const [i, [x, y, turn]] of [
    [0.42, 1.2, 20],
    [0.36, 0.5, -40],
    [-0.5, 0.9, 60],
    [-0.36, 0.3, 10],
    [0.2, 1.62, -20],
  ].entries())
    mesh.ball(
      material('#ffb3c6', { part: 8 + i, unlit: 0.3 }),
      join(hand, move(x, y, 0.1), turnZ(turn)),
      0.05,
      0.085,
      0.025,
    );
};

/** Wings of night hold a dark blade. */
const nightWing: Arm = (mesh, hand) => {
  forged(mesh, blade('#7a4ad0', 1, '#e6ccff'), hand, (v) => [
    0,
    0.1 + 1.6 * v,
    lerp(0.12, 0.17, v) * pointed(v, 0.34),
  ]);
  for (const side of [-1, 1])
    plumage(mesh, '#5b3a9c', side < 0 ? 4 : 9, join(hand, move(0, 0.16, 0.03)), side, 1.05);
  handle(mesh, hand, -0.42, 0.05, '#3f2a6c');
  mesh.ball(gold(16), join(hand, move(0, 0.1, 0.06)), 0.13, 0.13, 0.08);
  mesh.ball(gem('#e89bff', 17), join(hand, move(0, 0.1, 0.13)), 0.075, 0.075, 0.05);
};

/** The edge runs in waves, and the guard breaks like one. */
const waveSword: Arm = (mesh, hand) => {
  forged(
    mesh,
    blade('#46cfc8', 1, '#eafffd'),
    hand,
    (v) => [0.055 * Math.sin(v * 15) * (1 - v * 0.4), 0.1 + 1.75 * v, lerp(0.15, 0.11, v) * pointed(v, 0.16)],
    0.06,
  );
  for (const side of [-1, 1]) {
    const curl: Point[] = [
      [0, 0.04],
      [0.22, 0.02],
      [0.4, 0.14],
      [0.42, 0.32],
      [0.3, 0.36],
      [0.27, 0.26],
    ].map(([x, y]) => at(side * x, y, 0));
    mesh.tube(
      material('#f2fffe', { part: 3, gloss: 0.5, unlit: 0.2 }),
      hand,
      curl,
      [0.09, 0.085, 0.075, 0.055, 0.04, 0.01],
      { sides: 10 },
    );
  }
  handle(mesh, hand, -0.46, 0.05, '#1f7f96');
  mesh.ball(gem('#fff6e6', 6, 0.1), join(hand, move(0, 0.06, 0.09)), 0.095);
};

/** A crescent with a star that hangs between its horns. */
const moonBlade: Arm = (mesh, hand) => {
  const middle = join(hand, move(0, 0.95, 0));
  crescent(mesh, blade('#ffe08a', 1, '#fffdf0'), middle, 0.72, 0.21);
  mesh.plate(
    material('#fff6d0', { part: 3, unlit: 0.5, glow: 0.25 }),
    join(middle, move(0, 0.16, 0)),
    starShape(4, 0.3, 0.09),
    0.05,
    [0, 0],
    0.6,
  );
  collar(mesh, gold(4), join(hand, move(0, 0.16, 0)), 0.13, 0.12);
  handle(mesh, hand, -0.62, 0.12, '#5a4a9c');
  mesh.ball(gem('#7fc8ff', 6), join(hand, move(0, 0.18, 0.11)), 0.065);
};

/** Nobody should shake it. */
const eighthBottle: Arm = (mesh, hand) => {
  const brew: Painter = (x, y, z, _u, _v, out) => {
    const level = 0.72 + 0.03 * Math.sin(Math.atan2(x, z) * 3);
    if (y > level) tint(out, hex('#d9f0ff'), 0.9);
    else tint(out, hex('#ffd35a'), Math.max(0, (y - 0.3) * 1.5));
    const around = Math.atan2(x, z);
    if (y > 0.25 && y < 1.06 && Math.abs(around + 0.85) < 0.1) tint(out, [1, 1, 1], 0.75);
    for (const [a, h, r] of [
      [0.5, 0.5, 0.05],
      [0.72, 0.64, 0.035],
      [-0.4, 0.62, 0.04],
    ])
      if (Math.hypot(around - a, (y - h) * 1.6) < r * 1.6) tint(out, [1, 0.97, 0.8], 0.8);
  };
  mesh.lathe(
    material('#f2601f', { part: 1, gloss: 0.9, unlit: 0.45, glow: 0.08, paint: brew }),
    hand,
    [
      ring(0.16, 1.5),
      ring(0.16, 1.24),
      ring(0.3, 1.08),
      ring(0.56, 0.78),
      ring(0.6, 0.46),
      ring(0.42, 0.1),
      ring(0, 0),
    ],
    28,
  );
  collar(mesh, gold(2), join(hand, move(0, 1.24, 0)), 0.2, 0.1);
  collar(mesh, material('#eefaff', { part: 3, gloss: 0.8 }), join(hand, move(0, 1.5, 0)), 0.22, 0.09);
  mesh.lathe(
    material('#c98a4e', { part: 4 }),
    join(hand, move(0, 1.5, 0)),
    [ring(0, 0.24), ring(0.17, 0.22), ring(0.14, 0)],
    18,
  );
  const label = join(hand, move(0, 0.45, 0.555));
  mesh.ball(material('#fff3d6', { part: 5, unlit: 0.3 }), label, 0.22, 0.2, 0.06);
  for (const y of [-0.055, 0.065])
    mesh.grid(material('#7a2a1a', { part: 0 }), join(label, move(0, y, 0.06)), 18, 8, (u, v) => {
      const [a, b] = [u * 2 * Math.PI, v * 2 * Math.PI];
      const radius = (y > 0 ? 0.045 : 0.055) + Math.cos(b) * 0.017;
      return [Math.sin(a) * radius, Math.cos(a) * radius, Math.sin(b) * 0.02];
    });
};

/** Red and white run around whatever is made of sugar. */
const candy =
  (turns: number): Painter =>
  (_x, _y, _z, u, v, out) => {
    if ((u + v * turns) % 1 < 0.45) tint(out, hex('#ff6f96'));
  };

const sugarWand: Arm = (mesh, hand) => {
  mesh.tube(
    material('#fff6f2', { part: 1, unlit: 0.2, paint: candy(5) }),
    hand,
    [at(0, -0.5, 0), at(0, 0.5, 0)],
    [0.06, 0.065],
    { sides: 14 },
  );
  const swirl: Painter = (x, y, _z, _u, _v, out) => {
    const turn = Math.atan2(x, y) / (2 * Math.PI) + Math.hypot(x, y) * 1.9 + 2;
    if ((turn * 3) % 1 < 0.5) tint(out, hex('#ff7fa2'));
  };
  const head = join(hand, move(0, 0.92, 0));
  mesh.ball(
    material('#fff3ee', { part: 2, gloss: 0.6, unlit: 0.2, paint: swirl }),
    head,
    0.48,
    0.48,
    0.15,
    undefined,
    28,
  );
  for (const [i, [x, y]] of [
    [-0.5, 0.42],
    [0.56, 0.24],
    [0.34, 0.56],
  ].entries())
    mesh.plate(
      material('#ffe27a', { part: 10 + i, unlit: 0.5, glow: 0.2 }),
      join(head, move(x, y, 0.05)),
      starShape(4, 0.15 - i * 0.02, 0.045),
      0.03,
      [0, 0],
      0.5,
    );
  bow(mesh, '#7fd8f2', 4, join(hand, move(0, 0.4, 0.1)), 1.15);
};

const starStaff: Arm = (mesh, hand) => {
  mesh.tube(dark(1), hand, [at(0, -0.6, 0), at(0, 0.42, 0)], [0.05, 0.06], { sides: 12 });
  for (const y of [-0.34, 0.06]) collar(mesh, gold(2), join(hand, move(0, y, 0)), 0.08, 0.09);
  const head = join(hand, move(0, 0.96, 0));
  const hoop = (radius: number, thick: number, frame = head, part = 3) =>
    mesh.grid(gold(part), frame, 48, 10, (u, v) => {
      const [a, b] = [u * 2 * Math.PI, v * 2 * Math.PI];
      const far = radius + Math.cos(b) * thick;
      return [Math.sin(a) * far, Math.cos(a) * far, Math.sin(b) * thick];
    });
  hoop(0.5, 0.045);
  hoop(0.58, 0.022, join(head, turnX(72), turnY(12)), 4);
  mesh.plate(
    material('#c58bff', { part: 5, unlit: 0.45, glow: 0.25, gloss: 0.6 }),
    head,
    starShape(5, 0.4, 0.17),
    0.1,
    [0, 0],
    0.75,
  );
  mesh.ball(gem('#fff0b0', 6), join(head, move(0, 0, 0.1)), 0.075, 0.075, 0.05);
  for (const [i, [x, y, size]] of [
    [0.5, 0.3, 0.075],
    [-0.5, -0.28, 0.06],
    [-0.34, 0.46, 0.05],
  ].entries())
    mesh.ball(gem(['#7fe6e0', '#ff9fbf', '#ffe27a'][i], 8 + i, 0.2), join(head, move(x, y, 0.06)), size);
  mesh.lathe(
    gold(12),
    join(hand, move(0, -0.6, 0), turnX(180)),
    [ring(0, 0.16), ring(0.07, 0.03), ring(0, -0.03)],
    12,
  );
};

/** A living branch around a slice of its old trunk. */
const oldBranch: Arm = (mesh, hand) => {
  const bark: Painter = (_x, y, _z, u, _v, out) => {
    if (Math.abs(((u * 6 + Math.sin(y * 7) * 0.3 + 4) % 1) - 0.5) < 0.09) tint(out, INK, 0.35);
  };
  const wood = (part: number) => material('#a8703f', { part, paint: bark });
  mesh.tube(
    wood(1),
    hand,
    [at(0.04, -0.7, 0), at(-0.05, -0.35, 0), at(0.05, 0, 0), at(0, 0.4, 0)],
    [0.05, 0.075, 0.08, 0.12],
    { sides: 12 },
  );
  for (const side of [-1, 1])
    mesh.tube(
      wood(2),
      hand,
      [at(0, 0.36, 0), at(side * 0.4, 0.56, 0), at(side * 0.5, 0.98, 0), at(side * 0.26, 1.4, 0)],
      [0.11, 0.09, 0.07, 0.01],
      { sides: 12 },
    );
  const rings: Painter = (x, y, z, _u, _v, out) => {
    if (z < 0.03) return tint(out, hex('#8a5a35'));
    const far = Math.hypot(x - 0.03, y + 0.02);
    if ((far * 15) % 1 < 0.28) tint(out, hex('#b9783f'));
  };
  mesh.ball(
    material('#ffdf9f', { part: 3, unlit: 0.25, paint: rings }),
    join(hand, move(0, 0.9, 0)),
    0.36,
    0.36,
    0.09,
    undefined,
    26,
  );
  for (const [i, [x, y, turn, size]] of [
    [-0.5, 1.08, 58, 1],
    [0.52, 1.12, -58, 1],
    [-0.54, 0.74, 108, 0.85],
    [0.53, 0.7, -108, 0.9],
    [-0.24, 1.42, 16, 0.9],
    [0.28, 1.42, -22, 1],
    [0.08, -0.1, -66, 0.8],
    [-0.1, -0.4, 64, 0.7],
  ].entries()) {
    const leaf = material(i % 2 ? '#8be07a' : '#5cc75b', {
      part: 10 + i,
      unlit: 0.2,
      paint: (px, _y, _z, _u, _v, out) => {
        if (Math.abs(px) < 0.012) tint(out, hex('#24703f'), 0.7);
      },
    });
    mesh.ball(
      leaf,
      join(hand, move(x, y, 0.06), turnZ(turn), move(0, 0.15 * size, 0)),
      0.09 * size,
      0.18 * size,
      0.03,
    );
  }
};

const windBow: Arm = (mesh, hand) => {
  const limb = material('#4fb866', {
    part: 1,
    gloss: 0.5,
    unlit: 0.2,
    paint: (_x, _y, _z, u, _v, out) => {
      if (u > 0.16 && u < 0.34) tint(out, hex('#d6ffc0'), 0.6);
    },
  });
  strung(mesh, limb, hand, [
    [0.28, 0.06, 0.07],
    [0.34, 0.42, 0.1],
    [0.1, 0.8, 0.085],
    [-0.16, 0.98, 0.05],
    [-0.1, 1.14, 0.012],
  ]);
  for (const side of [-1, 1])
    plumage(
      mesh,
      '#eafff0',
      side < 0 ? 4 : 12,
      join(hand, move(0.34, side * 0.36, 0.04), turnZ(side > 0 ? 8 : -100)),
      1,
      0.6,
    );
  arrow(mesh, hand, '#7ff0b0', -0.5, 0.82);
};

const stormBow: Arm = (mesh, hand) => {
  const bolt = (side: number) =>
    [
      [0.2, 0.05],
      [0.42, 0.12],
      [0.28, 0.44],
      [0.5, 0.46],
      [0.04, 1.18],
      [0.14, 0.72],
      [-0.04, 0.72],
      [0.16, 0.14],
    ].map(([x, y]) => [x, side * y]);
  for (const side of [-1, 1]) {
    const steel: Painter = (x, _y, _z, _u, v, out) => {
      if (v > 0.2 && v < 0.3) tint(out, [1, 1, 1], 0.7);
      else if (x > 0.28) tint(out, hex('#2253b4'), 0.35);
    };
    mesh.plate(
      material('#4fb4ff', { part: side < 0 ? 1 : 2, unlit: 0.4, paint: steel }),
      hand,
      bolt(side),
      0.06,
      [0.22, side * 0.56],
      0.16,
    );
  }
  const cord = material('#fff6a8', { part: 4, unlit: 0.9, glow: 0.6 });
  mesh.tube(cord, hand, [at(0.02, -1.12, 0), at(-0.16, 0, 0), at(0.02, 1.12, 0)], [0.016, 0.016, 0.016], {
    sides: 6,
    steps: 1,
  });
  handle(mesh, join(hand, move(0.3, 0, 0)), -0.14, 0.16, '#23408c', 5);
  for (const side of [-1, 1]) collar(mesh, gold(8), join(hand, move(0.3, side * 0.17, 0)), 0.11, 0.09);
  arrow(mesh, hand, '#ffe14d', -0.16, 0.86);
  mesh.ball(gem('#fff6a8', 10), join(hand, move(0.32, 0, 0.09)), 0.06, 0.08, 0.04);
};

/** Whoever hears it finds the way home. */
const homeBell: Arm = (mesh, hand) => {
  const engraved: Painter = (x, y, z, _u, _v, out) => {
    const around = Math.atan2(x, z);
    if (Math.abs(y - 0.24) < 0.014 || Math.abs(y - 0.34) < 0.014) tint(out, hex('#8a4a1c'), 0.7);
    else if (y > 0.34 && Math.abs(around + 0.6) < 0.13) tint(out, [1, 1, 0.94], 0.75);
    else if (around > 0.8) tint(out, hex('#9a4a24'), 0.3);
  };
  mesh.ball(material('#e89a2e', { part: 1, gloss: 0.8 }), join(hand, move(0.04, -0.02, 0)), 0.15);
  mesh.lathe(
    material('#ffc23e', { part: 2, gloss: 0.8, metal: 0.2, unlit: 0.15, paint: engraved }),
    hand,
    [
      ring(0, 1.16),
      ring(0.26, 1.1),
      ring(0.38, 0.86),
      ring(0.42, 0.5),
      ring(0.56, 0.2),
      ring(0.68, 0.06),
      ring(0.66, 0),
      ring(0.5, 0.04),
    ],
    30,
  );
  mesh.grid(gold(3), join(hand, move(0, 1.3, 0)), 28, 10, (u, v) => {
    const [a, b] = [u * 2 * Math.PI, v * 2 * Math.PI];
    const far = 0.14 + Math.cos(b) * 0.045;
    return [Math.sin(a) * far, Math.cos(a) * far, Math.sin(b) * 0.045];
  });
  bow(mesh, '#e8465c', 5, join(hand, move(0, 1.08, 0.28)), 1.5);
  mesh.plate(
    material('#fff3cf', { part: 10, unlit: 0.5 }),
    join(hand, move(0, 0.58, 0.42), turnX(-8)),
    starShape(4, 0.13, 0.04),
    0.03,
    [0, 0],
    0.5,
  );
};

/** A fang as long as an arm, in fur and gold. */
const whiteFang: Arm = (mesh, hand) => {
  const ivory: Painter = (_x, _y, _z, u, v, out) => {
    if (v < 0.25) tint(out, hex('#d9b98a'), 0.6 * (1 - v * 4));
    if (u > 0.62 && u < 0.72) tint(out, hex('#b7aee6'), 0.4);
  };
  mesh.tube(
    material('#fffaf0', { part: 1, gloss: 0.7, unlit: 0.25, paint: ivory }),
    hand,
    [at(0, 0.05, 0), at(0.05, 0.5, 0), at(-0.05, 1, 0), at(-0.36, 1.5, 0)],
    [0.27, 0.25, 0.17, 0.004],
    { sides: 16 },
  );
  for (let i = 0; i < 9; i++) {
    const side = (i - 4) / 4;
    mesh.tube(
      material(i % 2 ? '#e6ecfb' : '#ffffff', { part: 4 + (i % 2), unlit: 0.15, inkGap: 0.03 }),
      hand,
      [
        at(side * 0.24, 0.12, 0.1),
        at(side * 0.36, -0.02, 0.2 - Math.abs(side) * 0.14),
        at(side * 0.42, -0.24 + Math.abs(side) * 0.08, 0.18 - Math.abs(side) * 0.14),
      ],
      [0.07, 0.1, 0.004],
      { sides: 8 },
    );
  }
  mesh.lathe(
    gold(8),
    join(hand, move(0, 0.14, 0)),
    [ring(0.27, 0.12), ring(0.32, 0.06), ring(0.32, -0.06), ring(0.27, -0.1)],
    24,
  );
  mesh.ball(gem('#56bdf5', 9), join(hand, move(0, 0.14, 0.31)), 0.09, 0.09, 0.05);
  handle(mesh, hand, -0.62, 0, '#4a5a9c');
};

/** Thorns guard a single rose. */
const roseShield: Arm = (mesh, hand) => {
  mesh.plate(gold(1), hand, shieldShape(), 0.09, [0, 0], 0.05);
  const halves: Painter = (x, _y, _z, _u, _v, out) => {
    for (let k = 0; k < 3; k++) out[k] *= x > 0 ? 0.84 : 1.05;
  };
  mesh.plate(
    material('#3c9a58', { part: 2, unlit: 0.2, paint: halves }),
    join(hand, move(0, 0, 0.06)),
    shieldShape(0.86),
    0.06,
    [0, 0],
    0.1,
  );
  const vine = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i): Point => {
    const angle = i * 0.72 + 0.4;
    return at(Math.sin(angle) * 0.44, 0.08 + Math.cos(angle) * 0.5, 0.16);
  });
  mesh.tube(
    material('#1f5f3a', { part: 3 }),
    hand,
    vine,
    [0.03, 0.04, 0.04, 0.04, 0.04, 0.04, 0.04, 0.04, 0.02],
    {
      sides: 8,
    },
  );
  for (const [i, [x, y]] of vine.entries())
    mesh.tube(
      material('#f3e6c0', { part: 4 }),
      hand,
      [at(x, y, 0.17), at(x * 1.2, 0.08 + (y - 0.08) * 1.2 + (i % 2) * 0.04, 0.2)],
      [0.032, 0.003],
      { sides: 6 },
    );
  const heart = join(hand, move(0, 0.08, 0.16));
  for (const [layer, count, far, size] of [
    [0, 6, 0.23, 0.15],
    [1, 5, 0.14, 0.13],
  ])
    for (let i = 0; i < count; i++)
      mesh.ball(
        material(['#d0334b', '#ee5068'][layer], { part: 10 + layer * 8 + i, unlit: 0.2, inkGap: 0.01 }),
        join(heart, turnZ((i * 360) / count + layer * 26), move(0, far, layer * 0.05), turnX(-24)),
        size,
        size * 0.92,
        size * 0.4,
      );
  const bud: Painter = (x, y, _z, _u, _v, out) => {
    const turn = Math.atan2(x, y) / (2 * Math.PI) + Math.hypot(x, y) * 12 + 1;
    if (turn % 1 < 0.2) tint(out, hex('#b01f3c'));
  };
  mesh.ball(
    material('#ff8a98', { part: 26, unlit: 0.3, paint: bud }),
    join(heart, move(0, 0, 0.14)),
    0.15,
    0.15,
    0.07,
  );
};

/** The fire of the forge never leaves it. */
const emberHammer: Arm = (mesh, hand) => {
  mesh.tube(material('#8a5a35', { part: 1 }), hand, [at(0, -0.6, 0), at(0, 0.6, 0)], [0.065, 0.06], {
    sides: 12,
  });
  handle(mesh, hand, -0.62, -0.1, '#7a3440', 2);
  const head = join(hand, move(0, 0.78, 0));
  const embers: Painter = (x, y, z, _u, _v, out) => {
    const crack = Math.abs(y + 0.05 * Math.sin(x * 17 + z * 5) + 0.03 * Math.sin(x * 41));
    if (crack < 0.035) tint(out, hex(crack < 0.016 ? '#fff0a8' : '#ff8a2e'));
  };
  mesh.box(material('#5f5688', { part: 5, gloss: 0.4, paint: embers }), head, 0.84, 0.44, 0.44, 0.06);
  for (const side of [-1, 1]) {
    mesh.box(gold(6), join(head, move(side * 0.36, 0, 0)), 0.12, 0.52, 0.52, 0.05);
    mesh.box(
      material('#ff9a3d', { part: 7, unlit: 0.5, glow: 0.3 }),
      join(head, move(side * 0.49, 0, 0)),
      0.16,
      0.46,
      0.46,
      0.06,
    );
  }
  collar(mesh, gold(8), join(head, move(0, -0.27, 0)), 0.12, 0.12);
  mesh.ball(gem('#ffd35a', 9, 0.4), join(head, move(0, 0, 0.23)), 0.12, 0.12, 0.05);
  for (const [i, [x, y, size]] of [
    [-0.3, 0.5, 0.07],
    [0.1, 0.62, 0.09],
    [0.42, 0.46, 0.06],
  ].entries())
    cut(mesh, i % 2 ? '#ffd35a' : '#ff8a2e', 12 + i, join(head, move(x, y, 0)), size * 0.7, size * 2.4);
};

const sunSpear: Arm = (mesh, hand) => {
  mesh.tube(
    material('#fff3d6', { part: 1, unlit: 0.2 }),
    hand,
    [at(0, -0.75, 0), at(0, 0.3, 0)],
    [0.05, 0.055],
    {
      sides: 12,
    },
  );
  handle(mesh, hand, -0.75, -0.3, '#b3401c', 2);
  const sun = join(hand, move(0, 0.46, 0));
  mesh.plate(
    material('#ff9a3d', { part: 4, unlit: 0.4, glow: 0.1 }),
    join(sun, turnZ(15)),
    starShape(12, 0.54, 0.33),
    0.035,
    [0, 0],
    0.2,
  );
  mesh.lathe(
    gold(5),
    join(sun, turnX(90)),
    [ring(0, 0.1), ring(0.26, 0.09), ring(0.32, 0.05), ring(0.32, -0.05), ring(0, -0.09)],
    30,
  );
  forged(
    mesh,
    blade('#ffe08a', 7, '#ffffff'),
    join(hand, move(0, 0, 0.06)),
    (v) => [0, 0.5 + 1.1 * v, (0.06 + 0.16 * Math.sin(Math.min(1, v * 2.6) * 1.57)) * pointed(v, 0.62)],
    0.07,
  );
  mesh.ball(gem('#ff6a4a', 8), join(sun, move(0, 0, 0.13)), 0.13, 0.13, 0.07);
};

/** A roof of stone for whoever stands below it. */
const rainRock: Arm = (mesh, hand) => {
  const moss: Painter = (x, y, _z, _u, _v, out) => {
    if (y > 0.5 + 0.09 * Math.sin(x * 9) + 0.04 * Math.sin(x * 23)) tint(out, hex('#7fc860'), 0.9);
  };
  const slab = (
    material_: Parameters<Mesh['plate']>[0],
    size: number,
    z: number,
    thick: number,
    bevel: number,
  ) => mesh.plate(material_, join(hand, move(0, 0, z)), shieldShape(size), thick, [0, 0.05], bevel);
  slab(material('#8a93bd', { part: 1, facets: true, paint: moss }), 1.04, 0, 0.14, 0.16);
  slab(material('#aab4dc', { part: 2, facets: true, unlit: 0.1 }), 0.72, 0.13, 0.06, 0.22);
  for (const [i, [x, y, lean, tall]] of [
    [0, -0.08, 0, 0.95],
    [-0.22, -0.12, 18, 0.62],
    [0.22, -0.12, -18, 0.66],
  ].entries())
    cut(mesh, i ? '#56bdf5' : '#9fe4ff', 5 + i, join(hand, move(x, y, 0.2), turnZ(lean)), 0.13, tall);
  for (const [i, [x, y]] of [
    [-0.88, 0.5],
    [0.9, 0.28],
    [0.82, 0.86],
    [-0.8, 0.98],
  ].entries())
    mesh.lathe(
      material('#8fdcff', { part: 10 + i, gloss: 1, unlit: 0.4 }),
      join(hand, move(x, y, 0.1)),
      [ring(0, 0.13), ring(0.035, 0.03), ring(0.05, -0.03), ring(0, -0.08)],
      12,
    );
};

/** The arms of the partners, by their numbers. */
export const PARTNER_ARMS: Readonly<Record<number, Thing>> = {
  101: held(blossomKatana, -42),
  102: held(nightWing, -38),
  103: held(waveSword, -38),
  104: held(moonBlade, -24),
  201: held(eighthBottle, -10),
  202: held(sugarWand, -28),
  203: held(starStaff, -30),
  204: held(oldBranch, -26),
  301: held(windBow, -24),
  302: held(stormBow, -22),
  303: held(homeBell, -10),
  304: held(whiteFang, -34),
  401: held(roseShield, -8),
  402: held(emberHammer, -34),
  403: held(sunSpear, -38),
  404: held(rainRock, -8),
};
