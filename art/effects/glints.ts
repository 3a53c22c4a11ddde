import { clamp, lerp, smoothstep } from '../toon/math';
import { layeredNoise, noise, random } from '../toon/noise';
import { type Effect, easeOut, lightColor, sparks } from './light';

/** A star that twinkles and turns a little. Loops. */
export const twinkle = (size: number): Effect => ({
  frames: 12,
  reach: [size / 2, size / 2],
  draw(light, frame, hue = '#ffe27a') {
    const color = lightColor(hue);
    const white = lightColor('#ffffff');
    const beat = 0.5 + 0.5 * Math.sin((frame / 12) * 2 * Math.PI);
    const half = size / 2;
    light.glow(0, 0, half * 0.8, color, 0.35 + 0.35 * beat);
    light.star(0, 0, half * (0.45 + 0.45 * beat), white, 1.2, 0.1);
    for (let n = 0; n < 3; n++) {
      const age = (n / 3 + frame / 12) % 1;
      const [x, y] = [Math.cos(n * 2.1 + 0.5) * half * 0.6, Math.sin(n * 2.1 + 0.5) * half * 0.6];
      light.star(x, y, half * 0.28 * Math.sin(age * Math.PI), white, 1.1, 0.15);
    }
  },
});

/** Something is hit by luck: a star bursts over a cell. Over a whole list it has no ring, which would cross what was won. */
export const flash = (size: number, ring = true): Effect => ({
  frames: 9,
  reach: [size / 2, size / 2],
  draw(light, frame, hue = '#ffd24a') {
    const time = (frame + 0.5) / 9;
    const color = lightColor(hue);
    const white = lightColor('#ffffff');
    const half = size / 2;
    const peak = Math.sin(clamp(time * 1.3) * Math.PI);
    light.glow(0, 0, half * 0.95 * peak, color, 1.5 * peak);
    light.star(0, 0, half * 0.95 * peak, white, 1.5 * peak, 0.09);
    if (ring) light.flatRing(half * 0.9 * easeOut(time), size * 0.035 * (1 - time), color, 1.6 * (1 - time));
    sparks(
      14,
      time,
      (n) => random(n) * 0.2,
      0.7,
      (n, age) => {
        const angle = (n / 14) * 2 * Math.PI + random(n, 2);
        const out = half * 0.9 * easeOut(age) * (0.6 + 0.4 * random(n, 1));
        light.dot(Math.cos(angle) * out, Math.sin(angle) * out, size * 0.018 * (1 - age), white, 1.5);
      },
    );
  },
});

/**
 * Low flames around a picture, from which embers fly. The middle stays free, and nothing burns to white: what they
 * surround must stay readable. Loops.
 */
export const embers = (width: number, height = width): Effect => ({
  frames: 12,
  reach: [width / 2, height / 2],
  draw(light, frame, hue = '#ff8a3a') {
    const color = lightColor(hue);
    const turn = (frame / 12) * 2 * Math.PI;
    const [w, h] = [width / 2, height / 2];
    light.field(color, [-w, -h, w, h], (x, y) => {
      const away = Math.hypot(x / w, y / h);
      if (away > 1 || away < 0.56) return 0;
      const angle = Math.atan2(y / h, x / w);
      const lick = layeredNoise(
        Math.cos(angle) * 3.4 + 8 + Math.cos(turn) * 0.6,
        Math.sin(angle) * 3.4 + 8 + Math.sin(turn) * 0.6,
        2,
      );
      const tip = 0.8 + 0.2 * smoothstep(0.25, 0.75, lick);
      return 0.62 * smoothstep(0.56, 0.7, away) * clamp((tip - away) / (tip - 0.66)) ** 1.7;
    });
    for (let n = 0; n < 10; n++) {
      const age = (random(n) + frame / 12) % 1;
      const out = lerp(0.7, 0.94, age);
      const bright = Math.sin(age * Math.PI);
      const angle = n * 2.4 + age * 0.3;
      light.dot(Math.cos(angle) * w * out, Math.sin(angle) * h * out, 1 + w * 0.014 * bright, color, bright);
    }
  },
});

