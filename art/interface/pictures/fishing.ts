import { type Family, fromTable } from '../family';
import { MATERIALS, type MaterialName, tone } from '../palette';
import { circle, ellipse, path, rect, shaded, slope, stroke } from '../svg';
import { landscape, SKIES, type SkyName } from './scenery';

const EDGE = '#1a0f30';
const WATERS: Record<string, SkyName> = { 1: 'azure', 2: 'lagoon', 3: 'ember' };
const RODS: Record<string, MaterialName> = { 1: 'leather', 2: 'gold' };

/** A sheet of water under hills, with the moon's path on it. */
function water(sky: SkyName, width: number, height: number): string {
  const shore = height * 0.5;
  const depth = height - shore;
  const moonlight = Array.from({ length: 8 }, (_, i) =>
    ellipse(
      width * 0.7 + (i % 2 ? 9 : -9),
      shore + depth * (0.05 + i * 0.085),
      width * (0.05 + ((i * 5) % 7) * 0.009),
      depth * 0.014,
      '#fff3cf',
      `opacity="${0.6 - i * 0.06}"`,
    ),
  );
  const waves = Array.from({ length: 9 }, (_, i) => {
    const x = width * (0.04 + ((i * 37) % 76) / 100);
    return stroke(`M${x} ${shore + depth * (0.1 + i * 0.1)} q20 -7 40 0 t40 0`, '#fff', 2, 'opacity=".28"');
  });
  return (
    landscape(width, height * 0.56, sky, 0.7) +
    rect(0, shore, width, depth, 0, slope([...SKIES[sky]], 0, shore, 0, height)) +
    moonlight.join('') +
    waves.join('')
  );
}

/** Held from the lower right; its line hangs down to a float at the lower left. */
function rod(material: MaterialName): string {
  const [light, body, shadow] = MATERIALS[material];
  const pole = 'M300 262 Q232 30 62 22 Q238 14 316 256Z';
  const grip = 'M291 204 L311 266';
  return (
    ellipse(50, 246, 40, 10, 'none', 'stroke="#fff" stroke-width="2" opacity=".35"') +
    ellipse(50, 246, 22, 5.5, 'none', 'stroke="#fff" stroke-width="2.5" opacity=".6"') +
    stroke('M62 22 Q44 120 50 214', '#fff', 1.6, 'opacity=".85"') +
    stroke('M50 212 V230', EDGE, 4) +
    path('M37 244 a13 15 0 0 1 26 0 q-13 7 -26 0Z', tone.r400, `stroke="${EDGE}" stroke-width="2.5"`) +
    stroke('M39 239 q11 5 22 0', '#fff', 3.5) +
    path(pole, shaded([light, body, shadow]), `stroke="${EDGE}" stroke-width="3" stroke-linejoin="round"`) +
    stroke(grip, EDGE, 23) +
    stroke(grip, shadow, 17) +
    circle(270, 214, 19, shaded([...MATERIALS.steel]), `stroke="${EDGE}" stroke-width="3"`) +
    stroke('M270 214 L254 230', EDGE, 4) +
    circle(252, 232, 6, body, `stroke="${EDGE}" stroke-width="2.5"`)
  );
}

export const FISHING: readonly Family[] = [
  fromTable('ui_bg/bg_fishery*.jpg', [570, 520], WATERS, water),
  fromTable('ui_bg/bg_fishery*.png', [410, 212], WATERS, water),
  fromTable('ui_limit/fi_rod*.png', [330, 280], RODS, rod),
];
