import { type Painter, material, tint } from '../toon/material';
import { HERE, type Point, at, hex, join, move, scale, turnX, turnY, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { bow, cut, gem, gold, plumage, shieldShape, starShape } from './armParts';
import { crown } from './crown';
import { dress } from './dress';
import { laurels } from './laurels';
import type { Thing } from './thing';

/** What a piece is made of: its body, and the shade that its details have. */
type Make = readonly [body: string, shade: string];
type Model = (make: Make) => Thing;

const metal = (color: string, part: number, paint?: Painter) =>
  material(color, { part, gloss: 0.7, metal: 0.22, unlit: 0.14, paint });

const hoop = (mesh: Mesh, color: string, part: number, radius: number, thick: number, frame = HERE) =>
  mesh.grid(metal(color, part), frame, 56, 12, (u, v) => {
    const [around, up] = [u * 2 * Math.PI, v * 2 * Math.PI];
    const far = radius + Math.cos(up) * thick;
    return [Math.sin(around) * far, Math.cos(around) * far, Math.sin(up) * thick];
  });

// ---- jewels

const finger =
  (stone: string, size: number): Model =>
  ([body]) =>
  (mesh) => {
    const tilted = join(turnX(-16), turnY(18));
    hoop(mesh, body, 1, 0.6, 0.1, tilted);
    if (!size) return;
    const seat = join(tilted, move(0, 0.68, 0));
    mesh.lathe(gold(2), seat, [ring(0.2 * size, 0.14), ring(0.14, 0), ring(0.08, -0.05)], 18);
    cut(mesh, stone, 3, join(seat, move(0, 0.24 * size, 0)), 0.3 * size, 0.6 * size);
  };

const beads =
  (pendant: 'drop' | 'star' | 'pearl'): Model =>
  ([body, shade]) =>
  (mesh) => {
    const place = (i: number): Point => {
      const angle = -2.35 + (i * 4.7) / 20;
      return at(Math.sin(angle) * 0.7, 0.3 - Math.cos(angle) * 0.74, Math.cos(angle) * 0.16);
    };
    for (let i = 0; i <= 20; i++)
      mesh.ball(
        pendant === 'pearl' ? gem(body, 1 + i, 0.05) : gold(1 + i),
        move(...place(i)),
        pendant === 'pearl' ? 0.1 : 0.07,
      );
    const low = move(0, -0.56, 0.2);
    if (pendant === 'star') mesh.plate(gold(30), low, starShape(4, 0.36, 0.16), 0.05, [0, 0], 0.5);
    else mesh.ball(gold(30), join(low, move(0, -0.04, -0.03)), 0.25, 0.3, 0.08);
    mesh.ball(
      gem(pendant === 'pearl' ? shade : body, 31, 0.2),
      join(low, move(0, -0.04, 0.05)),
      0.16,
      0.2,
      0.08,
    );
  };

const cuff: Model =
  ([body, shade]) =>
  (mesh) => {
    const straps: Painter = (x, y, z, _u, _v, out) => {
      const around = Math.atan2(x, z);
      if (Math.abs(((around * 3 + 9) % 1) - 0.5) < 0.04 && Math.abs(y) < 0.36) tint(out, hex(shade), 0.7);
    };
    const frame = join(turnZ(-24), turnX(-4));
    mesh.lathe(
      metal(body, 1, straps),
      frame,
      [ring(0.54, 0.6), ring(0.4, 0.16), ring(0.31, -0.3), ring(0.36, -0.6)],
      30,
    );
    mesh.lathe(
      material('#3a2440', { part: 2, noShade: true }),
      join(frame, move(0, 0.58, 0)),
      [ring(0, 0.02), ring(0.5, 0.03)],
      30,
    );
    for (const [y, radius] of [
      [0.58, 0.54],
      [-0.57, 0.36],
    ])
      hoop(mesh, '#ffc84e', 3, radius, 0.055, join(frame, move(0, y, 0), turnX(90)));
    mesh.plate(gold(4), join(frame, move(0, 0.04, 0.42)), starShape(4, 0.26, 0.15), 0.04, [0, 0], 0.4);
    mesh.ball(gem('#56bdf5', 5), join(frame, move(0, 0.04, 0.47)), 0.11, 0.12, 0.06);
  };

// ---- what is worn on the body

/** Folded plates over the chest, on request with a cape behind them. */
const cuirass =
  (soft = false, cape = false): Model =>
  ([body, shade]) =>
  (mesh) => {
    const seams: Painter = (x, y, z, _u, _v, out) => {
      if (z < 0) return;
      const isSeam = Math.abs(x) < 0.014 || Math.abs(y + 0.1 - x * x * 0.5) < 0.016;
      if (isSeam || (soft && y < -0.1 && Math.abs(((y * 8 + 9) % 1) - 0.5) < 0.06))
        tint(out, hex(shade), 0.75);
    };
    const shell = soft ? material(body, { part: 1, unlit: 0.14, paint: seams }) : metal(body, 1, seams);
    if (cape)
      mesh.lathe(
        material('#d0334b', { part: 20 }),
        move(0, 0, -0.14),
        [ring(0.42, 0.44, 0.4), ring(0.6, -0.2, 0.4), ring(0.78, -0.94, 0.4)],
        30,
        (around, v) => 1 + 0.06 * v * Math.sin(around * 9),
      );
    mesh.lathe(
      shell,
      HERE,
      [
        ring(0.2, 0.56, 0.8),
        ring(0.46, 0.42, 0.62),
        ring(0.56, 0.1, 0.66),
        ring(0.42, -0.36, 0.68),
        ring(0.47, -0.58, 0.68),
      ],
      30,
    );
    mesh.lathe(
      material('#3a2440', { part: 2, noShade: true }),
      move(0, 0.57, 0),
      [ring(0, 0.01, 0.8), ring(0.19, 0.01, 0.8)],
      20,
    );
    hoop(mesh, '#ffc84e', 3, 0.2, 0.045, join(move(0, 0.56, 0), scale(1, 1, 0.8), turnX(90)));
    for (const side of [-1, 1])
      for (const [i, y] of [0.36, 0.2].entries())
        mesh.ball(
          i || soft ? material(shade, { part: 5 + i, gloss: 0.4 }) : metal(body, 5),
          join(move(side * (0.54 + i * 0.06), y, 0), turnZ(side * -28)),
          0.25 - i * 0.04,
          0.16,
          0.25,
        );
    mesh.lathe(
      material('#7a4a34', { part: 8 }),
      move(0, -0.4, 0),
      [ring(0.44, 0.07, 0.7), ring(0.47, 0, 0.7), ring(0.45, -0.07, 0.7)],
      30,
    );
    mesh.box(gold(9), move(0, -0.4, 0.34), 0.2, 0.17, 0.06, 0.02);
    for (const x of [-0.3, 0, 0.3])
      mesh.plate(
        soft ? material(shade, { part: 10 }) : metal(body, 10),
        join(move(x, -0.72, 0.22 - Math.abs(x) * 0.3), turnY(x * 60)),
        [
          [-0.15, 0.2],
          [0.15, 0.2],
          [0.13, -0.14],
          [0, -0.24],
          [-0.13, -0.14],
        ],
        0.03,
        [0, 0],
        0.1,
      );
  };

const gown: Model =
  ([body, shade]) =>
  (mesh) =>
    dress(mesh, HERE, body, shade, 1);

const cloak =
  (winged = false): Model =>
  ([body, shade]) =>
  (mesh) => {
    const folds: Painter = (x, y, z, _u, _v, out) => {
      const around = Math.atan2(x, z);
      if (y < -1.16 || (z > 0 && Math.abs(x) < 0.05)) tint(out, hex('#ffd98a'));
      else if (Math.abs(((around * 2.6 + 9) % 1) - 0.5) < 0.05 && y < -0.2) tint(out, hex(shade), 0.6);
    };
    const cloth = (part: number, paint?: Painter) => material(body, { part, unlit: 0.14, paint });
    if (winged)
      for (const side of [-1, 1])
        plumage(mesh, '#fff6e0', side < 0 ? 20 : 25, move(side * 0.24, -0.2, -0.2), side, 1.25);
    mesh.lathe(
      cloth(1, folds),
      HERE,
      [ring(0.16, 0.02, 0.8), ring(0.4, -0.14, 0.6), ring(0.46, -0.6, 0.6), ring(0.62, -1.3, 0.55)],
      32,
      (around, v) => 1 + 0.06 * v * Math.sin(around * 9),
    );
    mesh.ball(cloth(2), move(0, 0.24, -0.04), 0.34, 0.38, 0.3);
    mesh.ball(material('#33204a', { part: 3, noShade: true }), move(0, 0.2, 0.13), 0.23, 0.27, 0.17);
    mesh.plate(gold(4), move(0, -0.12, 0.3), starShape(4, 0.15, 0.06), 0.03, [0, 0], 0.4);
  };

// ---- what is worn on the head

interface HelmLook {
  horns?: boolean;
  crest?: boolean;
  visor?: boolean;
  wings?: boolean;
}

const helm =
  ({ horns, crest, visor, wings }: HelmLook): Model =>
  ([body, shade]) =>
  (mesh) => {
    const open: Painter = (x, y, z, _u, _v, out) => {
      const isFace = z > 0 && y < 0.08 && Math.abs(x) < 0.3 && !(Math.abs(x) < 0.055 && y > -0.24);
      const isSlit =
        z > 0 &&
        (Math.abs(y - 0.02) < 0.05 || (Math.abs(((x * 9 + 9) % 1) - 0.5) < 0.13 && y < -0.16 && y > -0.42));
      if (visor ? isSlit && Math.abs(x) < 0.36 : isFace) tint(out, hex('#33204a'));
      else if (Math.abs(x) < 0.02 && y > 0.1) tint(out, hex(shade), 0.6);
    };
    mesh.lathe(
      metal(body, 1, open),
      HERE,
      [ring(0, 0.66), ring(0.34, 0.56), ring(0.54, 0.24), ring(0.55, -0.14), ring(0.48, -0.54)],
      36,
    );
    hoop(mesh, '#ffc84e', 2, 0.545, 0.05, join(move(0, 0.16, 0), turnX(90)));
    hoop(mesh, '#ffc84e', 3, 0.48, 0.05, join(move(0, -0.52, 0), turnX(90)));
    mesh.ball(gem('#f2566a', 4), move(0, 0.2, 0.58), 0.09, 0.1, 0.05);
    for (const side of [-1, 1]) {
      if (horns)
        mesh.tube(
          material('#fff0cf', { part: 6 }),
          HERE,
          [
            at(side * 0.48, 0.28, 0),
            at(side * 0.78, 0.36, 0),
            at(side * 0.92, 0.66, 0),
            at(side * 0.8, 0.96, 0),
          ],
          [0.15, 0.14, 0.09, 0.005],
          { sides: 14 },
        );
      if (wings) plumage(mesh, '#fff6e0', side < 0 ? 10 : 15, move(side * 0.5, 0.3, 0), side, 0.8);
    }
    if (crest)
      mesh.tube(
        material('#e0465c', { part: 8, unlit: 0.1 }),
        HERE,
        [at(0, 0.62, 0.34), at(0, 0.88, 0.1), at(0, 0.78, -0.36), at(0, 0.24, -0.66)],
        [0.05, 0.16, 0.17, 0.02],
        { sides: 14 },
      );
  };

const brimmed =
  (feathered: boolean): Model =>
  ([body, shade]) =>
  (mesh) => {
    const felt = (part: number) => material(body, { part, unlit: 0.12 });
    mesh.lathe(
      felt(1),
      HERE,
      [ring(0.36, 0.06), ring(0.8, 0.03), ring(0.82, -0.02), ring(0.36, 0)],
      36,
      (around) => 1 + 0.05 * Math.sin(around * 3),
    );
    const top: [Point[], number[]] = feathered
      ? [
          [at(0, 0, 0), at(0, 0.3, 0), at(0, 0.5, -0.06), at(0, 0.6, -0.2)],
          [0.42, 0.38, 0.26, 0.02],
        ]
      : [
          [at(0, 0, 0), at(0.02, 0.42, 0), at(0.12, 0.8, 0), at(0.44, 1.04, 0)],
          [0.42, 0.29, 0.15, 0.01],
        ];
    mesh.tube(felt(2), HERE, ...top, { sides: 24 });
    mesh.lathe(
      material(shade, { part: 3 }),
      move(0, 0.1, 0),
      [ring(0.41, 0.07), ring(0.435, 0), ring(0.44, -0.07)],
      32,
    );
    if (feathered) plumage(mesh, '#ff8a6a', 6, join(move(0.3, 0.1, 0.28), turnZ(34)), 1, 1.1);
    else mesh.plate(gold(5), move(0, 0.1, 0.44), starShape(5, 0.16, 0.07), 0.03, [0, 0], 0.5);
  };

const hood: Model =
  ([body, shade]) =>
  (mesh) => {
    mesh.ball(material(body, { part: 1, unlit: 0.12 }), HERE, 0.58, 0.64, 0.56, ([x, y, z]) => [
      x,
      y > 0 ? y * 1.12 : y,
      z - Math.max(0, y) * 0.2,
    ]);
    mesh.ball(material('#33204a', { part: 2, noShade: true }), move(0, -0.06, 0.3), 0.38, 0.46, 0.28);
    hoop(mesh, shade, 3, 0.4, 0.05, join(move(0, -0.06, 0.44), scale(1, 1.2, 1)));
    bow(mesh, shade, 5, move(0, -0.58, 0.42), 1.2);
  };

const circlet: Model =
  ([body]) =>
  (mesh) =>
    crown(mesh, body);

const wreath: Model =
  ([body, shade]) =>
  (mesh) =>
    laurels(mesh, body, shade);

const emblem: Model = (make) => (mesh) => {
  cuirass()(make)(mesh);
  mesh.plate(gold(30), join(move(0, 0.14, 0.38), scale(0.26)), shieldShape(), 0.1, [0, 0], 0.2);
  mesh.ball(gem('#f2566a', 31), move(0, 0.15, 0.42), 0.11, 0.12, 0.05);
};

/** Models by the icons that show the same pieces in their cells. */
export const APPAREL: Readonly<Record<string, Model | undefined>> = {
  ring: finger('#56bdf5', 0),
  'skull-ring': finger('#b77bf2', 0.7),
  'diamond-ring': finger('#bff4ff', 0.85),
  'power-ring': finger('#ff8a3d', 0.85),
  'globe-ring': finger('#6fd166', 0.9),
  'big-diamond-ring': finger('#bff4ff', 1.15),

  'primitive-necklace': beads('pearl'),
  'pearl-necklace': beads('pearl'),
  necklace: beads('drop'),
  'gem-pendant': beads('drop'),
  'emerald-necklace': beads('star'),
  'double-necklace': beads('pearl'),
  'gem-necklace': beads('drop'),
  'intricate-necklace': beads('star'),

  bracers: cuff,
  bracer: cuff,
  gauntlet: cuff,

  'leather-armor': cuirass(true),
  'armor-vest': cuirass(true),
  'fur-shirt': cuirass(true),
  'mail-shirt': cuirass(true),
  'ninja-armor': cuirass(true),
  breastplate: cuirass(),
  'chest-armor': cuirass(),
  'abdominal-armor': cuirass(),
  lamellar: cuirass(),
  'cape-armor': cuirass(false, true),
  'heart-armor': emblem,
  robe: gown,
  cloak: cloak(),
  'wing-cloak': cloak(true),

  'gauls-helm': helm({ wings: true }),
  'viking-helmet': helm({ horns: true }),
  barbute: helm({}),
  'horned-helm': helm({ horns: true }),
  'crested-helmet': helm({ crest: true }),
  'warlord-helmet': helm({ horns: true, visor: true }),
  'overlord-helm': helm({ horns: true, visor: true }),
  'elf-helmet': helm({ wings: true }),
  'light-helm': helm({}),
  'dwarf-helmet': helm({ horns: true }),
  'visored-helm': helm({ visor: true }),
  'heavy-helm': helm({ visor: true }),
  'frog-mouth-helm': helm({ visor: true, crest: true }),
  'centurion-helmet': helm({ crest: true }),
  'brutal-helm': helm({ visor: true, horns: true }),
  'spartan-helmet': helm({ crest: true }),
  'pointy-hat': brimmed(false),
  'robin-hood-hat': brimmed(true),
  hood,
  'warlock-hood': hood,
  crown: circlet,
  'jewel-crown': circlet,
  'queen-crown': circlet,
  'crenel-crown': circlet,
  'laurel-crown': wreath,
};
