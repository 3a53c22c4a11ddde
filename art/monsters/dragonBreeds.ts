import { type Material, material, tint } from '../toon/material';
import {
  type Color,
  DEG,
  type Matrix,
  type Point,
  at,
  hex,
  join,
  mix,
  move,
  turnX,
  turnY,
  turnZ,
} from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import type { Beat } from './beat';
import { type MonsterLook, wingSkin } from './parts';

export type Breed = 'common' | 'flame' | 'thunder' | 'gale' | 'moon' | 'frost' | 'light';

export interface DragonLook extends MonsterLook {
  breed?: Breed;
}

/** What a breed gets to draw its own parts: frames of the body and what its look and movement say. */
export interface DragonParts {
  mesh: Mesh;
  look: DragonLook;
  beat: Beat;
  main: Color;
  third: Color;
  /** How far the wings are raised, from -1 to 1. */
  flap: number;
}

type PerSide = (parts: DragonParts, frame: Matrix, side: number) => void;

/** All breeds share body, face and feet. These parts make their outlines differ. */
interface BreedParts {
  wing: PerSide;
  horn: PerSide;
  /** Stands on the end of the tail and looks along it. */
  tail: (parts: DragonParts, frame: Matrix) => void;
  /** What else stands on the head. */
  crest?: (parts: DragonParts, head: Matrix) => void;
  /** What floats around the body. */
  aura?: (parts: DragonParts, body: Matrix) => void;
  /** Width and length of the muzzle, as shares of the common one. */
  muzzle: readonly [wide: number, long: number];
  /** How many of the plates along the back are missing, counted from the head. */
  bareNeck: number;
}

const IVORY = '#fff0cf';
const SHOULDER = 0.14;

const shoulderOf = (side: number): Point => [side * SHOULDER, 0.28, -0.22];

/** A pointed crystal or tongue that grows upwards from the origin of its frame. */
const spike = (mesh: Mesh, look: Material, frame: Matrix, length: number, width: number, depth = 1) =>
  mesh.lathe(
    look,
    frame,
    [
      ring(0, length, depth),
      ring(width, length * 0.3, depth),
      ring(width * 0.5, 0, depth),
      ring(0, 0, depth),
    ],
    4,
  );

/** A flash with sharp corners; curves would make a worm of it. */
const bolt = (mesh: Mesh, look: Material, frame: Matrix, points: Point[], width: number) =>
  mesh.tube(
    look,
    frame,
    points,
    points.map((_, i) => (i === points.length - 1 ? 0.004 : width * (1 - (0.5 * i) / points.length))),
    { sides: 4, steps: 1, flat: 0.5 },
  );

// ---- wings

interface Skin {
  wrist: Point;
  tips: Point[];
  bay: number;
  look: Partial<Material>;
  color?: Color;
  columns?: number;
}

const skin = (
  { mesh, third }: DragonParts,
  body: Matrix,
  side: number,
  { wrist, tips, bay, look, color = third, columns = 18 }: Skin,
) =>
  mesh.sheet(
    material(color, { part: 20 + side, unlit: 0.25, ...look }),
    body,
    columns,
    6,
    wingSkin(wrist, shoulderOf(side), tips, bay),
  );

/** Where the hand and the fingers of a wing are. */
const handOf = (side: number, flap: number): Pick<Skin, 'wrist' | 'tips'> => ({
  wrist: [side * 0.56, 0.6 + flap * 0.2, -0.4],
  tips: [
    at(side * 1.08, 0.62 + flap * 0.42, -0.5),
    at(side * 1.02, 0.2 + flap * 0.26, -0.48),
    at(side * 0.68, -0.02 + flap * 0.1, -0.42),
    at(side * 0.16, 0.02, -0.26),
  ],
});

const bones = (
  { mesh, main }: DragonParts,
  body: Matrix,
  side: number,
  { wrist, tips }: Pick<Skin, 'wrist' | 'tips'>,
) => {
  const bone = material(main, { part: 22 + side });
  mesh.tube(bone, body, [shoulderOf(side), wrist, tips[0]], [0.07, 0.055, 0.01], { sides: 7 });
  for (const t of [1, 2]) mesh.tube(bone, body, [wrist, tips[t]], [0.038, 0.008], { sides: 6 });
  mesh.lathe(
    material('#fff3d6', { part: 24 }),
    join(body, move(...wrist)),
    [ring(0, 0.1), ring(0.035, 0), ring(0, 0)],
    6,
  );
};

