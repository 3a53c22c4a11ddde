import { yawOf } from '../figure/hero';
import type { Action } from '../figure/poses';
import type { Frame } from '../toon/frame';
import { DEG, smoothstep } from '../toon/math';
import type { View } from '../toon/render';

/** Figures are drawn half as large again as they are shown: phones have finer screens than the design. */
export const FIGURE_DENSITY = 1.5;
/** Pages show some of them on a stage, and larger. */
export const STAGE_DENSITY = 2.5;

/** The game places the middle of a frame. Feet stand this far below it, so everybody shares one ground. */
export const FEET = 50;

export const ACTIONS: Record<string, Action> = { s: 'idle', r: 'run', a: 'attack', m: 'magic', h: 'hit' };

/** A frame that reaches `above`, `below` and `aside` of the feet, in design pixels. */
export function figureView(
  unit: number,
  [above, below, aside]: [number, number, number],
  pitch: number,
  density = FIGURE_DENSITY,
  line = 1,
): View {
  const half = Math.ceil(Math.max(above - FEET, below + FEET));
  return {
    width: Math.round(aside * density) * 2,
    height: Math.round(half * density) * 2,
    pivotX: Math.round(aside * density),
    pivotY: Math.round(half * density) + FEET * density,
    scale: unit * density,
    pitch,
    ink: 1.3 * density * line,
    innerInk: 0.72 * density * line,
    samples: 2,
  };
}

/** Lays a soft shadow under the figure; `forward` moves it along with a lunge, in head heights. */
export function castShadow(
  { width, height, pixels }: Frame,
  view: View,
  direction: number,
  radius: number,
  forward = 0,
) {
  const yaw = yawOf('idle', direction) * DEG;
  const far = radius * (view.scale / 46);
  const x0 = view.pivotX + Math.sin(yaw) * forward * view.scale + far * 0.06;
  const y0 = view.pivotY + Math.cos(yaw) * forward * view.scale * 0.4;
  for (let y = Math.max(0, Math.floor(y0 - far * 0.5)); y < Math.min(height, y0 + far * 0.5); y++)
    for (let x = Math.max(0, Math.floor(x0 - far * 1.15)); x < Math.min(width, x0 + far * 1.15); x++) {
      const away = Math.hypot(x - x0, (y - y0) / 0.42) / far;
      const shade = 0.4 * smoothstep(1.12, 0.55, away);
      if (shade < 0.01) continue;
      const i = (y * width + x) * 4;
      const own = pixels[i + 3] / 255;
      const alpha = own + shade * (1 - own);
      const below = (shade * (1 - own)) / alpha;
      pixels[i] = pixels[i] * (1 - below) + 30 * below;
      pixels[i + 1] = pixels[i + 1] * (1 - below) + 34 * below;
      pixels[i + 2] = pixels[i + 2] * (1 - below) + 70 * below;
      pixels[i + 3] = alpha * 255;
    }
}
