import { type Painter, material, tint } from '../toon/material';
import { type Point, clamp, hex, join, mix, move, turnY } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { noise } from '../toon/noise';

export interface Stone {
  color: string;
  /** What grows on it. */
  green?: string;
}

/** Wet stone is darker up to here. */
const TIDE = 0.1;

const weathered =
  ({ color, green }: Stone, top: number): Painter =>
  (x, y, z, _u, _v, out) => {
    const edge = (noise(x * 6 + 9, z * 6 + 4) - 0.5) * 0.16;
    if (green && y > top + edge) tint(out, hex(green));
    else if (noise(x * 3 + 20, y * 9 + z) > 0.66) tint(out, mix(hex(color), [1, 0.92, 0.85], 0.16));
  };

/** A boulder with flat sides that rises from the water. */
export function boulder(
  mesh: Mesh,
  stone: Stone,
  [x, z]: readonly [number, number],
  [wide, high]: readonly [number, number],
  part: number,
) {
  const base = hex(stone.color);
  const paint = weathered(stone, high * 0.62);
  mesh.ball(
    material(stone.color, {
      facets: true,
      part,
      inkTone: 0.5,
      clip: (_x, py) => py > high * -0.2,
      paint: (px, py, pz, u, v, out) => {
        paint(px, py, pz, u, v, out);
        if (py < TIDE - high * 0.2) tint(out, mix(base, [0.1, 0.04, 0.2], 0.45));
      },
    }),
    join(move(x, high * 0.2, z), turnY(part * 67)),
    wide,
    high * 0.8,
    wide * 0.8,
    ([px, py, pz]): Point => {
      const size = 1 + 0.34 * (noise(px * 3.1 + part * 7, pz * 3.1 + py * 2) - 0.5);
      return [
        clamp(px * 1.2, -wide * 0.95, wide * 0.95) * size,
        clamp(py * 1.18, -high, high * 0.74) * size,
        clamp(pz * 1.2, -wide * 0.8, wide * 0.8) * size,
      ];
    },
    13,
  );
}

/** A lump of leaves, lit from above. */
export function shrub(mesh: Mesh, color: string, [x, y, z]: Point, size: number, part: number) {
  const base = hex(color);
  mesh.ball(
    material(color, {
      part,
      inkTone: 0.55,
      softness: 0.14,
      paint: (px, py, pz, u, v, out) => {
        const height = py / size + (noise(px * 9 + part, py * 9 + pz * 7) - 0.5) * 0.7;
        if (height > 0.4) tint(out, mix(base, [1, 0.98, 0.5], 0.28));
        else if (height < -0.2) tint(out, mix(base, [0.05, 0.12, 0.3], 0.3));
        const across = ((u * 22 + Math.floor(v * 12) * 0.5) % 1) - 0.5;
        const isLeaf = Math.abs(((v * 12) % 1) - 0.6 + across * across * 2) < 0.1 && Math.abs(across) < 0.3;
        if (isLeaf && noise(u * 27 + part, v * 15) > 0.5) tint(out, mix(base, [1, 1, 0.7], 0.4), 0.7);
      },
    }),
    move(x, y, z),
    size,
    size * 0.74,
    size,
    ([px, py, pz]) => {
      const bump = 1 + 0.16 * Math.sin((px / size) * 5 + part) * Math.sin((pz / size) * 5 + part * 2);
      return [px * bump, py * bump, pz * bump];
    },
    10,
  );
}

/** A steep island, narrow where the sea gnaws at it, with a wood on top. */
export function seaStack(
  mesh: Mesh,
  stone: Required<Stone>,
  [x, z]: readonly [number, number],
  [wide, high]: readonly [number, number],
  part: number,
) {
  const base = hex(stone.color);
  const cliff = material(stone.color, {
    part,
    inkTone: 0.5,
    softness: 0.1,
    unlit: 0.2,
    paint: (px, py, pz, _u, _v, out) => {
      const around = Math.atan2(px, pz) * 3.2 + part;
      const crack = noise(around * 1.8 + noise(around * 2, (py / high) * 5) * 0.5, (py / high) * 1.4);
      if (py < high * 0.1) tint(out, mix(base, [0.08, 0.14, 0.3], 0.4));
      else if (Math.abs(crack - 0.5) < 0.018) tint(out, mix(base, [0.1, 0.1, 0.3], 0.42));
      else if (crack > 0.66) tint(out, mix(base, [1, 0.97, 0.86], 0.3));
    },
  });
  mesh.lathe(
    cliff,
    join(move(x, 0, z), turnY(part * 41)),
    [
      ring(0, high),
      ring(wide * 0.78, high * 0.97),
      ring(wide * 0.98, high * 0.74),
      ring(wide * 0.9, high * 0.46),
      ring(wide * 0.98, high * 0.24),
      ring(wide * 0.82, high * 0.05),
      ring(wide * 0.84, 0),
    ],
    16,
    (around, v) => 0.86 + 0.34 * noise(Math.sin(around) * 2.6 + part * 3, Math.cos(around) * 2.6 + v * 2.4),
  );
  const count = Math.max(4, Math.round(wide * 8));
  for (let i = 0; i < count; i++) {
    const turn = i * 2.4;
    const out = wide * 0.74 * Math.sqrt((i + 0.5) / count);
    const size = wide * (0.36 + 0.16 * noise(i * 3.7, part));
    shrub(
      mesh,
      stone.green,
      [x + Math.sin(turn) * out, high * 1.02 - out * 0.16, z + Math.cos(turn) * out],
      size,
      part + 1 + i,
    );
  }
}