const leather: PerSide = (parts, body, side) => {
  const hand = handOf(side, parts.flap);
  const light = mix(parts.third, [1, 1, 0.8], 0.25);
  skin(parts, body, side, {
    ...hand,
    bay: 0.24,
    look: { paint: (_x, _y, _z, _u, v, out) => v > 0.7 && tint(out, light, 0.6) },
  });
  bones(parts, body, side, hand);
};

/** Old leather in rags: deep bays, notches in the edge and holes. */
const rags: PerSide = (parts, body, side) => {
  const { wrist, tips } = handOf(side, parts.flap);
  const hand = { wrist, tips: [at(side * 1.16, 0.82 + parts.flap * 0.42, -0.5), ...tips.slice(1)] };
  const isWhole = (u: number, v: number) =>
    v < 0.98 - 0.34 * Math.abs(((u * 9 + 0.5) % 1) - 0.5) * 2 &&
    Math.hypot((u - 0.2) * 2.2, v - 0.55) > 0.1 &&
    Math.hypot((u - 0.52) * 2.2, v - 0.5) > 0.09;
  skin(parts, body, side, {
    ...hand,
    bay: 0.3,
    columns: 24,
    look: { clip: (_x, _y, _z, u, v) => isWhole(u, v) },
  });
  bones(parts, body, side, hand);
};

/** Two rows of feathers, the lower one long. */
const feathers: PerSide = (parts, body, side) => {
  const { flap, third, mesh, main } = parts;
  const wrist: Point = [side * 0.5, 0.72 + flap * 0.2, -0.36];
  const fan = (reach: number, count: number, z: number): Point[] =>
    Array.from({ length: count + 1 }, (_, i) => {
      const t = i / count;
      const angle = (54 - t * 120 + flap * 18 * (1 - t)) * DEG;
      const far = reach * (1 - 0.42 * t);
      return at(side * (0.34 + Math.cos(angle) * far), 0.46 + flap * 0.1 + Math.sin(angle) * far, z);
    });
  const barred = (color: Color, count: number) => {
    const line = mix(color, hex('#a8803a'), 0.55);
    return {
      paint: (_x: number, _y: number, _z: number, u: number, v: number, out: Float32Array) => {
        const edge = Math.abs(((u * count + 0.5) % 1) - 0.5);
        if (edge < 0.07 && v > 0.3) tint(out, line);
      },
    };
  };
  const white = hex('#fffdf4');
  skin(parts, body, side, {
    wrist,
    tips: fan(0.86, 6, -0.5),
    bay: -0.16,
    columns: 36,
    color: white,
    look: barred(white, 6),
  });
  skin(parts, body, side, {
    wrist,
    tips: fan(0.5, 5, -0.34),
    bay: -0.16,
    columns: 30,
    look: { part: 26 + side, ...barred(third, 5) },
  });
  mesh.tube(material(main, { part: 22 + side }), body, [shoulderOf(side), wrist], [0.08, 0.05], {
    sides: 7,
    round: true,
  });
};

/** A fan of long crystals without any skin. */
const shards: PerSide = ({ mesh, third, main, flap }, body, side) => {
  const root = join(body, move(side * 0.2, 0.3, -0.3));
  const ice = material(third, { part: 20 + side, facets: true, gloss: 0.8, unlit: 0.3 });
  [1.0, 0.98, 0.82, 0.6].forEach((length, i) =>
    spike(
      mesh,
      ice,
      join(root, turnZ(-side * (38 + i * 25 - flap * 14)), move(0, 0.06, -0.04 * i)),
      length,
      0.13,
      0.45,
    ),
  );
  mesh.ball(material(main, { part: 22 + side }), root, 0.12);
};

