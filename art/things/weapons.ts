import { type Painter, material, tint } from '../toon/material';
import { type Matrix, type Point, at, hex, join, lerp, move, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import {
  type Arm,
  INK,
  arrow,
  blade,
  collar,
  crescent,
  cut,
  dark,
  forged,
  gem,
  gold,
  guard,
  handle,
  held,
  plumage,
  pointed,
  starShape,
  strung,
} from './armParts';
import type { Thing } from './thing';

/** What a weapon is made of, and the stone in it. */
type Make = readonly [metal: string, stone: string];
type Weapon = (make: Make) => Arm;

const STEEL: Make = ['#d3dcf7', '#56bdf5'];
const AZURE: Make = ['#5ab8f5', '#fff0b0'];
const GOLD: Make = ['#ffd05a', '#f2566a'];
const MOON: Make = ['#ffe09c', '#b77bf2'];
const LEAFY: Make = ['#6fd166', '#fff0b0'];
const RUBY: Make = ['#f2566a', '#ffe09c'];
const VIOLET: Make = ['#b77bf2', '#ffe09c'];

// ---- swords

interface Edge {
  /** Half the breadth at the guard and before the point, and the length. */
  breadth: readonly [number, number];
  long: number;
  point?: number;
  /** Half the width of the guard, and how far its ends rise. */
  guard: readonly [number, number];
  wings?: boolean;
  /** Notches along the edge. */
  jagged?: boolean;
}

const sword =
  ({ breadth, long, point = 0.2, guard: [half, rise], wings, jagged }: Edge): Weapon =>
  ([metal, stone]) =>
  (mesh, hand) => {
    forged(mesh, blade(metal, 1), hand, (v) => {
      const notch = jagged ? 1 + 0.16 * (((v * 5) % 1) - 0.5) : 1;
      return [0, 0.08 + long * v, lerp(...breadth, v) * notch * pointed(v, point)];
    });
    if (wings)
      for (const side of [-1, 1])
        plumage(mesh, '#fff6e0', side < 0 ? 4 : 9, join(hand, move(0, 0.14, 0.03)), side, 0.95);
    else guard(mesh, gold(3), join(hand, move(0, 0.08, 0)), half, rise);
    handle(mesh, hand, -0.42, 0.04);
    mesh.ball(gold(14), join(hand, move(0, 0.08, 0.06)), 0.12, 0.12, 0.07);
    mesh.ball(gem(stone, 15), join(hand, move(0, 0.08, 0.12)), 0.07, 0.07, 0.05);
  };

// ---- staffs

type Head = (mesh: Mesh, frame: Matrix, make: Make) => void;

const staff =
  (head: Head): Weapon =>
  (make) =>
  (mesh, hand) => {
    const wood: Painter = (_x, y, _z, u, _v, out) => {
      if (Math.abs(((u * 5 + Math.sin(y * 8) * 0.3 + 3) % 1) - 0.5) < 0.08) tint(out, INK, 0.3);
    };
    mesh.tube(
      material('#8a5a4c', { part: 1, paint: wood }),
      hand,
      [at(0, -0.75, 0), at(0.02, -0.2, 0), at(0, 0.42, 0)],
      [0.05, 0.055, 0.065],
      { sides: 12 },
    );
    for (const y of [-0.7, -0.3, 0.36]) collar(mesh, gold(2), join(hand, move(0, y, 0)), 0.095, 0.1);
    head(mesh, join(hand, move(0, 0.78, 0)), make);
  };

const claws = (mesh: Mesh, frame: Matrix, metal: string, size = 1) => {
  for (const side of [-1, 1])
    mesh.tube(
      material(metal, { part: 4, gloss: 0.7, metal: 0.2, unlit: 0.15 }),
      frame,
      [
        at(0, -0.38, 0),
        at(side * 0.27 * size, -0.22, 0),
        at(side * 0.36 * size, 0.1, 0),
        at(side * 0.16 * size, 0.4, 0),
      ],
      [0.085, 0.085, 0.065, 0.006],
      { sides: 12 },
    );
};

const curl: Head = (mesh, frame, [metal, stone]) => {
  const way = Array.from({ length: 12 }, (_, i): Point => {
    const angle = -2.6 + i * 0.62;
    const far = 0.4 - i * 0.024;
    return at(0.02 + Math.sin(angle) * far, 0.08 + Math.cos(angle) * far, 0);
  });
  const radii = way.map((_, i) => 0.1 - i * 0.006);
  mesh.tube(
    material(metal, { part: 3, gloss: 0.5, unlit: 0.1 }),
    frame,
    [at(0, -0.42, 0), ...way],
    [0.07, ...radii],
    { sides: 12 },
  );
  mesh.ball(gem(stone, 5, 0.4), join(frame, move(0.02, 0.06, 0)), 0.13);
};

const crystal: Head = (mesh, frame, [metal, stone]) => {
  claws(mesh, frame, metal);
  cut(mesh, stone, 5, join(frame, move(0, 0.16, 0)), 0.2, 0.86);
};

const orb: Head = (mesh, frame, [metal, stone]) => {
  claws(mesh, frame, metal, 1.15);
  mesh.ball(gem(stone, 5, 0.25), join(frame, move(0, 0.08, 0)), 0.29);
};

const star: Head = (mesh, top, [metal, stone]) => {
  const frame = join(top, move(0, -0.08, 0));
  mesh.plate(
    material(metal, { part: 4, gloss: 0.6, unlit: 0.35 }),
    join(frame, move(0, 0.1, 0)),
    starShape(5, 0.5, 0.23),
    0.12,
    [0, 0],
    0.72,
  );
  mesh.ball(gem(stone, 5), join(frame, move(0, 0.1, 0.11)), 0.11, 0.11, 0.06);
};

const moon: Head = (mesh, frame, [metal, stone]) => {
  crescent(mesh, blade(metal, 4), join(frame, move(0, 0.14, 0)), 0.46, 0.14);
  cut(mesh, stone, 5, join(frame, move(0, 0.2, 0)), 0.13, 0.46);
};

const skull: Head = (mesh, frame, [metal, stone]) => {
  claws(mesh, frame, metal, 1.35);
  const bone = (part: number) => material('#fff6e4', { part, unlit: 0.2 });
  mesh.ball(bone(5), join(frame, move(0, 0.14, 0.02)), 0.31, 0.28, 0.28);
  mesh.ball(bone(5), join(frame, move(0, -0.1, 0.08)), 0.19, 0.15, 0.18);
  for (const side of [-1, 1])
    mesh.ball(gem(stone, 6, 0.5), join(frame, move(side * 0.12, 0.1, 0.27)), 0.085, 0.095, 0.04);
  mesh.ball(material('#4a3450', { part: 7 }), join(frame, move(0, -0.03, 0.29)), 0.03, 0.045, 0.02);
  for (const x of [-0.07, 0, 0.07])
    mesh.ball(material('#4a3450', { part: 0 }), join(frame, move(x, -0.16, 0.24)), 0.012, 0.05, 0.02);
};

const wings: Head = (mesh, top, [metal, stone]) => {
  const frame = join(top, move(0, -0.2, 0));
  for (const side of [-1, 1])
    plumage(mesh, '#fff6e0', side < 0 ? 10 : 15, join(frame, move(side * 0.1, 0, 0)), side, 1);
  mesh.ball(
    material(metal, { part: 4, gloss: 0.7, metal: 0.2 }),
    join(frame, move(0, 0.06, 0.03)),
    0.24,
    0.3,
    0.16,
  );
  cut(mesh, stone, 5, join(frame, move(0, 0.1, 0.17)), 0.14, 0.44);
};

// ---- bows

type Limb = readonly (readonly [x: number, y: number, radius: number])[];

const SHORT: Limb = [
  [0.26, 0.06, 0.08],
  [0.34, 0.36, 0.11],
  [0.12, 0.74, 0.09],
  [-0.14, 0.9, 0.05],
  [-0.08, 1.06, 0.012],
];
const LONG: Limb = [
  [0.2, 0.06, 0.08],
  [0.3, 0.44, 0.1],
  [0.14, 0.92, 0.08],
  [-0.16, 1.26, 0.02],
];
const HORNED: Limb = [
  [0.16, 0.06, 0.09],
  [0.42, 0.3, 0.12],
  [0.28, 0.76, 0.1],
  [-0.1, 0.98, 0.07],
  [-0.02, 1.26, 0.008],
];

const shooter =
  (limb: Limb, spikes = 0): Weapon =>
  ([metal, stone]) =>
  (mesh, hand) => {
    const light: Painter = (_x, _y, _z, u, v, out) => {
      if (u > 0.14 && u < 0.3) tint(out, [1, 1, 1], 0.55);
      if (Math.abs(v - 0.5) < 0.03) tint(out, hex('#b46f1c'), 0.8);
    };
    strung(mesh, material(metal, { part: 1, gloss: 0.5, unlit: 0.2, paint: light }), hand, limb);
    for (let i = 0; i < spikes; i++)
      for (const side of [-1, 1]) {
        const [x, y] = limb[1 + i];
        mesh.tube(
          gold(4 + i),
          hand,
          [at(x, side * y, 0), at(x + 0.16, side * (y + 0.04), 0), at(x + 0.24, side * (y + 0.2), 0)],
          [0.07, 0.05, 0.004],
          { sides: 10 },
        );
      }
    arrow(mesh, hand, stone, -0.42, 0.86);
    mesh.ball(gem(stone, 10), join(hand, move(limb[0][0] + 0.02, 0, 0.08)), 0.06, 0.08, 0.05);
  };

// ---- spears

/** Outlines of the right half, from the point down to the shaft. */
type Half = readonly (readonly [number, number])[];

const whole = (half: Half): number[][] => [
  ...half.map(([x, y]) => [x, y]),
  ...half
    .slice(1)
    .toReversed()
    .map(([x, y]) => [-x, y]),
];

const LEAF: Half = [
  [0, 1],
  [0.2, 0.5],
  [0.23, 0.3],
  [0.08, 0.02],
];
const BARBED: Half = [
  [0, 1.05],
  [0.13, 0.62],
  [0.11, 0.5],
  [0.3, 0.16],
  [0.1, 0.24],
  [0.07, 0],
];
const PRONG: Half = [
  [0, 0.8],
  [0.13, 0.34],
  [0.05, 0.26],
  [0.05, 0],
];

const facets: Painter = (x, _y, _z, _u, _v, out) => {
  for (let k = 0; k < 3; k++) out[k] = Math.min(1, out[k] * (x > 0 ? 0.78 : 1.08));
};
const tip = (mesh: Mesh, metal: string, part: number, frame: Matrix, half: Half, size = 1) =>
  mesh.plate(
    material(metal, { part, unlit: 0.4, gloss: 0.4, paint: facets }),
    frame,
    whole(half).map(([x, y]) => [x * size, y * size]),
    0.05,
    [0, 0.34 * size],
    0.4,
  );

const spear =
  (head: Head): Weapon =>
  (make) =>
  (mesh, hand) => {
    mesh.tube(dark(1), hand, [at(0, -0.6, 0), at(0, 0.36, 0)], [0.055, 0.06], { sides: 12 });
    handle(mesh, hand, -0.62, -0.15);
    const top = join(hand, move(0, 0.34, 0));
    head(mesh, top, make);
    mesh.lathe(gold(12), top, [ring(0.06, 0.12), ring(0.11, 0.08), ring(0.14, 0), ring(0.06, -0.12)], 18);
    mesh.ball(gem(make[1], 13), join(top, move(0, 0.02, 0.12)), 0.07, 0.085, 0.05);
  };

const plain =
  (half: Half): Head =>
  (mesh, frame, [metal]) =>
    tip(mesh, metal, 4, frame, half, 1.1);

const trident =
  (spread: number, size = 1): Head =>
  (mesh, frame, [metal]) => {
    tip(mesh, metal, 4, join(frame, move(0, 0.06, 0)), PRONG, 1.2 * size);
    for (const side of [-1, 1]) {
      const x = side * spread;
      mesh.tube(
        material(metal, { part: 5, unlit: 0.2, gloss: 0.6 }),
        frame,
        [at(0, 0.06, 0), at(x * 0.7, 0.08, 0), at(x, 0.24, 0), at(x, 0.4, 0)],
        [0.07, 0.07, 0.06, 0.05],
        { sides: 12 },
      );
      tip(mesh, metal, 6, join(frame, move(x, 0.34, 0), turnZ(side * -6)), PRONG, 0.78 * size);
    }
  };

const hooked: Head = (mesh, frame, make) => {
  plain(LEAF)(mesh, frame, make);
  mesh.tube(
    material(make[0], { part: 6, unlit: 0.2, gloss: 0.6 }),
    frame,
    [at(0, 0.1, 0), at(0.24, 0.14, 0), at(0.4, -0.02, 0), at(0.3, -0.24, 0)],
    [0.07, 0.08, 0.06, 0.004],
    { sides: 12 },
  );
};

const glaive: Head = (mesh, frame, [metal]) =>
  forged(
    mesh,
    blade(metal, 4),
    frame,
    (v) => [
      0.3 * Math.sin(v * 2.6) - 0.34 * v * v,
      0.04 + 1.1 * v,
      (0.08 + 0.14 * Math.sin(v * 2.4)) * pointed(v, 0.5),
    ],
    0.06,
  );

const series = (tilt: number, weapons: readonly (readonly [Weapon, Make])[]): readonly Thing[] =>
  weapons.map(([weapon, make]) => held(weapon(make), tilt));

/** What each job fights with, from the first to the last look. Behind them is the weapon of a kind of spirits. */
export const WEAPONS: Readonly<Record<number, readonly Thing[]>> = {
  1: series(-38, [
    [sword({ breadth: [0.14, 0.13], long: 1.35, guard: [0.34, 0.02] }), STEEL],
    [sword({ breadth: [0.13, 0.19], long: 1.15, point: 0.34, guard: [0.26, 0.1] }), STEEL],
    [sword({ breadth: [0.17, 0.14], long: 1.7, guard: [0.46, 0.14] }), AZURE],
    [sword({ breadth: [0.18, 0.16], long: 1.4, guard: [0.4, -0.12] }), STEEL],
    [sword({ breadth: [0.12, 0.2], long: 1.5, point: 0.42, guard: [0.42, 0.26] }), AZURE],
    [sword({ breadth: [0.19, 0.17], long: 1.5, guard: [0.42, 0.2], jagged: true }), GOLD],
    [sword({ breadth: [0.2, 0.24], long: 1.5, point: 0.3, guard: [0.46, 0.3] }), MOON],
    [sword({ breadth: [0.16, 0.18], long: 1.6, point: 0.3, guard: [0.4, 0.2], wings: true }), MOON],
    [sword({ breadth: [0.2, 0.24], long: 1.5, point: 0.3, guard: [0.46, 0.3] }), AZURE],
  ]),
  2: series(-32, [
    [staff(curl), STEEL],
    [staff(crystal), STEEL],
    [staff(orb), AZURE],
    [staff(star), STEEL],
    [staff(moon), AZURE],
    [staff(moon), GOLD],
    [staff(skull), MOON],
    [staff(wings), MOON],
    [staff(skull), LEAFY],
  ]),
  3: series(-24, [
    [shooter(SHORT), STEEL],
    [shooter(LONG), STEEL],
    [shooter(SHORT, 1), AZURE],
    [shooter(HORNED), STEEL],
    [shooter(LONG, 1), AZURE],
    [shooter(SHORT, 2), GOLD],
    [shooter(HORNED, 1), MOON],
    [shooter(LONG, 2), MOON],
    [shooter(HORNED, 1), RUBY],
  ]),
  4: series(-38, [
    [spear(plain(LEAF)), STEEL],
    [spear(hooked), STEEL],
    [spear(plain(BARBED)), AZURE],
    [spear(trident(0.3)), STEEL],
    [spear(glaive), AZURE],
    [spear(trident(0.26, 0.9)), GOLD],
    [spear(trident(0.36, 1.1)), MOON],
    [spear(trident(0.3, 1.1)), MOON],
    [spear(trident(0.36, 1.1)), VIOLET],
  ]),
};
