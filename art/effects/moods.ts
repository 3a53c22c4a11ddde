import { clamp, lerp, smoothstep } from '../toon/math';
import { noise, random } from '../toon/noise';
import { type Effect, easeOut, lightColor, sparks } from './light';

/** New strength: a ring on the ground and arrows that shoot up around the figure. */
export const power: Effect = {
  frames: 12,
  reach: [58, 128],
  draw(light, frame, hue = '#ff7a3a') {
    const time = frame / 11;
    const color = lightColor(hue);
    const white = lightColor('#fff4e0');
    const shown = Math.sin(clamp(time * 1.1) * Math.PI) ** 0.6;
    light.ring(lerp(18, 44, easeOut(time)), 3, color, 1.3 * shown, 0.42);
    light.ring(lerp(30, 38, time), 1.3, white, shown, 0.42, (a) => (Math.sin(a * 6 - frame) > 0.2 ? 1 : 0));
    sparks(
      9,
      time,
      (n) => (n / 9) * 0.45,
      0.52,
      (n, age) => {
        const angle = n * 2.4;
        const [x, y] = [Math.cos(angle) * 36, Math.sin(angle) * 14 + easeOut(age) * 96];
        const size = 7 * Math.sin(age * Math.PI) ** 0.5;
        for (const side of [-1, 1]) light.line(x, y + size, x + side * size, y, 1.8, 1.2, white, 1.3, 2.6);
        light.line(x, y + size * 0.4, x, y - size * 2.2, 1.9, 0.3, color, 1.5 * (1 - age), 3);
      },
    );
  },
};

/** Leaves and light in a whirl that grows upwards. */
export const whirl: Effect = {
  frames: 12,
  reach: [74, 138],
  draw(light, frame, hue = '#8ff0d0') {
    const time = frame / 11;
    const color = lightColor(hue);
    const white = lightColor('#f4fffa');
    const shown = clamp(time * 5) * (1 - clamp(time * 3.4 - 2.4));
    for (let band = 0; band < 10; band++) {
      const up = band / 9;
      const radius = lerp(14, 50, up ** 1.3) * easeOut(clamp(time * 3));
      const [y, start] = [up * 106 + 3, frame * 1.25 + band * 1.9];
      for (let i = 0; i < 13; i++) {
        const [a, b] = [start + i * 0.2, start + (i + 1) * 0.2];
        const depth = Math.sin(a) < 0 ? 1 : 0.35;
        light.line(
          Math.cos(a) * radius,
          y + Math.sin(a) * radius * 0.32,
          Math.cos(b) * radius,
          y + Math.sin(b) * radius * 0.32,
          (i / 13) * 5,
          ((i + 1) / 13) * 5,
          i > 9 ? white : color,
          shown * depth,
          2.6,
        );
      }
    }
    sparks(
      14,
      time,
      (n) => random(n) * 0.5,
      0.45,
      (n, age) => {
        const angle = n * 1.7 + age * 9;
        light.dot(Math.cos(angle) * 46, age * 110 + Math.sin(angle) * 12, 2.4 * (1 - age), white, 1.3);
      },
    );
  },
};

/** Bubbles rise from a simmering pool. Loops. */
export const poison: Effect = {
  frames: 12,
  reach: [52, 92],
  draw(light, frame, hue = '#7ae05a') {
    const color = lightColor(hue);
    const pale = lightColor('#f0ffd8');
    light.field(color, [-46, -20, 46, 20], (x, y) => {
      const away = Math.hypot(x, y / 0.42) / 42;
      const wave = noise(
        x * 0.09 + Math.cos((frame / 12) * 6.283) * 0.9,
        y * 0.2 + Math.sin((frame / 12) * 6.283) * 0.9,
      );
      return 0.8 * smoothstep(1, 0.55, away + (wave - 0.5) * 0.5) * (0.35 + wave * 0.6);
    });
    for (let n = 0; n < 9; n++) {
      const age = (random(n) + frame / 12) % 1;
      const x = (random(n, 1) - 0.5) * 66 + Math.sin(age * 7 + n) * 4;
      const radius = (3 + 5 * random(n, 2)) * clamp(age * 4);
      const y = age * (46 + 34 * random(n, 3));
      const fade = 1 - smoothstep(0.75, 1, age);
      light.at(x, y, () => light.flatRing(radius, 1.1, color, 1.3 * fade));
      light.dot(x - radius * 0.35, y + radius * 0.35, radius * 0.2, pale, fade);
    }
  },
};

/** Three stars circle over a dizzy head. Loops. */
export const stun: Effect = {
  frames: 12,
  reach: [34, 22],
  draw(light, frame, hue = '#ffe06a') {
    const color = lightColor(hue);
    const turn = (frame / 12) * ((2 * Math.PI) / 3);
    light.ring(24, 1, color, 0.55, 0.36);
    for (let n = 0; n < 3; n++) {
      const angle = turn + (n / 3) * 2 * Math.PI;
      const near = Math.sin(angle) < 0 ? 1 : 0.66;
      light.star(Math.cos(angle) * 24, Math.sin(angle) * 8.6, 9 * near, color, 1.5 * near, 0.22);
    }
  },
};

/** The arc of a blade in front of the caster, drawn for somebody who looks down and turned to the others. */
export const sweep: Effect = {
  frames: 7,
  sharp: true,
  reach: [88, 88],
  draw(light, frame, hue = '#4aa8ff') {
    const time = (frame + 0.7) / 7;
    const [head, tail] = [easeOut(Math.min(1, time * 1.8)), clamp(time * 1.5 - 0.4) ** 1.3];
    const fade = 1 - clamp(time * 2 - 1);
    const band = (radius: number, thick: number, tone: string, strength: number) =>
      light.field(lightColor(tone), [-84, -84, 84, 30], (x, y) => {
        const place = (Math.atan2(x, -y) + 1.3) / 2.6;
        const age = (place - tail) / (head - tail || 1);
        if (age < 0 || age > 1) return 0;
        // It grows from a thread to the blade, and ends in a point.
        const width = thick * age ** 0.8 * Math.sqrt(clamp((1 - age) * 7));
        const inner = radius - Math.hypot(x, y);
        if (inner < -1.2 || inner > width) return 0;
        return strength * fade * (inner < 0 ? 1 + inner / 1.2 : (1 - inner / width) ** 0.8);
      });
    band(78, 27, hue, 1.5);
    band(76, 13, '#ffffff', 3);
  },
};
