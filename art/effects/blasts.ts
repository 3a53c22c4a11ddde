import { clamp, lerp } from '../toon/math';
import { layeredNoise, noise, random } from '../toon/noise';
import { type Effect, type Light, easeOut, lightColor, sparks } from './light';

/** Clear bands of colour in a ragged ball that swells, then tears open from the middle. */
function explode(light: Light, time: number, hue: string, size: number) {
  if (time <= 0 || time >= 1) return;
  const color = lightColor(hue);
  const white = lightColor('#fff8e2');
  const grown = easeOut(clamp(time * 2));
  const radius = lerp(size * 0.3, size, grown);
  const torn = clamp(time * 1.5 - 0.42);
  const body = (x: number, y: number) => {
    const away = Math.hypot(x, y) / radius;
    const angle = Math.atan2(y, x);
    const ragged = layeredNoise(Math.cos(angle) * 2.4 + 9, Math.sin(angle) * 2.4 + time * 3, 3) - 0.5;
    const clouds = layeredNoise(x * 0.07 + 3, y * 0.07 - time * 3, 3) - 0.5;
    return 1 - away + ragged * 0.75 + clouds * (0.3 + torn * 1.6) - torn * (1.9 - away * 1.25);
  };
  light.bands([-size * 1.4, -size * 1.4, size * 1.4, size * 1.4], body, [
    { color: lightColor(hue, 0.85), from: 0.02, soft: 0.06 },
    { color: lightColor(hue, 0.8), from: 0.3, soft: 0.06 },
    { color: lightColor('#fff8e2', 1.6), from: 0.52, soft: 0.06 },
  ]);
  light.glow(0, 0, size * 1.3, color, 0.9 * clamp(1 - time * 2.2));
  for (let n = 0; n < 14; n++) {
    const angle = (n / 14) * 2 * Math.PI + random(n);
    const far = lerp(size * 0.5, size * (1 + 0.5 * random(n, 1)), grown);
    const near = far * (0.78 + 0.15 * time);
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    light.line(x * near, y * near, x * far, y * far, 0.4, 3 * (1 - time), white, 1.5 * (1 - time), 2.4);
  }
}

export const burst: Effect = {
  frames: 10,
  sharp: true,
  reach: [74, 74],
  draw: (light, frame, hue = '#ff9a3a') => explode(light, (frame + 0.6) / 10.4, hue, 46),
};

/** A stone of fire from the upper left. It hurts at once, so the first picture is the one in which it strikes the ground. */
export const meteor: Effect = {
  frames: 10,
  sharp: true,
  reach: [164, 276],
  draw(light, frame, hue = '#ff7a2a') {
    const color = lightColor(hue);
    const trail = clamp(1 - frame / 4);
    const puffs = trail > 0 ? 16 : 0;
    for (let n = 0; n < puffs; n++) {
      const back = n / puffs;
      const drift = (noise(n * 1.7, frame) - 0.5) * 18 * back;
      const size = (14 * (1 - back) + 1) * trail;
      light.dot(-92 * back + drift, 10 + 168 * back, size, color, 0.85 * (1 - back) * trail);
    }
    if (frame === 0) light.dot(0, 10, 11, lightColor('#fff0c8'), 1.2);
    light.at(0, 8, () => explode(light, (frame + 0.6) / 10, hue, 50));
    const after = clamp((frame + 0.5) / 9);
    light.ring(lerp(14, 84, easeOut(after)), 5 * (1 - after), color, 1.4 * (1 - after), 0.42);
  },
};

/** The ground cracks, stones jump and dust spreads: all at once, and farther than a body and its ring hide. */
export const quake: Effect = {
  frames: 12,
  reach: [128, 84],
  draw(light, frame, hue = '#d9a05a') {
    const time = (frame + 0.5) / 12;
    const color = lightColor(hue);
    const warm = lightColor('#ffbe78');
    const open = 1 - clamp(time * 2.4 - 0.9);
    for (let n = 0; n < 9; n++) {
      const angle = (n / 9) * 2 * Math.PI + random(n) * 0.5;
      let [x, y] = [0, 0];
      for (let j = 0; j < 4; j++) {
        const turn = angle + (random(n, j + 3) - 0.5) * 1.1;
        const length = 29 * open * (1 - j * 0.12);
        const [toX, toY] = [x + Math.cos(turn) * length, y + Math.sin(turn) * length * 0.45];
        light.line(x, y, toX, toY, 4.6 - j * 0.9, 3.7 - j * 0.9, warm, 1.1 * open, 2.6);
        [x, y] = [toX, toY];
      }
    }
    const spread = easeOut(clamp(time * 1.5));
    light.ring(
      lerp(58, 96, spread),
      9 * (1 - time) + 1,
      color,
      1.2 * (1 - time),
      0.42,
      (a) => 0.4 + noise(a * 3, frame * 0.3),
    );
    for (let n = 0; n < 14; n++) {
      const angle = random(n, 8) * 2 * Math.PI;
      const reach = lerp(56, 100, spread) * (0.7 + 0.3 * random(n, 9));
      const height = Math.sin(clamp(time * 1.1 + 0.15) * Math.PI) * 40 * random(n, 2);
      const size = 4.2 * (0.5 + random(n, 3)) * (1 - time);
      light.dot(Math.cos(angle) * reach, Math.sin(angle) * reach * 0.42 + height, size, color, 1.1);
    }
  },
};

/** A shaft from above, its circle on the ground, and feathers that sink. */
export const holy: Effect = {
  frames: 14,
  reach: [64, 178],
  draw(light, frame, hue = '#fff0a0') {
    const time = frame / 13;
    const color = lightColor(hue);
    const white = lightColor('#ffffff');
    const width = 32 * easeOut(clamp(time * 3)) * (1 - clamp(time * 2.6 - 1.6));
    light.field(color, [-40, -14, 40, 176], (x, y) => {
      const off = Math.abs(x) / (width || 1);
      if (off > 1 || y < -13 * Math.sqrt(1 - off * off)) return 0;
      return (0.5 + 0.7 * (1 - off) ** 2 + 0.4 * noise(x * 0.4, frame * 0.4)) * clamp((176 - y) / 110);
    });
    light.ring(lerp(8, 54, easeOut(clamp(time * 2))), 2.6, white, 1.6 * (1 - time), 0.42);
    light.ring(34, 1.5, color, 1.3 * (1 - time), 0.42, (a) => (Math.cos(a * 8 + frame * 0.4) > 0 ? 1 : 0.1));
    sparks(
      12,
      time,
      (n) => random(n) * 0.5,
      0.5,
      (n, age) => {
        const x = (random(n, 1) - 0.5) * 92 + Math.sin(age * 6 + n) * 6;
        light.star(x, 120 - age * 100 * (0.5 + random(n, 2)), 6 * Math.sin(age * Math.PI), white, 1.2, 0.16);
      },
    );
  },
};