/** A lid opens: light and stars spring up from a chest. */
export const opening = (size: number): Effect => ({
  frames: 12,
  reach: [size / 2, size / 2],
  draw(light, frame, hue = '#ffd24a') {
    const time = (frame + 0.3) / 12;
    const color = lightColor(hue);
    const white = lightColor('#fffbe8');
    const half = size / 2;
    const shown = easeOut(clamp(time * 3)) * (1 - clamp(time * 2.4 - 1.4));
    light.field(color, [-half, -half * 0.3, half, half], (x, y) => {
      const up = (y + half * 0.3) / (half * 1.3);
      const wide = half * (0.28 + up * 0.6) * shown;
      const off = Math.abs(x) / (wide || 1);
      const streaks = 0.5 + 0.8 * noise((x / (half * (0.3 + up))) * 5 + 4, frame * 0.25);
      return off > 1 ? 0 : 0.95 * shown * streaks * (1 - up) * (1 - off * off);
    });
    light.at(0, -half * 0.26, () => {
      light.glow(0, 0, half * 0.5 * shown, white, 1.2 * shown);
      light.ring(half * 0.8 * easeOut(time), size * 0.03 * (1 - time), color, 1.5 * (1 - time), 0.4);
    });
    sparks(
      18,
      time,
      (n) => random(n) * 0.3,
      0.62,
      (n, age) => {
        const angle = lerp(0.5, 2.64, random(n, 1));
        const out = half * (0.5 + 0.6 * random(n, 2)) * easeOut(age);
        const fall = half * 0.5 * age * age;
        const glint = size * 0.045 * Math.sin(age * Math.PI);
        light.star(Math.cos(angle) * out, Math.sin(angle) * out - half * 0.2 - fall, glint, white, 1.4, 0.16);
      },
    );
  },
});

/** A lock breaks: a ring tears and its pieces fly. */
export const shatter = (size: number): Effect => ({
  frames: 11,
  reach: [size / 2, size / 2],
  draw(light, frame, hue = '#ffd24a') {
    const time = (frame + 0.5) / 11;
    const color = lightColor(hue);
    const white = lightColor('#ffffff');
    const half = size / 2;
    const broken = clamp(time * 1.9 - 0.5);
    const tight = half * (0.62 - 0.1 * Math.sin(clamp(time * 4) * Math.PI));
    light.glow(0, 0, half * 0.8, white, 1.6 * clamp(1 - Math.abs(time - 0.34) * 5));
    for (let n = 0; n < 12; n++) {
      const from = (n / 12) * 2 * Math.PI;
      const out = tight + half * 0.36 * easeOut(broken) * (0.6 + 0.5 * random(n));
      const tumble = broken * 2 * (random(n, 1) - 0.5);
      const [a, b] = [from + tumble * 0.3 + 0.04, from + 0.48 * (1 - broken * 0.5) + tumble];
      const bright = 1.5 * (1 - broken) + 0.01;
      const wide = size * 0.022 * (1 - broken * 0.5);
      light.line(
        Math.cos(a) * out,
        Math.sin(a) * out,
        Math.cos(b) * out,
        Math.sin(b) * out,
        wide,
        wide,
        n % 2 ? color : white,
        bright,
        2.6,
      );
    }
    light.flatRing(
      half * 0.9 * easeOut(broken),
      size * 0.03 * (1 - broken),
      color,
      broken > 0 ? 1.3 * (1 - broken) : 0,
    );
  },
});

/** Circles on the water; at the end something jumps. */
export const ripple = (size: number, splash: boolean): Effect => ({
  frames: 12,
  reach: [size / 2, size / 2],
  draw(light, frame, hue = '#bfeaff') {
    const color = lightColor(hue);
    const half = size / 2;
    for (const delay of [0, 0.33, 0.66]) {
      const age = splash ? frame / 11 - delay * 0.4 : (frame / 12 + delay) % 1;
      if (age > 0 && age < 1)
        light.ring(half * (0.16 + 0.78 * age), 2.4 * (1 - age) + 0.6, color, 1.2 * (1 - age), 0.4);
    }
    if (!splash) return;
    sparks(
      22,
      frame / 11,
      (n) => random(n) * 0.12,
      0.75,
      (n, age) => {
        const x = (random(n, 1) - 0.5) * size * 0.8 * age;
        const y = half * (2.4 * age - 2.7 * age * age) * (0.4 + 0.6 * random(n, 2));
        light.dot(x, y, 3.4 * (1 - age) * (0.5 + random(n, 3)), color, 1.5);
      },
    );
  },
});