/** Narrow wings whose lower edge is a saw. */
const saws: PerSide = (parts, body, side) => {
  const { flap, mesh, third, main } = parts;
  const frame = join(body, move(...shoulderOf(side)), turnZ(side * flap * 14), turnY(side * 12));
  const outline = [
    [0, 0.06],
    [0.42, 0.5],
    [1.04, 0.72],
    [0.82, 0.36],
    [0.9, 0.34],
    [0.58, 0.08],
    [0.7, 0.04],
    [0.3, -0.18],
    [0, -0.14],
  ].map(([x, y]) => [side * x, y]);
  mesh.plate(material(third, { part: 20 + side, unlit: 0.25 }), frame, outline, 0.02, [side * 0.42, 0.2]);
  mesh.tube(
    material(main, { part: 22 + side }),
    frame,
    [at(0, 0.04, 0.03), at(side * 0.42, 0.5, 0.03), at(side * 1.04, 0.72, 0)],
    [0.075, 0.06, 0.01],
    { sides: 7 },
  );
};

/** Like a butterfly: a large leaf above a small one. */
const leaves: PerSide = (parts, body, side) => {
  const { flap, third } = parts;
  const vein = mix(third, hex('#1f6a4a'), 0.5);
  const paint: Material['paint'] = (_x, _y, _z, u, v, out) => {
    if (Math.abs(u - 0.5) < 0.03 || Math.abs(((v * 4 + Math.abs(u - 0.5) * 3) % 1) - 0.5) < 0.08)
      tint(out, vein, 0.7);
  };
  const leaf = (angle: number, length: number, width: number, part: number) =>
    parts.mesh.sheet(
      material(third, { part, unlit: 0.25, paint }),
      join(body, move(...shoulderOf(side)), turnZ(-side * (angle - flap * 16)), turnY(side * 10)),
      12,
      12,
      (u, v) => [
        (u - 0.5) * 2 * width * Math.sin(Math.PI * v ** 0.8) ** 0.8,
        v * length,
        -0.4 * v * v - 0.1 * Math.abs(u - 0.5),
      ],
    );
  leaf(48, 1.12, 0.27, 20 + side);
  leaf(104, 0.76, 0.2, 24 + side);
};

// ---- horns

const horn = (
  mesh: Mesh,
  head: Matrix,
  side: number,
  points: readonly Point[],
  radii: number[],
  color: string | Color = IVORY,
) =>
  mesh.tube(
    material(color, {
      part: 30 + side,
      paint: (_x, _y, _z, _u, v, out) => {
        if (Math.abs(((v * 4) % 1) - 0.5) < 0.1) tint(out, [0.7, 0.55, 0.4]);
      },
    }),
    head,
    points.map(([x, y, z]) => at(side * x, y, z)),
    radii,
    { sides: 8 },
  );

const straight: PerSide = ({ mesh, look }, head, side) => {
  horn(
    mesh,
    head,
    side,
    [at(0.15, 0.2, -0.06), at(0.26, 0.38, -0.16), at(0.27, 0.54, -0.34)],
    [0.075, 0.06, 0.004],
  );
  if (!look.boss) return;
  for (const q of [0, 1])
    mesh.tube(
      material(IVORY, { part: 40 }),
      head,
      [
        at(side * (0.22 + q * 0.06), 0.1 - q * 0.12, -0.1),
        at(side * (0.42 + q * 0.06), 0.2 - q * 0.14, -0.22),
        at(side * (0.5 + q * 0.04), 0.34 - q * 0.18, -0.36),
      ],
      [0.06, 0.045, 0.004],
      { sides: 7 },
    );
};

/** Out to the side and up again, like those of a bull. */
const bull: PerSide = ({ mesh }, head, side) =>
  horn(
    mesh,
    head,
    side,
    [at(0.2, 0.12, -0.04), at(0.5, 0.15, -0.06), at(0.66, 0.36, -0.02), at(0.55, 0.62, 0.02)],
    [0.11, 0.11, 0.08, 0.004],
  );

/** Both together are a moon that lies on its back. */
const crescent: PerSide = ({ mesh }, head, side) =>
  horn(
    mesh,
    head,
    side,
    [at(0.04, 0.22, -0.04), at(0.3, 0.28, -0.06), at(0.4, 0.48, -0.06), at(0.2, 0.7, -0.04)],
    [0.09, 0.1, 0.08, 0.004],
    '#ffe9a8',
  );

