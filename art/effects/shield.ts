import { clamp, lerp, smoothstep } from '../toon/math';
import { type Effect, lightColor } from './light';

/** Distance to the nearest edge in a net of hexagons, 0 on the edge. */
const hexagon = (x: number, y: number) => {
  const cell = (shiftX: number, shiftY: number) => {
    const u = Math.abs(((((x + shiftX) % 1) + 1) % 1) - 0.5);
    const v = Math.abs((((((y + shiftY) / 1.732) % 1) + 1) % 1) * 1.732 - 0.866);
    return 0.5 - Math.max(u, u * 0.5 + v * 0.866);
  };
  return Math.max(cell(0, 0), cell(0.5, 0.866));
};

/** The rim of a bubble of glowing cells; a band of light runs over it. Loops. */
export const shield: Effect = {
  frames: 12,
  sharp: true,
  reach: [78, 78],
  draw(light, frame, hue = '#6fc8ff') {
    const color = lightColor(hue);
    const radius = 70;
    const sweep = lerp(-1.5, 1.5, frame / 12);
    const breath = 1 + 0.08 * Math.sin((frame / 12) * 2 * Math.PI);
    light.field(color, [-74, -74, 74, 74], (x, y) => {
      const away = Math.hypot(x, y) / radius;
      if (away > 1.04) return 0;
      const bulge = Math.asin(Math.min(1, away)) / (away || 1);
      const net = smoothstep(0.09, 0.015, hexagon((x / radius) * bulge * 3.2, (y / radius) * bulge * 3.2));
      const rim = smoothstep(0.84, 0.98, away) * smoothstep(1.04, 0.98, away);
      const band = clamp(1 - Math.abs((y + x * 0.4) / radius - sweep) * 3.4);
      // The middle is clear: the bubbles of a team overlap, and the heroes must show through.
      const cells = net * (0.3 + band * 0.5) * smoothstep(0.8, 0.97, away);
      return breath * (rim * (0.6 + band * 0.4) + cells);
    });
  },
};
