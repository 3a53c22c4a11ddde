import { sequence } from './landscape';
import { clipped, ellipse, fading, rect } from './svg';

export interface CloudColors {
  /** Where the light falls, and below. */
  lit: string;
  shade: string;
}

/**
 * A bank of clouds that stands on x and y. Its tops are lit from the upper left in clear shapes, as everything that is drawn
 * around it, and its foot runs out into the haze.
 */
export function cloudBank(
  x: number,
  y: number,
  width: number,
  { lit, shade }: CloudColors,
  seed: number,
  opacity = 1,
): string {
  const next = sequence(seed * 97 + 11);
  next();
  const tall = width * 0.3;
  const count = Math.max(5, Math.round(width / 26));
  const puffs = Array.from({ length: count }, (_, i) => {
    const at = (i + 0.5) / count;
    // High in the middle and low at both ends, but never even.
    const rise = Math.sin(at * Math.PI) ** 0.8 * (0.5 + next() * 0.6);
    const size = tall * (0.24 + rise * 0.34);
    return [x + (at - 0.5) * width * 0.86, y - tall * rise * 0.62, size] as const;
  });
  const shape = puffs.map(([px, py, size]) => `<circle cx="${px}" cy="${py}" r="${size}"/>`).join('');
  const tops = puffs.map(([px, py, size]) =>
    ellipse(px - size * 0.14, py - size * 0.2, size * 0.92, size * 0.84, lit),
  );
  const body = clipped(shape, rect(x - width, y - tall * 2, width * 2, tall * 3, 0, shade) + tops.join(''));
  return `<g opacity="${opacity}">${fading(body, y - tall * 0.66, y - tall * 0.1)}</g>`;
}