const flash: PerSide = ({ mesh, third }, head, side) =>
  bolt(
    mesh,
    material(third, { part: 30 + side, unlit: 0.4, facets: true }),
    head,
    [
      at(side * 0.14, 0.18, -0.06),
      at(side * 0.36, 0.38, -0.1),
      at(side * 0.25, 0.4, -0.1),
      at(side * 0.52, 0.68, -0.14),
    ],
    0.085,
  );

const antler: PerSide = ({ mesh }, head, side) => {
  const wood = '#c89a62';
  horn(
    mesh,
    head,
    side,
    [at(0.13, 0.2, -0.06), at(0.3, 0.36, -0.1), at(0.36, 0.54, -0.12), at(0.28, 0.7, -0.1)],
    [0.055, 0.05, 0.04, 0.004],
    wood,
  );
  horn(
    mesh,
    head,
    side,
    [at(0.3, 0.36, -0.1), at(0.47, 0.42, -0.08), at(0.58, 0.58, -0.06)],
    [0.045, 0.035, 0.004],
    wood,
  );
  horn(
    mesh,
    head,
    side,
    [at(0.36, 0.52, -0.12), at(0.44, 0.6, -0.1), at(0.47, 0.72, -0.1)],
    [0.035, 0.03, 0.004],
    wood,
  );
};

/** Slender and golden, over a tuft of feathers on each cheek. */
const gilded: PerSide = ({ mesh, beat }, head, side) => {
  horn(
    mesh,
    head,
    side,
    [at(0.13, 0.2, -0.02), at(0.25, 0.36, -0.1), at(0.42, 0.44, -0.18), at(0.48, 0.62, -0.2)],
    [0.065, 0.055, 0.04, 0.004],
    '#ffd65a',
  );
  for (const q of [0, 1])
    mesh.tube(
      material('#fffdf4', { part: 40 + q }),
      head,
      [
        at(side * 0.24, 0.04 - q * 0.1, -0.02),
        at(side * 0.4, 0.0 - q * 0.14, -0.08),
        at(side * (0.54 - q * 0.06), 0.06 - q * 0.2 + beat.lag * 0.03, -0.16),
      ],
      [0.05, 0.08, 0.006],
      { flat: 0.35, sides: 8 },
    );
};

/** Icicles on the cheeks. */
const icicles: PerSide = ({ mesh, third }, head, side) => {
  const ice = material(third, { part: 30 + side, facets: true, gloss: 0.8, unlit: 0.3 });
  [
    [100, 0.34],
    [132, 0.26],
  ].forEach(([angle, length]) =>
    spike(mesh, ice, join(head, turnZ(-side * angle), move(0, 0.24, -0.06)), length, 0.07),
  );
};

// ---- the end of the tail

const fin = ({ mesh, third }: DragonParts, frame: Matrix) =>
  mesh.plate(
    material(third, { part: 9, facets: true }),
    frame,
    [
      [0, 0.2],
      [0.13, 0.02],
      [0.04, -0.04],
      [-0.04, -0.04],
      [-0.13, 0.02],
    ],
    0.03,
  );

/** Tongues of fire stand together like the petals of a bud. */
const fire = ({ mesh, look, beat }: DragonParts, frame: Matrix, size: number, turns: readonly number[]) => {
  const outer = material(look.third ?? look.color, { part: 9, unlit: 0.5, glow: 0.25 });
  const inner = material('#ffe27a', { part: 9, unlit: 0.8, glow: 0.5 });
  turns.forEach((turn, i) => {
    const length =
      size * (1 - Math.abs(turn) / 130) * (1 + 0.12 * Math.sin(beat.phase * (i % 2 ? 1 : 2) + i));
    const bend = Math.sign(turn) * 0.14 * size;
    const tongue = join(frame, turnZ(-turn));
    const points = [at(0, 0, 0), at(bend, length * 0.4, 0), at(0, length, -0.05)];
    mesh.tube(outer, tongue, points, [size * 0.15, size * 0.2, 0.004], { sides: 7 });
    if (turn === 0)
      mesh.tube(
        inner,
        join(tongue, move(0, 0, 0.07)),
        points.map(([x, y, z]) => at(x, y * 0.6, z)),
        [size * 0.1, size * 0.13, 0.004],
        { sides: 6 },
      );
  });
};

