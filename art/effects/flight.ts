import { lerp } from '../toon/math';
import { noise, random } from '../toon/noise';
import { type Effect, lightColor } from './light';

/** Both fly to the right and are turned to their target. They loop. */
export const arrow: Effect = {
  frames: 4,
  reach: [46, 14],
  draw(light, frame, hue = '#7dffb0') {
    const color = lightColor(hue);
    const white = lightColor('#f6fff4');
    light.line(-40, 0, 24, 0, 0.4, 3.4, color, 1.2, 3.6);
    light.line(-14, 0, 28, 0, 0.3, 1.5, white, 1.2, 2);
    for (const side of [-1, 1]) light.line(34, 0, 22, side * 5.5, 0.8, 2, white, 1.3, 2.2);
    for (let n = 0; n < 7; n++) {
      const age = (n / 7 + frame / 4) % 1;
      light.dot(lerp(16, -42, age), (random(n) - 0.5) * 13 * age, 1.5 * (1 - age), color, 1.5 * (1 - age));
    }
  },
};

export const orb: Effect = {
  frames: 6,
  reach: [48, 24],
  draw(light, frame, hue = '#ff8a3a') {
    const color = lightColor(hue);
    const white = lightColor('#fff6e6');
    // It ends in the middle of the ball, which hides the cut.
    light.field(color, [-42, -18, 14, 18], (x, y) => {
      const back = (14 - x) / 56;
      const wave = (noise(x * 0.12 + frame * 1.3, y * 0.16 + 4) - 0.5) * 14 * back;
      const width = 9 * (1 - back) ** 0.8;
      const off = Math.abs(y + wave) / (width || 1);
      return off < 1 ? 0.9 * (1 - off) * (1 - back) : 0;
    });
    // Small enough to leave the face of whom it hits free.
    light.glow(14, 0, 13, color, 1.1);
    light.dot(14, 0, 5 + Math.sin((frame / 6) * 2 * Math.PI), white, 0.9);
    for (let n = 0; n < 8; n++) {
      const age = (random(n, 4) + frame / 6) % 1;
      light.dot(lerp(6, -44, age), (random(n) - 0.5) * 26 * age, 2 * (1 - age), color, 1.4 * (1 - age));
    }
  },
};
