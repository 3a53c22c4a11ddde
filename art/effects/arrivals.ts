import { clamp, lerp } from '../toon/math';
import { noise, random } from '../toon/noise';
import { type Effect, easeOut, lightColor, sparks } from './light';

/** Somebody steps out of a column of light. */
export const arrive: Effect = {
  frames: 12,
  reach: [56, 140],
  draw(light, frame, hue = '#6fa8ff') {
    const time = frame / 11;
    const color = lightColor(hue);
    const white = lightColor('#eaf6ff');
    const width = lerp(34, 3, easeOut(clamp(time * 1.5 - 0.25)));
    const fade = 1 - clamp(time * 1.5 - 0.6);
    light.field(color, [-38, -12, 38, 136], (x, y) => {
      const off = Math.abs(x) / width;
      if (off > 1) return 0;
      const rays = 0.45 + 0.9 * noise(x * 0.3 + 9, y * 0.02 - frame * 0.5);
      return fade * (1 - off * off) * rays * clamp((136 - y) / 70) * clamp((y + 12) / 8);
    });
    const spread = easeOut(clamp(time * 1.6));
    light.ring(lerp(10, 50, spread), 4 * (1 - time) + 0.5, white, 1.5 * (1 - time), 0.42);
    light.ring(lerp(4, 34, spread), 2, color, 1.3 * (1 - time), 0.42);
    sparks(
      16,
      time,
      (n) => random(n) * 0.45,
      0.5,
      (n, age) => {
        const x = (random(n, 1) - 0.5) * 70;
        light.star(x, age * (50 + 70 * random(n, 2)), 5 * Math.sin(age * Math.PI), white, 1.2, 0.14);
      },
    );
  },
};

/** Light flows in from all sides and flashes: loot has reached its owner. */
export const gather: Effect = {
  frames: 10,
  reach: [62, 62],
  draw(light, frame, hue = '#ffd24a') {
    const time = frame / 9;
    const color = lightColor(hue);
    const white = lightColor('#fffbe0');
    for (let n = 0; n < 18; n++) {
      const age = clamp(time * 1.9 - random(n) * 0.5);
      if (age <= 0 || age >= 1) continue;
      const angle = (n / 18) * 2 * Math.PI + age * 0.8;
      const [near, far] = [56 * (1 - age) ** 1.4, 56 * (1 - Math.max(0, age - 0.16)) ** 1.4];
      const [x, y] = [Math.cos(angle), Math.sin(angle)];
      light.line(x * near, y * near, x * far, y * far, 2.4, 0.3, color, 1.5 * Math.min(1, age * 4), 2.6);
    }
    const flash = Math.sin(clamp((time - 0.42) / 0.58) * Math.PI);
    light.glow(0, 0, 20 + 26 * flash, color, 1.3 * flash);
    light.star(0, 0, 34 * flash, white, 1.4 * flash, 0.1);
    light.flatRing(
      lerp(8, 46, easeOut(clamp((time - 0.5) * 2))),
      2.4,
      color,
      time > 0.5 ? 1.8 * (1 - time) : 0,
    );
  },
};

/** Calls for help: a beating ring with a mark above. Loops. */
export const warning: Effect = {
  frames: 10,
  reach: [60, 60],
  draw(light, frame, hue = '#ff4a4a') {
    const color = lightColor(hue);
    const white = lightColor('#ffe9dc');
    const beat = 0.5 + 0.5 * Math.sin((frame / 10) * 2 * Math.PI);
    for (const delay of [0, 0.5]) {
      const age = (frame / 10 + delay) % 1;
      light.flatRing(lerp(18, 54, age), 2.6 * (1 - age) + 0.5, color, 1.4 * (1 - age));
    }
    const size = 1 + 0.1 * beat;
    light.glow(0, 0, 34, color, 0.5 + 0.5 * beat);
    light.line(0, 20 * size, 0, -2, 5.5 * size, 3.2, white, 1.5, 1.9);
    light.dot(0, -13 * size, 4.4 * size, white, 1.3);
  },
};