/** Affection: hearts rise and sway. Loops. */
export const hearts = (size: number): Effect => ({
  frames: 12,
  reach: [size / 2, size / 2],
  draw(light, frame, hue = '#ff6a9a') {
    const color = lightColor(hue);
    for (let n = 0; n < 6; n++) {
      const age = (n / 6 + frame / 12) % 1;
      const x = Math.cos(n * 2.4) * size * 0.28 + Math.sin(age * 5 + n) * size * 0.04;
      const y = lerp(-0.4, 0.4, age) * size;
      const r = size * (0.05 + 0.035 * random(n)) * clamp(age * 5);
      const fade = 1.3 * smoothstep(1, 0.6, age);
      light.field(color, [x - r * 2, y - r * 2, x + r * 2, y + r * 2], (a, b) => {
        const [u, v] = [Math.abs(a - x) / r, (b - y) / r];
        const edge = (u * u + v * v - 1) ** 3 - u * u * v ** 3;
        return edge < 0 ? fade : 0.25 * fade * clamp(1 - edge / 3);
      });
    }
  },
});

/** A spiral that draws everything in; doors and mazes. Loops. */
export const portal = (width: number, height: number): Effect => ({
  frames: 12,
  reach: [width / 2, height / 2],
  draw(light, frame, hue = '#a06aff') {
    const color = lightColor(hue);
    const white = lightColor('#f4ecff');
    const [w, h] = [width / 2, height / 2];
    const turn = frame / 12;
    light.field(color, [-w, -h, w, h], (x, y) => {
      const away = Math.hypot(x / w, y / h);
      if (away > 1) return 0;
      const arm = aheadOfSpiral(Math.atan2(y / h, x / w), away, turn);
      return (
        smoothstep(1, 0.8, away) * (0.16 + 1.1 * smoothstep(0.45, 0.95, arm) * (1 - away * 0.6)) +
        0.7 * (1 - away) ** 4
      );
    });
    for (let n = 0; n < 12; n++) {
      const age = (random(n) + turn) % 1;
      const angle = n * 2.4 + age * 4;
      const out = 0.92 * (1 - age);
      light.dot(
        Math.cos(angle) * w * out,
        Math.sin(angle) * h * out,
        2.2 * Math.sin(age * Math.PI),
        white,
        1.4,
      );
    }
  },
});

const aheadOfSpiral = (angle: number, away: number, turn: number) => {
  const wave = (angle / (2 * Math.PI)) * 3 + Math.log(away + 0.08) * 1.4 + turn;
  return Math.abs((((wave % 1) + 1) % 1) - 0.5) * 2;
};

/** Two cuts that cross. */
export const cuts = (size: number): Effect => ({
  frames: 9,
  reach: [size * 0.55, size * 0.55],
  draw(light, frame, hue = '#ff4a4a') {
    const color = lightColor(hue);
    const white = lightColor('#ffffff');
    const half = size * 0.46;
    for (const side of [-1, 1]) {
      const age = clamp((frame - (side > 0 ? 2 : 0)) / 5);
      if (age <= 0) continue;
      const [from, to] = [lerp(-1, 0.7, clamp(age * 2 - 1)), lerp(-1, 1, easeOut(clamp(age * 2)))];
      const fade = 1 - clamp(age * 1.6 - 0.7);
      const thick = size * 0.035 * fade;
      light.line(
        side * from * half,
        -from * half,
        side * to * half,
        -to * half,
        0.4,
        thick,
        color,
        1.6 * fade,
        3.2,
      );
      light.line(
        side * from * half,
        -from * half,
        side * to * half,
        -to * half,
        0.2,
        thick * 0.5,
        white,
        1.6 * fade,
        1.6,
      );
    }
    light.glow(0, 0, half * 0.8, color, 1.2 * clamp(1 - Math.abs(frame - 4) / 2.5));
  },
});