const crystals = ({ mesh, third }: DragonParts, frame: Matrix, size: number, turns: readonly number[]) => {
  const ice = material(third, { part: 9, facets: true, gloss: 0.8, unlit: 0.3 });
  for (const turn of turns)
    spike(mesh, ice, join(frame, turnZ(-turn)), size * (1 - Math.abs(turn) / 120), size * 0.17);
};

const sickle = ({ mesh }: DragonParts, frame: Matrix) =>
  mesh.tube(
    material('#ffe9a8', { part: 9, gloss: 0.6 }),
    frame,
    [at(-0.2, 0.3, 0), at(-0.2, 0.06, 0), at(0, -0.06, 0), at(0.2, 0.06, 0), at(0.2, 0.3, 0)],
    [0.004, 0.065, 0.085, 0.065, 0.004],
    { sides: 7 },
  );

// ---- around them

const halo = ({ mesh, beat }: DragonParts, head: Matrix) => {
  const gold = material('#ffd65a', { part: 42, unlit: 0.7, glow: 0.35 + 0.1 * Math.sin(beat.phase) });
  const frame = join(head, move(0, 0.5, -0.04), turnX(14));
  mesh.grid(gold, frame, 28, 6, (u, v) => {
    const around = u * 2 * Math.PI;
    const across = v * 2 * Math.PI;
    const far = 0.27 + 0.04 * Math.cos(across);
    return [Math.sin(around) * far, 0.04 * Math.sin(across), Math.cos(around) * far];
  });
};

/** Flashes that jump from place to place with every second picture. */
const sparks = ({ mesh, beat }: DragonParts, body: Matrix) => {
  const light = material('#e6faff', { part: 43, unlit: 1, glow: 0.6, noShadow: true });
  const jump = Math.floor(beat.frame / 2) % 3;
  for (const side of [-1, 1]) {
    const down = [-0.1, 0.02, -0.2][(jump + side + 3) % 3];
    const frame = join(body, move(side * 0.6, down, 0.2), turnZ(side * (10 + jump * 20)), turnY(30));
    mesh.plate(light, frame, FLASH, 0.012, [0, 0.02]);
  }
};

const FLASH = [
  [0.07, 0.27],
  [-0.12, -0.01],
  [-0.01, 0],
  [-0.07, -0.27],
  [0.12, 0.05],
  [0.01, 0.04],
];

export const BREEDS: Record<Breed, BreedParts> = {
  common: { wing: leather, horn: straight, tail: fin, muzzle: [1, 1], bareNeck: 0 },
  flame: {
    wing: leather,
    horn: bull,
    tail: (parts, frame) => fire(parts, frame, 0.34, [-40, 0, 40]),
    crest: (parts, head) => fire(parts, join(head, move(0, 0.18, -0.06)), 0.5, [-44, 0, 44]),
    muzzle: [1.12, 1],
    bareNeck: 1,
  },
  thunder: { wing: saws, horn: flash, tail: fin, aura: sparks, muzzle: [0.84, 1.2], bareNeck: 1 },
  gale: { wing: leaves, horn: antler, tail: fin, muzzle: [0.92, 1.12], bareNeck: 2 },
  moon: { wing: rags, horn: crescent, tail: sickle, muzzle: [0.8, 1.3], bareNeck: 2 },
  frost: {
    wing: shards,
    horn: icicles,
    tail: (parts, frame) => crystals(parts, frame, 0.4, [-45, 0, 45]),
    crest: (parts, head) => crystals(parts, join(head, move(0, 0.18, -0.06)), 0.54, [-52, -26, 0, 26, 52]),
    muzzle: [0.96, 1.1],
    bareNeck: 2,
  },
  light: {
    wing: feathers,
    horn: gilded,
    tail: fin,
    crest: halo,
    muzzle: [0.86, 1],
    bareNeck: 2,
  },
};
