import { type Material, material, tint } from '../../toon/material';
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
  turnY,
  turnZ,
} from '../../toon/math';
import { ring } from '../../toon/mesh';
import { wingSkin } from '../parts';
import { type DragonParts, type PerSide, spike } from './parts';

const shoulderOf = (side: number): Point => [side * 0.14, 0.28, -0.22];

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

export const leather: PerSide = (parts, body, side) => {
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
export const rags: PerSide = (parts, body, side) => {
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
export const feathers: PerSide = (parts, body, side) => {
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
export const shards: PerSide = ({ mesh, third, main, flap }, body, side) => {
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
export const saws: PerSide = (parts, body, side) => {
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
export const leaves: PerSide = (parts, body, side) => {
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
