import { material, tint } from '../toon/material';
import { HERE, at, hex, join, mix, move, turnY } from '../toon/math';
import { ring } from '../toon/mesh';
import { berries } from './nature';
import { type DrawProp, shot } from './props';

const GOLD = '#ffd24a';
const IRON = '#4a4a5e';

/** What stands in dungeons. */
export const FURNISHINGS: Record<string, DrawProp> = {
  brazier: (_seed = 1, color = '#ff9a3a') =>
    shot({ width: 64, height: 108, radius: 16, shadow: 30 }, (mesh) => {
      const bowl = [ring(0, 0.78), ring(0.36, 0.82), ring(0.28, 0.6), ring(0.09, 0.48), ring(0.09, 0.16)];
      mesh.lathe(material(IRON, { part: 1 }), HERE, [...bowl, ring(0.28, 0), ring(0, 0)], 14);
      const flame = material(color, {
        part: 2,
        glow: 0.6,
        noShadow: true,
        paint: (_x, y, _z, _u, _v, out) => tint(out, [1, 0.98, 0.8], Math.max(0, 0.8 - y * 1.8)),
      });
      const tongue = [ring(0, 0.78), ring(0.08, 0.52), ring(0.22, 0.26), ring(0.24, 0.1), ring(0, 0)];
      mesh.lathe(flame, move(0, 0.8, 0), tongue, 12);
    }),
  obelisk: (seed = 1, color = '#5a5470', runes = '#ffe27a') =>
    shot({ width: 76, height: 150, radius: 24, shadow: 70 }, (mesh) => {
      const frame = turnY(20 + seed * 12);
      const top = 1.9 + seed * 0.15;
      const stone = material(color, {
        part: 1,
        paint: (_x, y, _z, u, _v, out) => {
          const isCarved = y > 0.5 && y < top - 0.5 && (y * 4) % 1 < 0.5;
          if (isCarved && Math.abs(((u * 4) % 1) - 0.5) < 0.14) tint(out, hex(runes));
        },
      });
      mesh.lathe(stone, frame, [ring(0, top), ring(0.26, top - 0.34), ring(0.4, 0.2), ring(0, 0.2)], 4);
      const foot = material(mix(hex(color), [0.1, 0.08, 0.16], 0.25), { part: 2 });
      mesh.box(foot, join(frame, turnY(45), move(0, 0.1, 0)), 0.76, 0.22, 0.76, 0.02);
    }),
  banner: (_seed = 1, color = '#8a5a6c') =>
    shot({ width: 84, height: 156, radius: 12, shadow: 60 }, (mesh) => {
      const pole = material('#7a5a44', { part: 1 });
      mesh.tube(pole, HERE, [at(0, -0.02, 0), at(0, 2.2, 0)], [0.05, 0.045], { sides: 8 });
      mesh.tube(pole, HERE, [at(-0.46, 2, 0.04), at(0.46, 2, 0.04)], [0.035, 0.035], { sides: 7 });
      mesh.lathe(material('#a8a29c', { part: 2 }), HERE, [ring(0, 0.16), ring(0.2, 0.14), ring(0.26, 0)], 12);
      mesh.ball(material(GOLD, { metal: 0.4, gloss: 1, part: 3 }), move(0, 2.26, 0), 0.08);
      const cloth = material(color, {
        part: 4,
        paint: (x, y, _z, u, v, out) => {
          const isMoon = Math.hypot(x, y - 1.42) < 0.2 && Math.hypot(x - 0.09, y - 1.42) > 0.16;
          if (isMoon || v > 0.93 || Math.abs(u - 0.5) > 0.44) tint(out, [0.93, 0.84, 0.62]);
        },
      });
      mesh.sheet(cloth, HERE, 10, 10, (u, v) => [
        (u - 0.5) * 0.78,
        2 - v * (1.32 - Math.abs(u - 0.5) * 0.56),
        0.1 + 0.035 * Math.sin(v * 5 + u * 4),
      ]);
    }),
  planter: (seed = 1, color = '#7aa456', blossom = '#ffd0d8') =>
    shot({ width: 76, height: 88, radius: 22, shadow: 26 }, (mesh) => {
      const pot = [
        ring(0, 0.42),
        ring(0.36, 0.46),
        ring(0.4, 0.38),
        ring(0.32, 0.3),
        ring(0.24, 0),
        ring(0, 0),
      ];
      mesh.lathe(material('#b98a72', { part: 1 }), HERE, pot, 16);
      const leaf = material(color, {
        part: 2,
        inkTone: 0.6,
        paint: (x, y, z, _u, _v, out) => {
          if (y > 0.1) tint(out, [1, 1, 0.7], 0.2);
          berries([x, y, z], seed, hex(blossom), out);
        },
      });
      for (const [x, y, size] of [
        [-0.17, 0.58, 0.22],
        [0.18, 0.56, 0.22],
        [0, 0.72, 0.26],
      ])
        mesh.ball(leaf, move(x, y, 0.04), size, size * 0.85, size);
    }),
  chest: (seed = 1, color = '#a8552f') =>
    shot({ width: 72, height: 70, radius: 22, shadow: 18 }, (mesh) => {
      const frame = turnY(seed * 22 - 44);
      const wood = material(color, {
        part: 1,
        paint: (x, y, _z, _u, _v, out) => {
          if (Math.abs(Math.abs(x) - 0.24) < 0.045) tint(out, hex(GOLD));
          else if (Math.abs(y - 0.06) < 0.02) tint(out, [0.25, 0.14, 0.14]);
        },
      });
      mesh.box(wood, join(frame, move(0, 0.26, 0)), 0.78, 0.52, 0.5, 0.08);
      const lock = material(GOLD, { metal: 0.4, gloss: 1, part: 2 });
      mesh.ball(lock, join(frame, move(0, 0.3, 0.26)), 0.07);
    }),
  cake: (seed = 1, color = '#ff9ab8') =>
    shot({ width: 72, height: 84, radius: 22, shadow: 22 }, (mesh) => {
      const sponge = material('#f6dca8', {
        part: 1,
        paint: (_x, y, _z, u, _v, out) => {
          if (y > 0.2 + 0.04 * Math.sin(u * 63)) tint(out, hex(color));
        },
      });
      const tier = (radius: number) => [ring(0, 0.32), ring(radius, 0.31), ring(radius, 0), ring(0, 0)];
      const tiers = seed === 1 ? [0.42] : [0.46, 0.28];
      tiers.forEach((radius, i) => mesh.lathe(sponge, move(0, i * 0.32, 0), tier(radius), 20));
      mesh.ball(material('#e5333f', { gloss: 1, part: 2 }), move(0, tiers.length * 0.32 + 0.08, 0), 0.1);
    }),
};
