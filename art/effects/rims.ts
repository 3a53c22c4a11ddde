import { clamp, lerp, mix, smoothstep } from '../toon/math';
import { random } from '../toon/noise';
import { type Effect, lightColor } from './light';

/** Distance to a rounded box, 0 on its edge, below 0 inside. */
const roundedBox = (x: number, y: number, halfWidth: number, halfHeight: number, radius: number) => {
  const across = Math.abs(x) - halfWidth + radius;
  const upright = Math.abs(y) - halfHeight + radius;
  return (
    Math.hypot(Math.max(across, 0), Math.max(upright, 0)) + Math.min(Math.max(across, upright), 0) - radius
  );
};

/** Steps towards the next frame once around the clock: 0 to 1. */
const aheadOf = (angle: number, turn: number) => {
  const part = (angle / (2 * Math.PI) - turn) % 1;
  return part < 0 ? part + 1 : part;
};

/** The glow around a button: its rim breathes and a slant of light crosses it, weakly, for its colour and words. Loops. */
export const sheen = (
  width: number,
  height: number,
  radius = Math.min(height / 2, height > 64 ? 22 : 17),
): Effect => ({
  frames: 16,
  reach: [width / 2 + 16, height / 2 + 16],
  draw(light, frame, hue = '#ffb04a') {
    const color = lightColor(hue);
    const white = lightColor('#fff6dc');
    const turn = frame / 16;
    const breath = 0.62 + 0.38 * Math.sin(turn * 2 * Math.PI);
    const slant = lerp(-0.9, 1.9, clamp(turn * 1.7)) * width - width / 2;
    const [w, h] = [width / 2, height / 2];
    light.field(color, [-w - 15, -h - 15, w + 15, h + 15], (x, y) => {
      const off = roundedBox(x, y, w, h, radius);
      if (off > 15) return 0;
      return off > 0 ? 0.7 * breath * (1 - off / 15) ** 2 : 0.3 * breath * smoothstep(-7, 0, off);
    });
    light.field(white, [-w, -h, w, h], (x, y) =>
      roundedBox(x, y, w, h, radius) > 0 ? 0 : 0.35 * clamp(1 - Math.abs(x - slant - y * 0.5) / 17) ** 2,
    );
  },
});

/**
 * Two lights chase each other around a cell; its margin is room for the glow. Without a margin it lies on the frame of
 * an item, which must stay readable: there it is weaker and has no white. Loops.
 */
export const rim = (size: number, margin = 0, round = false): Effect => ({
  frames: 12,
  reach: [size / 2 + margin, size / 2 + margin],
  draw(light, frame, hue = '#ffd24a') {
    const color = lightColor(hue);
    const white = lightColor('#ffffff');
    const half = size / 2 - 4;
    const radius = round ? half : size * 0.13;
    const turn = frame / 24;
    const glow = 5 + margin * 0.5;
    const strength = margin ? 1 : 0.5;
    const far = half + glow;
    const runner = (x: number, y: number) => {
      const behind = aheadOf(Math.atan2(y, x), -turn) % 0.5;
      return smoothstep(0, 0.07, behind) * clamp(1 - behind * 2.3) ** 2.2;
    };
    light.field(color, [-far, -far, far, far], (x, y) => {
      const off = Math.abs(roundedBox(x, y, half, half, radius));
      if (off > glow) return 0;
      return strength * (0.4 * (1 - off / glow) ** 2 + (off < 5 ? (0.35 + runner(x, y)) * (1 - off / 5) : 0));
    });
    if (!margin) return;
    light.field(white, [-far, -far, far, far], (x, y) => {
      const off = Math.abs(roundedBox(x, y, half, half, radius));
      return off > 3 ? 0 : 1.6 * (1 - off / 3) * runner(x, y);
    });
    for (let n = 0; n < margin / 4; n++) {
      const age = (random(n) + frame / 12) % 1;
      const angle = random(n, 1) * 2 * Math.PI;
      const out = half + margin * age * 0.9;
      const bright = Math.sin(age * Math.PI);
      light.star(
        Math.cos(angle) * out,
        Math.sin(angle) * out,
        3.5 + margin * 0.1 * bright,
        white,
        bright,
        0.14,
      );
    }
  },
});

/**
 * A soft light around an icon, which stays as it is; two brighter places run along its edge. It ends at `foot`, where
 * the icon's name may stand. Loops.
 */
export const halo = (size: number, radius: number, margin: number, foot = size): Effect => ({
  frames: 12,
  reach: [size / 2 + margin, size / 2 + margin],
  draw(light, frame, hue = '#ffd24a') {
    const half = size / 2;
    const far = half + margin;
    light.field(lightColor(hue), [-far, -far, far, far], (x, y) => {
      const off = roundedBox(x, y, half, half, radius);
      if (off < 0 || off > margin) return 0;
      const behind = aheadOf(Math.atan2(y, x), -frame / 24) % 0.5;
      const runner = smoothstep(0, 0.1, behind) * clamp(1 - behind * 2.3) ** 2;
      return (0.3 + 0.6 * runner) * (1 - off / margin) ** 2 * (1 - smoothstep(foot - 24, foot, -y));
    });
  },
});

/** Dim yellow light looks like mustard. */
const PEACH = lightColor('#ffb27c');

/** Soft, slow rays behind a chest or a prize. Loops. */
export const rays = (size: number): Effect => ({
  frames: 8,
  soft: true,
  reach: [size / 2, size / 2],
  draw(light, frame, hue = '#ffd24a') {
    const count = 10;
    const turn = frame / 8 / count;
    const half = size / 2;
    const box = [-half, -half, half, half] as const;
    light.field(mix(lightColor(hue), PEACH, 0.6), box, (x, y) => {
      const near = clamp(1 - Math.hypot(x, y) / half);
      const wave = Math.cos(aheadOf(Math.atan2(y, x), turn) * count * 2 * Math.PI) * 0.5 + 0.5;
      return near ** 1.7 * (0.12 + 0.6 * wave ** 2 * (1 - near ** 6));
    });
    light.glow(0, 0, half * 0.6, PEACH, 0.3);
    for (let n = 0; n < 6; n++) {
      const age = (n / 6 + frame / 8) % 1;
      const angle = n * 2.4;
      const out = half * (0.35 + 0.4 * random(n) + age * 0.16);
      const size = half * 0.11 * Math.sin(age * Math.PI);
      light.star(Math.cos(angle) * out, Math.sin(angle) * out, size + 1, lightColor('#fffbe8'), 1.1, 0.14);
    }
  },
});
